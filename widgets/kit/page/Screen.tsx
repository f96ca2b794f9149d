import { StatusBar } from 'expo-status-bar';
import { useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/core/look/theme';
import { useOnTop } from '@/core/navigation/useOnTop';
import { PullScroll } from '@/widgets/kit/lists/PullScroll';
import { HoldPage } from './holdPage';
import { KeyboardRoom } from './KeyboardRoom';
import { LoadFailed } from './LoadFailed';
import { Retry } from './Retry';
import { useFieldInSight } from './useFieldInSight';
import type { Loaded } from './useLoaded';

type Props<Data> = {
  /** With `loaded`, a function gets its data. */
  children?: ReactNode | ((data: Data) => ReactNode);
  /** A spinner or a way to try again stands in place of the content until there is something. */
  loaded?: Omit<Loaded<Data>, 'setData' | 'reread'>;
  /** A load that the content doesn't wait for; if it fails, it can be tried again at the foot. */
  fills?: Pick<Loaded<unknown>, 'missed' | 'reload'>;
  /** The page's own top bar, a `ScreenBar`, on routes without a header. */
  bar?: ReactNode;
  /** Stays at the bottom, above the keyboard. */
  foot?: ReactNode;
  /** Whether the content scrolls as a whole; lists do that themselves. */
  scroll?: boolean;
  /** With `scroll`: pulled down; the spinner stays until the promise settles. */
  onRefresh?: () => Promise<unknown>;
  /** Light for what lies on a dark ground. */
  statusBar?: 'light';
  background?: string;
  /** Of the content, inside what scrolls. */
  style?: StyleProp<ViewStyle>;
};

/** The frame of a page: keeps its content clear of the phone's edges and of the keyboard. */
export function Screen<Data>({
  children,
  loaded,
  fills,
  bar,
  foot,
  scroll = false,
  onRefresh,
  statusBar,
  background = colors.page,
  style,
}: Props<Data>) {
  const { bottom, left, right } = useSafeAreaInsets();
  const [refreshing, setRefreshing] = useState(false);
  const [held, hold] = useState(false);
  const fieldInSight = useFieldInSight();
  const refresh = () => {
    setRefreshing(true);
    void onRefresh?.().finally(() => setRefreshing(false));
  };
  const ofData = (data: Data | undefined) =>
    typeof children !== 'function' ? children : data !== undefined && children(data);
  const content = ofData(loaded?.data);
  const missed = [loaded, fills].find((load) => load?.missed);
  return (
    <View style={[styles.fill, { backgroundColor: background }]}>
      {statusBar && <LightStatusBar />}
      {bar}
      {loaded && loaded.state !== 'ready' ? (
        <FirstLoad loaded={loaded} />
      ) : (
        <KeyboardRoom kept={bottom}>
          <View
            style={[styles.fill, { paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}
          >
            {scroll ? (
              <PullScroll
                {...fieldInSight}
                scrollEnabled={!held}
                onRefresh={onRefresh && refresh}
                refreshing={refreshing}
                showsVerticalScrollIndicator={false}
                keyboardShouldPersistTaps="handled"
                contentContainerStyle={[styles.grow, style]}
              >
                <HoldPage value={hold}>{content}</HoldPage>
              </PullScroll>
            ) : (
              <View style={[styles.fill, style]}>{content}</View>
            )}
            {missed && <Retry onPress={missed.reload} style={styles.retry} />}
            {foot}
          </View>
        </KeyboardRoom>
      )}
    </View>
  );
}

type PartProps<Data> = { loaded: Loaded<Data>; children: (data: Data) => ReactNode };

/** The same gate for a part of a page that loads by itself, such as a tab. */
export const LoadedPart = <Data,>({ loaded, children }: PartProps<Data>) =>
  loaded.data === undefined ? <FirstLoad loaded={loaded} /> : children(loaded.data);

function FirstLoad<Data>({ loaded }: { loaded: Omit<Loaded<Data>, 'setData' | 'reread'> }) {
  if (loaded.state === 'failed')
    return <LoadFailed refusal={loaded.refusal} retry={() => void loaded.reload()} />;
  return (
    <View style={styles.centred}>
      <ActivityIndicator size="large" color={colors.textFaint} accessibilityLabel="正在加载" />
    </View>
  );
}

const LightStatusBar = () => useOnTop() && <StatusBar style="light" />;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  retry: { flexGrow: 0 },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
