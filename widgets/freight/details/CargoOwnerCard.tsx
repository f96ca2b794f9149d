import { ScrollView, StyleSheet, View } from 'react-native';

import type { CargoOwner, FreightPrice } from '@/api/delivery/freightOrders';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { OrderBox } from '../OrderBox';
import { OrderPrice, rangeOf } from '../OrderPrice';
import { PersonRow } from './PersonRow';

type Props = {
  /** An order, or a bargaining record, which has the owner's fields as its own. */
  data: FreightPrice & (CargoOwner | { deliveryOrderUserDto: CargoOwner });
  /** Without a box, for inside another. */
  flat?: boolean;
};

export function CargoOwnerCard({ data, flat }: Props) {
  const owner = 'deliveryOrderUserDto' in data ? data.deliveryOrderUserDto : data;
  const content = (
    <>
      <PersonRow
        person={owner}
        right={<OrderPrice amount={rangeOf(data) ?? data.orderDisplayPriceDisplay} />}
      >
        {`尾号\u00a0${owner.phoneTailNumber}`}
      </PersonRow>
      {!!data.orderLabelList?.length && (
        <View style={styles.below}>
          <OrderLabels labels={data.orderLabelList} />
        </View>
      )}
    </>
  );
  return flat ? content : <OrderBox>{content}</OrderBox>;
}

export function OrderLabels({ labels }: { labels: readonly string[] }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.labels}
    >
      {labels.map((label) => (
        <Text key={label} variant="note" color="soft" style={styles.label}>
          {label}
        </Text>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  below: { paddingBottom: scaleSize(11) },
  labels: { gap: 8 },
  label: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.page,
  },
});
