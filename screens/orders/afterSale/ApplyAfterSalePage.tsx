import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Screen } from '@/widgets/kit/page/Screen';

const choices = [
  { afterSaleType: 1, title: '我要退换货', when: '已收到商品，需要退还收到的商品' },
  { afterSaleType: 2, title: '我要退款（无需退货）', when: '未收到商品，或与商家已协商达成一致' },
] as const;

export default function ApplyAfterSalePage({
  params,
  routeKey,
}: ScreenProps<'ApplyAfterSalePage'>) {
  const { open } = useNav();
  const { orderNum, id } = params;
  const keys = { A_key: routeKey };
  return (
    <Screen background={colors.surface} style={styles.page}>
      {choices.map(({ afterSaleType, title, when }, index) => (
        <DebouncedTouchable
          key={afterSaleType}
          style={styles.card}
          Click={() => open('ApplyRefundPage', { afterSaleType, orderNum, id, keys })}
        >
          <Image source={pictures.bg_shouhou} style={[styles.ground, index > 0 && styles.turned]} />
          <Text variant="header" bold>
            {title}
          </Text>
          <Text variant="body" color="faint">
            {when}
          </Text>
        </DebouncedTouchable>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(16), paddingHorizontal: space.edge, paddingTop: scaleSize(16) },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.gap,
    height: scaleSize(130),
    borderRadius: 8,
    backgroundColor: colors.surface,
    boxShadow: '0 2px 10px rgba(0,0,0,0.08)',
  },
  ground: { position: 'absolute', width: '100%', height: '100%', borderRadius: 8 },
  turned: { transform: [{ rotate: '180deg' }] },
});
