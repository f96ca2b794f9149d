import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, Platform, View, type KeyboardEvent } from 'react-native';

const keyboardTop = () => Keyboard.metrics()?.screenY ?? Infinity;

// Only iOS tells before the keyboard moves.
const [showing, hiding] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

type Props = {
  children: ReactNode;
  /** What the children keep clear at their foot anyway. */
  kept?: number;
};

/** Fills its parent and keeps its children out from under the keyboard, also one already open. */
export function KeyboardRoom({ children, kept = 0 }: Props) {
  const room = useRef<View>(null);
  const [foot, setFoot] = useState(0);
  const [top, setTop] = useState(keyboardTop);
  useEffect(() => {
    const follow = (event: KeyboardEvent, screenY: number) => {
      Keyboard.scheduleLayoutAnimation(event);
      setTop(screenY);
    };
    const subscriptions = [
      Keyboard.addListener(showing, (event) => follow(event, event.endCoordinates.screenY)),
      Keyboard.addListener(hiding, (event) => follow(event, Infinity)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return (
    <View
      ref={room}
      style={{ flex: 1, paddingBottom: Math.max(0, foot - top - kept) }}
      onLayout={() => room.current?.measureInWindow((_x, y, _width, height) => setFoot(y + height))}
    >
      {children}
    </View>
  );
}
