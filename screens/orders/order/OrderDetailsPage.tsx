import { Pressable, StyleSheet, View } from 'react-native';

import { orderStates, type OrderDetail } from '@/api/shopping/orders';
import { clip } from '@/core/format/clip';
import { fullAddress } from '@/core/format/fullAddress';
import { useScrolled } from '@/core/hooks/useScrolled';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { useReturned } from '@/core/navigation/useReturned';
import { HttpClient } from '@/core/net/HttpClient';
import { readAddressRecord } from '@/core/storage/addressRecords';
import { PagedList } from '@/widgets/kit/lists/PagedList';
import { useListed } from '@/widgets/kit/lists/usePagedList';
import { Screen } from '@/widgets/kit/page/Screen';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { AddressCard, LatestStepCard } from '@/widgets/order/AddressCard';
import { OrderButtons } from '@/widgets/order/OrderButtons';
import { wasShipped } from '@/widgets/order/wasShipped';
import { SimilarRow, SimilarTitle } from '@/widgets/product/Similar';
import { useGuessedGoods } from '@/widgets/product/useGuessedGoods';
import { detailButtons, stateText } from './customerOrderStates';
import { OrderedGoods } from './OrderedGoods';
import { OrderInformation } from './OrderInformation';
import { FadingBar, StateBanner } from './StateBanner';
import { useCustomerOrderActions } from './useCustomerOrderActions';

export default function OrderDetailsPage({ params, back }: ScreenProps<'OrderDetailsPage'>) {
  const { orderNum } = params;
  const loaded = useLoaded(() =>
    HttpClient.get('order/detail/userProductOrderDetail', { orderNum }),
  );
  useReturned(loaded.reread);
  const order = loaded.data;
  const similar = useGuessedGoods({ guessLikeType: 1, orderNum }, !!order);
  const hasSimilar = useListed(similar, ({ rows }) => rows.length > 0);
  const reload = async () => {
    await loaded.reload();
    void similar.reload();
  };
  const { run, overlays } = useCustomerOrderActions((request) =>
    request === 'delete' ? back() : void reload(),
  );
  const { scrolled, onScroll } = useScrolled();

  if (!order)
    return <Screen loaded={loaded} bar={<ScreenBar title="订单详情" bold back={back} />} />;

  const title = stateText(order.orderStatus, '待支付');
  const step = wasShipped(order.orderStatus) && order.orderLogisticsProgressDto;
  const refreshAddress = async () => {
    const chosen = await readAddressRecord('shoppingMallAddress');
    if (chosen) loaded.setData({ ...order, orderAddressDetailDto: chosen });
  };
  const header = (
    <>
      <StateBanner
        order={order}
        title={title}
        scrolled={scrolled}
        buyAgain={() => run('buyAgain', order)}
      />
      <View style={styles.cards}>
        {step && <LatestStepCard step={step} onPress={() => run('logistics', order)} />}
        <Address order={order} refresh={refreshAddress} />
        <OrderedGoods order={order} />
        <OrderInformation order={order} />
      </View>
      {hasSimilar && <SimilarTitle />}
    </>
  );
  return (
    <>
      <Screen
        foot={
          <OrderButtons
            bar
            buttons={detailButtons(order)}
            onPress={(action) => run(action, order)}
          />
        }
      >
        <PagedList
          list={similar}
          header={header}
          empty={false}
          footer={hasSimilar}
          nextPageAt="rest"
          firstRows={2}
          onRefresh={reload}
          onScroll={onScroll}
        >
          {(item, index) => <SimilarRow item={item} first={index === 0} source="shoppingMall" />}
        </PagedList>
      </Screen>
      <FadingBar title={title} scrolled={scrolled} back={back} />
      {overlays}
    </>
  );
}

function Address({ order, refresh }: { order: OrderDetail; refresh: () => void }) {
  const { open } = useNav();
  const { orderAddressDetailDto: address, suborderNumber: orderNum, orderStatus } = order;
  if (!address) return null;
  const change = () =>
    open('AddressAdministrationPage', { source: 2, source2: 'O_D', orderNum, refresh });
  return (
    <AddressCard
      contact={`${clip(address.contactUser, 11)} ${address.contactPhone}`}
      address={fullAddress(address)}
      beside={
        orderStatus === orderStates.unpaid && (
          <Pressable role="button" hitSlop={12} style={styles.change} onPress={change}>
            <Text variant="small" color="faint">
              修改地址
            </Text>
          </Pressable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  cards: { gap: space.gap, marginTop: scaleSize(-14), paddingHorizontal: space.edge },
  change: { marginLeft: 'auto' },
});
