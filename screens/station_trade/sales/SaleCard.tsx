import { StyleSheet, View } from 'react-native';

import { orderStates } from '@/api/shopping/orders';
import type { ListedSale } from '@/api/station/sales';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents } from '@/core/look/theme';
import { GoodsLine } from '@/widgets/order/GoodsLine';
import { OrderButtons } from '@/widgets/order/OrderButtons';
import { OrderCard } from '@/widgets/order/OrderCard';
import { AmountsLine } from '../orderParts/AmountsLine';
import { TimeLeft } from '../orderParts/TimeLeft';
import { cardButtons, cardLabel, type SaleAction } from './saleStates';

type Props = { sale: ListedSale; press: (action: SaleAction, sale: ListedSale) => void };

export function SaleCard({ sale, press }: Props) {
  return (
    <OrderCard onPress={() => press('details', sale)}>
      <View style={styles.top}>
        <Text variant="small">订单编号:{sale.suborderNumber}</Text>
        <Text variant="body" color={accents.station.main}>
          {cardLabel(sale.orderStatus)}
        </Text>
      </View>
      {sale.serviceStationOrderProductDtoList?.map((goods, index) => (
        <GoodsLine key={index} goods={goods} />
      ))}
      <AmountsLine order={sale} due={{ title: '应收：', amount: sale.amountPayable }} />
      <OrderButtons
        before={<Information sale={sale} />}
        buttons={cardButtons(sale)}
        color={accents.station.main}
        onPress={(action) => press(action, sale)}
      />
    </OrderCard>
  );
}

function Information({ sale }: Pick<Props, 'sale'>) {
  const { orderStatus, distributionMode, deliveryTime = '' } = sale;
  if (orderStatus === orderStates.unpaid) {
    return (
      <View style={styles.closing}>
        <TimeLeft until={sale.autoCancelEndTime} />
        <Text variant="note">后订单将关闭</Text>
      </View>
    );
  }
  if (orderStatus === orderStates.paid)
    return <Text variant="note">期望提货时间: {deliveryTime}</Text>;
  if (orderStatus === orderStates.shipped && distributionMode === 1)
    return <Text variant="note">用户门店自提</Text>;
  return orderStatus === orderStates.cancelledByBuyer && <Text variant="note">用户主动取消</Text>;
}

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(42),
  },
  closing: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 3 },
});
