import type { Reply } from '@/api';
import type { Id } from '@/api/cloud/posts';
import type { Quietly } from '@/core/net/makeSure';
import type { PagedSource } from '@/widgets/kit/lists/paging';

export type Said = {
  userId?: Id;
  name: string;
  avatar?: string;
  time?: string;
  /** The name of whom it answers. */
  answers?: string;
  text: string;
  /** By this viewer. */
  reported: boolean;
};

/** What people say below a post or a review, and where an answer goes. */
export type Thread<Entry, Data extends { total?: number }> = Pick<
  PagedSource<Entry, Data>,
  'load' | 'rows'
> & {
  /** Tells apart what they stand under. */
  place: string;
  keyOf: (entry: Entry) => Id;
  said: (entry: Entry) => Said;
  /** Whether an entry can be answered, and not only what they all stand under. */
  nested?: boolean;
  send: (text: string, answered: Entry | undefined, how: Quietly) => Promise<Reply<unknown>>;
};
