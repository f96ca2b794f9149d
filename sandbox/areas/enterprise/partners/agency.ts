/*
 * Keeps an agent's shares in the trade of the region: seeds them over fourteen months, reads them
 * back, and lets an act add one. A share is an ordinary wallet credit recognised by its
 * description, so both writers put mark in front and agencyIncomeOf filters on it. The categories
 * link a channel to its name and sample deals, and the income statistics are grouped by them.
 */
import { applicationOf } from '@/sandbox/books/applications';
import { dice } from '@/sandbox/books/dice';
import { centsOf, channels, credit, walletOf } from '@/sandbox/books/money';
import { personOfAccount } from '@/sandbox/books/people';
import { ids } from '@/sandbox/books/residents';
import { asOf, momentOf, monthBefore, monthOf } from '@/sandbox/books/time';
import type { Acts } from '@/sandbox/server/door';
import type { Town } from '@/sandbox/town';
import { progressOf } from './applications';

/** What an agent has a share in. */
export const categories = [
  {
    channel: channels.station,
    name: '服务站',
    deals: ['锦绣花园服务站订单', '大学城服务站订单', '桂花园服务站订单', '云栖苑服务站订单'],
  },
  {
    channel: channels.cloudStore,
    name: '云店',
    deals: ['云店生鲜订单', '云店零食订单', '云店百货订单'],
  },
  {
    channel: channels.freight,
    name: '同城快送',
    deals: ['同城搬家运单', '建材配送运单', '门店补货运单'],
  },
  { channel: channels.renting, name: '租房', deals: ['整租签约', '合租签约'] },
];

/** Tells a share from the refunds and other income on the same channel. */
const mark = '代理分成-';

/** The newest first. */
export const agencyIncomeOf = (town: Town, userId: string) =>
  walletOf(town, userId).filter(({ description }) => description.startsWith(mark));

/** How many records each month has, from this one back. */
const recordsByMonth = [7, 5, 0, 20, 6, 4, 8, 3, 5, 6, 2, 4, 3, 2];

export function seedAgency(town: Town) {
  const { below, pick } = dice('agency');
  // The months are walked backwards; end is now for the current month and the start of the
  // following month for the earlier ones, so records stay within their month.
  let end = town.now();
  let month = monthOf(end);
  for (const count of recordsByMonth) {
    const start = momentOf(month);
    for (let index = 0; index < count; index++) {
      // Goes round the categories in turn: a month with 5 records has two for the first category
      // and one for each of the others.
      const { channel, deals } = categories[index % categories.length]!;
      const share = { cents: 1800 + below(24_000), channel, description: mark + pick(deals) };
      asOf(town, start + below(end - start), () => credit(town, { userId: ids.agent, ...share }));
    }
    // The start of this month becomes the end of the one before.
    [end, month] = [start, monthBefore(month)];
  }
}

export const agencyActs: Acts = {
  /** {"do": "earnAsAgent", "account": "13800000015", "amount": 36.5, "channel": 6} */
  earnAsAgent(town, { account, amount, channel = channels.station }) {
    const { userId } = personOfAccount(town, account);
    const category = categories.find((each) => each.channel === Number(channel));
    const cents = centsOf(amount);
    // Progress 5 means that both reviews are passed; an agent approved only in the first is turned
    // away.
    if (progressOf(applicationOf(town, userId, 'agent')) !== 5) {
      throw new Error('account: an approved agent');
    }
    if (!category) throw new Error('channel: 1, 3, 6 or 7');
    // Written as a negation so that NaN is caught too, which a test for cents <= 0 would let
    // through.
    if (!(cents > 0)) throw new Error('amount: yuan, such as 36.5');
    const description = mark + category.deals[0];
    credit(town, { userId, cents, channel: category.channel, description });
  },
};
