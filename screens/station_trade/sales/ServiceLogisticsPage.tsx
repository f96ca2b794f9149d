import { StyleSheet } from 'react-native';

import type { DeliveryStep } from '@/api/station/sales';
import { format } from '@/core/format/dates';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { logisticsLook } from '@/widgets/order/logisticsSteps';
import { OrderCard } from '@/widgets/order/OrderCard';
import { Timeline, TimelineEntry } from '@/widgets/order/Timeline';

const drawn = ({ deliveryStatus, orderRemark, updateTime }: DeliveryStep) => ({
  ...logisticsLook(deliveryStatus),
  content: <TimelineEntry text={orderRemark} time={format(updateTime, 'yyyy-MM-d h:m')} />,
});

export default function ServiceLogisticsPage({ params }: ScreenProps<'ServiceLogisticsPage'>) {
  const progress = useLoaded(() =>
    HttpClient.get('order/detail/serviceOrderLogisticsProgress', { orderNum: params.orderNum }),
  );
  return (
    <Screen scroll loaded={progress} onRefresh={progress.reload} style={styles.page}>
      {({ productOrderChangeHis: steps }) =>
        steps?.length ? (
          <OrderCard>
            <Timeline steps={steps.map(drawn)} />
          </OrderCard>
        ) : (
          <EmptyStateView img="img_no_order" content="暂无物流信息..." />
        )
      }
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { padding: space.edge } });
