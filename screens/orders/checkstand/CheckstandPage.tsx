import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import type { CashierRecord } from '@/api/shopping/payments';
import { pictures } from '@/core/look/pictures';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useLeave } from '@/core/navigation/useLeave';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { isRefused, refusalOf } from '@/core/net/refusalOf';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ConfirmDialog } from '@/widgets/kit/dialogs/ConfirmDialog';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { RedBand, RedBar } from '@/widgets/kit/page/RedTop';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { CountdownView } from '@/widgets/kit/text/CountdownView';
import { usePayment } from './usePayment';

/** Pays a number of any business; what is due comes from the server alone. */
export default function CheckstandPage({ params, back }: ScreenProps<'CheckstandPage'>) {
  const { push } = useNav();
  const leadOn = useLeadOn('支付成功');
  const { orderNum, source, source2 = '', refresh, onAmount } = params;
  /** Why the number can't be paid any more: it was paid or closed meanwhile. */
  const [ended, setEnded] = useState<string>();
  const readCashier = async () => {
    const reply = await HttpClient.get('pay/cashierInit', { orderNum });
    setEnded(isRefused(reply) ? refusalOf(reply) : undefined);
    const amount = reply.data?.orderRealPayAmountStr;
    if (amount) onAmount?.(amount);
    return reply;
  };
  const cashier = useLoaded(readCashier, undefined, { binds: true });
  const [payMethod, setPayMethod] = useState<number>();
  const [leaving, setLeaving] = useState(false);
  const paid = useRef(false);
  useLeave(() => {
    if (paid.current || ended || source !== 'orderList') refresh?.();
  });
  const { pay, paying, prompts } = usePayment({
    orderNum,
    payMethod,
    cashier: cashier.data,
    onRefused: cashier.reload,
    onPaid: () => {
      paid.current = true;
      leadOn(() => push('PaySuccessPage', { orderNum, source2, refresh: back }), refresh);
    },
  });

  // Nothing is paid before the server has named the amount.
  const priced = !!cashier.data?.orderRealPayAmountStr;
  const bar = <RedBar title="收银台" back={priced ? () => setLeaving(true) : back} />;
  if (ended) {
    return (
      <Screen statusBar="light" bar={bar}>
        <EmptyStateView
          img="img_no_order"
          content={ended}
          btnText="知道了"
          onClickBtn={back}
          style={styles.ended}
        />
      </Screen>
    );
  }
  return (
    <Screen
      scroll
      loaded={cashier.data && !priced ? { ...cashier, state: 'failed' } : cashier}
      statusBar="light"
      bar={bar}
      foot={
        <>
          <Text variant="note" center style={styles.promise}>
            Tavimo科技保障您的支付安全
          </Text>
          <FootButton onPress={pay} busy={paying}>
            {`确认支付 ${cashier.data?.orderRealPayAmountStr}元`}
          </FootButton>
        </>
      }
    >
      {(record) => (
        <>
          <Amount orderNum={orderNum} record={record} />
          <View role="radiogroup" style={styles.methods}>
            <Text variant="title" bold style={styles.heading}>
              支付方式
            </Text>
            {record.supportPayMethodDto?.supportPayMethodList?.map(({ payMethod: code }) => (
              <Method key={code} code={code} chosen={code === payMethod} choose={setPayMethod} />
            ))}
          </View>
          {prompts}
          {leaving && (
            <ConfirmDialog
              plain
              title="离开收银台"
              content="订单将保存至代付款订单里"
              content2="请尽快完成支付"
              leftBtnText="确认离开"
              rightBtnText="继续支付"
              onLeft={back}
              onClose={() => setLeaving(false)}
            />
          )}
        </>
      )}
    </Screen>
  );
}

function Amount({ orderNum, record }: { orderNum: string; record: CashierRecord }) {
  return (
    <RedBand style={styles.band}>
      <Text variant="small" color="white">
        订单编号：{orderNum}
      </Text>
      <Text color="white" bold style={styles.amount}>
        ￥{record.orderRealPayAmountStr}
      </Text>
      {!!record.payEndTime && (
        <View style={styles.deadline}>
          <Text variant="note" color="white">
            支付剩余时间{'\u00a0'}
          </Text>
          <CountdownView
            date={record.payEndTime}
            defaultTime={styles.digits}
            defaultColon={styles.digits}
          />
        </View>
      )}
    </RedBand>
  );
}

const methodLooks = [
  ['余额', pictures.icon_zhifu_qianbao],
  ['微信', pictures.icon_zhifu_weixin],
  ['支付宝', pictures.icon_zhifu_bao],
] as const;

type MethodProps = { code: number; chosen: boolean; choose: (code: number) => void };

function Method({ code, chosen, choose }: MethodProps) {
  const [label, picture] = methodLooks[code] ?? methodLooks[2];
  return (
    <Pressable
      role="radio"
      aria-checked={chosen}
      style={styles.method}
      onPress={() => choose(code)}
    >
      <RoundMark on={chosen} />
      <Image source={picture} style={styles.methodPicture} />
      <Text variant="label">{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  band: { gap: scaleSize(10), paddingTop: scaleSize(16), paddingBottom: scaleSize(46) },
  amount: { fontSize: setSpText(34) },
  deadline: { flexDirection: 'row', alignItems: 'baseline' },
  digits: { fontSize: type.note, color: colors.textOnAccent },
  methods: {
    marginTop: scaleSize(-22),
    marginHorizontal: space.edge,
    paddingHorizontal: space.edge,
    borderRadius: 8,
    backgroundColor: colors.surface,
  },
  heading: { paddingVertical: scaleSize(14) },
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.edge,
    height: scaleSize(56),
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
  methodPicture: { width: scaleSize(26), height: scaleSize(26) },
  ended: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 120 },
  promise: { paddingVertical: space.gap },
});
