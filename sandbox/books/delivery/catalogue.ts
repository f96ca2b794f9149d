/*
 * Holds the fixed choices for deliveries, from vehicles to reasons for cancelling. Except in
 * extraServices, ids are counted from a position in a table or string, so a new entry belongs at
 * the end: one put in the middle would shift the ids after it, and orders that stored a vehicle id
 * would point to another vehicle. The two lookups compare ids as strings and refuse one that isn't
 * listed.
 */
import type { Code } from '@/api/delivery/delivery';
import type { VehicleTypeInfo } from '@/api/delivery/freightOrders';
import { refuse } from '@/sandbox/server/call';
import { numbered } from '../residents';

/** Name, photo, tonnes, length, width, height; the fare for 5 km and for each further one, in cents. */
const fleet = [
  ['小面包车', 1, 0.5, 1.8, 1.3, 1.1, 3000, 300],
  ['中面包车', 3, 1, 2.7, 1.4, 1.2, 5500, 400],
  ['小货车', 6, 1, 2.1, 1.7, 1.6, 6500, 400],
  ['中货车', 7, 1.5, 4.2, 1.8, 1.8, 10_000, 500],
  ['6.8米货车', 10, 8, 6.8, 2.3, 2.4, 26_000, 700],
  ['9.6米货车', 12, 15, 9.6, 2.4, 2.5, 42_000, 900],
] as const;

export const vehicleTypes = fleet.map(
  ([typeName, photo, load, length, width, height, fare, perKm], index) => {
    // Kept apart from fare and perKm, so that it can be passed on without them. The volume is
    // rounded to one decimal: 1.8 × 1.3 × 1.1 = 2.574 gives 2.6.
    const info: VehicleTypeInfo = {
      id: String(index + 1),
      typeName,
      typePictureUrl: numbered('vehicle', photo),
      vehicleLoad: load,
      vehicleLoadVolume: Number((length * width * height).toFixed(1)),
      vehicleLength: length,
      vehicleWidth: width,
      vehicleHeight: height,
    };
    return { ...info, info, fare, perKm };
  },
);

export const vehicleTypeOf = (id: unknown) =>
  vehicleTypes.find((type) => type.id === String(id)) ?? refuse(400, '车型不存在');

/**
 * Splits at single spaces, so a value can't contain one. The three values that start at 211 get
 * 211, 212 and 213.
 */
const codes = (first: number, values: string): Code[] =>
  values.split(' ').map((codeValue, index) => ({ id: String(first + index), codeValue }));

export const licenceClasses = codes(1, 'A1 A2 A3 B1 B2 C1 C2');
export const plateColors = codes(201, '黄色 绿色 蓝色 黑色 白色');
export const ownerships = codes(211, '个人所有 公司所有 租赁');

export const codeOf = (offered: Code[], id: unknown, unknown: string) =>
  offered.find((each) => each.id === String(id)) ?? refuse(400, unknown);

export const extraServices = [
  { id: '1', serviceName: '搬运', serviceTips: '与司机商议', serviceCode: 'CARRY' },
  { id: '2', serviceName: '小推车', serviceTips: '免费', serviceCode: 'TROLLEY' },
  { id: '3', serviceName: '回单', serviceTips: '免费', serviceCode: 'RECEIPT' },
  { id: '4', serviceName: '跟车', serviceTips: '最多2人', serviceCode: 'RIDE_ALONG' },
  { id: '5', serviceName: '保价', serviceTips: '货物价值的5‰', serviceCode: 'INSURED_PRICE' },
];

/**
 * The starts lie ten apart, so an eleventh reason for the owner would get 111, the driver's first
 * id.
 */
export const cancelReasons = {
  owner: codes(101, '行程有变，暂时不用车 信息填错，重新下单 等待时间太长 司机要求取消 其他原因'),
  driver: codes(111, '车辆故障 联系不上货主 货物与描述不符 货主要求取消 其他原因'),
  customer: codes(121, '计划有变，不需要了 信息填错，重新下单 没有骑手接单 骑手要求取消 其他原因'),
  rider: codes(131, '车辆故障 联系不上发件人 物品超重或超大 用户要求取消 其他原因'),
};
