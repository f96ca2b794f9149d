import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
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

/**
 * What makes two screens of one route the same thing, by route: a user's page is another user's no
 * more. Routes without an entry are the same whatever their parameters.
 */
export type Identities = { [Name in RouteName]?: (params: RootParamList[Name]) => unknown };
let identities: Record<string, ((params: never) => unknown) | undefined> = {};
export const setIdentities = (rules: Identities) => {
  identities = rules as typeof identities;
};

let closingSeveral = false;
/** Whether screens are going away because another, deeper one is opened again. */
export const isClosingSeveral = () => closingSeveral;

/** Returns to the route's screen with new parameters if it is in the stack, else lays one. */
export function open<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
  if (!navigationRef.isReady()) return;
  const state = navigationRef.getRootState()!;
  const { routes, index } = state;
  const identity = identities[name] ?? (() => undefined);
  const wanted = identity((params ?? {}) as never);
  const at = routes.findLastIndex(
    (route) => route.name === name && identity((route.params ?? {}) as never) === wanted,
  );
  if (at === -1) {
    push(name, ...([params] as ParamsArgument<Name>));
    return;
  }
  const kept = routes.slice(0, at + 1);
  kept[at] = { ...routes[at]!, params };
  closingSeveral = at < index;
  navigationRef.dispatch(CommonActions.reset({ ...state, index: at, routes: kept }));
  closingSeveral = false;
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
