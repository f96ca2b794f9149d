/*
 * Keeps the cargo and extras drafts in device storage under the names 'cargoType' and 'extra', and
 * derives from them what the order and its page need. The form reads a saved draft back into its
 * state, and the helpers turn it into the goods record, the chosen services, a short label and the
 * insured fee. The helpers for extras also accept a missing draft, as before the first save.
 */
import type { Code } from '@/api/delivery/delivery';
import type { ExtraService } from '@/api/delivery/deliveryIssuing';
import { clip } from '@/core/format/clip';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import type { InsuranceOption } from '@/widgets/kit/forms/FormRow';

export type TypeChip = Code & { checked: boolean };
type WeightChip = { id: number; title: string; checked: boolean };
export type ExtraRow = ExtraService & { select: boolean };

export type CargoDraft = {
  type: string;
  itemTypeId: string;
  /** Such as "2*3*4m". */
  volume: string;
  /**
   * One of the titles in weightClasses, matched by its exact text.
   */
  cargoWeight: string;
  /** Data URIs, and an empty slot while they are fewer than four. */
  imgsArr: string[];
  dataArray: TypeChip[];
  weightArray: WeightChip[];
};

export type ExtrasDraft = {
  dataArray: ExtraRow[];
  isSupportValue: InsuranceOption;
  money: string;
  remark: string;
};

/**
 * Ties each storage name to its shape, so the compiler rejects a draft saved under the other name.
 */
type Drafts = { cargoType: CargoDraft; extra: ExtrasDraft };

export const readDraft = async <Name extends keyof Drafts>(name: Name) =>
  (await DeviceStorage.get<Drafts[Name]>(name)) ?? undefined;

export const saveDraft = <Name extends keyof Drafts>(name: Name, draft: Drafts[Name]) =>
  DeviceStorage.save(name, draft);

export const typeChips = (types: readonly Code[], chosenId?: string): TypeChip[] =>
  types.map(({ id, codeValue }) => ({ id, codeValue, checked: id === chosenId }));

/** Kilograms; the open top class has the maximum 0. */
export const weightClasses = [
  { title: '< 10', min: 0, max: 10 },
  { title: '10—20', min: 10, max: 20 },
  { title: '20—40', min: 20, max: 40 },
  { title: '40—60', min: 40, max: 60 },
  { title: '60—80', min: 60, max: 80 },
  { title: '80—99', min: 80, max: 99 },
  { title: '> 99', min: 99, max: 0 },
];

export function sidesOf(volume = '') {
  // "2*3*4m" gives 2, 3 and 4, since parseInt stops at the unit. A missing, unreadable or zero
  // side becomes 3.
  const [length, width, height] = volume.split('*').map((side) => parseInt(side, 10));
  return [length || 3, width || 3, height || 3] as const;
}

export function goodsOf({ volume, cargoWeight, imgsArr, itemTypeId }: CargoDraft) {
  const [goodsLength, goodsWidth, goodsHeight] = sidesOf(volume);
  // "20—40" gives 20 and 40, "> 99" gives 99 and 0, and a title that isn't listed gives 0 and 0.
  const { min = 0, max = 0 } = weightClasses.find(({ title }) => title === cargoWeight) ?? {};
  return {
    goodsHeight,
    goodsLength,
    goodsPictureCodeList: imgsArr.filter(Boolean),
    goodsWidth,
    itemTypeId,
    predictWeightMin: min,
    predictWeightMax: max,
  };
}

export const chosenExtras = (extras?: ExtrasDraft) =>
  extras?.dataArray.filter(({ select }) => select) ?? [];

export function extrasText(extras?: ExtrasDraft) {
  const names = chosenExtras(extras).map(({ serviceName }) => serviceName);
  // The remark shows only when no service is chosen.
  return clip(names.join('、') || extras?.remark, 9);
}

/** A fee stays in the draft under "不保价", but doesn't count. */
export const insuredFeeOf = (extras?: ExtrasDraft) =>
  extras?.isSupportValue === '保价' ? Number(extras.money) : 0;
