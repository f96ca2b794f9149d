import { change, contested, type None, read } from '../operation';

/** A municipality stands as the province, and its city is empty. */
export type RegionIds = { provinceId: string; cityId: string; areaId: string; townId: string };

type AddressPlace = RegionIds & {
  provinceName: string;
  cityName: string;
  areaName: string;
  /** Empty in an area without towns. */
  townName: string;
  detailAddress: string;
  latitude: number;
  longitude: number;
};

export type UserAddress = AddressPlace & {
  id: string;
  contactUser: string;
  contactPhone: string;
  /** 1: taken unless another is chosen. */
  defaultAddress: number;
};

export type NearbyStation = AddressPlace & {
  id: string;
  serviceStationName: string;
  shopPhotosUrl: string;
  /** With its unit, ready to show. */
  distance: string;
};

/** Whom to hand something to, and where. */
type Addressee = RegionIds & Pick<UserAddress, 'contactUser' | 'contactPhone' | 'detailAddress'>;

export const addressBook = {
  'user/address/userAddressList': read.get<None, UserAddress[]>({ signed: false, absent: [] }),
  /** An empty id makes a new address. */
  'user/address/saveOrUpdateUserAddress': change.post<
    Addressee & { defaultAddress: 0 | 1; id: string },
    None
  >(),
  'user/address/delUserAddress/:id': contested.post<{ id: string }, None>({
    emptyBody: true,
  }),
  /** The nearest first. */
  'station/nearbyServiceStation': read.get<
    { latitude: number; longitude: number },
    NearbyStation[]
  >({
    signed: 'either',
    absent: [],
  }),
  'order/address/userOrderAddressUpdate': change.post<
    { orderAddressSimpleVo: Addressee; orderNum: string },
    None
  >(),
};
