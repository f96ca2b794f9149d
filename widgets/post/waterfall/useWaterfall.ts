/*
 * Builds the paged list behind the waterfall. Each loaded page passes through `noting` with its
 * posts' facts, then through `getImgSize`, and only the sized posts become rows.
 */
import type { Reply } from '@/api';
import type { CloudStoreNews, CloudStoreNewsSimple } from '@/api/cloud/posts';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { usePagedList, type PagedOptions } from '@/widgets/kit/lists/usePagedList';
import { getImgSize, type SizedPost } from '../CloudNewsHelper';
import { noting, postFacts } from '../knownStates';

/**
 * The 36 are three gaps of 12: left, middle and right. A screen 375 wide gives columns of 169.5.
 */
export const columnWidth = (SCREEN_WIDTH - 36) / 2;

type Options<Data extends object> = Omit<
  PagedOptions<CloudStoreNews | CloudStoreNewsSimple, Data>,
  'keyOf' | 'shows'
>;

/** The pages of a `NewsWaterfallList`: each is listed once its pictures have their boxes. */
export function useWaterfall<Data extends object>({ load, rows, ...options }: Options<Data>) {
  const postsOf = (data: Data) => rows(data) ?? [];
  return usePagedList({
    ...options,
    load: async (page): Promise<Reply<Data & { sized: SizedPost[] }>> => {
      const reply = await noting(load(page), (data) => postsOf(data).flatMap(postFacts));
      // A failed reply goes on unchanged, with nothing measured.
      if (reply.state !== 200) return reply;
      const sized = await getImgSize(postsOf(reply.data), columnWidth);
      // The page's own fields stay beside `sized`, so the caller's other options can still read
      // them.
      return { ...reply, data: { ...reply.data, sized } };
    },
    rows: (data) => data.sized,
    keyOf: ({ id }) => id,
  });
}
