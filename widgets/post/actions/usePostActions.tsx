import { useState } from 'react';

import type { CloudStoreNews, Id } from '@/api/cloud/posts';
import { useNewest } from '@/core/hooks/useNewest';
import { useUserInfo } from '@/core/hooks/useUserInfo';
import { useSubmit } from '@/core/input/useSubmit';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import type { PagedRows } from '@/widgets/kit/lists/paging';
import { PictureViewer } from '@/widgets/kit/pictures/PictureViewer';
import { replaceObj } from '../CloudNewsHelper';
import { CommentSheet } from '../comments/CommentSheet';
import { postComments } from '../comments/postComments';
import { deletePost } from '../deletePost';
import { turn } from '../knownStates';
import { picturesOf, sameId, withLike } from '../postRules';
import { useShareCode } from '../sharing/useShareCode';
import { NewsActionSheet } from './NewsActionSheet';
import { reportComment, reportPost } from './openReport';

/** What becomes of a post; nothing for one that leaves its list. */
export type PostEdit = <Post extends CloudStoreNews>(post: Post) => Post | undefined;

type Options = {
  /** Runs `edit` over the posts that are held now, of the list that `tapped` stands in. */
  change: (edit: PostEdit, tapped: CloudStoreNews) => void;
  /** For a shuffled list: loads it anew after a post was deleted or hidden in its details. */
  refreshPage?: () => void;
  /** In place of taking a deleted or hidden post out of its list. */
  onGone?: (message: string) => void;
  /** Whether the calls carry the signature; `delete`: that one alone. */
  signed?: boolean | 'delete';
  /** A follow marks the tapped card only, not all of the author's. */
  marksOneCard?: boolean;
  /** `false`: the menu closes whatever the reply, and only a success hides a post. */
  waitsInMenu?: boolean;
  /** See `useComposer`. */
  keepsAnswered?: boolean;
  copiedToast?: string;
  detailsTitle?: string;
  life?: boolean;
};

/** `change` for a list of nothing but posts. */
export const changeIn =
  <Post extends CloudStoreNews>(list: Pick<PagedRows<Post>, 'change'>) =>
  (edit: PostEdit) =>
    list.change((posts) => posts.flatMap((post) => edit(post) ?? []));

const only =
  (id: Id, edit: PostEdit): PostEdit =>
  (post) =>
    sameId(post.id, id) ? edit(post) : post;

/** What a person can do with posts. The screen hands `actions` to its cards and draws `sheets`. */
export function usePostActions(options: Options) {
  const nav = useNav();
  const {
    refreshPage,
    onGone,
    marksOneCard,
    detailsTitle,
    life = false,
    waitsInMenu = true,
  } = options;
  const signed = options.signed === true;
  const change = useNewest(options.change);
  const viewer = useUserInfo();
  const [menuOf, setMenuOf] = useState<CloudStoreNews>();
  const [threadOf, setThreadOf] = useState<CloudStoreNews>();
  const [viewed, setViewed] = useState<CloudStoreNews>();
  const { share: makeCode, dialog } = useShareCode(options.copiedToast);

  const changeOne = (tapped: CloudStoreNews, edit: PostEdit) =>
    change(only(tapped.id, edit), tapped);
  const closeMenu = ({ id }: CloudStoreNews) =>
    setMenuOf((shown) => (shown?.id === id ? undefined : shown));

  const like = useNewest(async (tapped: CloudStoreNews) => {
    const liked = tapped.isLike === 0;
    if (await turn('like', tapped.id, liked, signed))
      changeOne(tapped, (post) => withLike(post, liked));
  });
  const collect = useNewest(async (tapped: CloudStoreNews) => {
    const isCollect = tapped.isCollect === 0 ? 1 : 0;
    const done = await turn('collect', tapped.id, isCollect === 1, signed);
    if (done || !waitsInMenu) closeMenu(tapped);
    if (done) changeOne(tapped, (post) => ({ ...post, isCollect }));
  });
  const follow = useNewest(async (tapped: CloudStoreNews) => {
    if (tapped.isFollow !== 0 || !(await turn('follow', tapped.userId, true, signed))) return;
    const followed: PostEdit = (post) =>
      sameId(post.userId, tapped.userId) ? { ...post, isFollow: 2 } : post;
    change(marksOneCard ? only(tapped.id, followed) : followed, tapped);
  });
  const share = useNewest(({ id }: CloudStoreNews) =>
    makeCode(() => HttpClient.get('cloudStore/shareCloudStoreNews', { newsId: id })),
  );

  const gone = (tapped: CloudStoreNews, message: string) => {
    closeMenu(tapped);
    if (onGone) onGone(message);
    else changeOne(tapped, () => undefined);
  };
  const [remove] = useSubmit(async (tapped: CloudStoreNews) => {
    const reply = await deletePost(tapped, { life, signed: !!options.signed });
    if (reply.state === 200) gone(tapped, reply.message);
    else if (!waitsInMenu) closeMenu(tapped);
  });
  const [hide] = useSubmit(async (tapped: CloudStoreNews) => {
    const asked = { newsId: tapped.id, type: 1 } as const;
    const reply = await HttpClient.post('cloudStoreCommon/moreDetail', asked, { signed });
    if (reply.state === 200 || waitsInMenu) gone(tapped, reply.message);
    else closeMenu(tapped);
  });

  /** Also for a post that is only known by its id, as from a share code. */
  const openDetails = useNewest((newsId: Id, tapped?: CloudStoreNews) =>
    nav.open('InformationDetailsPage', {
      newsId: String(newsId),
      title: detailsTitle,
      ...(refreshPage && {
        refresh: () =>
          void replaceObj((fresh) =>
            change(
              only(fresh.id, (post) => ({ ...post, ...fresh })),
              tapped ?? fresh,
            ),
          ),
        refreshPage,
      }),
    }),
  );

  const actions = {
    viewer,
    like,
    collect,
    follow,
    share,
    openDetails,
    openMenu: (post: CloudStoreNews) => setMenuOf(post),
    openComments: (post: CloudStoreNews) => setThreadOf(post),
    viewPictures: (post: CloudStoreNews) => setViewed(post),
  };
  const sheets = (
    <>
      {menuOf && (
        <NewsActionSheet
          popupText="more"
          own={sameId(menuOf.userId, viewer.userId)}
          collected={menuOf.isCollect !== 0}
          life={life}
          collect={() => collect(menuOf)}
          remove={() => remove(menuOf)}
          hide={() => hide(menuOf)}
          report={() => {
            setMenuOf(undefined);
            reportPost(nav, menuOf, life);
          }}
          closeModal={() => setMenuOf(undefined)}
        />
      )}
      {threadOf && (
        <CommentSheet
          thread={postComments(threadOf.id)}
          onFirstPage={(cloudStoreNewsCommentInfoDtoList, commentCount) =>
            changeOne(threadOf, (post) => ({
              ...post,
              cloudStoreNewsCommentInfoDtoList,
              commentCount,
            }))
          }
          keepsAnswered={options.keepsAnswered}
          onReport={(comment) => reportComment(nav, comment)}
          onClose={() => setThreadOf(undefined)}
        />
      )}
      {viewed && <PictureViewer pictures={picturesOf(viewed)} close={() => setViewed(undefined)} />}
      {dialog}
    </>
  );
  return { actions, sheets };
}

export type PostActions = ReturnType<typeof usePostActions>['actions'];
