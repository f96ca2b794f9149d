import { accounts } from './accounts';
import { addressBook } from './addressBook';
import { area } from './area';
import { mall } from './mall';
import { map } from './map';
import { pictures } from './pictures';
import { product } from './product';
import { settings } from './settings';
import { sharing } from './sharing';
import { start } from './start';

/** The contract with the server, by path: the client speaks by it and the sandbox answers by it. */
export const api = {
  ...accounts,
  ...area,
  ...mall,
  ...map,
  ...sharing,
  ...addressBook,
  ...pictures,
  ...product,
  ...settings,
  ...start,
};

export type Api = typeof api;
export type Path = keyof Api;

export type PathOf<Method extends 'GET' | 'POST'> = {
  [P in Path]: Api[P]['method'] extends Method ? P : never;
}[Path];

type Types<P extends Path> = NonNullable<Api[P]['types']>;
export type ParamsOf<P extends Path> = Types<P>['params'];
export type DataOf<P extends Path> = Types<P>['data'];

/**
 * States other than success that the app tells apart: 0 no usable reply came, 4 and 5 a new login is
 * needed, 404 unknown request, 500 server failure, 808 expired login, 819 sensitive text. The server
 * has others, whose message alone matters; add a state here when a screen acts on it.
 */
export type RefusedState = 0 | 4 | 5 | 404 | 500 | 808 | 819;

/** What every call settles with: the data can only be read once the state was looked at. */
export type Reply<Data> =
  | { state: 200; message: string; data: Data }
  | { state: RefusedState; message: string; data?: undefined };
