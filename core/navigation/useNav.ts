import { createContext, useContext } from 'react';

import { open, openByName, push, type ParamsArgument, type RouteName } from '.';

type Opening = <Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) => void;

/** How a screen or tab opens others. Once the user has gone elsewhere, it opens nothing. */
export type Nav = {
  /** Returns to the route's screen if it is in the stack, else lays one. */
  open: Opening;
  /** Lays a new screen, also where one of the route is in the stack. */
  push: Opening;
  /** For names that come from the server. */
  openByName: (name: string, params?: object) => void;
  /** For what else only somebody who is still there should get, or only somebody who has gone. */
  isInFront: () => boolean;
};

export const navOf = (isInFront: () => boolean): Nav => ({
  open: (name, ...params) => void (isInFront() && open(name, ...params)),
  push: (name, ...params) => void (isInFront() && push(name, ...params)),
  openByName: (name, params) => void (isInFront() && openByName(name, params)),
  isInFront,
});

/** What is drawn outside the navigator lies above every screen. */
export const NavContext = createContext(navOf(() => true));

/** It never changes, and turning elsewhere draws nothing again. Plain functions take it first. */
export const useNav = () => useContext(NavContext);
