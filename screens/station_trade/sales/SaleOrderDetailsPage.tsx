import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { orderStates } from '@/api/shopping/orders';
import type { SaleDetail, SaleReview } from '@/api/station/sales';
import { now } from '@/core/clock';
import { format } from '@/core/format/dates';
import { useNewest } from '@/core/hooks/useNewest';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { LatestStepCard } from '@/widgets/order/AddressCard';
import { GoodsLine } from '@/widgets/order/GoodsLine';
import { OrderCard } from '@/widgets/order/OrderCard';
import { DeliveryAddress } from '../orderParts/DeliveryAddress';
import { FactRow } from '../orderParts/FactRow';
import { OrderFoot } from '../orderParts/OrderFoot';
import { TimeLeftStrip } from '../orderParts/TimeLeft';
import { detailButtons, detailsTitle, type Move } from './saleStates';
import { useSaleActions } from './useSaleActions';

/** What an action that the server has accepted changes in the record. */
function changeBy(done: Move | 'remind'): Partial<SaleDetail> {
  const time = format(now(), 'yyyy-MM-dd hh:mm:ss');
  const step = (orderRemark: string) => ({ orderLogisticsProgressDto: { orderRemark } });
  return {
    remind: { orderRemind: 0 },
    cancel: { orderStatus: orderStates.cancelledBySeller, cancelTime: time },
    callRunner: { isCall: 1 },
    deliver: {
      orderStatus: orderStates.shipped,
      adoptionMode: 0,
      deliveryTime: time,
      ...step('已发货，正在配送'),
    },
    pickup: {
      orderStatus: orderStates.received,
      deliveryTime: time,
      ...step('买家已到店自提'),
    },
  }[done];
}

export default function SaleOrderDetailsPage(props: ScreenProps<'SaleOrderDetailsPage'>) {
  const { orderNum = '' } = props.params;
  const loaded = useLoaded(() =>
    HttpClient.get('order/detail/serviceStationOrderDetail', { orderNum }),
  );
  useReturned(loaded.reread);
  const sale = loaded.data;

  const status = sale?.orderStatus;
  const retitle = useNewest((orderStatus: number) =>
    props.setParams({ orderStatus, title: detailsTitle(orderStatus) }),
  );
  useEffect(() => {
    if (status !== undefined) retitle(status);
  }, [status, retitle]);

  const change = (fields: Partial<SaleDetail>) => sale && loaded.setData({ ...sale, ...fields });
  const { run, overlays } = useSaleActions({
    trimsRemark: true,
    onDone: (done) => change(changeBy(done)),
    onRemarked: (text) => change({ orderRemarkList: [text, ...(sale?.orderRemarkList ?? [])] }),
  });
  const onReplied = useNewest((review: SaleReview) =>
    change({
      userProductOrderProductDtoList: sale?.userProductOrderProductDtoList?.map((item) =>
        item.productOrderCommentDto?.id === review.id
          ? { ...item, productOrderCommentDto: review }
          : item,
      ),
    }),
  );

  const foot = sale && sale.orderStatus < orderStates.cancelledByBuyer && (
    <OrderFoot
      title={
        <>
          应收金额<Text variant="note">(含运费)</Text>
        </>
      }
      amount={sale.productOrderPriceDetailDto?.amountPayable}
      buttons={detailButtons(sale)}
      onPress={(action) => run(action, orderNum, sale)}
    />
  );
  return (
    <>
      <Screen scroll loaded={loaded} foot={foot} style={styles.page}>
        {(sale) => (
          <>
            <State sale={sale} />
            <DeliveryAddress address={sale.orderAddressDetailDto} />
            <Items sale={sale} onReplied={onReplied} />
            <Times sale={sale} />
            <Remarks remarks={sale.orderRemarkList ?? []} />
          </>
        )}
      </Screen>
      {overlays}
    </>
  );
}

type Props = { sale: SaleDetail };

function State({ sale: { orderStatus, autoCancelEndTime, orderLogisticsProgressDto } }: Props) {
  if (orderStatus === orderStates.unpaid) return <TimeLeftStrip until={autoCancelEndTime} />;
  const orderRemark =
    orderStatus === orderStates.paid ? '暂无物流信息' : orderLogisticsProgressDto?.orderRemark;
  return (
    orderStatus < orderStates.cancelledByBuyer &&
    !!orderRemark && <LatestStepCard step={{ orderRemark }} />
  );
}

function Items({ sale, onReplied }: Props & { onReplied: (review: SaleReview) => void }) {
  const { open } = useNav();
  const prices = sale.productOrderPriceDetailDto;
  const yuan = (amount = '0') => `￥${amount}`;
  return (
    <OrderCard style={styles.items}>
      {sale.userProductOrderProductDtoList?.map(({ productOrderCommentDto, ...goods }, index) => (
        <GoodsLine
          key={index}
          goods={goods}
          corner={
            sale.orderStatus === orderStates.done &&
            productOrderCommentDto && (
              <PillButton
                small
                onPress={() =>
                  open('ReplyCommentPage', {
                    orderNum: sale.subOrderNumber,
                    productOrderCommentDto,
                    onReplied,
                  })
                }
              >
                回复评论
              </PillButton>
            )
          }
        />
      ))}
      <View style={styles.prices}>
        <FactRow title="商品数量" value={sale.orderProductBuyAmount} />
        <FactRow title="商品总重量" value={sale.totalProductWeight} />
        <FactRow title="商品总价" value={yuan(prices?.totalAmount)} />
        <FactRow title="运费" value={yuan(prices?.freightAmount)} />
        <FactRow title="活动优惠" value={`-${yuan(prices?.activitiesDiscountAmount)}`} />
        <FactRow title="总金额" value={yuan(prices?.orderTotalAmount)} />
        <FactRow title="应付金额 " value={yuan(prices?.amountPayable)} color="price" />
        <FactRow title="买家留言" value={sale.orderRemark || '暂无留言'} />
      </View>
    </OrderCard>
  );
}

function Times({ sale }: Props) {
  const within = (first: number, last: number) =>
    first <= sale.orderStatus && sale.orderStatus <= last;
  return (
    <OrderCard style={styles.facts}>
      <FactRow title="订单编号" value={sale.subOrderNumber} copies />
      <FactRow title="下单时间" value={sale.createTime} />
      {within(1, 4) && <FactRow title="付款时间" value={sale.payTime} />}
      {within(5, 7) && <FactRow title="取消时间" value={sale.cancelTime} />}
      {within(2, 4) && <FactRow title="发货时间" value={sale.deliveryTime} />}
      {within(4, 4) && <FactRow title="取货时间" value={sale.receivingTime} />}
    </OrderCard>
  );
}

function Remarks({ remarks }: { remarks: readonly string[] }) {
  if (remarks.length === 0) return null;
  return (
    <OrderCard style={styles.remarks}>
      <Text variant="label" bold>
        商家备注
      </Text>
      {remarks.map((remark, index) => (
        <Text key={index} variant="small">
          {remark}
        </Text>
      ))}
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.gap, padding: space.edge },
  items: { paddingTop: space.edge },
  prices: { paddingVertical: scaleSize(7), borderTopWidth: hairline, borderColor: colors.line },
  facts: { paddingVertical: scaleSize(7) },
  remarks: { gap: scaleSize(8), paddingVertical: scaleSize(14) },
});
