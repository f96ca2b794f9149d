import type { CloudStoreNews } from '@/api/cloud/posts';
import type { PostEdit } from '@/widgets/post/actions/usePostActions';

/** A post may stand among the followed ones and among the recommended ones below them. */
type Block = 'discover' | 'followed' | 'recommended';

type PostRow = CloudStoreNews & { kind: 'post'; block: Block };
export type FeedRow = PostRow | { kind: 'daily' } | { kind: 'noFollows' };

export const keyOfRow = (row: FeedRow) =>
  row.kind === 'post' ? `${row.block} ${row.id}` : row.kind;

export const postRows = (posts: CloudStoreNews[] | undefined, block: Block) =>
  (posts ?? []).map((post): FeedRow => ({ ...post, kind: 'post', block }));

export function withDailyRow(rows: readonly FeedRow[]): FeedRow[] {
  const others = rows.filter(({ kind }) => kind !== 'daily');
  return [...others.slice(0, 5), { kind: 'daily' }, ...others.slice(5)];
}

/** Edits the posts of the block that `tapped` stands in. */
export function editBlock(rows: readonly FeedRow[], edit: PostEdit, tapped: Partial<PostRow>) {
  const edited = rows.flatMap((row): FeedRow | [] =>
    row.kind === 'post' && row.block === tapped.block ? (edit(row) ?? []) : row,
  );
  return tapped.block === 'discover' && edited.length < rows.length ? withDailyRow(edited) : edited;
}
