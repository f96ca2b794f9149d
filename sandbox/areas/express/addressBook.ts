import type { addressBook, UserAddress } from '@/api/addressBook';
import type { Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';

/** By user. */
export const emptyAddressBook = () => ({ addressBook: new Map<string, UserAddress[]>() });

export function seedAddressBook(town: Town) {
  const [first, second] = town.people;
  if (!first || !second) return;
  const of = (contact: typeof first, rest: Omit<UserAddress, 'contactUser' | 'contactPhone'>) => ({
    ...rest,
    contactUser: contact.userNickName,
    contactPhone: contact.phone,
  });
  town.addressBook.set(first.userId, [
    of(first, {
      id: '301',
      provinceId: '330000',
      cityId: '330100',
      areaId: '330106',
      townId: '',
      latitude: 30.2866,
      longitude: 120.1226,
      provinceName: '浙江省',
      cityName: '杭州市',
      areaName: '西湖区',
      townName: '翠苑街道',
      detailAddress: '翠苑一区18幢2单元301室',
      defaultAddress: 1,
    }),
    of(second, {
      id: '302',
      provinceId: '510000',
      cityId: '510100',
      areaId: '510107',
      townId: '',
      latitude: 30.6262,
      longitude: 104.0563,
      provinceName: '四川省',
      cityName: '成都市',
      areaName: '武侯区',
      townName: '玉林街道',
      detailAddress: '玉林西路88号3栋602室',
      defaultAddress: 0,
    }),
  ]);
}

export const addressBookHandlers: Handlers<typeof addressBook> = {
  'user/address/userAddressList': (town, { user }) =>
    (user && town.addressBook.get(user.userId)) ?? [],
};
