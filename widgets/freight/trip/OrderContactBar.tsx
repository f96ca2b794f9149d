import { StyleSheet, View } from 'react-native';

import { roles } from '@/api/common/roles';
import { ErrandOrderStatus } from '@/api/delivery/errands';
import { FastSendOrderStatus } from '@/api/delivery/freightOrders';
import { useSubmit } from '@/core/input/useSubmit';
import { IconFont, type IconName } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { readLogin } from '@/core/net/login';
import { callPhone } from '@/platform/callPhone';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { businesses, businessOf } from '../orderModel';
import { useCancelOrder } from '../useCancelOrder';

type Order = {
  orderNum: string;
  orderStatus: number;
  deliveryOrderUserDto?: { phoneNumber: string };
  deliveryOrderDriverDto?: { userPhone: string };
  errandOrderDriverDto?: { userPhone: string };
};

const sides = {
  f_d: {
    call: '联系货主',
    phoneOf: (order: Order) => order.deliveryOrderUserDto?.phoneNumber,
    cancelsAt: FastSendOrderStatus.taken,
  },
  f_c: {
    call: '联系司机',
    phoneOf: (order: Order) => order.deliveryOrderDriverDto?.userPhone,
    cancelsAt: FastSendOrderStatus.taken,
  },
  e_c: {
    call: '联系骑手',
    phoneOf: (order: Order) => order.errandOrderDriverDto?.userPhone,
    cancelsAt: ErrandOrderStatus.taken,
  },
};

type Props = {
  data: Order;
  /** Whose bar it is. */
  source: keyof typeof sides;
  /** After a cancellation. */
  refresh?: () => void;
};

async function askForChat(source: Props['source'], orderNum: string) {
  const { orderType } = businesses[businessOf(source)];
  if (source === 'f_d') {
    return HttpClient.get('chatMessage/contactOrderBuyerInit', {
      messageHistoryNum: 500,
      orderNum,
      orderType,
    });
  }
  const { userId } = await readLogin();
  if (!userId) return undefined;
  return HttpClient.post('chatMessage/contactOrderProvider', {
    orderNum,
    orderType,
    userRole: roles.customer,
    userSubjectId: userId,
  });
}

/** Call the other side, write to it, and cancel while that is possible. */
export function OrderContactBar({ data, source, refresh }: Props) {
  const { push } = useNav();
  const { call, phoneOf, cancelsAt } = sides[source];
  const { askToCancel, cancelDialog } = useCancelOrder(source, { onCancelled: refresh });
  const [openChat] = useSubmit(async () => {
    const reply = await askForChat(source, data.orderNum);
    if (reply?.state === 200) push('ChatPage', { item: reply.data });
  });
  const dial = () => {
    const phone = phoneOf(data);
    if (phone) void callPhone(phone);
    else ToastComponent.show('暂无联系电话');
  };
  return (
    <View style={styles.bar}>
      <Entry icon="dianhua" label={call} onPress={dial} />
      <Entry icon="icon_xiaoxi_" label="发送消息" onPress={openChat} />
      {Number(data.orderStatus) === cancelsAt && (
        <Entry icon="shanchu" label="取消订单" onPress={() => askToCancel(data.orderNum)} />
      )}
      {cancelDialog}
    </View>
  );
}

function Entry({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  return (
    <DebouncedTouchable opacity={0.6} style={styles.entry} Click={onPress}>
      <Disc icon={icon} />
      <Text variant="small">{label}</Text>
    </DebouncedTouchable>
  );
}

export const Disc = ({ icon }: { icon: IconName }) => (
  <View style={styles.disc}>
    <IconFont name={icon} size={scaleSize(10)} color={colors.textSoft} />
  </View>
);

/** Ends the card of a cancelled order. */
export const CancelledRow = () => (
  <View style={styles.bar}>
    <View style={styles.entry}>
      <Disc icon="shanchu" />
      <Text variant="body" color="faint">
        订单已取消
      </Text>
    </View>
  </View>
);

const disc = scaleSize(20);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: hairline, borderColor: colors.line },
  entry: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: scaleSize(42),
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: disc,
    height: disc,
    borderRadius: disc,
    backgroundColor: colors.line,
  },
});
