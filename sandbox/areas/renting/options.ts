/*
 * Holds the fixed choices of the renting area and the agency fee, which is rounded to whole cents.
 * An id is the position in its list, counted from 1 and written as a string, so inserting or
 * reordering names changes what stored ids mean. nameOf gives undefined for an unknown id, which
 * the listing form uses as its check.
 */
import type { HouseOption } from '@/api/renting/houses';
import { numbered } from '@/sandbox/books/residents';

const options = (...names: string[]): HouseOption[] =>
  names.map((typeName, index) => ({ id: String(index + 1), typeName }));

export const decorations = options('毛坯', '简单装修', '精装修', '豪华装修');
export const rentTerms = options('一个月起', '三个月起', '半年起', '一年起');
export const payTypes = options('押一付一', '押一付三', '半年付', '年付');

export const nameOf = (all: readonly HouseOption[], id: string) =>
  all.find((option) => option.id === id)?.typeName;

/**
 * The sample listings use these ids directly, such as 11 for the subway, while the search looks a
 * facility up by name.
 */
export const facilities = [
  '床', '衣柜', '空调', '热水器', '洗衣机', '冰箱', '宽带', '沙发', '电视', '燃气灶', '地铁', '学校',
].map((deviceName, index) => ({
  deviceId: String(index + 1),
  deviceName,
  devicePictureUrl: numbered('facility', index + 1),
})); // prettier-ignore

const reasons = (...texts: string[]) => [...texts, '其他原因'].map((codeValue) => ({ codeValue }));

export const reviewReasons = reasons(
  '房源照片与实际不符',
  '证件照片不清晰',
  '房主信息与证件不一致',
);
export const revokeReasons = reasons('房东已自行出租', '房东未交付钥匙', '长期联系不上房东');
export const refuseReasons = reasons('该时段已有预约', '该时段无人带看', '房东临时不便看房');

export const precautions = [
  '1. 预定前请先实地看房，确认房屋状况与页面描述一致。',
  '2. 定金即本房源的中介费，先支付至Tavimo平台，入住后才结算给服务站。',
  '3. 房东确认入住前，双方都可以取消，定金全额退回您的钱包。',
  '4. 入住时请向房东索要收据，并可在“已定房源”中查看。',
];

/** For how many days a house counts as new. */
export const saveOrUpdateDay = 7;

/** The agency fee is 35% of a month's rent. */
export const feeFor = (rentCents: number) => Math.round(rentCents * 0.35);
