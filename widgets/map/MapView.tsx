import {
  createContext,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useNewest } from '@/core/hooks/useNewest';
import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import type { Position } from '@/core/position';
import { cameraAt, offsetOf, positionAt, type Camera, type Size } from './camera';
import { Tiles } from './Tiles';
import { useCamera } from './useCamera';
import { useMapGestures } from './useMapGestures';

export type MapHandle = {
  moveCamera: (target: Position, zoom: number, milliseconds?: number) => void;
};

type Props = {
  /** The camera follows it until a person has moved the map. */
  center: Position;
  /** At first. */
  zoom: number;
  /** A tap beside the markers. */
  onPress?: (position: Position) => void;
  /** `MapMarker`s; later ones lie on top. */
  children?: ReactNode;
  /** It fills its parent unless this gives it a size. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<MapHandle>;
};

type Scene = { camera: Camera; size: Size; justDragged: () => boolean };

const SceneContext = createContext<Scene | undefined>(undefined);

/** A map that pans and zooms. Positions are GCJ-02, as the server's are. */
export function MapView({ center, zoom, onPress, children, style, ref }: Props) {
  const view = useRef<View>(null);
  const [size, setSize] = useState<Size>();
  const { camera, move } = useCamera(() => cameraAt(center, zoom));
  const handled = useRef(false);
  const { handlers, justDragged } = useMapGestures({
    view,
    move(step, milliseconds) {
      handled.current = true;
      move(step, milliseconds);
    },
    onTap: onPress && ((offset) => onPress(positionAt(offset, camera))),
  });

  const follow = useNewest((target: Position) => {
    const { x, y } = offsetOf(target, camera);
    const far = Math.hypot(x, y);
    if (handled.current || far < 1) return;
    // A long flight would ask for every tile on its way.
    move((from) => cameraAt(target, from.zoom), far > 2 * SCREEN_WIDTH ? 0 : 300);
  });
  const { latitude, longitude } = center;
  useEffect(() => follow({ latitude, longitude }), [follow, latitude, longitude]);

  useImperativeHandle(ref, () => ({
    moveCamera: (target, toZoom, milliseconds) =>
      move(() => cameraAt(target, toZoom), milliseconds),
  }));

  return (
    <View
      {...handlers}
      ref={view}
      testID="map"
      aria-label="地图"
      style={[styles.map, style ?? styles.filling]}
      onLayout={({ nativeEvent: { layout } }) => {
        // A covered screen has no size in the browser.
        if (layout.width) setSize({ width: layout.width, height: layout.height });
      }}
    >
      {size && <Tiles camera={camera} size={size} />}
      <SceneContext value={{ camera, size: size ?? unmeasured, justDragged }}>
        <View style={[styles.markers, !size && styles.unplaced]}>{children}</View>
      </SceneContext>
    </View>
  );
}

type MarkerProps = {
  position: Position;
  /** Which point of the view stands at the position. */
  anchor?: 'bottom' | 'center';
  onPress?: () => void;
  testID?: string;
  children: ReactNode;
};

/** Any view, at a position of the `MapView` around it. */
export function MapMarker({ position, anchor = 'bottom', onPress, testID, children }: MarkerProps) {
  const { camera, size, justDragged } = useContext(SceneContext)!;
  const { x, y } = offsetOf(position, camera);
  const transform = [
    { translateX: x + size.width / 2 },
    { translateY: y + size.height / 2 },
    { translateX: '-50%' },
    { translateY: anchor === 'bottom' ? '-100%' : '-50%' },
  ] as const;
  return (
    <View testID={testID} style={[styles.marker, !onPress && styles.inert, { transform }]}>
      {onPress ? (
        <Pressable role="button" onPress={() => justDragged() || onPress()}>
          {children}
        </Pressable>
      ) : (
        children
      )}
    </View>
  );
}

const unmeasured = { width: 0, height: 0 };
const ground = '#F3F1EC';

const styles = StyleSheet.create({
  map: { overflow: 'hidden', backgroundColor: ground, userSelect: 'none' },
  filling: { flex: 1 },
  markers: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  unplaced: { opacity: 0 },
  marker: { position: 'absolute', left: 0, top: 0, alignItems: 'center' },
  inert: { pointerEvents: 'none' },
});
