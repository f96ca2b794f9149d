import { get, type None } from './operation';

export type UserAddress = {
  id: string;
  provinceName: string;
  cityName: string;
  areaName: string;
  townName?: string;
  detailAddress: string;
  contactUser: string;
  contactPhone: string;
  /** 1: taken unless another is chosen. */
  defaultAddress: number;
};

export const addressBook = {
  'user/address/userAddressList': get<None, UserAddress[]>({ signed: false, absent: [] }),
};
