/*
 * Collects the waybill, the amounts and the courier's name and number, and hands over all the
 * given orders in one request. The entry is checked first and then sent through makeSure, which
 * can ask isDone whether a request without a reply took effect. Success goes to onSuccess; after a
 * refusal the orders are read again, to decide between keeping the dialog open for a correction
 * and closing it.
 */
import { ImageBackground, ScrollView, StyleSheet } from 'react-native';

import { ExpressOrderStatus, parcelRoles, type HandOver } from '@/api/station/parcels';
import { firstFailure } from '@/core/input/firstFailure';
import { isPhone, moneyInput, nameInput, phoneInput } from '@/core/input/inputRules';
import { useForm } from '@/core/input/useForm';
import { useSubmit } from '@/core/input/useSubmit';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { isRefused } from '@/core/net/refusalOf';
import { DialogBox, DialogButtons } from '@/widgets/kit/dialogs/DialogBox';
import { TextField } from '@/widgets/kit/forms/TextField';
import { Overlay } from '@/widgets/kit/overlays/Overlay';
import { stationBlue } from './look';
import { statusOf } from './orderRules';

const words = { rule: nameInput, maxLength: 20 };
const amount = { rule: moneyInput, maxLength: 10, keyboardType: 'numeric' } as const;
const phone = { rule: phoneInput, maxLength: 11, keyboardType: 'numeric' } as const;

/**
 * The inputs from top to bottom, each with its placeholder and limits. A name has to be a key of
 * nothingTyped too, since it binds the input to the form.
 */
const fields = [
  ['expressNumber', '请输入快递单号', words],
  ['orderTotalPrice', '请输入发件金额', amount],
  ['orderRealPayAmount', '请输入快递成本', amount],
  ['expressManName', '请输入揽件员姓名', words],
  ['expressManContact', '请输入揽件员联系方式', phone],
] as const;

const nothingTyped = {
  expressNumber: '',
  orderTotalPrice: '',
  orderRealPayAmount: '',
  expressManName: '',
  expressManContact: '',
};

const read = (orderNum: string) =>
  HttpClient.get('order/detail/substituteExpressOrderDetail', {
    orderNum,
    userRole: parcelRoles.station,
  });

/** With this waybill: a colleague may have been quicker. */
async function isHandedOver(orderNum: string, waybill: string) {
  const { data } = await read(orderNum);
  // Without data the question stays open, so the answer is undefined rather than a no.
  if (!data) return undefined;
  const { expressNumber } = data.expressOrderExpressInfoDto ?? {};
  // Only the typed waybill is trimmed: " SF1 " matches a stored "SF1". The status alone wouldn't
  // do, as the order may have been handed over with another waybill.
  return statusOf(data) === ExpressOrderStatus.handedOver && expressNumber === waybill.trim();
}

/** Whether all that can be asked for still wait for a courier. */
async function stillWait(orderNums: string[]) {
  const orders = await Promise.all(orderNums.map(read));
  // An order that can't be read counts as waiting, so a failed read alone doesn't close the
  // dialog. One unreadable and one waiting order give true; a single order in another status gives
  // false.
  return orders.every(({ data }) => !data || statusOf(data) === ExpressOrderStatus.awaitingCourier);
}

type Props = {
  /**
   * Must hold at least one number, because the check after a lost reply reads the first.
   */
  orderNumList: string[];
  /** Shows what is wrong with the entry. */
  complain: (message: string) => void;
  onSuccess: () => void;
  onClose: () => void;
};

/** What a station notes down when a courier takes parcels away. */
export function CourierPickUpDialog({ orderNumList, complain, onSuccess, onClose }: Props) {
  const { form: entry, field } = useForm(nothingTyped);
  const [submit, busy] = useSubmit(async () => {
    // The number is tested for its form only after the check that there is one. The two amounts
    // aren't checked, as they may be left out.
    const failure = firstFailure([
      [!entry.expressNumber, '请输入快递单号'],
      [!entry.expressManName, '请输入揽件员姓名'],
      [!entry.expressManContact, '请输入揽件员联系方式'],
      [!isPhone(entry.expressManContact), '请输入有效的手机号码'],
    ]);
    if (failure) return complain(failure);
    // An amount left out goes as the number 0, a typed one as the text it is. Both lines have to
    // follow the spread, or the raw entry would win.
    const handOver: HandOver = {
      orderNumList,
      ...entry,
      orderTotalPrice: entry.orderTotalPrice || 0,
      orderRealPayAmount: entry.orderRealPayAmount || 0,
    };
    // The key names the orders and not the entry: A and B give "hand-over A,B" whatever was typed,
    // so a corrected second try counts as the same hand-over.
    const reply = await makeSure({
      key: `hand-over ${orderNumList.join()}`,
      form: entry,
      send: (how) => HttpClient.post('order/status/stationPackagePieces', handOver, how),
      // The first order answers for the rest, as all of them travel in one request.
      isDone: () => isHandedOver(orderNumList[0]!, entry.expressNumber),
    });
    if (reply.state === 200) onSuccess();
    // What was typed stays to be mended, unless an order has gone: the list below shows it.
    else if (isRefused(reply) && !(await stillWait(orderNumList))) onClose();
  });
  // While a request runs the overlay has no back handler, so going back doesn't close the dialog
  // before the outcome is known.
  return (
    <Overlay onBack={busy ? undefined : onClose}>
      <DialogBox title="物流信息录入" isTitle={false} spacer={false} width={width}>
        <ImageBackground source={pictures.img_lvru} style={styles.head}>
          <Text variant="header" color="white" bold style={styles.title}>
            物流信息录入
          </Text>
        </ImageBackground>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.scroll}
          contentContainerStyle={styles.fields}
        >
          {fields.map(([name, placeholder, limits]) => (
            <TextField
              key={name}
              {...limits}
              {...field(name)}
              placeholder={placeholder}
              style={styles.field}
            />
          ))}
        </ScrollView>
        <DialogButtons
          leftBtnText="取消"
          rightBtnText="确定"
          btnColor={stationBlue}
          busy={busy}
          onCancel={onClose}
          onConfirm={submit}
        />
      </DialogBox>
    </Overlay>
  );
}

/**
 * Shared by the dialog, its picture and the scrolling part, so that their edges meet.
 */
const width = scaleSize(300);

const styles = StyleSheet.create({
  head: { justifyContent: 'center', width, height: scaleSize(76) },
  title: { marginLeft: scaleSize(20) },
  scroll: { width, flexGrow: 0 },
  fields: { gap: space.gap, padding: scaleSize(16) },
  field: {
    height: scaleSize(36),
    paddingVertical: 0,
    paddingHorizontal: space.edge,
    borderRadius: 4,
    backgroundColor: colors.page,
    fontSize: type.body,
    color: colors.text,
  },
});
