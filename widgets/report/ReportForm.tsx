/*
 * Collects a report's type, reason and optional photos and posts them together with what the
 * caller passes in `body`. The types are loaded from `typesFrom` on opening and shown as radio
 * chips; the choice, the text and the upload queue live in state here until the button is pressed.
 * Submitting runs its checks in order, posts, and on success marks the form as filed. That mark
 * starts the timer that calls `back`.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Id } from '@/api/cloud/posts';
import type { ReportBody } from '@/api/common/reports';
import { useAfter } from '@/core/hooks/timers';
import { useSubmit } from '@/core/input/useSubmit';
import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { CountedInput } from '@/widgets/kit/forms/CountedInput';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded, type Loaded } from '@/widgets/kit/page/useLoaded';
import { PhotoTiles } from '@/widgets/kit/pictures/PhotoTiles';
import { useUploadQueue } from '@/widgets/kit/pictures/useUploadQueue';

type Props = {
  /**
   * The path the selectable types are loaded from, so it decides which set of types the person
   * sees.
   */
  typesFrom: 'code/cloudStoreNewsReport' | 'code/cloudStoreConversationReport';
  /**
   * The three omitted fields are the ones the form fills in itself.
   */
  body: Omit<ReportBody, 'reportTypeId' | 'reportReason' | 'reasonList'>;
  /** What is reported, where the form has to wait for it. */
  subject?: Omit<Loaded<unknown>, 'setData'>;
  /** Shows what is reported. */
  heading?: ReactNode;
  /** Stands above the button. */
  note?: string;
  /**
   * Handed to the input as its rule. Giving one also makes the reason lose its outer spaces when
   * the field is left.
   */
  reasonRule?: (typed: string) => string;
  /** Up to five photos go along. */
  withPhotos?: boolean;
  /**
   * Called by the timer after a report has gone through, not by a press.
   */
  back: () => void;
};

export function ReportForm(props: Props) {
  const { typesFrom, body, subject, heading, note, reasonRule, withPhotos, back } = props;
  const types = useLoaded(() => HttpClient.get(typesFrom, {}));
  // Stays undefined until a chip is tapped, and submitting stops while it is. No type is chosen
  // beforehand.
  const [reportTypeId, setReportTypeId] = useState<Id>();
  const [reason, setReason] = useState('');
  const photos = useUploadQueue();
  const [filed, setFiled] = useState(false);
  // Undefined holds `back` off until the report is filed; the second after that leaves time to
  // read the server's message.
  useAfter(filed ? 1000 : undefined, back);

  const [submit, busy] = useSubmit(async () => {
    // The form stays on screen for a second after success, and a press in that time must not post
    // the report twice.
    if (filed) return;
    if (reportTypeId === undefined) return ToastComponent.show('请选择举报类型！');
    // Addresses exist only for finished uploads, so posting now could leave out a photo still on
    // its way.
    if (photos.busy) return ToastComponent.show('数据处理中，请稍后重试！');
    const reasonList = withPhotos ? photos.addresses : undefined;
    // The form's own fields come after `body`, so they win over equal names. A reason of spaces
    // alone goes out as an empty text.
    const report = { ...body, reportTypeId, reportReason: reason.trim(), reasonList };
    const reply = await HttpClient.post('common/reportManagement', report);
    // Leaves `filed` false, so the entries stay and the button can be pressed again.
    if (reply.state !== 200) return;
    ToastComponent.show(reply.message);
    setFiled(true);
  });

  // A subject that is not ready takes over the screen's loading state; once it is ready, or when
  // there is none, the state of the types counts.
  return (
    <Screen
      loaded={subject && subject.state !== 'ready' ? subject : types}
      scroll
      background={colors.surface}
      style={styles.form}
      foot={
        <>
          {!!note && (
            <Text variant="note" center style={styles.note}>
              {note}
            </Text>
          )}
          <FootButton busy={busy} onPress={submit}>
            提交举报
          </FootButton>
        </>
      }
    >
      {heading}
      <Text variant="title" bold style={styles.title}>
        举报类型
      </Text>
      <View accessibilityRole="radiogroup" style={styles.chips}>
        {types.data?.map(({ id, codeValue }) => (
          <TouchableOpacity
            key={id}
            accessibilityRole="radio"
            aria-checked={id === reportTypeId}
            activeOpacity={0.8}
            style={[styles.chip, id === reportTypeId && styles.chosen]}
            onPress={() => setReportTypeId(id)}
          >
            <Text variant="body" color={id === reportTypeId ? '#F83D34' : 'faint'}>
              {codeValue}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      <Text variant="title" bold style={styles.title}>
        举报理由
      </Text>
      <CountedInput
        text={reason}
        onChangeText={setReason}
        onBlur={reasonRule && (() => setReason((typed) => typed.trim()))}
        rule={reasonRule}
        maxLength={100}
        height={scaleSize(130)}
        returnEnds
        placeholder="请填写举报理由"
      />
      {withPhotos && <PhotoTiles {...photos.tiles} addText="最多5张" />}
    </Screen>
  );
}

const gap = 10;

/**
 * Three chips and their two gaps fill a row between the edges. With a screen of 375 and an edge of
 * 12 that is (375 - 24 - 20) / 3 = 110.33, floored to 110; rounding up would push the third chip
 * onto the next row.
 */
const styles = StyleSheet.create({
  form: { gap, padding: space.edge },
  note: { marginBottom: 8 },
  title: { marginTop: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Math.floor((SCREEN_WIDTH - 2 * space.edge - 2 * gap) / 3),
    height: scaleSize(36),
    borderRadius: 4,
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: '#FEE0DE' },
});
