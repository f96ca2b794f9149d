import { useRef, useState, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { PictureViewer } from '@/widgets/kit/pictures/PictureViewer';
import { addressOf, beginsRun, type ChatRow, type Parties } from './chatRows';
import { Composer } from './Composer';
import { MessageRow } from './MessageRow';

type Props = {
  /** Oldest first. */
  rows: readonly ChatRow[];
  parties: Parties;
  /** Drawn for a row of the kind "prompt". */
  prompt?: ReactNode;
  /** The most 16-bit units that the composer takes. */
  maxUnits?: number;
  /** Tells whether the message went. */
  send: (messageType: number, messageContent: string) => Promise<boolean>;
};

const keepsPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 80 };

/** A talk above its composer: a short one stands at the top, a long one at its end. */
export function ChatView({ rows, parties, prompt, maxUnits, send }: Props) {
  const list = useRef<FlatList<ChatRow>>(null);
  const [viewed, setViewed] = useState<string>();
  const newestFirst = [...rows].reverse();
  const sendAndShow = useNewest(async (messageType: number, messageContent: string) => {
    const went = await send(messageType, messageContent);
    if (went) list.current?.scrollToOffset({ offset: 0, animated: false });
    return went;
  });

  const draw = (row: ChatRow, index: number) => {
    if (row.kind === 'prompt') return <View>{prompt}</View>;
    if (row.kind === 'line') {
      return (
        <Text variant="note" center style={styles.line}>
          {row.text}
        </Text>
      );
    }
    const own = row.message.selfSend === 1;
    return (
      <MessageRow
        message={row.message}
        sender={own ? parties.currentUserInfoDto : parties.otherPartyUserInfoDto}
        beginsRun={beginsRun(row.message, newestFirst[index + 1])}
        onPicture={setViewed}
      />
    );
  };

  return (
    <>
      <FlatList
        ref={list}
        testID="talk"
        inverted
        data={newestFirst}
        renderItem={({ item, index }) => draw(item, index)}
        initialNumToRender={16}
        windowSize={7}
        maintainVisibleContentPosition={keepsPlace}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
      />
      <Composer talk={JSON.stringify(addressOf(parties))} maxUnits={maxUnits} send={sendAndShow} />
      {viewed && <PictureViewer pictures={[viewed]} close={() => setViewed(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({
  rows: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: space.edge },
  line: { paddingTop: 16, paddingBottom: 2 },
});
