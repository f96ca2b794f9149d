/*
 * The daily sign-in dialog: it shows the run of days signed, the points on offer, and a button
 * that claims them. It starts from the member's data but then keeps its own copy of run and date,
 * which a successful claim moves on. The claim goes through a helper that can ask the server
 * whether the sign-in took place. The parent is told of the new run and decides itself whether to
 * reload.
 */
import { useState } from 'react';
import { Image, ImageBackground, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Member } from '@/api/personal/personalCenter';
import { now } from '@/core/clock';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, tint, type } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { isSignedToday, scoreOf, signInDays } from './signInDays';

type Props = Pick<Member, 'continueSign' | 'lastSignDate'> & {
  /** After a sign-in: the run's new length, and the moment. */
  changeContinueSign: (count: number, time: number) => void;
  /**
   * Called by the round button under the card and by the overlay's back action alike; the dialog
   * does not hide itself.
   */
  clickExit: () => void;
};

export function SignInModal({ continueSign, lastSignDate, changeContinueSign, clickExit }: Props) {
  // The props count only on the first render. A parent that reloads during the dialog therefore
  // cannot add today's sign-in a second time. Run and date share one state so that they change
  // together.
  const [{ run, signedAt }, setHeld] = useState({ run: continueSign, signedAt: lastSignDate });
  const [onClickGet] = useSubmit(async () => {
    // The button can still be pressed on a signed day, so this is what keeps a second request from
    // going out.
    if (isSignedToday(signedAt)) return;
    // Signing in is not a request to repeat blindly when its reply goes missing. The helper gets
    // both the request and a way to find out whether it took effect.
    const reply = await makeSure({
      key: 'daily sign-in',
      send: (how) => HttpClient.get('userPersonalCenter/getSign', {}, how),
      // Reads the member's record afresh instead of the held date, which still shows the time
      // before the claim. A reply without data counts as not done.
      isDone: async () => {
        const { data } = await HttpClient.get('userPersonalCenter/getPersonalCenter', {});
        return data && isSignedToday(data.userCenterDto?.lastSignDate);
      },
    });
    // A refused claim, such as one already made on another phone, leaves the run as it was: 5
    // stays 5.
    if (reply.state !== 200) return;
    // Read once, so the parent and this dialog hold the same moment. A run of 5 becomes 6 in both.
    const time = now();
    changeContinueSign(run + 1, time);
    setHeld({ run: run + 1, signedAt: time });
  });
  const signed = isSignedToday(signedAt);
  // The same colour at both ends makes the gradient a flat face on a signed day; undefined sets no
  // colours of its own.
  const face = signed ? signedFace : undefined;
  // The offer is for the day about to be signed, hence run + 1: after five days it shows the score
  // of the sixth. Once signed, the offer gives way to a plain statement.
  return (
    <Overlay onBack={clickExit}>
      <View style={styles.cover}>
        <View style={styles.card}>
          <ImageBackground source={pictures.img_qiandao_chuan} style={styles.ribbon}>
            <Text variant="header" color="white" bold role="heading">
              签到有礼
            </Text>
          </ImageBackground>
          <Text variant="title" bold>
            {signed ? (
              '已完成今日签到'
            ) : (
              <>
                完成今日签到 +<Text color="price">{scoreOf(run + 1)}</Text>Kelvo值
              </>
            )}
          </Text>
          <View style={styles.badge}>
            <Text variant="small" color="price">
              已连续签到<Text bold>{run}</Text>天
            </Text>
          </View>
          <View style={styles.days}>
            {signInDays(run).map((slot) => (
              <Day key={slot.day} {...slot} />
            ))}
          </View>
          <GradientButton
            click={onClickGet}
            gradientColor1={face}
            gradientColor2={face}
            formbtnStyle={styles.button}
            fontStyle={styles.buttonLabel}
          >
            {signed ? '已签到' : '立即领取'}
          </GradientButton>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="关闭"
          hitSlop={10}
          style={styles.close}
          onPress={clickExit}
        >
          <IconFont name="shanchu" size={scaleSize(12)} color={colors.textOnAccent} />
        </TouchableOpacity>
      </View>
    </Overlay>
  );
}

/**
 * The props follow whatever signInDays returns, so a change there is checked here by the compiler.
 * The outer view takes the quarter width and the spacing as padding, which lets four days fit in a
 * row; the coloured box lies inside it. For a screen reader each day is a single checkbox, ticked
 * when signed.
 */
function Day({ day, isSign, score }: ReturnType<typeof signInDays>[number]) {
  return (
    <View role="checkbox" aria-checked={isSign} accessible style={styles.slot}>
      <View style={[styles.day, isSign && styles.signedDay]}>
        <Text variant="note" color={isSign ? 'price' : 'text'}>
          第{day}天
        </Text>
        <Image
          source={isSign ? pictures.icon_qiandao_01 : pictures.icon_qiandao_02}
          style={styles.coin}
        />
        <Text variant="tiny" color={isSign ? 'price' : 'faint'}>
          {score}Kelvo值
        </Text>
      </View>
    </View>
  );
}

const signedFace = '#FEA1A0';
/**
 * Without the const assertion the values would widen to string, which the style types do not
 * accept.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The ribbon's negative top margin lifts it above the card's upper edge.
 */
const styles = StyleSheet.create({
  cover: { flex: 1, ...centred, backgroundColor: colors.backdrop },
  card: {
    alignItems: 'center',
    width: scaleSize(310),
    paddingBottom: scaleSize(20),
    borderRadius: 12,
    backgroundColor: colors.surface,
  },
  ribbon: {
    ...centred,
    width: scaleSize(240),
    height: scaleSize(56),
    marginTop: scaleSize(-24),
    marginBottom: scaleSize(10),
    paddingBottom: scaleSize(8),
  },
  badge: {
    marginTop: scaleSize(8),
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 12,
    backgroundColor: tint(colors.price),
  },
  days: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'stretch', padding: scaleSize(12) },
  slot: { width: '25%', padding: scaleSize(3) },
  day: {
    ...centred,
    gap: scaleSize(5),
    paddingVertical: scaleSize(8),
    borderRadius: 8,
    backgroundColor: colors.page,
  },
  signedDay: { backgroundColor: tint(colors.price) },
  coin: { width: scaleSize(30), height: scaleSize(30) },
  button: { width: scaleSize(220) },
  buttonLabel: { fontSize: type.large },
  close: {
    ...centred,
    width: scaleSize(32),
    height: scaleSize(32),
    marginTop: scaleSize(22),
    borderRadius: scaleSize(16),
    borderWidth: 1,
    borderColor: colors.textOnAccent,
    backgroundColor: colors.textSoft,
  },
});
