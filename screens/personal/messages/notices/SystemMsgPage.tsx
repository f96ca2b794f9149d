/*
 * Lists system messages under their cover pictures and opens the tapped one in SystemMsgDetails.
 * MessageList does the paging and, through marks, posts the whole category as read; a tap posts
 * nothing and only carries messageDetail to the next screen.
 */
import { StyleSheet } from 'react-native';

import { messageTypes } from '@/api/personal/messages';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { MessageList } from './MessageList';
import { NoticeCard } from './NoticeCard';

/** The platform's announcements. */
export default function SystemMsgPage({ params }: ScreenProps<'SystemMsgPage'>) {
  const { push } = useNav();
  return (
    <MessageList
      params={params}
      marks={messageTypes.system}
      endLineFrom={3}
      load={(page) => HttpClient.get('systemMessage/systemMessageSearch', page)}
      rows={({ systemMessageDtoList }) => systemMessageDtoList}
    >
      {({ createTimeStr, messageCover, messageTitle, messageOutline, messageDetail }) => (
        <NoticeCard
          time={createTimeStr}
          cover={<Picture uri={messageCover} style={styles.cover} />}
          onPress={() => push('SystemMsgDetails', { messageDetail })}
        >
          <Text variant="label" bold numberOfLines={1}>
            {messageTitle}
          </Text>
          <Text variant="small" color="faint" numberOfLines={2} style={styles.outline}>
            {messageOutline}
          </Text>
        </NoticeCard>
      )}
    </MessageList>
  );
}

/**
 * The screen less the edge on both sides, so that the cover fills the card from side to side.
 * Worked out once, when the module loads.
 */
const width = SCREEN_WIDTH - 2 * space.edge;

/**
 * The cover keeps a shape of 351 to 140: a width of 351 gives a height of 140, and one of 702
 * gives 280.
 */
const styles = StyleSheet.create({
  cover: { width, height: (width * 140) / 351, backgroundColor: colors.line },
  outline: { lineHeight: scaleSize(18) },
});
