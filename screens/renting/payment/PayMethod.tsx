/*
 * Lets a tenant set the term of the rent, choose a way to pay and hand the payment over to an
 * outside app. The dates live in one tenancy value that passes through the rules of `settled` and
 * `withEnd` on every change, so term and end keep agreeing. Paying first asks the server for a
 * prepayment, then gives its answer to payOutside, together with a watch that polls how far the
 * payment is. The ways to pay come from the server and are drawn by their code.
 */
import { useRef, useState } from 'react';
import { Image, ImageBackground, Pressable, StyleSheet, View } from 'react-native';

import { now } from '@/core/clock';
import { fieldsOf, parseTime } from '@/core/format/dates';
import { useSubmit } from '@/core/input/useSubmit';
import { pictures } from '@/core/look/pictures';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';
import { Screen } from '@/widgets/kit/page/Screen';
import { useLoaded } from '@/widgets/kit/page/useLoaded';
import { DatePicker } from '@/widgets/kit/pickers/DatePicker';
import { dateText, selectionOf } from '@/widgets/kit/pickers/datePickerRules';
import { payOutside } from '@/widgets/pay/payOutside';
import { Block } from '../house/Block';
import { OptionButtons } from '../house/OptionButtons';
import { dayText, settled, terms, withEnd } from './tenancy';
import { watchPayment } from './watchPayment';

const green = accents.renting.main;

/** Pays the rent of an order through WeChat or Alipay. */
export default function PayMethod({ params: { orderNum } }: ScreenProps<'PayMethod'>) {
  // This load is handed to Screen as `loaded`; the cashier's is not, so the amount and the balance
  // fill in whenever they arrive.
  const methods = useLoaded(() => HttpClient.post('pay/supportPayMethod', {}));
  const readCashier = () => HttpClient.get('pay/cashierInit', { orderNum });
  const { data: cashier } = useLoaded(readCashier, undefined, { binds: true });
  // Undefined until a row is pressed: no method is chosen beforehand.
  const [payMethod, setPayMethod] = useState<number>();
  // Term 1 is half a year, so opened on 2027-01-31 the screen proposes an end of 2027-07-31. The
  // function form computes this for the first render only, and later renders keep what was picked.
  const [tenancy, setTenancy] = useState(() =>
    settled({ term: 1, start: dayText(now()), end: '' }),
  );
  const startPicker = useRef<DialogHandle>(null);
  const endPicker = useRef<DialogHandle>(null);

  // `paying` keeps the foot button busy while this runs. The order of steps matters: the outside
  // app needs the data that the prepayment returns.
  const [pay, paying] = useSubmit(async () => {
    if (payMethod === 0) return;
    const { data } = await HttpClient.post('pay/prePay', { orderNum, payMethod });
    // Only an answer for code 1 or 2 can be handed over. An answer without data stops here as
    // well, and no watch is started.
    if (data?.payMethod !== 1 && data?.payMethod !== 2) return;
    // The watch is not tied to this screen's life: it goes on after the screen is left, and a
    // later payment's watch ends it.
    await payOutside(data, { notInstalled: '请安装微信', meanwhile: () => watchPayment(orderNum) });
  });

  // Read on each render and shared by both pickers: in 2027 the years run from 2027 to 2037, with
  // the wheels for hours and minutes turned off.
  const { year } = fieldsOf(now());
  const wheels = { HH: false, mm: false, startYear: year, endYear: year + 10, accent: green };
  // The pickers stand beside Screen rather than in its scrolling content, and are opened through
  // their refs. A new start goes through `settled`, which moves the end along for a fixed term and
  // leaves it alone for "其他". A new end goes through `withEnd`, which switches to "其他" unless the
  // same day was picked again.
  return (
    <View style={styles.fill}>
      <Screen
        scroll
        statusBar="light"
        loaded={methods}
        style={styles.blocks}
        foot={
          <FootButton color={green} busy={paying} onPress={pay}>
            确认支付
          </FootButton>
        }
      >
        <View>
          <ImageBackground source={pictures.bg_zhifu} style={styles.banner}>
            <Text variant="header" color="white" bold>
              先付房租到Tavimo平台
            </Text>
            <Text variant="body" color="white">
              房东不会立即收到钱
            </Text>
          </ImageBackground>
          <Block title="租期">
            <OptionButtons
              options={terms.map(({ title }) => title)}
              chosen={tenancy.term}
              choose={(term) => setTenancy(settled({ ...tenancy, term }))}
            />
            <View style={styles.row}>
              <DateBox date={tenancy.start} onPress={() => startPicker.current?.show()} />
              <Text variant="small">至</Text>
              <DateBox date={tenancy.end} onPress={() => endPicker.current?.show()} />
            </View>
            <View style={styles.row}>
              <Text variant="label" style={styles.fill}>
                需支付房租
              </Text>
              <Text variant="header" color="price" bold>
                {cashier?.orderRealPayAmountStr && `¥${cashier.orderRealPayAmountStr}`}
              </Text>
            </View>
          </Block>
        </View>
        <Block title="支付方式">
          {methods.data?.supportPayMethodList?.map(({ payMethod: code }) => (
            <Method
              key={code}
              code={code}
              balance={cashier?.userAccount}
              chosen={code === payMethod}
              onPress={() => setPayMethod(code)}
            />
          ))}
        </Block>
      </Screen>
      <DatePicker
        {...wheels}
        ref={startPicker}
        selectedValue={selectionOf(parseTime(tenancy.start))}
        onPickerConfirm={(date) => setTenancy(settled({ ...tenancy, start: dateText(date) }))}
      />
      <DatePicker
        {...wheels}
        ref={endPicker}
        selectedValue={selectionOf(parseTime(tenancy.end))}
        onPickerConfirm={(date) => setTenancy(withEnd(tenancy, dateText(date)))}
      />
    </View>
  );
}

