/*
 * Gives the rows that a purchase shows about its supplier: the address, the reductions if there
 * are some, and three figures. The list of reductions steers the rest: it decides whether the 优惠
 * row exists, and that row is what opens the sheet in which the reductions are spelled out.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { FullReduction, SupplierGoods } from '@/api/shopping/product';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize, SCREEN_HEIGHT, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { MoneyText } from '@/widgets/kit/text/MoneyText';
import { DetailInfoRow, InfoCard } from './DetailInfoRow';

/** Where a supplier ships from, what it gives off, and how the product goes. */
export function PurchaseRows({ goods }: { goods: SupplierGoods }) {
  // Set by the 优惠 row, so the sheet cannot be opened while there is nothing to list.
  const [open, setOpen] = useState(false);
  // A missing list counts as an empty one, so the code below need not tell them apart.
  const reductions = goods.productFullReductionDetailDtoList ?? [];
  // Also decides on the units below: they are left out when there are reductions.
  const discounted = reductions.length > 0;
  // Label, value and unit of each figure, in the order shown. The labels say how a value is
  // presented, so timeDelivery stands under 用户评分. As const keeps these as fixed triples, and the
  // label doubles as the key.
  const figures = [
    ['近30天成交', goods.timeDeal, '件'],
    ['用户评分', goods.timeDelivery, '分'],
    ['近30天采购', goods.timePurchase, '人'],
  ] as const;
  // These rows pass elements, not plain strings, so DetailInfoRow lays them side by side, and
  // cutting to one line is left to the Text elements here.
  return (
    <InfoCard>
      <DetailInfoRow title="物流">
        <IconFont name="dingwei" size={scaleSize(13)} color={colors.textFaint} />
        <Text numberOfLines={1} style={styles.line}>
          {goods.supplierAddress}
        </Text>
      </DetailInfoRow>
      {discounted && (
        <DetailInfoRow title="优惠" open={() => setOpen(true)}>
          <Text style={styles.tag}>满减</Text>
          <Text numberOfLines={1} style={styles.line}>
            供应商满减价格
          </Text>
        </DetailInfoRow>
      )}
      <DetailInfoRow title="数据">
        {figures.map(([name, value, unit]) => (
          <View key={name} style={styles.figure}>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.value}>
              {value}
              {!discounted && <Text style={styles.name}> {unit}</Text>}
            </Text>
          </View>
        ))}
      </DetailInfoRow>
      {open && (
        <BottomSheet title="优惠" style={styles.sheet} onClose={() => setOpen(false)}>
          <ScrollView contentContainerStyle={styles.list}>
            <Text style={styles.heading}>满减</Text>
            {reductions.map((reduction, index) => (
              <Reduction key={index} {...reduction} />
            ))}
          </ScrollView>
        </BottomSheet>
      )}
    </InfoCard>
  );
}

/**
 * Shows one reduction twice over: large at the left as the amount taken off, and at the right as a
 * rule. With 100 to reach and 10 off it reads 满100元减10元. An empty or missing period becomes
 * 暂无时间限制.
 */
function Reduction({
  reducePriceAmount,
  arrivalPriceAmount,
  productFullReductionTimeStr,
}: FullReduction) {
  return (
    <View style={styles.coupon}>
      <View style={styles.worth}>
        <MoneyText amount={reducePriceAmount} sign="¥" size={setSpText(24)} />
      </View>
      <View style={styles.rule}>
        <Text style={styles.value}>
          满{arrivalPriceAmount}元减{reducePriceAmount}元
        </Text>
        <Text style={[styles.name, styles.until]}>
          {productFullReductionTimeStr || '暂无时间限制'}
        </Text>
      </View>
    </View>
  );
}

/**
 * The sheet takes a fixed share of the screen, 418 / 667: 418 on a screen 667 high, about 529 on
 * one of 844. Its list scrolls inside that.
 */
const styles = StyleSheet.create({
  line: { flexShrink: 1, marginLeft: 6, fontSize: type.body, color: colors.text },
  tag: {
    paddingHorizontal: 4,
    borderWidth: hairline,
    borderColor: colors.price,
    borderRadius: 2,
    fontSize: type.tiny,
    lineHeight: scaleSize(15),
    color: colors.price,
  },
  figure: { flex: 1, paddingVertical: scaleSize(11) },
  name: { fontSize: type.note, color: colors.textFaint },
  value: { marginTop: 3, fontSize: type.body, color: colors.text },
  sheet: { height: (SCREEN_HEIGHT * 418) / 667 },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
  heading: { fontSize: type.label, fontWeight: 'bold', color: colors.text },
  coupon: {
    flexDirection: 'row',
    marginTop: 12,
    borderRadius: 8,
    backgroundColor: '#FFF1EF',
  },
  worth: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(100),
    paddingVertical: 16,
    borderRightWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#FFC9C2',
  },
  rule: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  until: { marginTop: 4 },
});
