import { StyleSheet, View } from 'react-native';

import { ExpressOrderStatus, type ExpressOrderDetail } from '@/api/station/parcels';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { space, tint } from '@/core/look/theme';
import { callPhone } from '@/platform/callPhone';
import { QrCode } from '@/widgets/code/QrCode';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { card, customerRed } from '../orders/look';
import { statusOf } from '../orders/orderRules';
import { GoodsPhotos, Lines, Parties } from './blocks';
import { customerLines, showsCode } from './detailLines';

export function CustomerView({ order, sent }: { order: ExpressOrderDetail; sent: boolean }) {
  const { markingCode, serviceStationName } = order;
  const phone = order.serviceStationAddressDto?.contactPhone;
  return (
    <View style={styles.page}>
      {showsCode(order) && (
        <View style={[styles.card, styles.codeCard]}>
          <QrCode value={markingCode} size={scaleSize(175)} />
          <Text variant="header" bold style={styles.code}>
            {`${markingCode.slice(0, 3)} ${markingCode.slice(3, 6)}`}
          </Text>
          <Text variant="small">请向服务站展示该二维码或{sent ? '寄' : '取'}件码</Text>
        </View>
      )}
      {sent && (
        <View style={styles.card}>
          <Parties order={order} />
        </View>
      )}
      <View style={styles.card}>
        <View style={styles.station}>
          <Lines lines={[['服务站', serviceStationName]]} />
          {!!phone && (
            <DebouncedTouchable
              accessibilityLabel="拨打服务站电话"
              hitSlop={10}
              style={styles.call}
              Click={() => callPhone(phone)}
            >
              <IconFont name="dianhua" size={scaleSize(13)} color={customerRed} />
            </DebouncedTouchable>
          )}
        </View>
        <Lines lines={customerLines(order, sent)} />
        {statusOf(order) === ExpressOrderStatus.onShelf && (
          <Text variant="small" style={styles.note}>
            您的快递已暂存至{serviceStationName}，请凭取件码及时取件，如有疑问请联系客服。
          </Text>
        )}
        <GoodsPhotos photos={order.expressOrderGoodsInfoDto?.goodsPictureUrlList?.slice(0, 1)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.gap, padding: space.edge },
  card: { ...card, gap: space.gap, padding: scaleSize(16) },
  codeCard: { alignItems: 'center', gap: 4, paddingBottom: scaleSize(20) },
  code: { fontSize: setSpText(26), letterSpacing: 2 },
  station: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  call: {
    marginVertical: -4,
    padding: scaleSize(6),
    borderRadius: scaleSize(14),
    backgroundColor: tint(customerRed),
  },
  note: {
    padding: space.gap,
    borderRadius: 4,
    backgroundColor: tint(customerRed),
    lineHeight: scaleSize(18),
  },
});
