/*
 * Turns charge records into label and value rows for the price tables. Missing lists are taken as
 * empty, so callers can pass on what a reply holds without checking it.
 */
import type { Charge, DistanceCharge, ErrandStandard } from '@/api/delivery/deliveryIssuing';
import type { Fact } from '@/widgets/freight/details/LabelValueRow';

/**
 * Mode 0 is a flat price and any other mode a price per unit: a price of 5 gives 5元 in mode 0 and
 * 5元/公里 in mode 1 with the unit 公里. Number lets the mode arrive as text.
 */
const chargeText = ({ chargingPriceDisplay, chargingMode }: Charge, unit: string) =>
  `${chargingPriceDisplay}元${Number(chargingMode) === 0 ? '' : `/${unit}`}`;

export const distanceRows = (bands?: DistanceCharge[]): Fact[] =>
  (bands ?? []).map((band) => [
    `${band.startDistance}~${band.endDistance}公里`,
    chargeText(band, '公里'),
  ]);

/** Those that have rows. */
export function errandSections(standard: ErrandStandard) {
  const weights = standard.errandWeightChargeStandardSimpleDtoList ?? [];
  const others = standard.errandTimeChargeStandardSimpleDtoList ?? [];
  const sections: { title: string; rows: Fact[] }[] = [
    { title: '里程费', rows: distanceRows(standard.errandDistanceChargeStandardSimpleDtoList) },
    {
      title: '物品重量',
      rows: weights.map((band) => [
        `${band.startWeight}~${band.endWeight}公斤`,
        `+${chargeText(band, '公斤')}`,
      ]),
    },
    {
      title: '其他服务费',
      rows: others.map((other) => [other.chargeName, `+${other.chargingPriceDisplay}元`]),
    },
  ];
  return sections.filter(({ rows }) => rows.length);
}

export const priceRows = (rows?: { priceName: string; priceDisplay: string }[]): Fact[] =>
  (rows ?? []).map(({ priceName, priceDisplay }) => [priceName, `${priceDisplay}元`]);
