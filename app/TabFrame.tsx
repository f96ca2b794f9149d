import { useRoute } from '@react-navigation/native';
import { startTransition, useEffect, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useNotedChange } from '@/core/input/taps';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { closeScreen } from '@/core/navigation';
import type { AnyScreenProps } from '@/core/navigation/screen';
import { TabFocus } from '@/core/navigation/tabFocus';
import { idle } from '@/platform/idle';
import { LoadedScreen, type Loader } from './LoadedScreen';
import { ScreenBoundary } from './ScreenBoundary';

export type Tab<Name extends string> = {
  name: Name;
  label: string;
  icon: (focused: boolean, tint: string) => ReactNode;
  screen: Loader<AnyScreenProps>;
};

type Props<Name extends string> = {
  tabs: readonly Tab<Name>[];
  /** The frame's parameters: each opening that names a tab turns to it. */
  opened?: { tab?: Name };
  tint: string;
  restingTint: string;
  /** All tabs have been made. */
  onComplete?: () => void;
};

/** A bar of tabs. The chosen one is made at once, the others one by one as there is time; all stay. */
export function TabFrame<Name extends string>({
  tabs,
  opened,
  tint,
  restingTint,
  onComplete,
}: Props<Name>) {
  const [chosen, setChosen] = useState(opened?.tab ?? tabs[0]!.name);
  const [lastOpened, setLastOpened] = useState(opened);
  const [made, setMade] = useState([chosen]);
  const insets = useSafeAreaInsets();
  useNotedChange(chosen);
  if (opened !== lastOpened) {
    setLastOpened(opened);
    if (opened?.tab) setChosen(opened.tab);
  }
  if (!made.includes(chosen)) setMade([...made, chosen]);
  const next = tabs.find(({ name }) => !made.includes(name));
  useEffect(() => {
    if (!next) return onComplete?.();
    let wanted = true;
    void readyFor(next).then(() => {
      // In a transition, so that a tap doesn't wait for it.
      if (wanted) startTransition(() => setMade((former) => [...former, next.name]));
    });
    return () => {
      wanted = false;
    };
  }, [next, onComplete]);
  return (
    <View style={styles.frame}>
      {/* The bar keeps clear of the phone's lower edge, so the tabs needn't. */}
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>
        {tabs.map((tab) => {
          const focused = tab.name === chosen;
          if (!made.includes(tab.name)) return null;
          return (
            <View key={tab.name} style={focused ? styles.frame : styles.hidden}>
              <TabFocus value={focused}>
                <TabPage tab={tab} />
              </TabFocus>
            </View>
          );
        })}
      </SafeAreaInsetsContext>
      <View
        testID="tab bar"
        accessibilityRole="tablist"
        style={[styles.bar, { paddingBottom: insets.bottom }]}
      >
        {tabs.map(({ name, label, icon }) => {
          const focused = name === chosen;
          const color = focused ? tint : restingTint;
          return (
            <Pressable
              key={name}
              accessibilityRole="tab"
              aria-selected={focused}
              onPress={() => setChosen(name)}
              style={styles.tab}
            >
              <View style={styles.icon}>{icon(focused, color)}</View>
              <Text style={[styles.label, { color }]}>{label}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

async function readyFor({ screen }: Tab<string>) {
  await idle();
  // Code that can't be fetched is told by the tab itself.
  await screen().catch(() => undefined);
}

function TabPage({ tab: { screen } }: { tab: Tab<string> }) {
  const { key: routeKey } = useRoute();
  const [params, setParams] = useState({});
  return (
    <ScreenBoundary button="重试">
      <LoadedScreen
        loader={screen}
        screenProps={{
          params,
          routeKey,
          back: () => closeScreen(routeKey),
          setParams: (fields) => setParams((former) => ({ ...former, ...fields })),
        }}
      />
    </ScreenBoundary>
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
  label: { marginTop: 2, fontSize: type.note },
});
