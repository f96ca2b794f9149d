/*
 * Shows the message centre, with category counts above a paged list of chats. `source` decides
 * through `sideOf` which roles and message types are asked for, and through `isCustomers` whether
 * tiles or rows are drawn. Counts and chats travel together: one loader fetches both, so the poll,
 * the return to the screen and the marking as read refresh the badges simply by reloading the
 * list.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { UserChatDto } from '@/api/personal/chat';
import type { Unread } from '@/api/personal/messages';
import { usePoll } from '@/core/hooks/usePoll';
import { useSubmit } from '@/core/input/useSubmit';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { useHeaderActions } from '@/core/navigation/headerActions';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useOnTop } from '@/core/navigation/useOnTop';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { addressOf } from '@/widgets/chat/chatRows';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { closeSwipeRow } from '@/widgets/kit/lists/openSwipeRow';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { SwipeRow } from '@/widgets/kit/lists/SwipeRow';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { CategoryRows, CategoryTiles, type CategoryRoute, type Counts } from './Categories';
import { ChatListRow } from './ChatListRow';
import { isCustomers, sideOf } from './sides';

/** The message centre of a customer or a station: categories with their counts, and the chats. */
export default function MyMsgHomePage({ params }: ScreenProps<'MyMsgHomePage'>) {
  const { push } = useNav();
  const { source } = params;
  const { chats, counts } = useChatsAndCounts(source);
  // Needed for the heading above a station's chats, which would otherwise stand over an empty
  // list.
  const hasChats = useListed(chats, ({ rows }) => rows.length > 0);
  // The chat whose deletion is being confirmed; the dialog exists just as long as this is set.
  const [ending, setEnding] = useState<UserChatDto>();
  // Every 30 seconds, and not while another screen lies on top.
  usePoll(chats.reloadShown, 30_000, useOnTop());
  // The pages opened from here mark messages as read, so the counts are out of date on the way
  // back.
  useReturned(chats.reread);

  const [readAll] = useSubmit(async () => {
    const { roles, all } = sideOf(source);
    const reply = await HttpClient.post('commonMessage/readMessage', {
      chatRoleList: roles,
      messageTypeSet: all,
    });
    // The badges aren't cleared by hand: they go when the reload brings new counts.
    if (reply.state === 200) await chats.reloadShown();
  });
  useHeaderActions({ switch: readAll });

  const openCategory = (route: CategoryRoute) => push(route, { source });
  const end = async (chat: UserChatDto) => {
    // On a refusal the chat stays listed, and false keeps the dialog open for another try.
    const reply = await HttpClient.post('chatMessage/endChat', addressOf(chat));
    if (reply.state !== 200) return false;
    // The row goes at once, and the reload that follows isn't awaited, so the dialog needn't wait
    // for it.
    chats.drop((row) => keyOf(row) === keyOf(chat));
    void chats.reloadShown();
    return true;
  };

  // The header is left out until the first counts have arrived.
  return (
    <Screen background={colors.surface}>
      <PagedList
        list={chats}
        nextPageAt="rest"
        firstRows={10}
        empty={{ img: 'img_no_news', content: '暂无消息' }}
        header={
          counts &&
          (isCustomers(source) ? (
            <CategoryTiles counts={counts} onOpen={openCategory} />
          ) : (
            <>
              <CategoryRows counts={counts} onOpen={openCategory} />
              {hasChats && (
                <Text variant="label" bold style={styles.title}>
                  对话列表
                </Text>
              )}
            </>
          ))
        }
      >
        {(item) => (
          <SwipeRow onAction={() => setEnding(item)}>
            <ChatListRow chat={item} onOpen={() => push('ChatPage', { item })} />
          </SwipeRow>
        )}
      </PagedList>
      {ending && (
        <ConfirmDialog
          title="删除聊天"
          content="确定删除此条聊天吗？"
          action={() => end(ending)}
          onClose={() => {
            setEnding(undefined);
            // The row was swiped open to reach the dialog and is closed along with it.
            closeSwipeRow();
          }}
        />
      )}
    </Screen>
  );
}

/**
 * Built from the same address that `endChat` is sent, so two rows are equal exactly when their
 * joined address values are.
 */
const keyOf = (chat: UserChatDto) => Object.values(addressOf(chat)).join();

/** Every load of chats asks for the counts first, and fails with them. */
function useChatsAndCounts(source: string | undefined) {
  const { roles, counted } = sideOf(source);
  const [counts, setCounts] = useState<Counts>();
  // The highest page asked for so far. It is a ref because a change must not cause a render.
  const furthest = useRef(1);
  // The reply is matched by place, not by a type within it: with `counted` as 0, 3, 5 the second
  // record becomes the count of type 3. A shorter list leaves the remaining types undefined, and
  // so without a badge.
  const take = (list: readonly Unread[] = []) =>
    setCounts(Object.fromEntries(counted.map((type, place) => [type, list[place]])));
  const chats = usePagedList({
    load: async ({ pageSize, pageNum }) => {
      // Once for a reload of several pages.
      if (pageNum === 1 || pageNum > furthest.current) {
        // With three pages shown, a reload asks for counts at page 1 and skips them at 2 and 3;
        // scrolling on to page 4 asks again.
        furthest.current = Math.max(furthest.current, pageNum);
        const unread = await HttpClient.get('commonMessage/userUnreadMessageDetail', {
          messageTypeSet: counted,
          chatRoleList: roles,
        });
        if (unread.state !== 200) return unread;
        take(unread.data.unreadMessageDetailDtoList);
      }
      return HttpClient.get('chatMessage/userChatList', { chatRoleList: roles, pageSize, pageNum });
    },
    rows: ({ userChatDtoList }) => userChatDtoList,
    keyOf,
    endLineFrom: 7,
  });
  return { chats, counts };
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: space.edge, paddingTop: space.edge, paddingBottom: 4 },
});
