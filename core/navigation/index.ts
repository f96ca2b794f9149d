import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
} from '@react-navigation/native';

import { showSystemToast } from '@/core/systemToast';

export type RootParamList = ReactNavigation.RootParamList;
export type RouteName = keyof RootParamList & string;

/** Parameters may be left out where every field of theirs is optional. */
export type ParamsArgument<Name extends RouteName> = undefined extends RootParamList[Name]
  ? [params?: RootParamList[Name]]
  : Record<never, never> extends RootParamList[Name]
    ? [params?: RootParamList[Name]]
    : [params: RootParamList[Name]];

export const navigationRef = createNavigationContainerRef<RootParamList>();

/** How `open` treats a screen of the route that is in the stack already. */
export type Reuse<Field extends string = string> = {
  /** The parameters that say which thing it shows. A screen of another thing is left alone. */
  identity?: readonly Field[];
  /** It reads new parameters as they come, and needn't start anew for them. */
  followsParams?: boolean;
};

let reuse: Partial<Record<string, Reuse>> = {};
export const setReuse = (byRoute: typeof reuse) => {
  reuse = byRoute;
};

let closingSeveral = false;
/** Whether screens are going away because the app turns elsewhere, not because they were left. */
export const isClosingSeveral = () => closingSeveral;

type Entry = { name: string; key?: string; params?: object };

const stack = (): readonly Entry[] =>
  navigationRef.isReady() ? navigationRef.getRootState()!.routes : [];

export const keyInFront = () => stack().at(-1)?.key;

export const isSigningIn = () => stack().some(({ name }) => name === 'LoginPage');

const justInFront = new Set<string | undefined>();

/** A screen that closes itself may open the next one in the same breath. */
function noteFront() {
  justInFront.add(keyInFront());
  void Promise.resolve().then(() => justInFront.clear());
}

export const isInFront = (routeKey: string) =>
  routeKey === keyInFront() || justInFront.has(routeKey);

function setStack(routes: readonly Entry[]) {
  noteFront();
  const state = { ...navigationRef.getRootState()!, index: routes.length - 1, routes };
  closingSeveral = true;
  navigationRef.dispatch(CommonActions.reset(state as NavigationState));
  closingSeveral = false;
}

const field = (params: object | undefined, name: string) =>
  String((params as Record<string, unknown> | undefined)?.[name] ?? '');

/** Callbacks don't count: an opener makes new ones all the time. */
const sameData = (one: object = {}, other: object = {}) =>
  JSON.stringify(one) === JSON.stringify(other);

const reopenings = new Set<(routeKey: string) => void>();
export function onReopened(listener: (routeKey: string) => void) {
  reopenings.add(listener);
  return () => void reopenings.delete(listener);
}

let replaced = 0;

/**
 * Returns to the route's screen if it is in the stack, else lays one. A screen that is handed other
 * parameters than it has starts anew, so that it never shows what belonged to the former ones.
 */
export function open<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  const { followsParams } = reuse[name] ?? {};
  const routes = stack();
  const at = placeOf(name, params);
  const living = routes[at];
  if (!living) {
    push(name, ...([params] as ParamsArgument<Name>));
    return;
  }
  const stays = followsParams || sameData(living.params, params);
  const key = stays ? living.key! : `${name}-anew-${++replaced}`;
  setStack([...routes.slice(0, at), { name, key, params: { ...params } }]);
  if (!followsParams) reopenings.forEach((listener) => listener(key));
}

function placeOf(name: RouteName, params: object | undefined) {
  const { identity = [] } = reuse[name] ?? {};
  return stack().findLastIndex(
    (route) =>
      route.name === name &&
      identity.every((one) => field(route.params, one) === field(params, one)),
  );
}

/** Changes parameters of the screen that `open` would return to, and leaves it where it lies. */
export function updateParams<Name extends RouteName>(
  name: Name,
  params: RootParamList[Name] & object,
) {
  const source = stack()[placeOf(name, params)]?.key;
  if (source) navigationRef.dispatch({ ...CommonActions.setParams(params), source });
}

export const isInStack = (routeKey: string) => stack().some(({ key }) => key === routeKey);

/** Closes one screen as if the user had left it, also from under others; nothing if it has gone. */
export function closeScreen(routeKey: string) {
  if (!isInStack(routeKey) || stack()[0]?.key === routeKey) return;
  const target = navigationRef.getRootState()!.key;
  noteFront();
  navigationRef.dispatch({ ...StackActions.pop(), source: routeKey, target });
}

/** Closes a screen together with all above it. None of them runs its `useLeave`. */
export function backPast(routeKey: string) {
  const at = stack().findIndex(({ key }) => key === routeKey);
  if (at > 0) setStack(stack().slice(0, at));
}

/** Lays a new screen, also where one of the route is in the stack. */
export function push<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(name, params));
}

/** Leaves nothing of what was open before: it may belong to someone else. */
export function openAlone(name: RouteName) {
  if (!navigationRef.isReady()) return;
  closingSeveral = true;
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name }] }));
  closingSeveral = false;
}

/** For names that come from outside: the server's links and testers. */
export function openByName(name: string, params?: object) {
  const known = navigationRef.isReady() && navigationRef.getRootState()!.routeNames.includes(name);
  if (known) (open as (name: string, params?: object) => void)(name, params);
  else showSystemToast('页面不存在');
  return known;
}
