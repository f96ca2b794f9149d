import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';
import { OrderCard } from './OrderCard';

type BadgeCardProps = {
  glyph: IconName;
  color: string;
  children: ReactNode;
  /** With it the card has an arrow. */
  onPress?: () => void;
};

function BadgeCard({ glyph, color, children, onPress }: BadgeCardProps) {
  return (
    <OrderCard onPress={onPress} style={styles.card}>
      <View style={[styles.badge, { backgroundColor: color }]}>
        <IconFont name={glyph} size={scaleSize(14)} color={colors.textOnAccent} />
      </View>
      <View style={styles.texts}>{children}</View>
      {onPress && <IconFont name="right_icon" size={scaleSize(12)} color={colors.textFaint} />}
    </OrderCard>
  );
}

type Props = {
  /** Name and phone. */
  contact: string;
  address: string;
  /** After the contact: a tag, a button. */
  beside?: ReactNode;
  /** A third line, in the colour. */
  note?: string;
  color?: string;
  onPress?: () => void;
};

export function AddressCard(props: Props) {
  const { contact, address, beside, note, color = colors.price, onPress } = props;
  return (
    <BadgeCard glyph="dingwei" color={color} onPress={onPress}>
      <View style={styles.contact}>
        <Text variant="label" bold>
          {contact}
        </Text>
        {beside}
      </View>
      {!!address && <Text variant="small">{address}</Text>}
      {!!note && (
        <Text variant="note" color={color}>
          {note}
        </Text>
      )}
    </BadgeCard>
  );
}

const blue = accents.errand.main;

type StepProps = { step: { orderRemark: string; updateTime?: string }; onPress?: () => void };

/** Where the parcel was last seen. */
export function LatestStepCard({ step, onPress }: StepProps) {
  return (
    <BadgeCard glyph="daifahuo" color={blue} onPress={onPress}>
      <Text variant="body" color={blue}>
        {step.orderRemark}
      </Text>
      {!!step.updateTime && <Text variant="note">{step.updateTime}</Text>}
    </BadgeCard>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    paddingVertical: scaleSize(14),
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(28),
    height: scaleSize(28),
    borderRadius: scaleSize(14),
  },
  texts: { flex: 1, gap: 5 },
  contact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
