/*
 * Lays out a refreshable page of rows, with an optional banner above them and an optional button
 * below. The caller's `children` function draws each row, while this component supplies the keyed
 * wrapper, the gaps and the placeholder for an empty list. `loaded` goes to `Screen` and also
 * serves as the source of the rows, so a caller with a loader need not unpack it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleSize } from '@/core/look/ScreenScale';
import { accents, space, type } from '@/core/look/theme';
import { GradientButton } from '@/widgets/kit/buttons/GradientButton';
import { Screen } from '@/widgets/kit/page/Screen';
import type { Loaded } from '@/widgets/kit/page/useLoaded';
import { VehicleEmptyView } from './VehicleRow';

type Props<Row> = {
  /** Left out where the rows are at hand from the start. */
  loaded?: Loaded<Row[]>;
  rows?: Row[];
  children: (row: Row) => ReactNode;
  onRefresh: () => Promise<unknown>;
  banner?: ReactNode;
  emptyText?: string;
  /** Under the rows. */
  button?: { label: string; onPress: () => void };
};

const blue = accents.freight.main;

/** A short list that comes whole. */
export function VehicleList<Row extends { id: string }>(props: Props<Row>) {
  const { loaded, children, onRefresh, banner, emptyText, button } = props;
  // Rows given directly win over loaded ones, even as an empty array, since `??` passes over only
  // null and undefined. With neither at hand the list counts as empty.
  const rows = props.rows ?? loaded?.data ?? [];
  return (
    <Screen scroll loaded={loaded} onRefresh={onRefresh} style={styles.list}>
      {banner}
      {rows.map((row) => (
        <View key={row.id}>{children(row)}</View>
      ))}
      {rows.length === 0 && <VehicleEmptyView content={emptyText} />}
      {button && (
        <View style={styles.button}>
          <GradientButton
            click={button.onPress}
            gradientColor1={blue}
            gradientColor2={blue}
            radius={4}
            formbtnStyle={styles.face}
            fontStyle={styles.label}
          >
            {button.label}
          </GradientButton>
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.edge, padding: space.edge },
  button: { marginVertical: scaleSize(7) },
  face: { width: scaleSize(80), height: scaleSize(30), borderRadius: 4 },
  label: { fontSize: type.body },
});