/**
 * Holds no date of its own: it shows the tenancy's text, and the picker that its press opens is
 * what changes it.
 */
function DateBox({ date, onPress }: { date: string; onPress: () => void }) {
  return (
    <Pressable role="button" style={styles.date} onPress={onPress}>
      <Text variant="label">{date}</Text>
    </Pressable>
  );
}

/**
 * `code` is the server's payMethod, and `balance` is missing until the cashier has loaded.
 */
type MethodProps = { code: number; balance?: number; chosen: boolean; onPress: () => void };

/**
 * One radio row. Which row is chosen is decided by the parent, so no two codes can be on together.
 */
function Method({ code, balance, chosen, onPress }: MethodProps) {
  // The position in this array is the code: 0 wallet, 1 WeChat, 2 Alipay. Reordering the entries
  // would put the wrong name on a payment. A balance of 12.5 reads "12.50", and one not loaded yet
  // reads "--".
  const look = [
    {
      icon: pictures.icon_zhifu_qianbao,
      label: '钱包',
      remark: `账户余额：${balance?.toFixed(2) ?? '--'}`,
    },
    { icon: pictures.icon_zhifu_weixin, label: '微信支付', remark: '推荐微信用户使用' },
    { icon: pictures.icon_zhifu_bao, label: '支付宝', remark: '推荐支付宝用户使用' },
  ][code];
  // The server may list a code that has no look here, such as 3; its row is left out.
  if (!look) return null;
  return (
    <Pressable role="radio" aria-checked={chosen} style={styles.row} onPress={onPress}>
      <Image source={look.icon} style={styles.icon} />
      <View style={styles.words}>
        <Text variant="label">{look.label}</Text>
        <Text variant="note">{look.remark}</Text>
      </View>
      <RoundMark on={chosen} color={green} />
    </Pressable>
  );
}

/**
 * `fill` serves twice: it stretches the root over the screen, and it stretches the rent's label so
 * that the amount sits at the far end of its row.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  blocks: { gap: space.gap },
  banner: {
    justifyContent: 'center',
    gap: scaleSize(8),
    width: SCREEN_WIDTH,
    height: scaleSize(110),
    paddingHorizontal: scaleSize(20),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.edge, paddingVertical: 4 },
  date: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(36),
    borderRadius: 4,
    backgroundColor: colors.page,
  },
  icon: { width: scaleSize(28), height: scaleSize(28) },
  words: { flex: 1, gap: 2 },
});
