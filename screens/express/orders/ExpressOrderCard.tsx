/*
 * Draws one parcel order as a card. With the source 'receive' its middle shows who the parcel is
 * for and its shelf, otherwise the way from sender to receiver. The wording, the time and the
 * buttons come from orderRules by status, source and role, so a change to those belongs there and
 * not here. The card holds no state of its own and reports presses through its two callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { ExpressOrderStatus, parcelRoles, type ExpressOrderRow } from '@/api/station/parcels';
import { accountMask } from '@/core/format/accountMask';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { card, customerRed, stationBlue } from './look';
import {
  cardButtons,
  cardTime,
  statusOf,
  statusText,
  type CardButton,
  type CardSource,
} from './orderRules';

type Props = {
  rowData: ExpressOrderRow;
  /**
   * Left out, it counts as 'send', just as a missing userRole counts as the customer.
   */
  source?: CardSource;
  userRole?: number;
  onSelect: () => void;
  /**
   * Gets the text of the button itself, so the caller tells the actions apart by that text and has
   * to follow when it changes.
   */
  onClickBtn?: (label: CardButton, orderNum: string) => void;
};

export function ExpressOrderCard(props: Props) {
  const { rowData, source = 'send', userRole = parcelRoles.customer, onSelect, onClickBtn } = props;
  const { orderNum } = rowData;
  const status = statusOf(rowData);
  // Sets the station's cards apart: square corners, their own status texts when not 'receive', and
  // filled buttons except for 拒收.
  const atStation = userRole === parcelRoles.station;
  // The time may be missing. A step X without one then reads "X：" instead of ending in
  // "undefined".
  const [step, time = ''] = cardTime(rowData, source);
  // A missing order number leaves the head without text, not with a label and nothing behind it.
  // The head shows the status only for 'receive', since the other cards show it in the middle.
  return (
    <DebouncedTouchable
      accessibilityRole="link"
      style={[styles.card, atStation && styles.square]}
      Click={onSelect}
    >
      <View style={[styles.row, styles.top]}>
        <Text variant="small">{orderNum && `订单编号：${orderNum}`}</Text>
        {source === 'receive' && (
          <Text variant="small" color={status === ExpressOrderStatus.onShelf ? 'faint' : 'price'}>
            {statusText('keptAtStation', status)}
          </Text>
        )}
      </View>
      {source === 'receive' ? (
        <Shelved row={rowData} />
      ) : (
        <Way
          row={rowData}
          text={statusText(atStation ? 'sentStationCard' : 'customerCard', status)}
        />
      )}
      <View style={[styles.row, styles.bottom]}>
        <Text variant="note" style={styles.time}>{`${step}：${time}`}</Text>
        {cardButtons(status, source, userRole).map((label) => (
          <PillButton
            key={label}
            look={atStation && label !== '拒收' ? 'filled' : 'plain'}
            color={stationBlue}
            style={styles.button}
            onPress={() => onClickBtn?.(label, orderNum)}
          >
            {label}
          </PillButton>
        ))}
      </View>
    </DebouncedTouchable>
  );
}

function Shelved({ row }: { row: ExpressOrderRow }) {
  // A parcel that was picked up is no longer on its shelf, so 已失效 takes the place of the number.
  const gone = statusOf(row) === ExpressOrderStatus.pickedUp;
  return (
    <View style={[styles.row, styles.shelved]}>
      <Column above={row.contactUser} below={accountMask(row.contactPhone)} />
      <Column above="快递公司" below={row.expressName} />
      <Column above="货架号" below={gone ? '已失效' : row.shelfNumber} />
    </View>
  );
}

function Way({ row, text }: { row: ExpressOrderRow; text: string }) {
  // Text and arrow share one colour, and handedOver is the only status that stands out; the rest
  // are faint.
  const color = statusOf(row) === ExpressOrderStatus.handedOver ? customerRed : colors.textFaint;
  return (
    <View style={[styles.row, styles.way]}>
      <Column above={row.startAddressName} below={row.startUserName} />
      <View style={styles.column}>
        <Text variant="body" color={color}>
          {text}
        </Text>
        <IconFont name="icon_to" size={scaleSize(16)} color={color} />
      </View>
      <Column above={row.endAddressName} below={row.endUserName} />
    </View>
  );
}

/**
 * Columns in a row share its width equally. Each text is cut to a single line, because the rows
 * have fixed heights that a long address would break.
 */
function Column({ above, below }: { above?: string; below?: string }) {
  return (
    <View style={styles.column}>
      <Text variant="small" numberOfLines={1} style={styles.line}>
        {above}
      </Text>
      <Text variant="label" bold numberOfLines={1} style={styles.line}>
        {below}
      </Text>
    </View>
  );
}

/**
 * In the card's style list `square` comes after `card`, so its radius of 0 wins. A column takes
 * two lines of 20 and a gap of 2, about 42 before scaling, which fits the rows of 62 and 72.
 */
const styles = StyleSheet.create({
  card: { ...card, paddingHorizontal: space.edge },
  square: { borderRadius: 0 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  top: { height: scaleSize(36), borderBottomWidth: hairline, borderColor: colors.line },
  shelved: { height: scaleSize(62) },
  way: { height: scaleSize(72) },
  column: { flex: 1, alignItems: 'center', gap: 2 },
  line: { lineHeight: scaleSize(20) },
  bottom: { gap: 8, height: scaleSize(42), borderTopWidth: hairline, borderColor: colors.line },
  time: { flex: 1 },
  button: { minWidth: scaleSize(60), height: scaleSize(26) },
});
