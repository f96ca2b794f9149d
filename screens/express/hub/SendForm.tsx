/*
 * Draws the customer's form for sending a parcel, and the foot that issues the order. Neither
 * keeps any state: values, choosers and sheets come from the `useSendForm` result that the page
 * holds. A tap calls back into that hook, and the new value returns with the next render. The foot
 * is a component of its own because the page places it outside the scrolling list.
 */
import { StyleSheet, View } from 'react-native';

import type { NearbyStation } from '@/api/personal/addressBook';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { FootBar } from '@/widgets/kit/buttons/FootButton';
import { WideButton } from '@/widgets/kit/buttons/WideButton';
import { Retry } from '@/widgets/kit/page/Retry';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { SenderReceiverCard } from '@/widgets/sending/SenderReceiverCard';
import { ChoiceRow, FormBlock } from '../forms/FormBlock';
import { goodsText } from '../forms/sendOrder';
import { card, customerRed } from '../orders/look';
import type { useSendForm } from './useSendForm';

/**
 * The place of the station has three faces: the station itself, a retry where `searchAgain` is
 * given, or else a line saying that none is nearby. A station wins over a retry if both are
 * present. The sheets are rendered here too, but there is nothing to see of the goods sheet until
 * its entries have loaded.
 */
export function SendForm({ form }: { form: ReturnType<typeof useSendForm> }) {
  const { station, goods } = form;
  return (
    <View style={styles.form}>
      <SenderReceiverCard
        source="ex"
        item={form.sender}
        item2={form.receiver}
        onClick1={() => form.chooseAddress(1)}
        onClick2={() => form.chooseAddress(2)}
      />
      {station ? (
        <StationRow
          station={station}
          nearest={form.stationIsNearest}
          onPress={form.chooseStation}
        />
      ) : (
        <View style={[styles.station, styles.none]}>
          {form.searchAgain ? (
            <Retry onPress={form.searchAgain} />
          ) : (
            <Text variant="body" color="faint">
              附近暂无服务站
            </Text>
          )}
        </View>
      )}
      <FormBlock>
        <ChoiceRow title="物品类型" value={goodsText(goods.chosen)} onPress={goods.open} />
        <ChoiceRow
          title="选择快递"
          value={form.courier?.expressName}
          onPress={form.chooseCourier}
        />
      </FormBlock>
      {goods.sheet}
      {form.courierSheet}
    </View>
  );
}

/**
 * `nearest` is decided by the hook, not worked out from the distance, which is shown just as it
 * was delivered.
 */
type StationProps = { station: NearbyStation; nearest: boolean; onPress: () => void };

/**
 * An empty photo url becomes false through `!!`, so React renders nothing there and the names move
 * to the left. The station's name is cut to one line because the row's height is fixed.
 */
function StationRow({ station, nearest, onPress }: StationProps) {
  return (
    <DebouncedTouchable style={styles.station} Click={onPress}>
      {!!station.shopPhotosUrl && <Picture uri={station.shopPhotosUrl} style={styles.photo} />}
      <View style={styles.names}>
        <View style={styles.distance}>
          <Text variant="title" bold>
            {station.distance}
          </Text>
          {nearest && (
            <Text color="white" style={styles.tag}>
              最近
            </Text>
          )}
        </View>
        <Text variant="small" numberOfLines={1}>
          {station.serviceStationName}
        </Text>
      </View>
      <IconFont name="right_icon" size={scaleSize(7)} color={colors.textFaint} />
    </DebouncedTouchable>
  );
}

export function SendFoot({ issue }: { issue: () => void }) {
  return (
    <FootBar>
      <View style={styles.foot}>
        <Text variant="small" color="faint">
          具体价格请以服务站为准
        </Text>
        <WideButton color={accents.parcel.main} style={styles.button} onPress={issue}>
          发起订单
        </WideButton>
      </View>
    </FootBar>
  );
}

/**
 * The empty and retry states add `none` to the same `station` box, so the rows below don't jump
 * when a station arrives. In the row, `flex: 1` on the names takes up the free width and keeps the
 * arrow at the right edge. The tag hides its overflow so that its background follows the rounded
 * corners.
 */
const styles = StyleSheet.create({
  form: { gap: space.gap, paddingVertical: space.gap },
  station: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.edge,
    height: scaleSize(72),
    marginHorizontal: space.edge,
    paddingHorizontal: space.edge,
  },
  none: { justifyContent: 'center' },
  photo: { width: scaleSize(64), height: scaleSize(48), borderRadius: 4 },
  names: { flex: 1, gap: 4 },
  distance: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tag: {
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: customerRed,
    fontSize: setSpText(9),
  },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { width: scaleSize(128) },
});
