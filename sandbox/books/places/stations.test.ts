/*
 * Checks when a station counts as open and how an application moves from handed in to refused to
 * approved. Both tests use one seeded town: the first changes only a copy of a station, while the
 * second writes to the town.
 */
import { act } from '@/sandbox/server/door';
import { createTown } from '@/sandbox/town';
import { applicationOf, apply, hasOpenApplication } from '../applications';
import { ids } from '../residents';
import { asOf, momentOf } from '../time';
import { findStation, isOpen } from './stations';

const town = createTown();

// The opening minute counts as open, the closing minute no longer does. 18:00-06:00 becomes 1080
// and 360, so 02:00, minute 120, lies before the end.
test.each([
  ['08:30-21:30', '08:29', false],
  ['08:30-21:30', '08:30', true],
  ['08:30-21:30', '21:30', false],
  ['18:00-06:00', '02:00', true],
  ['18:00-06:00', '12:00', false],
  ['07:00-24:00', '23:59', true],
  ['', '03:00', true],
])('open %j, at %s: %s', (hours, time, open) => {
  const station = { ...findStation(town, '7006'), hours };
  expect(asOf(town, momentOf(`2026-05-03 ${time}:30`), () => isOpen(town, station))).toBe(open);
});

test('an application is open until it is reviewed, and only a refused one may go in again', () => {
  const review = (fields: object) =>
    act(town, { do: 'review', account: '13800000002', kind: 'station', ...fields });
  const userId = ids.secondCustomer;
  const { form } = applicationOf(town, ids.pending, 'station')!;
  const handIn = () => apply(town, userId, 'station', form);

  expect(hasOpenApplication(town, userId)).toBe(false);
  const application = handIn();
  expect(hasOpenApplication(town, userId)).toBe(true);
  expect(handIn).toThrow('审核中');
  review({ approve: false, remark: '照片模糊' });
  expect(application).toMatchObject({ state: 'refused', remark: '照片模糊' });
  // Handing in after a refusal reuses the same application instead of adding another.
  expect(handIn().id).toBe(application.id);
  review({});
  expect(handIn).toThrow('已通过');
  expect(() => review({})).toThrow('no such application');
});
