/*
 * Shows a paged thread of comments in a bottom sheet, with an action menu, a reply bar and a
 * refusal notice as layers beside it. The thread supplies the loading, the sending and, through
 * `said`, what a row displays, so the sheet needs no knowledge of an entry's shape. Choosing an
 * entry opens the menu, which leads either to the reply bar or to closing the sheet and handing
 * the entry to the caller. A sent answer reloads the list, and the pages that come report their
 * total through `getLength`.
 */
import { useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Reply } from '@/api';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { ActionMenu } from '@/widgets/kit/overlays/ActionMenu';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { SensitiveContentWarning } from '@/widgets/kit/dialogs/CommonDialog';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import type { PagedSource } from '@/widgets/kit/lists/paging';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { ReplyBar } from './ReplyBar';

/**
 * What a row draws of an entry; mapping to it lets threads with different entry types share one
 * row.
 */
export type Said = {
  name: string;
  avatar?: string;
  time?: string;
  text: string;
  /** By this viewer. */
  reported: boolean;
};

/** What people say below a post or a review, and where an answer goes. */
export type Thread<Entry, Data extends { total?: number }> = Pick<
  PagedSource<Entry, Data>,
  'load' | 'rows' | 'keyOf'
> & {
  said: (entry: Entry) => Said;
  send: (text: string) => Promise<Reply<unknown>>;
};

type Props<Entry, Data extends { total?: number }> = {
  thread: Thread<Entry, Data>;
  placeholderText?: string;
  /** Receives the number of entries with every page that comes. */
  getLength: (total: number) => void;
  /** The sheet has been closed by then. */
  onReport: (entry: Entry) => void;
  onClose: () => void;
};

/** Comments over the dimmed screen, to be read, answered and reported: `{open && <CommentSheet>}`. */
export function CommentSheet<Entry, Data extends { total?: number }>({
  thread,
  placeholderText = '壮士请留言',
  getLength,
  onReport,
  onClose,
}: Props<Entry, Data>) {
  const { said } = thread;
  const list = usePagedList({
    ...thread,
    endLineFrom: 3,
    // A page without a total is reported as 0.
    onPage: ({ total = 0 }) => getLength(total),
  });
  const { total } = useListed(list);
  // The draft is held here and not in the bar, which is unmounted whenever `answering` turns
  // false; a refused text is therefore back at the next opening, and the field below the list
  // shows it meanwhile.
  const [text, setText] = useState('');
  const [answering, setAnswering] = useState(false);
  const [refused, setRefused] = useState(false);
  // Undefined means that no menu is open. The check below compares with undefined, since `Entry`
  // could be a type with falsy values.
  const [chosen, setChosen] = useState<Entry>();

  // Serves both the field and the menu. Clearing the chosen entry makes the menu give way to the
  // bar; the entry isn't passed on, so the text goes to the thread as a whole.
  const answer = () => {
    setChosen(undefined);
    setAnswering(true);
  };
  const send = async (written: string) => {
    const { state } = await thread.send(written);
    // 200 is a sent text and 819 a refused one. Any other state leaves the bar open with its text,
    // ready for another try.
    if (state !== 200 && state !== 819) return;
    setAnswering(false);
    // A refused text waits in the bar to be mended.
    if (state === 819) return setRefused(true);
    // Only a state of 200 gets this far, so a sent draft is dropped while a refused one survives.
    setText('');
    // Not awaited: `send` settles without waiting for the fresh rows.
    void list.reload();
  };

  return (
    <>
      <BottomSheet title={`评论（${total}）`} style={styles.sheet} onClose={onClose}>
        <PagedList list={list} empty={{ img: 'img_no_news', content: '还没有评论' }}>
          {(entry) => <Comment said={said(entry)} onClickMore={() => setChosen(entry)} />}
        </PagedList>
        <View style={styles.foot}>
          <TouchableOpacity
            accessibilityRole="button"
            activeOpacity={0.7}
            style={styles.field}
            onPress={answer}
          >
            <Text numberOfLines={1} style={[styles.fieldText, text !== '' && styles.draft]}>
              {text || placeholderText}
            </Text>
          </TouchableOpacity>
        </View>
      </BottomSheet>
      {chosen !== undefined && (
        <ActionMenu
          actions={[
            { icon: 'icon_yundian_news', label: '评论', press: answer },
            {
              icon: 'jubao',
              label: '举报',
              press: () => {
                // The sheet closes first because `onReport` is promised that. `chosen` belongs to
                // this render's closure, so it still holds the entry afterwards.
                onClose();
                onReport(chosen);
              },
            },
          ]}
          onClose={() => setChosen(undefined)}
        />
      )}
      {answering && (
        <ReplyBar
          text={text}
          placeholder={placeholderText}
          send={send}
          onChangeText={setText}
          onClose={() => {
            // Closing from the bar throws the draft away, unlike the refusal in `send`, which
            // hides the bar but keeps the text.
            setAnswering(false);
            setText('');
          }}
        />
      )}
      {refused && <SensitiveContentWarning onClose={() => setRefused(false)} />}
    </>
  );
}

/**
 * The name shrinks and is cut to one line, and the automatic margin pushes the dots to the right
 * edge, so a long name leaves room for the mark and the button.
 */
function Comment({ said, onClickMore }: { said: Said; onClickMore: () => void }) {
  return (
    <View style={styles.comment}>
      <Image source={{ uri: said.avatar }} style={styles.avatar} />
      <View style={styles.body}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {said.name}
          </Text>
          {said.reported && (
            <View accessible accessibilityLabel="已举报" style={styles.mark}>
              <IconFont name="jubao1" size={scaleSize(12)} color={colors.price} />
            </View>
          )}
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`更多：${said.name}`}
            hitSlop={12}
            style={styles.more}
            onPress={onClickMore}
          >
            <IconFont name="more_dian2" size={scaleSize(15)} color={colors.textFaint} />
          </TouchableOpacity>
        </View>
        <Text style={styles.time}>{said.time}</Text>
        <Text style={styles.text}>{said.text}</Text>
      </View>
    </View>
  );
}

/**
 * The field's radius is half its height, 18 of 36, and the avatar's half its side, 12 of 24, which
 * gives round ends and a circle; change each pair together.
 */
const styles = StyleSheet.create({
  sheet: { height: scaleSize(520) },
  foot: {
    padding: scaleSize(8),
    paddingHorizontal: 12,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  field: {
    justifyContent: 'center',
    height: scaleSize(36),
    paddingHorizontal: 14,
    borderRadius: scaleSize(18),
    backgroundColor: colors.page,
  },
  fieldText: { fontSize: type.body, color: colors.textFaint },
  draft: { color: colors.text },
  comment: { flexDirection: 'row', paddingHorizontal: 12, paddingVertical: 10 },
  avatar: { width: 24, height: 24, borderRadius: 12, backgroundColor: colors.line },
  body: { flex: 1, marginLeft: 8 },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 24 },
  name: { flexShrink: 1, fontSize: type.body, color: colors.textSoft },
  mark: { marginLeft: 4 },
  more: { marginLeft: 'auto', paddingLeft: 12 },
  time: { fontSize: type.note, color: colors.textFaint },
  text: {
    marginTop: 6,
    fontSize: setSpText(14),
    lineHeight: scaleSize(20),
    color: colors.text,
  },
});
