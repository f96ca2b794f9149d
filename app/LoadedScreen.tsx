import { useEffect, useLayoutEffect, useState, type ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { noteChange } from '@/core/input/taps';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';
import { ScreenBar } from '@/widgets/kit/page/ScreenBar';

export type Loader<Props> = () => Promise<Loaded<Props>>;

type Loaded<Props> = { default: ComponentType<Props> };

/**
 * The screen's code if it is here already: on phones always, in a browser once it was fetched.
 * `_result` is an internal of Expo's `import()` (expo/src/async-require/asyncRequireModule.ts);
 * should it go, screens still open, each behind a blank moment.
 */
function atHand<Props>(loader: Loader<Props>) {
  const loading = loader() as Promise<Loaded<Props>> & { _result?: Partial<Loaded<Props>> };
  // Asked for again, and its failure told, by whoever waits for it.
  loading.catch(() => undefined);
  return loading._result?.default;
}

type Props<ScreenProps> = {
  loader: Loader<ScreenProps>;
  screenProps: ScreenProps;
  /** The way back for a screen that draws its own bar, when its code can't be fetched. */
  back?: () => void;
};

/** Draws a screen whose code is fetched when it is first opened, and at once from then on. */
export function LoadedScreen<ScreenProps extends object>({
  loader,
  screenProps,
  back,
}: Props<ScreenProps>) {
  const [Screen, setScreen] = useState(() => atHand(loader));
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);
  useEffect(() => {
    if (Screen) return;
    loader().then(
      (module) => setScreen(() => module.default),
      () => setFailedAttempt(attempt),
    );
  }, [Screen, loader, attempt]);
  // Tabs are made ready unseen.
  const { isInFront } = useNav();
  useLayoutEffect(() => {
    if (Screen && isInFront()) noteChange();
  }, [Screen, isInFront]);

  if (Screen) return <Screen {...screenProps} />;
  if (failedAttempt === attempt) {
    return (
      <>
        {back && <ScreenBar back={back} />}
        <EmptyStateView
          img="img_404"
          content="页面加载失败，请检查网络"
          btnText="重试"
          onClickBtn={() => setAttempt(attempt + 1)}
          style={styles.centred}
        />
      </>
    );
  }
  return <Spinner />;
}

/** Screens mostly come at once: only a slow one shows that it is on its way. */
function Spinner() {
  const [slow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 200);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.centred}>{slow && <ActivityIndicator color={colors.textFaint} />}</View>
  );
}

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
