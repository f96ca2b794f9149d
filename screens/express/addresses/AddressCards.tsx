/*
 * Draws the two cards of an address list: a saved address with its action bar, and a station
 * offered in place of one. Both hand name, phone and address to the same contact block, so the two
 * look alike. Nothing here keeps state. Wording, colour and the marked state come in as props, and
 * taps go out through callbacks.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { UserAddress } from '@/api/personal/addressBook';
import { clip } from '@/core/format/clip';
import { fullAddress } from '@/core/format/fullAddress';
import { IconFont } from '@/core/look/IconFont';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, tint } from '@/core/look/theme';
import type { ChosenAddress, StationForAddress } from '@/core/storage/addressRecords';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';

/**
 * `wording` is one character put in front of 货人 and 货地址: with 发 the block reads 发货人 and 发货地址, with
 * 收 it reads 收货人 and 收货地址.
 */
type Look = { wording: string; color: string };

/**
 * Without `onPress` the block is disabled and has no button role, so a card that can't be chosen
 * isn't announced as a button.
 */
type ContactProps = Look & { address: ChosenAddress; isDefault?: boolean; onPress?: () => void };

function Contact({ wording, color, address, isDefault, onPress }: ContactProps) {
  return (
    <DebouncedTouchable
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      style={styles.contact}
      Click={onPress}
    >
      <View style={styles.line}>
        <Text variant="label" bold numberOfLines={1} style={styles.name}>
          {`${wording}货人：${clip(address.contactUser, 8)}`}
        </Text>
        {isDefault && (
          <View style={[styles.tag, { backgroundColor: tint(color) }]}>
            <Text variant="tiny" color={color}>
              默认
            </Text>
          </View>
        )}
        <Text variant="label" style={styles.right}>
          {address.contactPhone}
        </Text>
      </View>
      <Text variant="body" color="soft" style={styles.address}>
        {`${wording}货地址：${fullAddress(address)}`}
      </Text>
    </DebouncedTouchable>
  );
}

type CardProps = Look & {
  address: UserAddress;
  /**
   * When it is absent, as `selectorOf` leaves it for a book opened with 'my', the radio is left
   * out and `selected` shows nowhere.
   */
  selector?: string;
  selected: boolean;
  onPress?: () => void;
  onSelect: () => void;
  onEdit: () => void;
};

/**
 * The rest props collect wording, colour, address and the optional `onPress`, and go to `Contact`
 * in one spread. A prop added to `CardProps` therefore reaches `Contact` too unless it is taken
 * out by name here.
 */
export function AddressCard({ selector, selected, onSelect, onEdit, ...contact }: CardProps) {
  const { color, address } = contact;
  return (
    <View style={styles.card}>
      <Contact {...contact} isDefault={address.defaultAddress === 1} />
      <View style={styles.bar}>
        {selector && (
          <TouchableOpacity
            accessibilityRole="radio"
            aria-checked={selected}
            style={styles.action}
            onPress={onSelect}
          >
            <RoundMark tick on={selected} color={color} size={scaleSize(16)} />
            <Text variant="small">{selector}</Text>
          </TouchableOpacity>
        )}
        <DebouncedTouchable
          accessibilityLabel="编辑"
          style={[styles.action, styles.right]}
          Click={onEdit}
        >
          <IconFont name="bianji" size={scaleSize(14)} color={colors.textSoft} />
          <Text variant="small">编辑</Text>
        </DebouncedTouchable>
      </View>
    </View>
  );
}

type StationProps = Look & {
  /**
   * Already carries the contact of the address it stands in for, which is why `Contact` can draw
   * it like a saved address.
   */
  station: StationForAddress;
  onChoose: () => void;
  onOthers: () => void;
};

/** The station on offer in place of an address. */
export function StationBlock({ station, onChoose, onOthers, ...look }: StationProps) {
  // No `isDefault` is passed, so a station never shows the 默认 tag. The block has two separate
  // targets: the contact part chooses this station, the tinted bar below asks for the others.
  return (
    <View style={styles.block}>
      <View style={[styles.card, styles.offered, { borderColor: look.color }]}>
        <Contact {...look} address={station} onPress={onChoose} />
        <DebouncedTouchable
          style={[styles.bar, styles.action, { backgroundColor: tint(look.color) }]}
          Click={onOthers}
        >
          <Text variant="small" color={look.color}>
            如您不便，服务站将为您提供更多便利业务
          </Text>
          <IconFont
            name="right_icon"
            size={scaleSize(10)}
            color={look.color}
            style={styles.right}
          />
        </DebouncedTouchable>
      </View>
    </View>
  );
}

/**
 * `right` uses an auto margin to push an element to the far end of its row, which serves the
 * phone, the edit action and the arrow alike. `offered` needs the hidden overflow so that the
 * tinted bar doesn't cover the rounded lower corners.
 */
const styles = StyleSheet.create({
  card: { backgroundColor: colors.surface },
  block: { paddingHorizontal: space.edge, paddingTop: space.gap, paddingBottom: 4 },
  offered: { borderWidth: hairline, borderRadius: 8, overflow: 'hidden' },
  contact: { gap: scaleSize(6), padding: space.edge },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(6) },
  name: { flexShrink: 1 },
  tag: { paddingHorizontal: scaleSize(5), paddingVertical: 1, borderRadius: 3 },
  right: { marginLeft: 'auto' },
  address: { lineHeight: scaleSize(19) },
  bar: { flexDirection: 'row', borderTopWidth: hairline, borderColor: colors.line },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(6),
    height: scaleSize(38),
    paddingHorizontal: space.edge,
  },
});
