/*
 * Shows one post with its comment thread below it, for two sorts of post told apart by how the
 * screen was entered. The post comes through loadPost and the comments through a paged list, so
 * each can be read again alone, while a joint reload follows a pull or a sent comment. Edits,
 * re-reads and deletions are noted in useLeavingPost, which passes them to the opener once the
 * screen is left.
 */
import { useRef } from 'react';

import type { CloudStoreNews } from '@/api/cloud/posts';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { PagedList, type PagedListHandle } from '@/widgets/kit/lists/PagedList';
import { usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { reportComment } from '@/widgets/post/actions/openReport';
import { usePostActions } from '@/widgets/post/actions/usePostActions';
import { CommentField } from '@/widgets/post/comments/CommentField';
import { CommentRow } from '@/widgets/post/comments/CommentRow';
import { postComments } from '@/widgets/post/comments/postComments';
import { commentPrompt, useComposer } from '@/widgets/post/comments/useComposer';
import { loadPost } from './loadPost';
import { NewsCard, type FullPost } from './NewsCard';
import { useLeavingPost } from './useLeavingPost';

export default function InformationDetailsPage({
  params,
  back,
}: ScreenProps<'InformationDetailsPage'>) {
  const nav = useNav();
  const { newsId } = params;
  // One flag steers everything that differs for a life circle's post: the endpoint in loadPost,
  // the like action, the reporting and what the card offers. Any other entrance, or none, is
  // treated as a cloud post.
  const life = params.entrance === 'life';
  const { noteChange, noteGone } = useLeavingPost({ params, back });
  const post = useLoaded<FullPost>((shown) => {
    // It's read again where something may have changed, as by a comment.
    if (shown) noteChange();
    return loadPost(newsId, life);
  });
  const thread = postComments(newsId);
  const comments = usePagedList(thread);
  const scroller = useRef<PagedListHandle>(null);
  // Both reads run side by side, and the trailing then drops their results so that callers get a
  // promise without a value.
  const reload = () => Promise.all([post.reload(), comments.reload()]).then(() => {});

  const { actions, sheets } = usePostActions({
    change: (edit) => {
      // With no post loaded, or an edit that returns nothing, the shown post stays as it is. The
      // change is noted even so.
      const edited = post.data && edit(post.data);
      if (edited) post.setData(edited);
      noteChange();
    },
    onGone: noteGone,
    signed: 'delete',
    life,
  });
  const [agree] = useSubmit(async ({ isLike, userId }: CloudStoreNews) => {
    // isLike is the state before the tap: 0 records a like, anything else takes it back. The count
    // isn't changed here; a 200 reads the post again and other answers leave it alone.
    const path = isLike === 0 ? 'common/userAgreeRecord' : 'common/cancelUserAgreeRecord';
    const { state } = await HttpClient.post(path, { agreeId: newsId, userId });
    if (state === 200) await post.reload();
  });
  const likeLifePost = useNewest(async (tapped: CloudStoreNews) => agree(tapped));
  const { begin, openMenu, overlays } = useComposer(thread, {
    // The list is pinned only after both reads are done, so that it already holds the new
    // comment's page.
    onSent: () => void reload().then(() => scroller.current?.pin(true)),
    onReport: (comment) => reportComment(nav, comment, life),
    staysOnRefusal: true,
  });

  return (
    <Screen
      loaded={{ ...post, reload }}
      background={colors.surface}
      foot={<CommentField placeholder={commentPrompt} onPress={() => begin()} />}
    >
      {(shown) => (
        <>
          <PagedList
            ref={scroller}
            list={comments}
            nextPageAt="rest"
            edge={4}
            header={
              <NewsCard
                post={shown}
                actions={life ? { ...actions, like: likeLifePost } : actions}
                detail
                life={life}
              />
            }
            empty={{ img: '', content: '还没有评论，来说两句吧' }}
            onRefresh={reload}
          >
            {(comment) => (
              <CommentRow
                said={thread.said(comment)}
                onAnswer={() => begin(comment)}
                onClickMore={() => openMenu(comment)}
              />
            )}
          </PagedList>
          {sheets}
          {overlays}
        </>
      )}
    </Screen>
  );
}
