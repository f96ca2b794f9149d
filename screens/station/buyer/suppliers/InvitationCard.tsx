/*
 * Draws one supplier's invitation, with a coupon strip and product tiles if it brings any. The
 * supplier's head and the cover on the last tile share `visit`, which opens the supplier's store.
 * Whether the invitation can be ignored is the parent's decision, made by giving `onIgnore` or
 * not. Supplier, coupon and products may each be absent, and the card is still drawn without them.
 */
import { StyleSheet, View } from 'react-native';

import type { Invitation, OfferedCoupon } from '@/api/station/buyerCenter';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, tint } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { Card, ProductTile, SupplierHead, Tiles } from './cardParts';

/**
 * Without `onIgnore` there is no button, which is how handled invitations appear.
 */
type Props = { invitation: Invitation; onIgnore?: () => void };

/**
 * Decides the cover too, which goes on the tile at index 5. With nine products six tiles show and
 * the sixth leads to the store; with five, no tile is covered.
 */
const mostPictures = 6;

export function InvitationCard({ invitation, onIgnore }: Props) {
  const { open } = useNav();
  const { supplierContactDto: supplier, couponInformationDto: coupon } = invitation;
  // A missing list becomes an empty one, and the frame around the tiles is then left out as well.
  const products = invitation.invitationProductDtoList?.slice(0, mostPictures) ?? [];
  // The fallback lets the tap go through even if the invitation carries no supplier contact.
  const visit = () => open('SupplierStorePage', { supplierId: supplier?.supplierId ?? '' });
  return (
    <Card id={invitation.stationInvitationId}>
      <DebouncedTouchable Click={visit}>
        <SupplierHead picture={supplier?.supplierIconUrl} name={supplier?.supplierName}>
          <Text variant="note">您交易过的店</Text>
        </SupplierHead>
      </DebouncedTouchable>
      <Text variant="small" numberOfLines={1}>
        {invitation.stationInvitationGuide}
      </Text>
      {coupon && <CouponStrip coupon={coupon} />}
      {products.length > 0 && (
        <Tiles>
          {products.map((product, at) => (
            <ProductTile
              key={product.productId}
              product={product}
              cover={at === mostPictures - 1 ? { label: '查看更多>', press: visit } : undefined}
            />
          ))}
        </Tiles>
      )}
      <View style={styles.spread}>
        <Text variant="note">{invitation.dateTime}</Text>
        {onIgnore && (
          <PillButton small style={styles.ignore} onPress={onIgnore}>
            忽略
          </PillButton>
        )}
      </View>
    </Card>
  );
}

function CouponStrip({ coupon }: { coupon: OfferedCoupon }) {
  // 0 alone shows the coupon as still to be received. Any other value, a missing one included,
  // counts as received and turns the label faint.
  const received = coupon.receiveType !== 0;
  return (
    <View style={styles.coupon}>
      <View style={styles.worth}>
        <MoneyText
          amount={coupon.couponInformationPrice}
          size={setSpText(22)}
          style={styles.bold}
        />
      </View>
      <View style={styles.terms}>
        <View style={styles.spread}>
          <Text variant="body" color="soft" bold>
            {coupon.couponInformationRole}
          </Text>
          <Text
            variant="tiny"
            color={received ? 'faint' : 'price'}
            style={[styles.state, received && styles.received]}
          >
            {received ? '已领取' : '点击领取'}
          </Text>
        </View>
        <Text variant="tiny">{coupon.couponInformationTime}</Text>
      </View>
    </View>
  );
}

/**
 * `received` follows `state` in the label's style array, so its border colour replaces the price
 * colour. `terms` takes the width left beside the fixed `worth` column.
 */
const styles = StyleSheet.create({
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  ignore: { width: scaleSize(56) },
  coupon: {
    flexDirection: 'row',
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.surface,
    boxShadow: '0 1px 6px rgba(0,0,0,0.1)',
  },
  worth: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(80),
    backgroundColor: tint(colors.price),
  },
  bold: { fontWeight: 'bold' },
  terms: { flex: 1, gap: 4, padding: scaleSize(10) },
  state: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: colors.price,
    borderRadius: 10,
  },
  received: { borderColor: colors.line },
});
