import type { RootParamList, RouteName } from '.';

type Params<Name extends RouteName> = RootParamList[Name] extends undefined
  ? Record<never, never>
  : NonNullable<RootParamList[Name]>;

/** What the route table hands each screen. */
export type ScreenProps<Name extends RouteName> = {
  params: Params<Name>;
  /** Names this screen to `closeScreen` and `backPast`. */
  routeKey: string;
  /** Closes this screen; does nothing once it has gone. */
  back: () => void;
  /** Merges fields into the parameters; the header follows. */
  setParams: (fields: Partial<Params<Name>>) => void;
};

/** The same without a route's name, as a tab gets it: `back` and `routeKey` are then the frame's. */
export type AnyScreenProps = {
  params: Record<never, never>;
  routeKey: string;
  back: () => void;
  setParams: (fields: object) => void;
};
