/*
 * Supplies the sections and tiles from which both courier screens are built. A section puts a
 * title, something beside it and a wrapping row of children together. A courier tile hands its
 * looks on to the general tile and adds the company's logo, so that one component serves for
 * display, as a button and as a tick box, depending on which props it gets.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import type { ExpressCompany } from '@/api/station/parcels';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, space } from '@/core/look/theme';

type SectionProps = { title: string; beside: ReactNode; children: ReactNode };

export const CourierSection = ({ title, beside, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text variant="title" bold accessibilityRole="header">
        {title}
      </Text>
      {beside}
    </View>
    <View style={styles.tiles}>{children}</View>
  </View>
);

export const AllCouriers = ({ children }: { children: ReactNode }) => (
  <CourierSection title="全部快递" beside={<Text variant="note">添加合作即同步指示夹</Text>}>
    {children}
  </CourierSection>
);

type Look = {
  /** On the light red ground of those that the station works with. */
  own?: boolean;
  /**
   * Left undefined it means that the tile can't be ticked at all; false is an empty tick box.
   * Passing false for a plain button would therefore change its role.
   */
  ticked?: boolean;
  onPress?: () => void;
};

export function Tile({
  name,
  own,
  ticked,
  onPress,
  children,
}: Look & { name: string; children: ReactNode }) {
  // The role is given only along with onPress. Without a handler the tile is disabled and has no
  // role, so a courier that is merely shown isn't announced as a button.
  const role = ticked === undefined ? 'button' : 'checkbox';
  return (
    <Pressable
      accessibilityRole={onPress && role}
      accessibilityLabel={name}
      aria-checked={ticked}
      disabled={!onPress}
      style={styles.tile}
      onPress={onPress}
    >
      <View style={[styles.square, own && styles.own, ticked && styles.ticked]}>{children}</View>
      <Text variant="note" color={ticked ? accents.station.main : 'soft'} numberOfLines={1}>
        {name}
      </Text>
    </Pressable>
  );
}

/**
 * A company without an icon address keeps its empty square, so its name stays in line with the
 * others.
 */
export const CourierTile = ({ company, ...look }: Look & { company: ExpressCompany }) => (
  <Tile name={company.expressName} {...look}>
    {!!company.expressIconUrl && (
      <Image source={{ uri: company.expressIconUrl }} style={styles.logo} />
    )}
  </Tile>
);

const paleRed = '#FFE6E6';

/**
 * A square has its border of 1.5 from the start, only transparent; ticking just colours it, and
 * the logo doesn't shift. The width of 20% puts five tiles in a row and leaves no room for a gap
 * between them, so the space comes from the square being narrower than its tile.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: space.edge, paddingTop: scaleSize(16) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: scaleSize(6) },
  tile: { alignItems: 'center', gap: 6, width: '20%', paddingVertical: scaleSize(8) },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(44),
    height: scaleSize(44),
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderRadius: 10,
    backgroundColor: colors.surface,
  },
  own: { backgroundColor: paleRed },
  ticked: { borderColor: accents.station.main },
  logo: { width: scaleSize(32), height: scaleSize(32), borderRadius: scaleSize(16) },
});
