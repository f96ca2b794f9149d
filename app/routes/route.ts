import type { ComponentType } from 'react';

import type { Reuse, RootParamList, RouteName } from '@/core/navigation';
import type { ScreenProps } from '@/core/navigation/screen';
import type { Header } from './headers';

export type Route<Name extends RouteName = RouteName> = Reuse<
  keyof NonNullable<RootParamList[Name]> & string
> & {
  /** Loaded when first opened. */
  screen: () => Promise<{ default: ComponentType<ScreenProps<Name>> }>;
  /** A route without one draws its own top bar. */
  header?: (params: Partial<NonNullable<RootParamList[Name]>>) => Header;
  /** The back button doesn't lead out of it, so an iPhone's swipe mustn't either. */
  noWayBack?: boolean;
};

export type Routes = { [Name in RouteName]: Route<Name> };
