/*
 * Shows the company's unpaid amount for the month with a pay button, and below it a strip that
 * starts a new order. The amount and the button read different fields of the summary: the figure
 * is the month's, while the button goes by the total still unpaid. Starting an order first clears
 * what is stored from an earlier one, then fetches the vehicle types that the order page receives
 * as its data.
 */
import { StyleSheet, View } from 'react-native';

import type { CompanyOverview } from '@/api/enterprise/companyBills';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import { useNav, type Nav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { dropAddressChoices } from '@/core/storage/addressRecords';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { blue } from '../look';
import { Card } from './Card';

async function startNewOrder(nav: Nav) {
  // Both clean-ups must finish before the order page can open, or it could still find old entries;
  // a rejection here stops the request and the navigation too. Since map passes the bare function,
  // delete has to work without its object and ignore the index and array that follow the key.
  await Promise.all([dropAddressChoices(), ...['cargoType', 'extra'].map(DeviceStorage.delete)]);
  const { data } = await HttpClient.get('vehicle/type/allVehicleTypeInfo', {});
  if (data) nav.push('IssueOrderPage', { data });
}

type Props = { summary: CompanyOverview['deliveryEnterpriseBillSummaryDto'] };

export function BillCard({ summary }: Props) {
  const nav = useNav();
  const [order] = useSubmit(() => startNewOrder(nav));
  // A missing summary or amount turns into NaN, which differs from 0, so the button stays enabled
  // when the debt is unknown. '0.00' becomes 0 and disables it, while '35.50' enables it.
  const owes = Number(summary?.totalNotPayBillAmount ?? NaN) !== 0;
  return (
    <Card icon="dingdan" title="本月账单" right={<Text variant="note">每月15日为出账期</Text>}>
      <View style={styles.line}>
        <Text variant="header" bold style={styles.amount}>
          {summary?.monthNotPayBillAmountStr ?? '0.00'}
        </Text>
        <PillButton
          look={owes ? 'filled' : 'plain'}
          color={blue}
          disabled={!owes}
          onPress={() => nav.open('CompanyOrderList')}
        >
          去支付
        </PillButton>
      </View>
      <DebouncedTouchable style={[styles.line, styles.strip]} Click={order}>
        <Text variant="small" color={gold} style={styles.fill}>
          先运后付、安全、可靠
        </Text>
        <Text variant="body" color={gold} bold>
          去叫车
        </Text>
        <IconFont name="right_icon" size={scaleSize(8)} color={gold} />
      </DebouncedTouchable>
    </Card>
  );
}

const gold = '#F3DDB3';

/**
 * In strip, the negative side margin widens the bar by space.edge on both sides and the equal
 * padding moves its text back in line with the row above.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  fill: { flex: 1 },
  amount: { flex: 1, fontSize: setSpText(30) },
  strip: {
    height: scaleSize(40),
    marginTop: scaleSize(14),
    marginHorizontal: -space.edge,
    paddingHorizontal: space.edge,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: '#2B3245',
  },
});
