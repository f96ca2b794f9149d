/*
 * Shows a sheet for searching friends and ticking them. The typed words are its only state; the
 * rows and the ticks belong to the caller and are passed in. Each tap changes the shared ticks at
 * once, so finishing and cancelling merely notify the caller, which decides what becomes of the
 * selection.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Friend } from '@/api/cloud/publishing';
import { SCREEN_HEIGHT, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';
import { SearchField } from '@/widgets/kit/forms/SearchField';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import type { PagedRows } from '@/widgets/kit/lists/paging';
import { useListed } from '@/widgets/kit/lists/usePagedList';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { Avatar } from '@/widgets/post/Avatar';
import type { Choice } from '../useChoice';

type Props = {
  list: PagedRows<Friend>;
  /**
   * The count in the bar, the checkbox state and the round mark are all read from here, so they
   * can't disagree.
   */
  ticks: Choice<Friend>;
  /**
   * Receives the words when `SearchField` reports a search. The caller must then change `list`, as
   * nothing is filtered here.
   */
  onSearch: (words: string) => void;
  /**
   * Carries no selection; the caller reads it from `ticks`.
   */
  onDone: () => void;
  /**
   * Serves the 取消 button and the sheet's own closing alike. Ticks aren't undone here, so a caller
   * that wants the earlier selection back has to restore it.
   */
  onClose: () => void;
};

export function FriendSheet({ list, ticks, onSearch, onDone, onClose }: Props) {
  const [text, setText] = useState('');
  // The total that the list reports, shown after the number of ticks: 3 ticked out of 41 reads
  // 完成(3/41). While it is 0, pulling to refresh is switched off.
  const total = useListed(list, (listed) => listed.total);
  return (
    <BottomSheet style={styles.sheet} onClose={onClose}>
      <View style={styles.bar}>
        <Text variant="large" bold center style={styles.title}>
          选择好友
        </Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onClose}>
          <Text variant="label" color="faint">
            取消
          </Text>
        </TouchableOpacity>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onDone}>
          <Text variant="label" color="price">
            完成({ticks.chosen.length}/{total})
          </Text>
        </TouchableOpacity>
      </View>
      <SearchField
        placeholder="输入关键字搜索相关内容"
        text={text}
        onChangeText={setText}
        onSearch={onSearch}
        style={styles.field}
      />
      <PagedList
        list={list}
        edge={space.edge}
        firstRows={10}
        canRefresh={total > 0}
        empty={{ img: '', content: '没有找到相关好友' }}
      >
        {(friend) => (
          <TouchableOpacity
            accessibilityRole="checkbox"
            aria-checked={ticks.has(friend)}
            activeOpacity={0.8}
            style={styles.row}
            onPress={() => ticks.toggle(friend)}
          >
            <Avatar uri={friend.userAvatarUrl} size={40} />
            <View style={styles.texts}>
              <Text variant="label" numberOfLines={1}>
                {friend.userNickName}
              </Text>
              <Text variant="note" numberOfLines={1}>
                {friend.content || '这个家伙很神秘'}
              </Text>
            </View>
            <RoundMark on={ticks.has(friend)} tick />
          </TouchableOpacity>
        )}
      </PagedList>
    </BottomSheet>
  );
}

/**
 * The height is fixed, so the sheet doesn't shrink when a search finds few friends. `title` spans
 * the whole bar to stay centred whatever the widths of the buttons; it is drawn before them, so
 * they lie on top and can still be pressed. `texts` takes the remaining width and pushes the mark
 * to the right edge.
 */
const styles = StyleSheet.create({
  sheet: { height: SCREEN_HEIGHT * 0.72 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(48),
    paddingHorizontal: space.edge,
  },
  title: { position: 'absolute', left: 0, right: 0 },
  field: { marginBottom: 6, marginHorizontal: space.edge },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 9 },
  texts: { flex: 1, gap: 4 },
});
