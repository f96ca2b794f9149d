/*
 * Checks the town as a whole: that towns made one after another share no state, that lazyCopy
 * keeps a record named twice as one, that areas don't declare the same name, and that seeded
 * pictures, wallets and companies are sound, the last two on several dates. The wallet tests lean
 * on faultsInWallets, which yields an empty list for books that add up.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';

import { faultsInWallets } from './books/audit';
import { companyOf } from './books/companies';
import { isOverdue } from './books/delivery/bills';
import { credit } from './books/money';
import { ids } from './books/residents';
import { dayOf, momentOf } from './books/time';
import { lazyCopy } from './server/copy';
import { createTown } from './town';

test('what happens in one town is unknown in the next', () => {
  const first = createTown();
  first.people[0]!.userNickName = '改名';
  first.frozen.add('10001');
  first.moveClock(3_600_000);
  // Both towns can come from one cached template, so a change that reached a shared record, set or
  // clock would show in this one.
  const second = createTown();
  expect(second.people[0]!.userNickName).toBe('林小雨');
  expect(second.frozen.has('10001')).toBe(false);
  expect(second.now() - Date.now()).toBeLessThan(1000);
});

test('a record that two books name is one record in the copy too', () => {
  const order = { lines: [1] };
  const twin = lazyCopy({ list: [order], byId: new Map([['1', order]]), open: new Set([order]) });
  // `lines` must be a new array, while the map and the set must lead to the very record in the
  // copy's list.
  expect(twin.list[0]!.lines).not.toBe(order.lines);
  expect(twin.byId.get('1')).toBe(twin.list[0]);
  expect(twin.open.has(twin.list[0]!)).toBe(true);
});

/** What the files of a folder export, by file and name. */
const exportsOf = (folder: string, wanted: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test|index)\.ts$/.test(file))
    .flatMap((file) =>
      Object.entries<unknown>(jest.requireActual(path.join(folder, file)))
        .filter(([name]) => wanted.test(name))
        .map(([, value]) => ({ file, value })),
    );

// Spreading lets the later of two win without a word.
test.each([
  ['operation', '../api', /./, /\//],
  ['act', '.', /Acts$/, /./],
  ['field of the town', '.', /^empty[A-Z]/, /./],
])('no %s is declared twice', (_what, folder, exported, name) => {
  const files = new Map<string, string[]>();
  for (const { file, value } of exportsOf(path.join(__dirname, folder), exported)) {
    // In the town's folder an export without parameters is called and the fields of its result are
    // counted; one that takes parameters is a function without keys of its own and adds nothing.
    const record = typeof value === 'function' && folder === '.' && !value.length ? value() : value;
    for (const key of Object.keys(record ?? {}).filter((each) => name.test(each))) {
      files.set(key, [...(files.get(key) ?? []), file]);
    }
  }
  // Without this, a folder or pattern that finds nothing would pass the check below.
  expect(files.size).toBeGreaterThan(3);
  expect([...files].filter(([, where]) => where.length > 1)).toEqual([]);
});

test('every picture that the seeds name is there, but for the post that has lost its own', () => {
  // JSON writes a Map or Set as {}, which would hide the pictures named inside.
  const everything = JSON.stringify(createTown(), (_key, value: unknown) =>
    value instanceof Map || value instanceof Set ? [...value] : value,
  );
  const named = new Set(everything.match(/(?<=sandbox:\/\/pictures\/)[^"]+/g));
  const files = readdirSync(path.join(__dirname, 'pictures'));
  expect([...named].filter((name) => !files.includes(name))).toEqual(['lost.webp']);
});

test('the seeded wallets add up, until an order pays out more than came in', () => {
  const town = createTown();
  expect(faultsInWallets(town)).toEqual([]);
  const { orderNum, cents } = [...town.payables.values()].find(({ payment }) => payment)!;
  // For a payment of 1500 cents this pays out 1501, one too many whatever was paid out before.
  credit(town, { userId: ids.newcomer, cents: cents + 1, description: '收入', orderNum });
  expect(faultsInWallets(town)).toEqual([expect.stringContaining(orderNum)]);
});

// All other tests begin on one evening.
test.each(['2027-01-01 00:01', '2027-01-16 03:00', '2027-03-31 23:50', '2028-02-29 12:00'])(
  'a town that begins at %s has sound wallets, and its companies stand as the README says',
  (time) => {
    // Negative for a time already past, which puts the town's clock behind the machine's.
    const town = createTown(momentOf(time) - Date.now());
    expect(dayOf(town.now())).toBe(time.slice(0, 10));
    expect(faultsInWallets(town)).toEqual([]);
    const overdue = (ownerId: string) => isOverdue(town, companyOf(town, ownerId)!);
    expect([overdue(ids.companyOwner), overdue(ids.overdueOwner)]).toEqual([false, true]);
  },
);
