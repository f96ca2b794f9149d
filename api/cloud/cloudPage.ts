import { change, notLoaded, read } from '../operation';
import type { Paged, Paging } from '../paging';
import type { FoundUser } from './cloudFeeds';
import type { PostPage } from './posts';

export type CloudUserCenter = {
  userNickName: string;
  userAvatarUrl?: string;
  backgroudPictureUrl?: string;
  userIntroduct?: string;
  followNum: number;
  fansNum: number;
  /** 0 for "no". */
  isFollow: number;
  /** The key of the star-list cover. */
  starListPicture?: string;
};

type OfUser = { userId: string };

/** One user's page in the cloud show. */
export const cloudPage = {
  'cloudStore/getCloudStoreUserCenterInit': read.post<OfUser, CloudUserCenter>({
    absent: notLoaded,
  }),
  /** Tells the signature as it was saved. */
  'cloudStore/userIntroduct': change.post<{ userIntroduct: string }, string>({
    signed: false,
    silent: [819],
    absent: '',
  }),
  'cloudStore/shareCloudStore': read.get<{ cloudStoreId: string }, string>({ absent: '' }),

  'cloudStore/othersCenter': read.get<Paging & OfUser, PostPage>(),
  'cloudStore/likeCloudStoreNewsGet': read.get<Paging & OfUser, PostPage>({ signed: false }),
  'cloudStore/collectCloudStoreNewsGet': read.get<Paging & OfUser, PostPage>({ signed: false }),

  /** `fansOrFollow`: 0 the fans, 1 those whom the user follows. */
  'cloudStore/fansAndFollow': read.get<
    { fansOrFollow: 0 | 1 } & Paging & OfUser,
    Paged<'cloudStoreUserFansAndFollowDtoList', FoundUser>
  >(),

  'cloudStore/getUserStarListPicture/:key': read.get<{ key: string }, string>({
    signed: false,
    absent: '',
  }),
  /** Tells the new cover's key. */
  'cloudStore/updateUserStarListPicture': change.post<{ userStarListPicture: string }, string>({
    signed: false,
    silent: [819],
    pictures: true,
    absent: '',
  }),
};
