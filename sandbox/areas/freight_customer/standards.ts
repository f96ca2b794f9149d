/*
 * Renders the tariffs of the pricing book as the charge tables a customer can read. The band
 * prices, limits and night fees are taken from that book on each call, so a change there shows up
 * here without an edit.
 */
import type { ErrandStandard, FreightStandard } from '@/api/delivery/deliveryIssuing';
import { vehicleTypes } from '@/sandbox/books/delivery/catalogue';
import {
  errandStandard,
  freightBands,
  freightNightCents,
  nightHours,
  type Band,
} from '@/sandbox/books/delivery/pricing';
import { yuan } from '@/sandbox/books/money';

/**
 * The mode is 1 for a band whose price is charged per unit and 0 for one with a single price.
 */
const chargeOf = ({ cents, each }: Band) => ({
  chargingPriceDisplay: yuan(cents),
  chargingMode: each ? 1 : 0,
});

/**
 * Shared by freight and errands, whose distance bands have the same shape; weight bands need other
 * key names.
 */
const byDistance = (band: Band) => ({
  ...chargeOf(band),
  startDistance: band.from,
  endDistance: band.to,
});

/**
 * Each vehicle type has its own bands, looked up by its id, while the tips on extra costs are the
 * same for all.
 */
export const freightStandards = (): FreightStandard[] =>
  vehicleTypes.map(({ info }) => ({
    vehicleTypeInfoDto: info,
    distanceChargeStandardDtoList: freightBands(info.id).map(byDistance),
    vehicleExtraCostTipsDtoList: [
      { costName: '夜间服务费', costTips: `${nightHours}加收${yuan(freightNightCents)}元` },
      { costName: '高速费、停车费', costTips: '按实际发生，由货主承担' },
      { costName: '搬运费', costTips: '与司机商议' },
    ],
  }));

export const errandCharges = (): ErrandStandard => ({
  errandDistanceChargeStandardSimpleDtoList: errandStandard.distance.map(byDistance),
  errandWeightChargeStandardSimpleDtoList: errandStandard.weight.map((band) => ({
    ...chargeOf(band),
    startWeight: band.from,
    endWeight: band.to,
  })),
  errandTimeChargeStandardSimpleDtoList: [
    {
      chargeName: `夜间服务费（${nightHours}）`,
      chargingPriceDisplay: yuan(errandStandard.nightCents),
    },
  ],
});
