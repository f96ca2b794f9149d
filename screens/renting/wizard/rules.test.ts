import type { HouseRecord } from '@/api/renting/houses';
import { noRegion } from '@/widgets/kit/pickers/region/regions';
import { managerFailure, managerToEdit } from './managerRules';
import { placeFailure, placeStep, placeToEdit, withCover, withPicked } from './placeRules';
import { samples } from './records';
import { areaInput, rentInput, termsFailure, type Terms } from './termsRules';

test.each([
  ['', 'ab', 'ba'],
  ['abc', 'd', 'abdc'],
  ['abcd', 'ef', 'abcf'],
])('the photos "%s" and a pick of "%s" give "%s"', (held, picked, row) => {
  expect(withPicked([...held], [...picked]).join('')).toBe(row);
});

test('a stored house in a municipality is handed on as it was, with its cover first', () => {
  const form = placeToEdit({
    housePosition: '望京西园',
    housePictureVoList: [0, 0, 1].map((isMain, at) => ({ isMain, resourcesUrl: 'abc'[at] })),
    houseAddressInfoVo: {
      provinceId: '110000',
      provinceName: '北京市',
      cityId: '',
      areaId: '110105',
      areaName: '朝阳区',
      detailAddress: '广顺北大街1号',
    },
  } as HouseRecord);
  expect([form.photos.join(''), withCover(form.photos, 2).join('')]).toEqual(['cab', 'bac']);
  expect(placeStep(form, ['1'])).toMatchObject({
    provinceId: '110000',
    province: '北京市',
    cityId: '',
    city: '',
    exactAddress: '北京市朝阳区广顺北大街1号望京西园',
    exactAddress1: '北京市朝阳区广顺北大街1号望京西园',
  });
});

const papers = { frontIdcard: 'data:', backIdcard: 'data:', ownershipProve: 'data:' };
const owner = { landlordName: '孙美丽', landlordPhone: '13800000006', manageType: 0, ...papers };

test.each([
  [{}, undefined],
  [{ backIdcard: samples.backIdcard }, '请上传身份证照！'],
  [{ landlordPhone: '1380000000' }, '请输入房主正确的联系方式！'],
  [{ manageType: 1, agentName: '王强' }, '请输入代理人正确的联系方式！'],
])('an owner with %j: %s', (fields, failure) => {
  const step = managerToEdit();
  expect(managerFailure({ ...step, ...owner, ...fields })).toBe(failure);
});

test.each([
  ['房源标题六字', 30, undefined],
  [' 标题五个字 ', 30, '请输入6-20个字符的房源标题!'],
  ['房源标题六字', 29, '请输入30-100个字符的房源介绍!'],
])('the title "%s" with %i characters about the house: %s', (title, length, failure) => {
  const region = { ...noRegion, site: '北京市', areaId: '110105' };
  const place = {
    region,
    detailAddress: '1号',
    community: '西园',
    storedAddress: '',
    photos: ['a'],
  };
  expect(placeFailure({ ...place, title, comment: '好'.repeat(length) }, ['1'])).toBe(failure);
});

test.each([
  ['012', '0', '12'],
  ['1234567.891', '123456.89', '1234.89'],
  ['.5', '5', '5'],
  ['..5', '0.5', '.5'],
  ['0.5', '0.5', '.5'],
  ['1.2.3元', '1.23', '1.23'],
])('typing %s gives the rent %s and the area %s', (typed, rent, area) => {
  expect([rentInput(typed), areaInput(typed)]).toEqual([rent, area]);
});

const option = { id: '1', typeName: '' };
const sound: Terms = {
  rentType: 1,
  layout: { roomNum: 0, parlaurNum: 1, bathroomNum: 0 },
  decoration: option,
  houseAddress: '1幢101',
  floors: { houseFloor: 8, totalFloor: 8 },
  houseArea: '.5',
  houseRent: '1.5',
  term: option,
  payType: option,
  station: { id: '7006', name: '' },
};

test.each<[Partial<Terms>, string | undefined]>([
  [{}, undefined],
  [{ layout: { roomNum: 0, parlaurNum: 0, bathroomNum: 0 } }, '请选择有效的房型！'],
  [{ floors: { houseFloor: 12, totalFloor: 8 } }, '所在楼层必须低于或等于总楼层！'],
  [{ houseArea: '.' }, '请输入房屋面积！'],
  [{ houseRent: '0.00', station: undefined }, '请输金额大于0的月租金价格！'],
])('terms with %j: %s', (fields, failure) => {
  expect(termsFailure({ ...sound, ...fields })).toBe(failure);
});
