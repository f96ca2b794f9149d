import { read } from '../operation';

/** What a banner's `bannerConfig` holds, as JSON text. */
export type BannerConfig = {
  /** 0 opens the route `Check` at once; any other value first runs the check that it names. */
  isCheck: number;
  Check: string;
  number?: string;
};

export type Banner = { bannerPictureUrl: string; bannerConfig?: string };

export const pictures = {
  /** A stored picture as a data URI. */
  'fs/analysis/url': read.post<{ fileUrl: string }, string>({ absent: '', pictures: true }),
  /** Up to five data URIs; answers their addresses in the same order. */
  'fs/fileBatchCompress': read.post<{ imgCodeArr: string[] }, string[]>({
    absent: [],
    pictures: true,
  }),
  'bannerPicture/getBannerPictures': read.get<
    { ascription: 0; locationNumber: number },
    { bannerPicturesDtoList?: Banner[] }
  >(),
};
