import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  useContext,
  useEffect,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { noteChange, useNotedChange } from '@/core/input/taps';
import { NavContext, useNav } from '@/core/navigation/useNav';
import { useOnTop } from '@/core/navigation/useOnTop';
import { showSystemToast } from '@/core/systemToast';
import { onBackButton } from '@/platform/backButton';
import { ErrorBoundary } from '@/widgets/kit/page/ErrorBoundary';

type Props = {
  children: ReactNode;
  /** The back button, which doesn't reach the screen below. */
  onBack?: () => void;
  /** How long it takes to fade in, and out again after it was removed, in milliseconds. */
  duration?: number;
  /** It sinks by itself, and what lies below has come into sight before this one is removed. */
  sinking?: boolean;
};

type Layer = {
  id: string;
  content: ReactNode;
  duration: number;
  /** Its screen is covered by another one. */
  covered: boolean;
  /** Removed by its screen, and fading. */
  leaving: boolean;
  /** Asks its owner to close it. */
  dismiss: () => void;
};

let layers: readonly Layer[] = [];
const listeners = new Set<() => void>();

function setLayers(next: readonly Layer[]) {
  layers = next;
  listeners.forEach((listener) => listener());
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

function show(layer: Layer) {
  const known = layers.some(({ id }) => id === layer.id);
  if (!known) noteChange();
  setLayers(known ? layers.map((one) => (one.id === layer.id ? layer : one)) : [...layers, layer]);
}

function leave(id: string) {
  setLayers(layers.map((layer) => (layer.id === id ? { ...layer, leaving: true } : layer)));
}

const remove = (id: string) => setLayers(layers.filter((layer) => layer.id !== id));

/**
 * Draws its children above the navigator, headers included, for as long as it is mounted. They fade
 * in, and out again once it has gone; `useOverlayProgress` gives them the same movement.
 */
export function Overlay({ children, onBack, duration = 200, sinking = false }: Props) {
  const id = useId();
  const navigation = useContext(NavigationContext);
  const nav = useNav();
  const covered = !useOnTop();
  const back = useNewest(() => {
    onBack?.();
    return true;
  });
  useLayoutEffect(() => {
    const content = (
      <NavigationContext.Provider value={navigation}>
        <NavContext value={nav}>{children}</NavContext>
      </NavigationContext.Provider>
    );
    show({ id, content, duration, covered, leaving: false, dismiss: back });
  }, [id, back, navigation, nav, children, duration, covered]);
  useNotedChange(sinking);
  const uncover = useNewest(() => {
    leave(id);
    if (!sinking) noteChange();
  });
  useLayoutEffect(() => uncover, [uncover]);
  useEffect(() => (covered ? undefined : onBackButton(back)), [back, covered]);
  return null;
}

let opened = 0;

/** For what is asked from a function rather than drawn by a screen. Returns how to close it. */
export function openOverlay(content: ReactNode, onBack: () => void) {
  const id = `opened ${++opened}`;
  show({ id, content, duration: 200, covered: false, leaving: false, dismiss: onBack });
  const stop = onBackButton(() => {
    onBack();
    return true;
  });
  return () => {
    stop();
    leave(id);
    noteChange();
  };
}

const Progress = createContext<Animated.Value | undefined>(undefined);

/** Runs from 0 to 1 while the overlay around opens, and back while it closes. */
export function useOverlayProgress() {
  const [open] = useState(() => new Animated.Value(1));
  return useContext(Progress) ?? open;
}

export function OverlayHost() {
  const shown = useSyncExternalStore(subscribe, () => layers);
  return shown.map((layer) => (
    <ErrorBoundary key={layer.id} onError={() => giveUp(layer)}>
      <OverlayLayer {...layer} />
    </ErrorBoundary>
  ));
}

function giveUp({ id, dismiss }: Layer) {
  remove(id);
  dismiss();
  showSystemToast('系统未知异常，请稍后重试～');
}

function OverlayLayer({ id, content, duration, covered, leaving }: Layer) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const moving = Animated.timing(progress, {
      toValue: leaving ? 0 : 1,
      duration,
      easing: leaving ? Easing.in(Easing.quad) : Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    moving.start(({ finished }) => {
      if (finished && leaving) remove(id);
    });
    return () => moving.stop();
  }, [id, progress, duration, leaving]);
  return (
    <Animated.View
      aria-hidden={leaving || covered}
      style={[
        StyleSheet.absoluteFill,
        { opacity: progress },
        leaving && styles.leaving,
        covered && styles.covered,
      ]}
    >
      <Progress.Provider value={progress}>{content}</Progress.Provider>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // While it can be seen, nobody means what lies below.
  leaving: { pointerEvents: 'box-only' },
  covered: { display: 'none' },
});
