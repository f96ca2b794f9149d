/*
 * Shows the offer of a new version as a card over a backdrop, with the notes scrolling in the
 * middle and one action at the foot. The action is the update button until `progress` rises above
 * zero, then a bar takes its place. The dialog keeps no state: the caller starts the download,
 * passes its progress in and removes the dialog.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import type { Progress } from '@/platform/hotUpdateService';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { Overlay } from '@/widgets/kit/overlays/Overlay';

type Props = {
  /**
   * Shown after a "V"; when empty or missing, that line is left out.
   */
  versionInfo?: string;
  description?: string;
  /** A tap beside the card closes it; the back button always does. */
  isCanDelete: boolean;
  /** Of a download that runs. */
  progress?: Progress;
  doUpdate: () => void;
  ClickExit: () => void;
};

export function VersionUpdateDialog(props: Props) {
  const { versionInfo, description, isCanDelete, progress, doUpdate, ClickExit } = props;
  // 30 of 120 gives 25, and more than the total is held at 100. With nothing received the button
  // stays, also when the total is 0 too: 0 / 0 is NaN, which is not above zero.
  const percent = progress ? Math.min(100, (100 * progress.received) / progress.total) : 0;
  // The closing layer comes before the card and so lies beneath it: taps beside the card close the
  // dialog, taps on the card don't. The back button calls `ClickExit` even where that layer is
  // missing.
  return (
    <Overlay onBack={ClickExit}>
      <View style={styles.backdrop}>
        {isCanDelete && (
          <Pressable
            accessibilityLabel="关闭"
            style={StyleSheet.absoluteFill}
            onPress={ClickExit}
          />
        )}
        <View role="dialog" style={styles.card}>
          <Image source={pictures.bg_gengxin} style={styles.ground} />
          <View style={styles.head}>
            <Text color="white" bold style={styles.title}>
              发现新版本
            </Text>
            {!!versionInfo && (
              <Text variant="label" color="white">
                V{versionInfo}
              </Text>
            )}
          </View>
          <View style={styles.notes}>
            <ScrollView showsVerticalScrollIndicator={false}>
              <Text variant="label" color="soft" style={styles.description}>
                {description}
              </Text>
            </ScrollView>
            <View style={styles.fade}>
              <Image source={pictures.img_zhedang} style={styles.ground} />
            </View>
          </View>
          <View style={styles.action}>
            {percent > 0 ? (
              <View
                role="progressbar"
                accessible
                aria-valuenow={Math.round(percent)}
                style={styles.track}
              >
                <View style={[styles.bar, { width: `${percent}%` }]} />
              </View>
            ) : (
              <GradientButton click={doUpdate} radius={scaleSize(20)} formbtnStyle={styles.button}>
                立即升级
              </GradientButton>
            )}
          </View>
        </View>
      </View>
    </Overlay>
  );
}

const inset = scaleSize(30);
/**
 * Button and bar share this width, so the bar appears just where the button was. It is the card's
 * 280 less an inset of 30 on each side.
 */
const inner = scaleSize(220);

/**
 * The card's height is fixed, and the notes get what the rest leaves: 380 - 120 - 30 - 84 = 146
 * before scaling, so longer notes scroll. The fade over their lower end lets touches through, or
 * dragging there wouldn't scroll, and the padding below the text lets the last line move up out of
 * most of it. The action's fixed height keeps the layout still when the thin bar replaces the
 * button.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.backdrop,
  },
  card: { width: scaleSize(280), height: scaleSize(380) },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  head: { justifyContent: 'center', gap: 4, height: scaleSize(120), paddingHorizontal: inset },
  title: { fontSize: setSpText(22) },
  notes: { flex: 1, marginTop: scaleSize(30) },
  description: { paddingHorizontal: inset, paddingBottom: inset, lineHeight: scaleSize(24) },
  fade: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: scaleSize(40),
    pointerEvents: 'none',
  },
  action: { alignItems: 'center', justifyContent: 'center', height: scaleSize(84) },
  button: { width: inner, height: scaleSize(40), borderRadius: scaleSize(20) },
  track: { width: inner, height: 6, borderRadius: 3, backgroundColor: colors.line },
  bar: { height: 6, borderRadius: 3, backgroundColor: colors.price },
});
