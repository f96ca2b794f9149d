import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { deliveryRoles } from '@/api/delivery/delivery';
import { FastSendOrderStatus as is, type PaymentCodes } from '@/api/delivery/freightOrders';
import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { Hairline, OrderBox } from '@/widgets/freight/OrderBox';
import { businesses } from '@/widgets/freight/orderModel';
import { OrderPrice } from '@/widgets/freight/OrderPrice';
import { SlideToConfirmBar } from '@/widgets/freight/trip/SlideToConfirmBar';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { FormRow } from '@/widgets/kit/forms/FormRow';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import { pickPictures } from '@/widgets/kit/pictures/pickPictures';

const inner = SCREEN_WIDTH - 4 * space.edge;
const codeHeight = scaleSize(272);
const amountSize = setSpText(32);

const settled: number[] = [is.delivered, is.done, is.disputed, is.decided];

/** The driver hands in the receipts of a delivered order and asks for payment. */
export default function OrderCloseAccountPage({
  params,
  back,
}: ScreenProps<'OrderCloseAccountPage'>) {
  const { open } = useNav();
  const leadOn = useLeadOn();
  const { orderNum } = params;
  const payment = useLoaded(() =>
    HttpClient.get('order/detail/deliveryOrderPayment', { orderNum }),
  );
  const [receipts, setReceipts] = useState<string[]>([]);
  useLeave(params.refresh);

  async function addReceipts() {
    const picked = await pickPictures({ count: Infinity });
    setReceipts((held) => [...held, ...picked]);
  }

  async function settle() {
    if (!receipts.length) return ToastComponent.show('请上传回单');
    const reply = await makeSure({
      key: `receipts ${orderNum}`,
      form: receipts,
      send: (how) =>
        HttpClient.post(
          'order/status/uploadReceiptRecord',
          { receiptPictureCodeList: receipts, orderNum },
          how,
        ),
      isDone: async () => {
        const { data } = await HttpClient.get('order/detail/deliveryOrderDetailSimpleInfo', {
          ...(await readWhereabouts()),
          orderNum,
          userRole: deliveryRoles.provider,
        });
        return data && settled.includes(Number(data.orderStatus));
      },
    });
    if (reply.state !== 200) return;
    ToastComponent.show('已成功发起收款');
    leadOn(() => open('HistoryOrdersPage', { source: 'f_d', refresh: back }));
  }

  return (
    <Screen
      loaded={payment}
      scroll
      style={styles.page}
      foot={<SlideToConfirmBar label="发起收款" action={settle} />}
    >
      {(data) => (
        <>
          <OrderBox>
            <View style={styles.amount}>
              <OrderPrice amount={data.orderTotalPriceDisplay} size={amountSize} />
              <Text variant="body" color="faint">
                订单金额
              </Text>
            </View>
            <Hairline />
            <FormRow
              textInputTitle="电子回单"
              rightText={receipts.length ? '已上传' : '请上传回单'}
              rightTextStyle={receipts.length > 0 && styles.uploaded}
              lineWidth={inner}
              onClickRight={addReceipts}
            />
          </OrderBox>
          <OrderBox title="收款码" style={styles.codes}>
            <Codes codes={data} upload={() => open('GatheringCodePage')} />
          </OrderBox>
        </>
      )}
    </Screen>
  );
}

function Codes({ codes, upload }: { codes: PaymentCodes; upload: () => void }) {
  const pages = [codes.wxPayCodeUrl, codes.aliPayCodeUrl]
    .filter((uri) => !!uri)
    .map((uri) => <Image key={uri} source={{ uri }} resizeMode="contain" style={styles.code} />);
  if (!pages.length) {
    return (
      <>
        <IconFont name="kong" size={scaleSize(32)} color={colors.disabled} />
        <Text variant="body" color="faint">
          如有额外费用，请上传收款码
        </Text>
        <PillButton look="filled" color={businesses.f.color} onPress={upload}>
          去上传
        </PillButton>
      </>
    );
  }
  return (
    <>
      <Carousel pages={pages} width={inner} height={codeHeight} loop={false} dots={false} arrows />
      <Text variant="body" color="faint">
        如有额外费用，请使用收款码
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 16 },
  amount: { alignItems: 'center', gap: 4, paddingVertical: scaleSize(22) },
  uploaded: { color: colors.link },
  codes: { alignItems: 'center', justifyContent: 'center', gap: 12, height: scaleSize(334) },
  code: { alignSelf: 'center', width: scaleSize(201), height: codeHeight },
});
