import { ExpressOrderStatus, type ExpressOrderType } from '@/api/station/parcels';
import { format } from '@/core/format/dates';

const { onShelf, pickedUp, unconfirmed, awaitingCourier } = ExpressOrderStatus;

export const kinds = [
  {
    title: '快递代收',
    placeholder: '请输入你的取件码',
    subTabs: [
      { title: '今日录入', orderStatus: [onShelf, pickedUp] },
      { title: '历史未取', orderStatus: [onShelf] },
    ],
  },
  {
    title: '快递代发',
    placeholder: '请输入寄件码',
    subTabs: [
      { title: '全部', orderStatus: [unconfirmed, awaitingCourier] },
      { title: '待确认', orderStatus: [unconfirmed] },
      { title: '待揽件', orderStatus: [awaitingCourier] },
    ],
  },
] as const;

/** The ids stand in the order of marking. */
export type Filter = { itemTypeIdSet: string[]; expressIdSet: string[]; days?: number };

export const noFilter: Filter = { itemTypeIdSet: [], expressIdSet: [] };

export type DeskView = { kind: ExpressOrderType; subTab: number; filter: Filter };

export const lists = ({ kind, subTab }: DeskView, status: number) =>
  (kinds[kind].subTabs[subTab]!.orderStatus as readonly number[]).includes(status);

export const showsToday = ({ kind, subTab }: DeskView) => kind === 0 && subTab === 0;

const firstDay = '2020-04-01';

function daysOf(view: DeskView, now: number) {
  const ago = (days: number) => format(now - days * 86_400_000, 'yyyy-MM-dd');
  if (showsToday(view)) return [ago(0), ago(0)];
  if (view.filter.days) return [ago(view.filter.days), ago(0)];
  return [firstDay, ago(view.kind === 0 ? 1 : 0)];
}

export function deskQuery(view: DeskView, now: number) {
  const [first, last] = daysOf(view, now);
  return {
    orderStatus: kinds[view.kind].subTabs[view.subTab]!.orderStatus,
    startTime: `${first} 00:00:00`,
    endTime: `${last} 23:59:59`,
    itemTypeIdSet: view.filter.itemTypeIdSet,
    expressIdSet: view.filter.expressIdSet,
  };
}

/** Each kind's sub-tab stays marked while the app runs. */
const markedSubTabs = [0, 0];

export const unfilteredView = (kind: ExpressOrderType): DeskView => ({
  kind,
  subTab: markedSubTabs[kind]!,
  filter: noFilter,
});

export function rememberSubTab({ kind, subTab }: DeskView) {
  markedSubTabs[kind] = subTab;
}
