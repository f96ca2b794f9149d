import { Animated, Image, StyleSheet, View } from 'react-native';

import { orderStates, type OrderDetail } from '@/api/shopping/orders';
import { fading } from '@/core/hooks/useScrolled';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { scaleSize, SCREEN_WIDTH, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { headerHeight, statusBarHeight } from '@/core/navigation/headerHeight';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { CountdownView } from '@/widgets/kit/text/CountdownView';

const fade = (scrolled: Animated.Value, within: number, outputRange: [number, number]) => ({
  opacity: fading(scrolled, 0, within, outputRange),
});

type BarProps = { title: string; scrolled: Animated.Value; back: () => void };

/** Unseen at first, it still takes the tap on the banner's arrow. */
export function FadingBar({ title, scrolled, back }: BarProps) {
  return (
    <Animated.View style={[styles.bar, fade(scrolled, 125, [0, 1])]}>
      <ScreenBar title={title} bold back={back} />
    </Animated.View>
  );
}

const glyphs: IconName[] = ['daifukuan', 'daishouhuo', 'daifahuo', 'xuanze', 'xuanze'];

type Props = { order: OrderDetail; title: string; scrolled: Animated.Value; buyAgain: () => void };

export function StateBanner({ order, title, scrolled, buyAgain }: Props) {
  const glyph = glyphs[order.orderStatus];
  return (
    <View style={styles.banner}>
      <Image source={pictures.bg_dingdanliu} style={styles.picture} />
      <Animated.View style={[styles.arrow, fade(scrolled, 10, [1, 0])]}>
        <IconFont name="fanhui" size={scaleSize(15)} color={colors.textOnAccent} />
      </Animated.View>
      <Animated.View style={[styles.state, fade(scrolled, 50, [1, 0])]}>
        <View style={styles.row}>
          <View style={[styles.glyph, !glyph && styles.ring]}>
            <IconFont
              name={glyph ?? 'shanchu'}
              size={scaleSize(glyph ? 22 : 10)}
              color={colors.textOnAccent}
            />
          </View>
          <Text color="white" bold style={styles.title}>
            {title}
          </Text>
        </View>
        <StateLine order={order} buyAgain={buyAgain} />
      </Animated.View>
    </View>
  );
}

function StateLine({ order, buyAgain }: Pick<Props, 'order' | 'buyAgain'>) {
  const { orderStatus, autoCancelEndTime = '' } = order;
  if (orderStatus === orderStates.unpaid) {
    return (
      <View style={styles.row}>
        <Text style={styles.line}>还剩</Text>
        <CountdownView
          date={autoCancelEndTime}
          defaultTime={styles.line}
          defaultColon={styles.line}
        />
        <Text style={styles.line}>订单自动取消</Text>
      </View>
    );
  }
  if (orderStatus === orderStates.paid)
    return <Text style={styles.line}>卖家已接订单，备货中</Text>;
  if (orderStatus === orderStates.shipped)
    return <Text style={styles.line}>卖家已发货，请注意快递信息</Text>;
  return (
    <PillButton look="outlined" style={styles.again} onPress={buyAgain}>
      再次购买
    </PillButton>
  );
}

const height = (SCREEN_WIDTH * 180) / 375;

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  banner: { height: Math.max(height, headerHeight + scaleSize(100)), paddingTop: headerHeight },
  // Not 100%, which on phones leaves out the padding.
  picture: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  arrow: {
    position: 'absolute',
    top: statusBarHeight,
    left: 5,
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(30),
    height: headerHeight - statusBarHeight,
  },
  state: { alignItems: 'center', gap: scaleSize(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  glyph: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(22),
    height: scaleSize(22),
    marginRight: 4,
  },
  ring: { borderWidth: 1.5, borderRadius: scaleSize(11), borderColor: colors.textOnAccent },
  title: { fontSize: setSpText(22) },
  line: { fontSize: type.body, color: colors.textOnAccent },
  again: { borderColor: colors.surface },
});
