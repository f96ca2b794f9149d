import { useEffect, useRef, type RefObject } from 'react';
import { Keyboard, Platform, type FocusEvent, type ScrollView, type View } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';

type Measurable = Pick<View, 'measureInWindow'>;

/** Room under the field, as for its counter. */
const margin = 32;

const edgesOf = (view: Measurable) =>
  new Promise<{ top: number; foot: number }>((resolve) =>
    view.measureInWindow((_x, top, _width, height) => resolve({ top, foot: top + height })),
  );

/**
 * Props for a scrolling view in a `KeyboardRoom`, which keep its focused field above the keyboard.
 * An iPhone does that by itself only for fields of one line.
 */
export function useFieldInSight() {
  const scroll = useRef<ScrollView>(null);
  const inner = useRef<View>(null);
  const focused = useRef<Measurable>(undefined);
  const reveal = useNewest(async () => {
    const frame = scroll.current?.getNativeScrollRef();
    if (!Keyboard.isVisible() || !focused.current || !frame || !inner.current) return;
    const [field, view, content] = await Promise.all([
      edgesOf(focused.current),
      edgesOf(frame),
      edgesOf(inner.current),
    ]);
    // Of a field higher than the view, the beginning stays in sight.
    const hidden = Math.min(field.foot + margin - view.foot, field.top - view.top);
    if (hidden > 0) scroll.current?.scrollTo({ y: view.top - content.top + hidden });
  });
  useEffect(() => {
    if (Platform.OS !== 'ios') return;
    const listening = Keyboard.addListener('keyboardDidShow', reveal);
    return () => listening.remove();
  }, [reveal]);
  if (Platform.OS !== 'ios') return undefined;
  return {
    ref: scroll,
    innerViewRef: inner as RefObject<View>,
    onFocus({ target }: FocusEvent) {
      focused.current = target;
      void reveal();
    },
    onBlur({ target }: FocusEvent) {
      if (focused.current === target) focused.current = undefined;
    },
    onContentSizeChange: reveal,
  };
}
