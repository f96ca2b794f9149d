/*
 * Draws sender and receiver as two tappable halves of one card. `source` picks a look from a
 * table, which holds the colours, captions, prompt and height; both halves are the same component
 * with a different side of that look. A half shows its party's address, or the prompt while there
 * is none. No state is kept: the parties come in as props and the taps go out.
 */
import { StyleSheet, View } from 'react-native';

import { fullAddress } from '@/core/format/fullAddress';
import { IconFont } from '@/core/look/IconFont';
import { hairline, SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import type { ChosenAddress } from '@/core/storage/addressRecords';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';

/**
 * The detail address is the one field that must be there; the others are optional, and the contact
 * falls back to empty text.
 */
type Party = Pick<ChosenAddress, 'detailAddress'> & Partial<ChosenAddress>;

/**
 * `color` is for the address book icon, `badge` for the mark on the left. With a letter the mark
 * is a larger disc around it, without one a small ring.
 */
type Side = { caption: string; color: string; badge: string; letter?: string };

type Look = {
  sender: Side;
  receiver: Side;
  prompt: string;
  /**
   * The least height of both halves together, before scaling: 112 gives each half `scaleSize(112)
   * / 2`. Longer text can make a half grow.
   */
  height: number;
  /** Name, phone and the full address instead of the detail alone. */
  whole?: boolean;
  /**
   * Fills the badge with its own colour, so the letter turns white, and loses its bold.
   */
  filledBadges?: boolean;
  /** Dots lead from one badge to the other. */
  route?: boolean;
};

const { freight, errand, parcel } = accents;
/**
 * The receiver's colours in all three looks. `ex` uses the same colour for the sender's icon, but
 * a lighter badge.
 */
const red = { color: parcel.main, badge: parcel.main };

const looks: Record<'f' | 'er' | 'ex', Look> = {
  f: {
    sender: { caption: '发件人', color: freight.main, badge: freight.main },
    receiver: { caption: '收件人', ...red },
    prompt: '请从地址簿选择或新增信息',
    height: 112,
  },
  er: {
    sender: { caption: '发件人', color: errand.main, badge: errand.main, letter: '发' },
    receiver: { caption: '收件人', ...red, letter: '收' },
    prompt: '请从地址簿选择',
    height: 112,
    route: true,
  },
  ex: {
    sender: { caption: '地址簿', color: parcel.main, badge: '#FF9A67', letter: '寄' },
    receiver: { caption: '地址簿', ...red, letter: '收' },
    prompt: '请从地址簿选择或新增信息',
    height: 136,
    whole: true,
    filledBadges: true,
  },
};

type Props = {
  /** The form: freight, an errand or a parcel. */
  source?: keyof typeof looks;
  /** The sender. */
  item?: Party;
  /** The receiver. */
  item2?: Party;
  onClick1?: () => void;
  onClick2?: () => void;
};

/** Stands at the top of every sending form; a tap on a half is meant to open the address book. */
export function SenderReceiverCard({ source = 'f', item, item2, onClick1, onClick2 }: Props) {
  const look = looks[source];
  // The strip between the halves has no height. It draws the dividing line and gives the dots a
  // place to hang on without pushing the halves apart.
  return (
    <View style={styles.card}>
      <Half name="发件人" look={look} side={look.sender} party={item} onPress={onClick1} />
      <View style={styles.between}>
        {look.route && (
          <IconFont name="more_dian" size={scaleSize(14)} color="#a1a1a1" style={styles.dots} />
        )}
      </View>
      <Half name="收件人" look={look} side={look.receiver} party={item2} onPress={onClick2} />
    </View>
  );
}

type HalfProps = { name: string; look: Look; side: Side; party?: Party; onPress?: () => void };

/**
 * The name is there for screen readers, since the caption may say "地址簿" on both halves. The
 * contact line joins name and phone with two no-break spaces and keeps them even if one is
 * missing.
 */
function Half({ name, look, side, party, onPress }: HalfProps) {
  const { badge, letter } = side;
  return (
    <DebouncedTouchable
      accessibilityLabel={party ? `${name} ${party.detailAddress}` : name}
      style={[styles.half, { minHeight: scaleSize(look.height) / 2 }]}
      Click={onPress}
    >
      <View style={styles.badgeRoom}>
        <View
          style={[
            letter ? styles.badge : styles.ring,
            { borderColor: badge },
            look.filledBadges && { backgroundColor: badge },
          ]}
        >
          {letter && (
            <Text
              variant="small"
              color={look.filledBadges ? 'white' : badge}
              bold={!look.filledBadges}
            >
              {letter}
            </Text>
          )}
        </View>
      </View>
      <View style={styles.texts}>
        {party && look.whole ? (
          <>
            <Text variant="label" bold numberOfLines={1}>
              {`${party.contactUser ?? ''}\u00A0\u00A0${party.contactPhone ?? ''}`}
            </Text>
            <Text variant="small" numberOfLines={2}>
              {fullAddress(party)}
            </Text>
          </>
        ) : (
          <Text variant="label" color={party ? 'text' : 'faint'} numberOfLines={2}>
            {party ? party.detailAddress : look.prompt}
          </Text>
        )}
      </View>
      <View style={styles.book}>
        <IconFont name="icon_dizhibu" size={scaleSize(18)} color={side.color} />
        <Text variant="tiny">{side.caption}</Text>
      </View>
    </DebouncedTouchable>
  );
}

/**
 * Used three times and must stay one value: the width of the badge column, the indent of the
 * dividing line, and the distance the dots are moved back to stand under the badges.
 */
const badgeRoom = scaleSize(48);
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * A radius of half the size makes a circle, and its content is centred.
 */
const disc = (size: number) => ({ ...centred, width: size, height: size, borderRadius: size / 2 });

/**
 * The dots are positioned absolutely and centred on a strip of no height, so they reach equally
 * far into the upper and the lower half.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: SCREEN_WIDTH - 24,
    borderRadius: 4,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 6px rgba(0,0,0,0.08)',
  },
  half: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  between: {
    justifyContent: 'center',
    height: 0,
    borderTopWidth: hairline,
    marginLeft: badgeRoom,
    marginRight: space.edge,
    borderColor: colors.line,
  },
  dots: { position: 'absolute', left: -badgeRoom, width: badgeRoom, textAlign: 'center' },
  badgeRoom: { ...centred, width: badgeRoom },
  badge: { ...disc(scaleSize(24)), borderWidth: 1 },
  ring: { ...disc(scaleSize(11)), borderWidth: 2 },
  texts: { flex: 1, gap: 2, marginRight: space.gap },
  book: {
    ...centred,
    gap: 2,
    width: scaleSize(60),
    borderLeftWidth: hairline,
    borderColor: colors.line,
  },
});
