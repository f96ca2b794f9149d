/*
 * Draws the message categories in two layouts, as a band of gradient tiles and as a box of rows
 * with pictures. Both walk a constant table, look up each category's unread record by its type
 * number, and hand the route of the pressed entry to `onOpen`. They hold no state: counts come in
 * from the parent, and navigation is left to it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';

import { messageTypes, type Unread } from '@/api/personal/messages';
import { IconFont } from '@/core/look/IconFont';
import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Badge } from './Badge';

/**
 * These numbers are at once the React keys, the keys into `Counts` and the types that are sent to
 * the server.
 */
const { order, inStation, interaction, system, product } = messageTypes;

/**
 * The order here is the order on screen. `as const` keeps the routes and glyph names as literal
 * types, which `CategoryRoute` and the typed props depend on.
 */
const messageTypeData = [
  [order, '订单消息', 'icon_dingdan', ['#FE9A00', '#FFC200'], 'OrderMsgPage'],
  [inStation, '站内消息', 'icon_xiaoxi_', ['#987EFF', '#B7A6FA'], 'InstationMsgPage'],
  [interaction, '互动消息', 'icon_dianzan', ['#EE3D3D', '#F17474'], 'InteractMsgPage'],
  [system, '系统消息', 'icon_xiaoxi_03', ['#5594FF', '#81E8FF'], 'SystemMsgPage'],
] as const;

/**
 * The third column is a key of `pictures`, not an icon glyph, and there is no gradient, so the
 * route sits at index 3 here and at index 4 in the tiles' table.
 */
const messageTypeData2 = [
  [product, '商品消息', 'icon_fw_notice_googs', 'ProductMsgPage'],
  [order, '订单消息', 'icon_fw_notice_dingdan', 'OrderMsgPage'],
  [system, '系统消息', 'icon_fw_notice_xitong', 'SystemMsgPage'],
] as const;

/**
 * Index 4 is the route column of the tiles. The rows share two of those routes and add the product
 * page, which is therefore named by hand; a new route in the rows' table has to be added here too.
 */
export type CategoryRoute = (typeof messageTypeData)[number][4] | 'ProductMsgPage';

/** By category. */
export type Counts = Record<number, Unread | undefined>;

/**
 * A category without a record is allowed: its count is then undefined, which `Badge` takes as 0
 * and draws nothing.
 */
type Props = { counts: Counts; onOpen: (route: CategoryRoute) => void };

/** The customer's categories. */
export function CategoryTiles({ counts, onOpen }: Props) {
  // The badge is laid over the corner of the gradient by absolute position, so its coming and
  // going doesn't move the tile's name.
  return (
    <View style={styles.band}>
      {messageTypeData.map(([type, name, glyph, face, route]) => (
        <DebouncedTouchable key={type} style={styles.tile} Click={() => onOpen(route)}>
          <View>
            <LinearGradient colors={face} start={left} end={right} style={styles.face}>
              <IconFont name={glyph} size={scaleSize(22)} color={colors.textOnAccent} />
            </LinearGradient>
            <Badge count={counts[type]?.unreadNum} style={styles.corner} />
          </View>
          <Text variant="small" color="text">
            {name}
          </Text>
        </DebouncedTouchable>
      ))}
    </View>
  );
}

/** The station's categories, each with its latest title. */
export function CategoryRows({ counts, onOpen }: Props) {
  // The `!!` matters for an empty title: the bare string would otherwise be rendered outside a
  // `Text`, which React Native doesn't allow.
  return (
    <View style={styles.ground}>
      <View style={styles.box}>
        {messageTypeData2.map(([type, name, picture, route]) => (
          <DebouncedTouchable key={type} style={styles.row} Click={() => onOpen(route)}>
            <Image source={pictures[picture]} style={styles.picture} />
            <View style={styles.texts}>
              <Text variant="label" bold>
                {name}
              </Text>
              {!!counts[type]?.latestMessageTitle && (
                <Text variant="small" color="faint" numberOfLines={1}>
                  {counts[type].latestMessageTitle}
                </Text>
              )}
            </View>
            <Badge count={counts[type]?.unreadNum} />
          </DebouncedTouchable>
        ))}
      </View>
    </View>
  );
}

/**
 * Gradient points are fractions of the box, so with y at 0 for both the colours run straight from
 * left to right.
 */
const left = { x: 0, y: 0 };
const right = { x: 1, y: 0 };

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    paddingVertical: scaleSize(16),
    borderBottomWidth: space.gap,
    borderColor: colors.page,
  },
  tile: { flex: 1, alignItems: 'center', gap: 8 },
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(44),
    height: scaleSize(44),
    borderRadius: scaleSize(14),
  },
  corner: { position: 'absolute', top: -6, right: -7, boxShadow: `0 0 0 1.5px ${colors.surface}` },
  ground: { padding: space.edge, backgroundColor: colors.page },
  box: { borderRadius: 8, backgroundColor: colors.surface },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    height: scaleSize(64),
    paddingHorizontal: space.edge,
  },
  picture: { width: scaleSize(40), height: scaleSize(40), borderRadius: scaleSize(20) },
  texts: { flex: 1, gap: 4 },
});
