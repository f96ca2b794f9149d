import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, View, type KeyboardEvent } from 'react-native';

const keyboardTop = () => Keyboard.metrics()?.screenY ?? Infinity;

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
      // Only iOS tells before the keyboard moves, and a page that appears meanwhile has missed it.
      Keyboard.addListener('keyboardWillShow', (event) =>
        follow(event, event.endCoordinates.screenY),
      ),
      Keyboard.addListener('keyboardWillHide', (event) => follow(event, Infinity)),
      Keyboard.addListener('keyboardDidShow', (event) => setTop(event.endCoordinates.screenY)),
      Keyboard.addListener('keyboardDidHide', () => setTop(Infinity)),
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
