import { Children, Fragment, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { ToggleSwitch } from '@/widgets/kit/forms/ToggleSwitch';
import { SettingsRow } from './SettingsRow';

/** Rows that belong together, with a line between each two. */
export function RowGroup({ children }: { children: ReactNode }) {
  return (
    <View style={styles.group}>
      {Children.toArray(children).map((row, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.line} />}
          {row}
        </Fragment>
      ))}
    </View>
  );
}

/** The arrow stands where a press leads on. */
export function MenuRow(row: ComponentProps<typeof SettingsRow>) {
  return <SettingsRow height={44} isRightIcon={row.click !== undefined} {...row} />;
}

type SwitchRowProps = { name: string; value: boolean; onValueChange: (on: boolean) => void };

export function SwitchRow({ name, ...toggle }: SwitchRowProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{name}</Text>
      <ToggleSwitch accessibilityLabel={name} {...toggle} />
    </View>
  );
}

const styles = StyleSheet.create({
  group: { marginTop: space.gap, backgroundColor: colors.surface },
  // A border: a view this thin is left out where it falls between two pixels.
  line: { marginLeft: 12, borderTopWidth: hairline, borderColor: colors.line },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(44),
    paddingHorizontal: 12,
  },
  name: { fontSize: type.body, color: colors.text },
});
