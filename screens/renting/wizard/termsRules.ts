import type { ListingBody, ManagerBody } from '@/api/renting/houseLetting';
import type { HouseOption, HouseRecord } from '@/api/renting/houses';
import { fromCents, toCents } from '@/core/format/money';
import { firstFailure } from '@/core/input/firstFailure';
import { isAgent } from './managerRules';
import type { ManagerStep, PlaceStep, WizardParams } from './records';

export type Terms = {
  rentType: number;
  layout?: { roomNum: number; parlaurNum: number; bathroomNum: number };
  decoration?: HouseOption;
  houseAddress: string;
  floors?: { houseFloor: number; totalFloor: number };
  houseArea: string;
  houseRent: string;
  term?: HouseOption;
  payType?: HouseOption;
  station?: { id: string; name: string };
};

const option = (id?: string, typeName = '') => (id ? { id, typeName } : undefined);

export function termsToEdit(house: HouseRecord | undefined, place: PlaceStep): Terms {
  if (!house) return { rentType: 1, houseAddress: '', houseArea: '', houseRent: '' };
  const { roomNum, parlaurNum, bathroomNum, houseFloor, totalFloor } = house;
  const moved = place.exactAddress !== place.exactAddress1;
  return {
    rentType: house.rentType,
    layout: { roomNum, parlaurNum, bathroomNum },
    decoration: option(house.houseDeco, house.decoTypeName),
    houseAddress: house.houseAddress,
    floors: { houseFloor, totalFloor },
    houseArea: String(house.houseArea ?? ''),
    houseRent: String(house.houseRent ?? ''),
    term: option(house.renttimeId, house.rentTypeName),
    payType: option(house.payId, house.payTypeName),
    station: moved ? undefined : { id: house.serviceId, name: house.serviceStationName ?? '' },
  };
}

const numeric = (typed: string) => typed.replace(/[^\d.]/g, '');

/** The first point alone, with so many digits before it and two after. */
function cut(number: string, wholeDigits: number) {
  const [whole = '', ...decimals] = number.split('.');
  const fraction = decimals.length ? `.${decimals.join('').slice(0, 2)}` : '';
  return whole.slice(0, wholeDigits) + fraction;
}

export function rentInput(typed: string) {
  const rent = numeric(typed).replace(/^\./, '').replace(/^\./, '0.');
  return /^0\d/.test(rent) ? '0' : cut(rent, 6);
}

export const areaInput = (typed: string) => cut(numeric(typed).replace(/^[.0]/, ''), 4);

export function termsFailure({ layout, floors, ...terms }: Terms) {
  return firstFailure([
    [!layout, '请选择房型！'],
    [!!layout && !Object.values(layout).some(Boolean), '请选择有效的房型！'],
    [!terms.decoration, '请选择装修程度！'],
    [!terms.houseAddress, '请输入房源楼栋、单元、房号！'],
    [!floors, '请选择房屋楼层！'],
    [!!floors && floors.houseFloor > floors.totalFloor, '所在楼层必须低于或等于总楼层！'],
    [!(Number(terms.houseArea) > 0), '请输入房屋面积！'],
    [!(Number(terms.houseRent) > 0), '请输金额大于0的月租金价格！'],
    [!terms.term, '请选择租期！'],
    [!terms.payType, '请选择付款方式！'],
    [!terms.station?.id, '请选择服务站帮您代租！'],
  ]);
}

export const areComplete = (terms: Terms): terms is Required<Terms> => !termsFailure(terms);

const toDecimal2 = (text: string) => fromCents(toCents(text));

function managerBody(step: ManagerStep, houseId: string): ManagerBody {
  if (isAgent(step)) return { ...step, houseId };
  const { manageType, backIdcard, frontIdcard, landlordName, landlordPhone, ownershipProve } = step;
  const id = step.manageId;
  return {
    manageType,
    backIdcard,
    frontIdcard,
    landlordName,
    landlordPhone,
    ownershipProve,
    id,
    houseId,
  };
}

export const listingBody = (
  { houseId, addHouse1, addHouse2: place }: WizardParams & { addHouse2: PlaceStep },
  terms: Required<Terms>,
  rentFee: string,
): ListingBody => ({
  houseManageInfoVo: managerBody(addHouse1, houseId),
  houseAddressInfoVo: {
    areaName: place.area,
    cityName: place.city,
    provinceName: place.province,
    townName: place.town,
    areaId: place.areaId,
    cityId: place.cityId,
    detailAddress: place.detailAddress,
    provinceId: place.provinceId,
    townId: place.townId,
  },
  houseDeviceInfoVoList: place.deviceId,
  housePictureVoList: place.housePictureVoList,
  houseTittle: place.houseTittle,
  houseComment: place.houseComment,
  housePosition: place.housePosition,
  rentType: terms.rentType === 1 ? 1 : 2,
  ...terms.layout,
  houseDeco: terms.decoration.id,
  houseAddress: terms.houseAddress,
  totalFloor: terms.floors.totalFloor,
  houseFloor: terms.floors.houseFloor,
  houseArea: toDecimal2(terms.houseArea),
  houseRent: toDecimal2(terms.houseRent),
  renttimeId: terms.term.id,
  payId: terms.payType.id,
  serviceId: terms.station.id,
  rentFee: toDecimal2(rentFee),
  id: houseId,
});
