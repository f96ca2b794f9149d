/*
 * Pins the order rules down as tables: the buttons for a role, list and status, the texts for an
 * unknown status, and the time on a card. Some statuses are given as text, such as '12', so that
 * the conversion in `statusOf` is covered as well.
 */
import { parcelRoles } from '@/api/station/parcels';
import { cardButtons, cardTime, statusOf, statusText } from './orderRules';

const { customer, station } = parcelRoles;

test.each([
  [station, 'receive', 1, ['取件']],
  [station, 'receive', 2, []],
  [station, 'send', 11, ['拒收', '确认']],
  [station, 'send', '12', ['拒收', '揽件']],
  [station, 'send', 13, []],
  [customer, 'send', 12, ['取消']],
  [customer, 'send', 13, ['查看']],
  [customer, 'send', '14', []],
  [customer, 'search', 11, ['查看']],
  [customer, 'search', 15, []],
] as const)('role %d, list "%s", status %j offers %j', (role, source, orderStatus, buttons) => {
  expect(cardButtons(statusOf({ orderStatus }), source, role)).toEqual(buttons);
});

test.each([
  ['keptAtStation', '已取件'],
  ['sentStationCard', '用户已取消'],
  ['sentDetails', '用户已取消'],
  ['sentStationLine', ''],
  ['customerCard', ''],
] as const)('an unknown status reads in %s as "%s"', (place, text) => {
  expect(statusText(place, 99)).toBe(text);
});

test.each([
  ['send', 12, '下单时间', 'ordered'],
  ['send', '13', '揽件时间', 'ended'],
  ['send', 14, '拒收时间', 'ended'],
  ['send', 15, '取消时间', 'ended'],
  ['receive', 1, '存放时间', 'stored'],
  ['search', 1, '存放时间', 'shelved'],
  ['search', 13, '取件时间', 'collected'],
] as const)('the card of "%s" at %j shows its %s', (source, orderStatus, ...shown) => {
  // Each time field holds a different word, so the result tells which one was read: "send" at 14
  // must give 'ended' from `pieceTime`, and "receive" at 1 'stored', not 'shelved'.
  const times = { orderTime: 'ordered', pieceTime: 'ended', storeTime: 'stored' };
  const searched = { storageTime: 'shelved', pickingTime: 'collected' };
  const row = { id: '', orderNum: '', orderStatus, ...times, ...searched };
  expect(cardTime(row, source)).toEqual(shown);
});
