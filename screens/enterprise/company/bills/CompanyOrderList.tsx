/*
 * Lists the company's bills page by page, with a label wherever the payment state changes from one
 * row to the next. Each card leads to the details, and an unpaid one also straight to the
 * checkstand. Neither way hands a result back to the list, which reads its rows again whenever the
 * person returns.
 */
import { StyleSheet, View } from 'react-native';

import type { Bill } from '@/api/enterprise/companyBills';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { boxes, Hairline } from '@/widgets/freight/OrderBox';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed, usePagedList } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { blue } from '../look';
import { isUnpaid } from './isUnpaid';

/**
 * Used for the label above a run as well as for the card's foot, so the two cannot disagree.
 */
const stateText = (bill: Bill) => (isUnpaid(bill) ? '未支付' : '已支付');

export default function CompanyOrderList() {
  const list = usePagedList({
    load: (page) => HttpClient.get('order/detail/deliveryEnterpriseBill', page),
    rows: (data) => data.pageData,
    // The bill number identifies a row across rereads, and the card carries it as its testID too.
    keyOf: (bill) => bill.enterpriseBillNum,
    endLineFrom: 5,
  });
  // A row is compared with the one before it to decide on a label. For the first row bills[-1] is
  // undefined, so it differs and gets one. States 0, 0, 1, 1 give labels at rows 0 and 2. This
  // relies on the order the server sends: a state that comes back later in the list gets a second
  // label.
  const bills = useListed(list, ({ rows }) => rows);
  // Rides join and leave an unpaid bill, and others of the company may pay it.
  useReturned(list.reread);
  return (
    <Screen>
      <PagedList
        list={list}
        gap={space.edge}
        edge={space.edge}
        empty={{ img: 'img_no_order', content: '暂无账单...' }}
      >
        {(bill, index) => (
          <>
            {bills[index - 1]?.paymentStatus !== bill.paymentStatus && (
              <Text variant="label" bold accessibilityRole="header" style={styles.group}>
                {stateText(bill)}
              </Text>
            )}
            <BillCard bill={bill} />
          </>
        )}
      </PagedList>
    </Screen>
  );
}

/**
 * The whole card is a touch target with a button inside. It is marked as not accessible so that
 * assistive technology can reach the texts and the button one by one, instead of meeting a single
 * merged element.
 */
function BillCard({ bill }: { bill: Bill }) {
  const { open, push } = useNav();
  const { enterpriseBillNum, billAmountStr, paymentStatus } = bill;
  // Decides the look, the text and the action of the button together. On a paid bill the button
  // does the same as the card around it.
  const unpaid = isUnpaid(bill);
  // The details page draws its payment button from these params, so the status and the amount have
  // to go along with the number.
  const show = () => push('BillDetails', { enterpriseBillNum, billAmountStr, paymentStatus });
  // No refresh is passed, unlike from the details page, because returning here rereads the list
  // anyway.
  const pay = () => open('CheckstandPage', { orderNum: enterpriseBillNum, source: 'orderList' });
  return (
    <DebouncedTouchable
      accessible={false}
      accessibilityRole="none"
      testID={enterpriseBillNum}
      style={boxes.box}
      Click={show}
    >
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text variant="label" bold numberOfLines={1} style={styles.fill}>
            {bill.enterpriseName}
          </Text>
          <MoneyText
            amount={billAmountStr}
            signSize={type.label}
            size={type.title}
            small={type.small}
            withoutPoint="small"
            style={styles.amount}
          />
        </View>
        <Fact ring="#bbb" text={`用车次数：${bill.useCarTimes}次`} />
        <Fact ring={blue} text={`${bill.vehicleStartTimeStr} — ${bill.vehicleEndTimeStr}`} />
      </View>
      <Hairline />
      <View style={[styles.line, styles.foot]}>
        <Text variant="body" color={colors.coral} style={styles.fill}>
          {stateText(bill)}
        </Text>
        <PillButton
          look={unpaid ? 'filled' : 'outlined'}
          color={blue}
          onPress={unpaid ? pay : show}
        >
          {unpaid ? '去支付' : '查看'}
        </PillButton>
      </View>
    </DebouncedTouchable>
  );
}

/**
 * Both texts are kept to one line; the ring's colour is the one thing that sets the two facts
 * apart.
 */
const Fact = ({ ring, text }: { ring: string; text: string }) => (
  <View style={styles.line}>
    <View style={[styles.ring, { borderColor: ring }]} />
    <Text variant="small" numberOfLines={1} style={styles.fill}>
      {text}
    </Text>
  </View>
);

/**
 * The ring is a box of 8 with a radius of 4, which makes it a circle, and its border of 2 leaves a
 * hole 4 wide.
 */
const styles = StyleSheet.create({
  group: { marginTop: 3, marginBottom: space.gap },
  facts: { gap: scaleSize(8), paddingVertical: space.edge },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  amount: { color: colors.coral, fontWeight: 'bold' },
  ring: { width: 8, height: 8, borderRadius: 4, borderWidth: 2 },
  foot: { paddingVertical: scaleSize(9) },
});
