/*
 * Frames an order confirmation: the caller's cards scroll above a pay bar with the amount due and
 * the submit button. `Destination` and `Totals` are cards to put inside it. Nothing here loads or
 * adds up; amounts, colour and the submitting state all come in as props. The frame adds one rule
 * of its own, that a loaded order without an amount due is shown as a failed load.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { Totals as Amounts } from '@/api/shopping/checkout';
import { clip } from '@/core/format/clip';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, tint } from '@/core/look/theme';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { Screen } from '@/widgets/kit/page/Screen';
import type { Loaded } from '@/widgets/kit/page/useLoaded';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { AddressCard } from '@/widgets/order/AddressCard';
import { OrderCard } from '@/widgets/order/OrderCard';
import { PriceRows, type PriceRow } from '@/widgets/order/PriceRows';

type Props<Data> = {
  /**
   * Passed on to the screen, which shows the cards according to its state.
   */
  loaded: Loaded<Data>;
  children: ReactNode;
  color: string;
  /** Nothing is ordered before the server has named it. */
  due?: string;
  /** Under the amount. */
  note?: string;
  submit: () => void;
  /**
   * Lays a spinner over the page; it is rendered after the screen, so it is drawn on top.
   */
  submitting: boolean;
};

/** The cards of a confirmation over its pay bar. */
export function AffirmFrame<Data>({
  loaded,
  children,
  color,
  due,
  note,
  submit,
  submitting,
}: Props<Data>) {
  // `!!note` turns an empty note into false, because React Native does not accept a bare string
  // outside a `Text`.
  const payBar = (
    <View style={styles.payBar}>
      <View>
        <Text variant="body">
          应付:
          <MoneyText amount={due} size={setSpText(20)} style={{ color, fontWeight: 'bold' }} />
        </Text>
        {!!note && <Text variant="note">{note}</Text>}
      </View>
      <PillButton look="filled" color={color} style={styles.submit} onPress={submit}>
        提交订单
      </PillButton>
    </View>
  );
  // Only undefined counts as unpriced, so "0.00" is still a price. The load is copied with another
  // state and not changed itself; loads that are not ready yet pass through as they are.
  const unpriced = loaded.state === 'ready' && due === undefined;
  return (
    <>
      <Screen
        scroll
        loaded={unpriced ? { ...loaded, state: 'failed' } : loaded}
        foot={payBar}
        style={styles.page}
      >
        {children}
      </Screen>
      {submitting && (
        <ActivityIndicator size="large" color={colors.textFaint} style={StyleSheet.absoluteFill} />
      )}
    </>
  );
}

type DestinationProps = {
  contactUser?: string;
  contactPhone?: string;
  address?: string;
  /**
   * Puts the default tag beside the contact.
   */
  isDefault: boolean;
  color: string;
  note?: string;
  onPress?: () => void;
};

/**
 * `address` decides the contact line: when it is empty or undefined, a prompt to choose one takes
 * the place of name and phone, even if those are given. The note and the press handler are passed
 * on either way, so the card can be pressed to choose a first address.
 */
export function Destination(props: DestinationProps) {
  const { contactUser, contactPhone = '', address = '', isDefault, color, note, onPress } = props;
  return (
    <AddressCard
      contact={address ? `${clip(contactUser, 8)}\u00a0\u00a0${contactPhone}` : '请选择收货地址'}
      address={address}
      color={color}
      note={note}
      onPress={onPress}
      beside={
        isDefault && (
          <Text variant="tiny" color={color} style={[styles.tag, { backgroundColor: tint(color) }]}>
            默认
          </Text>
        )
      }
    />
  );
}

/**
 * `points` leaves out the title because `Totals` sets it for that row.
 */
type TotalsProps = { totals: Amounts; points?: Omit<PriceRow, 'title'>; color: string };

/**
 * The order of the spread matters in the points row: `points` comes after `amount: undefined`, so
 * its amount wins, and before `deduction: true`, so it cannot turn the deduction off. Without
 * `points` the row has no amount.
 */
export function Totals({ totals, points, color }: TotalsProps) {
  return (
    <OrderCard>
      <PriceRows
        color={color}
        rows={[
          { title: '商品合计', amount: totals.totalAmountStr },
          { title: '包装费', amount: totals.packingFeeStr },
          { title: '运费', amount: totals.productFreightStr },
          { title: '活动优惠', amount: totals.specialOfferStr, deduction: true },
          { title: '积分抵扣', amount: undefined, ...points, deduction: true },
          { title: '总金额', amount: totals.realPayAmountStr },
        ]}
      />
    </OrderCard>
  );
}

/**
 * In `tag`, `flexShrink: 0` keeps the tag whole beside a long contact, and `overflow: 'hidden'`
 * makes its background follow the rounded corners on iOS.
 */
const styles = StyleSheet.create({
  page: { gap: space.gap, padding: space.edge },
  payBar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(56),
    paddingHorizontal: space.edge,
    borderTopWidth: hairline,
    borderColor: colors.line,
    backgroundColor: colors.surface,
  },
  submit: { width: scaleSize(110), height: scaleSize(38) },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 2,
    overflow: 'hidden',
  },
});
