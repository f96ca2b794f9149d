import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Only browsers have a mouse wheel. */
export function useMouseWheel(
  _view: RefObject<View | null>,
  _turn: (pixels: number, pointer: { x: number; y: number }) => void,
) {}
