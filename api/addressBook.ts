import { get, type None } from './operation';

/** A municipality stands as the province, and its city is empty. */
export type RegionIds = { provinceId: string; cityId: string; areaId: string; townId: string };

export type AddressPlace = RegionIds & {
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

export const addressBook = {
  'user/address/userAddressList': get<None, UserAddress[]>({ signed: false, absent: [] }),
};
