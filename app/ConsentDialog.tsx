/*
 * Asks someone new to accept the agreements before the app goes on. The answer goes straight to
 * the caller through `refuse` or `agree`; the dialog doesn't close itself, so the caller has to
 * stop drawing it. A tap on an agreement's name fetches the agreements and keeps the chosen one as
 * state, which lays an `AgreementSheet` over the box until that is closed.
 */
import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import type { UserAgreement } from '@/api/common/start';
import {
  SCREEN_HEIGHT,
  SCREEN_WIDTH,
  hairline,
  scaleSize,
  setSpText,
} from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { Overlay, useOverlayProgress } from '@/widgets/kit/overlays/Overlay';
import { AgreementSheet } from './AgreementSheet';

/**
 * Each paragraph is its own React key, so no two may be the same. The indent is added when they
 * are drawn.
 */
const paragraphs = [
  '感谢您信任并使用Tavimo！',
  '我们依据最新的法律要求，更新了隐私政策，特此向您说明。',
  '我们仅会根据您使用的具体功能需要收集信息（可能涉及账户、交易、设备等相关信息）。未经您授权，我们不会向任何第三方提供您的信息；如用于其他用途，将再次征得您的同意。',
];

/** Stays until it is answered: neither the back button nor a tap beside it closes it. */
export function ConsentDialog({ refuse, agree }: { refuse: () => void; agree: () => void }) {
  // Undefined while nothing is being read. Clearing it takes the sheet away and leaves the
  // question standing.
  const [agreement, setAgreement] = useState<UserAgreement>();

  // The index is a place in the server's list: the links below count on the platform agreement
  // coming first and the privacy agreement second.
  const read = async (index: 0 | 1) => {
    const reply = await HttpClient.get('fs/getUserAgreement', { agreementType: 0 });
    // With another state nothing changes, and a list that is missing or too short gives undefined,
    // so in both cases no sheet opens.
    if (reply.state === 200) setAgreement(reply.data.getUserAgreementBoArrayList?.[index]);
  };

  return (
    <Overlay duration={250}>
      <RisingBox>
        <Text accessibilityRole="header" style={styles.title}>
          温馨提示
        </Text>
        {paragraphs.map((paragraph) => (
          <Text key={paragraph} style={styles.paragraph}>
            {`　　${paragraph}`}
          </Text>
        ))}
        <Text style={styles.paragraph}>
          　　您可以阅读我们完整的
          <Text accessibilityRole="link" style={styles.link} onPress={() => read(0)}>
            《Tavimo平台协议》
          </Text>
          和
          <Text accessibilityRole="link" style={styles.link} onPress={() => read(1)}>
            《Tavimo平台隐私协议》
          </Text>
          了解我们的承诺。
        </Text>
        <View style={styles.buttons}>
          <GradientButton
            click={refuse}
            gradientColor1="#fff"
            gradientColor2="#fff"
            formbtnStyle={[styles.button, styles.refuse]}
            fontStyle={[styles.label, styles.refuseLabel]}
          >
            不同意并退出
          </GradientButton>
          <GradientButton
            click={agree}
            gradientColor1={accents.station.main}
            gradientColor2={accents.station.main}
            formbtnStyle={styles.button}
            fontStyle={styles.label}
          >
            同意
          </GradientButton>
        </View>
      </RisingBox>
      {agreement && <AgreementSheet agreement={agreement} close={() => setAgreement(undefined)} />}
    </Overlay>
  );
}

/**
 * A component of its own, because the progress is read inside the `Overlay`. Only the box moves,
 * while the backdrop stays in place: on a screen 800 high the box starts 200 too low, is 100 too
 * low halfway and ends in the centre.
 */
function RisingBox({ children }: { children: ReactNode }) {
  const translateY = useOverlayProgress().interpolate({
    inputRange: [0, 1],
    outputRange: [SCREEN_HEIGHT / 4, 0],
  });
  return (
    <View style={styles.backdrop}>
      <Animated.View style={[styles.box, { transform: [{ translateY }] }]}>
        {children}
      </Animated.View>
    </View>
  );
}

/**
 * The two buttons share the inside of the box, less a gap of 12. On a screen 360 wide, with
 * `scaleSize(18)` giving 18, that is (360 - 64 - 36 - 12) / 2 = 124 each, and `space-between` puts
 * the remaining 12 between them. A change to the box's width or padding has to be made in the
 * button's width too.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backdrop,
  },
  box: {
    width: SCREEN_WIDTH - 64,
    padding: scaleSize(18),
    borderRadius: 12,
    backgroundColor: colors.surface,
  },
  title: {
    marginBottom: scaleSize(10),
    fontSize: setSpText(17),
    fontWeight: 'bold',
    color: colors.text,
    textAlign: 'center',
  },
  paragraph: {
    marginBottom: scaleSize(4),
    fontSize: type.body,
    lineHeight: scaleSize(21),
    color: colors.textSoft,
  },
  link: { color: '#FA4B4B', fontWeight: 'bold' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: scaleSize(14) },
  button: { width: (SCREEN_WIDTH - 64 - scaleSize(18) * 2 - 12) / 2 },
  label: { fontSize: type.title },
  refuse: { borderWidth: hairline, borderColor: '#bbb' },
  refuseLabel: { color: colors.textFaint },
});
