import type { act as reactAct, ReactElement } from 'react';

type NativeView = { handle: object; parent?: NativeView };
type Tell = (type: string, event: object) => void;

/** React Native's own renderer, in place of Jest's, on a phone that knows only what lies in what. */
function startRenderer() {
  let innermost: NativeView | undefined;
  let send: (handle: object, type: string, event: object) => void;
  const same = (view: NativeView) => view;
  const ignore = () => undefined;
  Object.assign(globalThis, {
    nativeFabricUIManager: {
      createNode(_tag: number, _name: string, _root: number, _props: object, handle: object) {
        const view = { handle };
        innermost ??= view;
        return view;
      },
      appendChild: (parent: NativeView, child: NativeView) => Object.assign(child, { parent }),
      cloneNodeWithNewProps: same,
      cloneNodeWithNewChildrenAndProps: same,
      createChildSet: ignore,
      appendChildToSet: ignore,
      completeRoot: ignore,
      setIsJSResponder: ignore,
      registerEventHandler: (handler: typeof send) => (send = handler),
    },
  });
  jest.resetModules();
  require('react-native').NativeModules.NativeDOMCxx = {
    getParentNode: ({ parent }: NativeView) => parent?.handle,
    linkRootNode: ignore,
    measure: ignore,
  };
  const flags = require('react-native/src/private/featureflags/ReactNativeFeatureFlags');
  flags.override({ enableNativeEventTargetEventDispatching: () => true });
  const views = require('react-native/Libraries/Renderer/shims/ReactNativeViewConfigRegistry');
  const config = require('react-native/Libraries/NativeComponent/BaseViewConfig').default;
  views.register('View', () => config);

  const renderer = require('react-native/Libraries/ReactNative/RendererImplementation');
  const next = require('react-native/src/private/renderer/events/dispatchNativeEvent').default;
  const act: typeof reactAct = require('react').act;
  const elementOf = renderer.getPublicInstanceFromInternalInstanceHandle;
  return {
    draw: (element: ReactElement) =>
      act(async () => renderer.renderElement({ element, rootTag: 1 })),
    /** What happens to the innermost view, as React Native hands it on now, and as it soon will. */
    now: ((type, event) => send(innermost!.handle, type, event)) as Tell,
    soon: ((type, event) => next(elementOf(innermost!.handle), type, event)) as Tell,
  };
}

test.each(['now', 'soon'] as const)(
  'a touch counts once what it hits could be read, however busy JavaScript is (%s)',
  async (way) => {
    const { draw, [way]: tell } = startRenderer();
    const { TouchableOpacity, View } = require('react-native') as typeof import('react-native');
    const { noteChange, taps } = require('@/core/input/taps') as typeof import('@/core/input/taps');
    const { DebouncedTouchable } =
      require('@/widgets/kit/buttons/DebouncedTouchable') as typeof import('@/widgets/kit/buttons/DebouncedTouchable');
    const { touchHandlers } = require('./touches') as typeof import('./touches');
    const clock = jest.spyOn(performance, 'now').mockReturnValue(0);
    const pressed = jest.fn();
    await draw(
      <View {...touchHandlers(taps)}>
        {way === 'now' ? (
          <TouchableOpacity onPress={pressed} />
        ) : (
          <DebouncedTouchable Click={pressed} />
        )}
      </View>,
    );
    const tapAt = (timestamp: number, now = timestamp) => {
      clock.mockReturnValue(now);
      const touch = { identifier: 0, timestamp, pageX: 100, pageY: 100 };
      const event = { ...touch, changedTouches: [touch] };
      tell('topTouchStart', { ...event, touches: [touch] });
      tell('topTouchEnd', { ...event, touches: [] });
      return pressed.mock.calls.length;
    };
    expect(tapAt(1000)).toBe(1);
    clock.mockReturnValue(1500);
    noteChange();
    expect(tapAt(1510)).toBe(1);
    // A screen reader's press.
    tell('topClick', {});
    expect(pressed).toHaveBeenCalledTimes(2);
    expect(tapAt(1900)).toBe(3);
    expect(tapAt(0, 90_000)).toBe(4);
  },
);
