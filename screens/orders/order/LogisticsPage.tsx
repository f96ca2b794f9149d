import { StyleSheet, View } from 'react-native';

import type { Logistics } from '@/api/shopping/orders';
import { scaleSize } from '@/core/look/ScreenScale';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { InfoRow } from '@/widgets/order/InfoRow';
import { inTransit, logisticsLook, logisticsSteps } from '@/widgets/order/logisticsSteps';
import { OrderCard } from '@/widgets/order/OrderCard';
import { Timeline, TimelineEntry } from '@/widgets/order/Timeline';

export default function LogisticsPage({ params }: ScreenProps<'LogisticsPage'>) {
  const { orderNum, source } = params;
  const logistics = useLoaded(() =>
    HttpClient.get(
      source === 2
        ? 'order/detail/serviceStationPurchaseOrderLogisticsProgress'
        : 'order/detail/userProductOrderLogisticsProgress',
      { orderNum },
    ),
  );
  return (
    <Screen scroll loaded={logistics} style={styles.page}>
      {(parcel) => <Parcel parcel={parcel} />}
    </Screen>
  );
}

function Parcel({ parcel }: { parcel: Logistics }) {
  const steps = logisticsSteps(parcel.orderLogisticsProgressDtoList ?? []);
  if (steps.length === 0) return <EmptyStateView img="img_no_order" content="暂无物流信息" />;
  return (
    <>
      <OrderCard style={styles.parcel}>
        <Picture uri={parcel.productPictureUrl} style={styles.picture} />
        <View style={styles.numbers}>
          <InfoRow title="快递单号" value={parcel.expressOrderNum} copies />
          <InfoRow title="快递公司" value={parcel.expressName} />
        </View>
      </OrderCard>
      <OrderCard>
        <Timeline
          steps={steps.map(({ step, entries }) => ({
            ...logisticsLook(step),
            content: entries.map(({ orderRemark, updateTime }, index) => (
              <TimelineEntry
                key={index}
                text={orderRemark}
                time={updateTime}
                ring={step === inTransit}
              />
            )),
          }))}
        />
      </OrderCard>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.gap, padding: space.edge },
  parcel: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.edge,
    paddingVertical: space.edge,
  },
  picture: { width: scaleSize(51), height: scaleSize(51), borderRadius: 6 },
  numbers: { flex: 1 },
});
