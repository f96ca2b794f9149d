import { StyleSheet, View } from 'react-native';

import { ErrandOrderStatus } from '@/api/delivery/errands';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { ErrandGoods } from '@/widgets/freight/details/ErrandGoods';
import { Facts } from '@/widgets/freight/details/LabelValueRow';
import { StopLine } from '@/widgets/freight/StopLine';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { openCheckstand } from '../openers';
import { Section } from '../prices/Section';
import { amountRows, courseRows } from './errandFacts';

export default function ErrandOrderDetails_c({ params }: ScreenProps<'ErrandOrderDetails_c'>) {
  const nav = useNav();
  const { orderNum } = params;
  const loaded = useLoaded(() =>
    HttpClient.get('order/detail/userErrandOrderDetail', { orderNum }),
  );

  const pay = loaded.data?.orderStatus === ErrandOrderStatus.unpaid && (
    <FootButton color={accents.errand.main} onPress={() => openCheckstand(nav, orderNum)}>
      支付
    </FootButton>
  );

  return (
    <Screen scroll loaded={loaded} background={colors.surface} style={styles.content} foot={pay}>
      {(order) => (
        <>
          <Section title="订单明细">
            <Facts rows={courseRows(order)} />
          </Section>
          <Section title="配送信息">
            <View style={styles.stops}>
              {(['start', 'end'] as const).map((at) => {
                const address = order[`${at}OrderAddressDetail`];
                return (
                  <StopLine key={at} business="e" at={at} whole contact={address}>
                    {address.detailAddress}
                  </StopLine>
                );
              })}
            </View>
          </Section>
          <Section title="物品信息">
            <ErrandGoods errand={order} />
          </Section>
          <Section title="订单金额" last>
            <Facts rows={amountRows(order.orderPriceDetailDtoList)} />
          </Section>
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.edge },
  stops: { gap: space.edge, paddingVertical: space.gap },
});
