import { change, type None, read } from '../operation';
import type { Counts, Paging } from '../paging';
import type { CloudTopic } from './cloudFeeds';
import type { Id } from './posts';

/** Someone whom the author follows. */
export type Friend = {
  userId: Id;
  userAvatarUrl?: string;
  userNickName: string;
  /** Their signature. */
  content?: string;
};

type NewPost = {
  /** Addresses from `fs/fileBatchCompress`. */
  cloudNewsPictureList: readonly string[];
  newsContent: string;
  /** Who is mentioned. */
  aiteUserIdList: readonly Id[];
  cloudNewsTopicIdList: readonly Id[];
  coludStoreNewsProductVoList: readonly { productId: Id }[];
  currentAddress: string;
  simpleAddress: string;
  /** The phone's, whatever place was chosen. */
  latitude: number | '';
  longitude: number | '';
};

/** Writing a post, and what its author chooses from. */
export const publishing = {
  /** Tells the new post's id. */
  'cloudStore/releaseNews': change.post<NewPost, Id>({ signed: false, silent: [819], absent: '' }),
  'cloudStore/getUserFollowInfo': read.get<
    { keyWord: string } & Paging,
    Partial<Counts> & { cloudStoreUserFansAndFollowDtoList?: Friend[] }
  >(),
  'cloudStoreCommon/searchTopic': read.get<
    Paging & { searchCont: string },
    Partial<Counts> & { cloudStoreTopicInfoDtoList?: CloudTopic[] }
  >(),
  'cloudStoreCommon/releaseNewsTopic': read.get<None, CloudTopic[]>({ signed: false, absent: [] }),
};
