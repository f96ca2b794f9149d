/*
 * Lets a tester steer the town from outside the app: begin it anew, plan how a coming call is
 * answered, slow every reply, expire tokens, or do what someone off the app would do. `knock`
 * finds an entry by method and name, such as "POST next", and the entry reads or changes the town
 * it is handed. Plans and lag stay in that town until `answer` uses them. A tester's mistake is
 * thrown as an error whose text tells what is expected.
 */
import { updateService } from '@/sandbox/areas/home/updates';
import { findPerson } from '@/sandbox/books/people';
import { letTimePass } from '@/sandbox/books/time';
import { acts } from '@/sandbox/handlers';
import { createTown, type Planned, type Town } from '@/sandbox/town';

type Fields = Record<string, unknown>;

/** What someone off the app does, by name. */
export type Acts = Record<string, (town: Town, fields: Fields) => unknown>;

/**
 * Only own names count, so "toString" finds nothing instead of an inherited function.
 */
const pick = (all: Acts, name: string) => (Object.hasOwn(all, name) ? all[name] : undefined);

/** The town begins anew; whoever holds it keeps holding it. */
export const reset = (town: Town) => void Object.assign(town, createTown());

export const planNext = (town: Town, planned: Planned) => void town.planned.push(planned);

export const codesOf = (town: Town, account: string) =>
  town.codes
    .filter((sent) => sent.account === account)
    .map(({ code, businessType }) => ({ code, businessType }));

export function expire(town: Town, account: string, token: 'userToken' | 'refreshToken') {
  const person = findPerson(town, account);
  if (!person) throw new Error(`nobody has the account ${account}`);
  // Every login of the person is marked, by setting `userTokenExpired` or `refreshTokenExpired`.
  for (const login of town.logins) {
    if (login.userId === person.userId) login[`${token}Expired`] = true;
  }
}

export function act(town: Town, { do: name, ...fields }: Fields) {
  const run = pick(acts, String(name));
  if (!run) throw new Error(`do: one of ${Object.keys(acts).join(', ')}`);
  // Time passes before the act, in the same order as `handle` keeps for the app's calls.
  letTimePass(town);
  return run(town, fields);
}

const calls: Acts = {
  'POST reset': reset,
  'GET calls': (town) => town.heard,
  'GET codes': (town, { account }) => codesOf(town, String(account)),
  'POST next': (town, { path, state, message, delay, drop, lose, bare }) => {
    if (typeof path !== 'string') throw new Error('path: the operation, such as user/refreshToken');
    planNext(town, {
      path,
      state: state === undefined ? undefined : Number(state),
      message: message === undefined ? undefined : String(message),
      delay: Number(delay ?? 0),
      drop: drop === true,
      lose: lose === true,
      bare: bare === true,
    });
  },
  'POST lag': (town, { milliseconds }) => {
    // Written as a negation so that NaN, which a missing or wordy value becomes, is refused along
    // with negatives; "250" passes as 250.
    if (!(Number(milliseconds) >= 0)) throw new Error('milliseconds: how late every reply is');
    town.lag = Number(milliseconds);
  },
  'POST expire': (town, { account, token }) => {
    if (token !== 'userToken' && token !== 'refreshToken') {
      throw new Error('token: userToken or refreshToken');
    }
    expire(town, String(account), token);
  },
  'POST act': act,
  ...updateService,
};

/** What the app itself asks in a browser, where the town plays the update service and the paying apps. */
export const isPlayedService = (call: string, fields: Fields) =>
  Object.hasOwn(updateService, call) || (call === 'POST act' && fields.do === 'payOutside');

/** The tester's door over HTTP. */
export function knock(town: Town, call: string, fields: Fields) {
  const run = pick(calls, call);
  if (!run) throw new Error(`one of ${Object.keys(calls).join(', ')}`);
  // An entry that returns nothing yields `{}`, so the reply still has a JSON body.
  return run(town, fields) ?? {};
}
