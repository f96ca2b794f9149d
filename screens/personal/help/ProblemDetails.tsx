/*
 * Shows one help answer as an embedded web page and reports how it is received. Opening the page
 * posts a count by itself, and pressing one of the two rating buttons posts another through the
 * same request. Once the server accepts a rating, the buttons leave the page; until then they stay
 * and can be pressed again. The contact row at the bottom works apart from this and dials only
 * when a number was passed in.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { answerCounts } from '@/api/personal/help';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { callPhone } from '@/platform/callPhone';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { AutoHeightPage } from '@/widgets/kit/page/AutoHeightPage';
import { Screen } from '@/widgets/kit/page/Screen';

/**
 * Resolves with the reply, so a caller can check its state; the opening count ignores it, the
 * rating does not.
 */
const countAnswer = (count: number, classificationDetailId: string) =>
  HttpClient.post('common/countProblemDetail', { count, classificationDetailId });

export default function ProblemDetails({ params }: ScreenProps<'ProblemDetails'>) {
  const {
    classificationDetailId = '',
    classificationDetailL,
    classificationTital,
    contact,
  } = params;
  const [voted, setVoted] = useState(false);
  // The void makes the effect return undefined; a returned promise would reach React where it
  // expects a cleanup function. It runs again only if the answer's id changes.
  useEffect(
    () => void countAnswer(answerCounts.opened, classificationDetailId),
    [classificationDetailId],
  );
  // Any state but 200 ends here, before the flag is set, so a failed rating keeps both buttons and
  // the person can choose again.
  const [vote] = useSubmit(async (count: number) => {
    if ((await countAnswer(count, classificationDetailId)).state !== 200) return;
    setVoted(true);
    ToastComponent.show('反馈成功');
  });

  return (
    <Screen scroll>
      <View style={styles.answer}>
        <Text variant="large" bold>
          {classificationTital}
        </Text>
        {!!classificationDetailL && <AutoHeightPage spinner url={classificationDetailL} />}
      </View>
      {!voted && (
        <View style={styles.votes}>
          <Vote useful onPress={() => vote(answerCounts.useful)} />
          <Vote onPress={() => vote(answerCounts.useless)} />
        </View>
      )}
      <DebouncedTouchable style={styles.contact} Click={() => contact && callPhone(contact)}>
        <Text variant="header" bold>
          联系我们
        </Text>
      </DebouncedTouchable>
    </Screen>
  );
}

/**
 * One thumb icon serves both ratings: without the useful flag it is turned by 180 degrees, drawn
 * faint, and given the dividing line on its left.
 */
function Vote({ useful, onPress }: { useful?: boolean; onPress: () => void }) {
  const color = useful ? colors.price : colors.textFaint;
  return (
    <DebouncedTouchable style={[styles.vote, !useful && styles.divided]} Click={onPress}>
      <IconFont name="dianzan" size={scaleSize(16)} color={color} style={!useful && styles.down} />
      <Text variant="label" color={color}>
        {useful ? '有用' : '无用'}
      </Text>
    </DebouncedTouchable>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  answer: {
    marginTop: space.gap,
    paddingHorizontal: 12,
    paddingTop: scaleSize(16),
    paddingBottom: scaleSize(6),
    backgroundColor: colors.surface,
  },
  votes: {
    flexDirection: 'row',
    borderTopWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  vote: { ...centred, flex: 1, flexDirection: 'row', gap: 6, height: scaleSize(46) },
  divided: { borderLeftWidth: hairline, borderColor: colors.line },
  down: { transform: [{ rotate: '180deg' }] },
  contact: {
    ...centred,
    height: scaleSize(48),
    marginVertical: space.gap,
    backgroundColor: colors.surface,
  },
});
