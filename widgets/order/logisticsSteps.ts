import type { LogisticsEntry } from '@/api/shopping/orders';
import type { StepMark } from './Timeline';

export const inTransit = 2;

const looks: (StepMark & { title: string })[] = [
  { title: '已下单', glyph: 'icon_order_02' },
  { title: '已发货', glyph: 'icon_wuliu_03' },
  { title: '运输中', glyph: 'icon_wuliu_04' },
  { title: '已签收', character: '收' },
];

export const logisticsLook = (step: number) =>
  looks[step] ?? ({ title: '已签收', glyph: 'icon_wuliu_01' } as const);

/** Each step once, as it first appears; only the transit keeps all its entries, last first. */
export const logisticsSteps = (entries: readonly LogisticsEntry[]) =>
  [...new Set(entries.map((entry) => entry.logisticsProgress))].map((step) => {
    const own = entries.filter((entry) => entry.logisticsProgress === step);
    return { step, entries: step === inTransit ? own.reverse() : own.slice(0, 1) };
  });
