import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Estimate } from '@/api/delivery/deliveryIssuing';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { Facts } from '@/widgets/freight/details/LabelValueRow';
import { Hairline } from '@/widgets/freight/OrderBox';
import { OrderPrice } from '@/widgets/freight/OrderPrice';
import { FootBar } from '@/widgets/kit/buttons/FootButton';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { unknownPrice } from '../issuing/issuingRules';
import { priceRows } from '../prices/chargeRows';

type Props = { estimate?: Estimate; busy: boolean; onIssue: () => void };

/** The errand's price, the way to its rows, and the button that orders. */
export function PriceBar({ estimate, busy, onIssue }: Props) {
  const { open } = useNav();
  const [itemised, setItemised] = useState(false);
  const close = () => setItemised(false);
  return (
    <FootBar>
      <View style={styles.row}>
        {estimate ? (
          <OrderPrice amount={estimate.realPayAmountDisplay} size={setSpText(22)} />
        ) : (
          <Text variant="title" color="faint">
            ￥{unknownPrice}
          </Text>
        )}
        <Link color={colors.textFaint} onPress={() => setItemised(!!estimate)}>
          费用明细
        </Link>
        <WideButton
          style={styles.button}
          color={accents.errand.main}
          busy={busy}
          disabled={busy}
          onPress={onIssue}
        >
          发起订单
        </WideButton>
      </View>
      {itemised && (
        <BottomSheet style={styles.sheet} onClose={close}>
          <View style={[styles.row, styles.head]}>
            <Text variant="title" bold>
              费用明细
            </Text>
            <Link
              color={colors.price}
              onPress={() => {
                close();
                open('ValuationRulePage');
              }}
            >
              计价规则
            </Link>
          </View>
          <Hairline />
          <View style={styles.rows}>
            <Facts rows={priceRows(estimate?.priceDetailDtoList)} />
          </View>
        </BottomSheet>
      )}
    </FootBar>
  );
}

type LinkProps = { children: string; color: string; onPress: () => void };

const Link = ({ children, color, onPress }: LinkProps) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.link} onPress={onPress}>
    <Text variant="small" color={color}>
      {children}
    </Text>
    <IconFont name="right_icon" size={scaleSize(7)} color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.gap },
  link: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  button: { width: scaleSize(128), marginLeft: 'auto' },
  sheet: { paddingHorizontal: scaleSize(16) },
  head: { justifyContent: 'space-between', height: scaleSize(50) },
  rows: { paddingBottom: scaleSize(24) },
});
