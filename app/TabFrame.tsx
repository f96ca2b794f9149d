import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TabFocus } from '@/core/navigation/tabFocus';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { hairline, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { LoadedScreen, type Loader } from './LoadedScreen';
import { ScreenBoundary } from './ScreenBoundary';
import { UnbuiltScreen } from '@/widgets/kit/page/UnbuiltScreen';

export type Tab<Name extends string> = {
  name: Name;
  label: string;
  icon: (focused: boolean, tint: string) => ReactNode;
  /** A tab without one isn't built yet. */
  screen?: Loader<Record<never, never>>;
  /** Takes the place of the note that the tab isn't built. */
  unbuilt?: ReactNode;
};

type Props<Name extends string> = {
  tabs: readonly Tab<Name>[];
  /** The tab that the frame was opened at. */
  opened?: Name;
  tint: string;
  restingTint: string;
};

/** A bar of tabs. All are created when the frame opens, the first one before the others. */
export function TabFrame<Name extends string>({ tabs, opened, tint, restingTint }: Props<Name>) {
  const [chosen, setChosen] = useState(opened ?? tabs[0]!.name);
  const [lastOpened, setLastOpened] = useState(opened);
  const [complete, setComplete] = useState(false);
  const { bottom } = useSafeAreaInsets();
  if (opened !== lastOpened) {
    setLastOpened(opened);
    if (opened) setChosen(opened);
  }
  useEffect(() => {
    // After the first frame, so that nobody waits for the tabs that aren't in front.
    const frame = requestAnimationFrame(() => setTimeout(() => setComplete(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <View style={styles.frame}>
      <View style={styles.frame}>
        {tabs.map(({ name, screen, unbuilt }) => {
          const focused = name === chosen;
          if (!complete && !focused) return null;
          return (
            <View key={name} style={focused ? styles.frame : styles.hidden}>
              <TabFocus value={focused}>
                <ScreenBoundary button="重试" onPress={() => undefined}>
                  {screen ? (
                    <LoadedScreen loader={screen} screenProps={{}} />
                  ) : (
                    (unbuilt ?? <UnbuiltScreen />)
                  )}
                </ScreenBoundary>
              </TabFocus>
            </View>
          );
        })}
      </View>
      <View accessibilityRole="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
        {tabs.map(({ name, label, icon }) => {
          const focused = name === chosen;
          const color = focused ? tint : restingTint;
          return (
            <TouchableWithoutFeedback
              key={name}
              accessibilityRole="tab"
              aria-selected={focused}
              onPress={() => setChosen(name)}
            >
              <View style={styles.tab}>
                <View style={styles.icon}>{icon(focused, color)}</View>
                <Text style={[styles.label, { color }]}>{label}</Text>
              </View>
            </TouchableWithoutFeedback>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  hidden: { display: 'none' },
  bar: {
    flexDirection: 'row',
    borderTopWidth: hairline,
    borderTopColor: '#f5f5f5',
    backgroundColor: colors.surface,
  },
  tab: { flex: 1, height: scaleSize(49), alignItems: 'center', justifyContent: 'center' },
  icon: { height: scaleSize(22), alignItems: 'center', justifyContent: 'flex-end' },
  label: { marginTop: 2, fontSize: setSpText(11) },
});
