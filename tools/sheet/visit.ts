import type { DataOf, Path } from '@/api';
import type { RootParamList, RouteName } from '@/core/navigation';
import { personOf } from '@/sandbox/books/people';
import { ids, type Resident } from '@/sandbox/books/residents';
import { handlers } from '@/sandbox/handlers';
import type { Call } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

/** What the town answers to the person who visits. */
type Ask = <P extends Path>(path: P, params?: object) => DataOf<P>;

type Params<Name extends RouteName> =
  RootParamList[Name] | ((town: Town, ask: Ask) => RootParamList[Name]);

/** Who looks at a route, and with which parameters. */
type Opening<Name extends RouteName> = undefined extends RootParamList[Name]
  ? [who: Resident, params?: Params<Name>]
  : [who: Resident, params: Params<Name>];

/** Another route, and the texts to tap there: for parameters that only a screen puts together. */
export type Detour = {
  [From in RouteName]: { from: From; as: Opening<From>; taps: (string | RegExp)[] };
}[RouteName];

export type Visit<Name extends RouteName> = Opening<Name> | Detour;

export type AnyVisit = { [Name in RouteName]: Visit<Name> }[RouteName];

export function wayTo(name: string, visit: AnyVisit) {
  const { from, as, taps } = Array.isArray(visit) ? { from: name, as: visit, taps: [] } : visit;
  const [who, params = {}] = as;
  function paramsIn(town: Town) {
    const user = personOf(town, ids[who]);
    const ask = ((path, fields = {}) => {
      const handler = handlers[path] as (town: Town, call: Call) => unknown;
      return handler(town, { params: fields, user, headers: {}, say: () => undefined });
    }) as Ask;
    return typeof params === 'function'
      ? (params as (town: Town, ask: Ask) => object)(town, ask)
      : params;
  }
  return { who, from, taps, paramsIn };
}
