/*
 * Checks the station's two entry forms before they are sent. Each check pairs a condition with its
 * message, and the order of the pairs decides which message comes first when several fields are
 * wrong.
 */
import { firstFailure } from '@/core/input/firstFailure';
import { idNumberInput } from '@/core/input/idNumber';
import { isPhone } from '@/core/input/inputRules';
import type { RegionSelection } from '@/widgets/kit/pickers/region/regions';

export const clipLength = 8;

/** A clip number is cleaned as an identity number is. */
export const clipInput = idNumberInput;

export type DepositTexts = Record<'waybill' | 'phone' | 'name' | 'area' | 'clip', string>;

/**
 * Emptiness is tested before format, so an empty phone asks for a number instead of calling it
 * invalid. The clip `1234567` is present but has 7 characters, so it gets the length message.
 */
export const depositFailure = (
  { waybill, phone, name, area, clip }: DepositTexts,
  expressId: string,
  itemTypeId: string,
) =>
  firstFailure([
    [!waybill, '请输入快递单号'],
    [!phone, '请输入收件人手机号码'],
    [!isPhone(phone), '请输入有效的手机号码'],
    [!name, '请输入收件人姓名'],
    [!expressId, '请选择快递公司'],
    [!itemTypeId, '请选择物品类型'],
    [!area, '请选择放置区域'],
    [!clip, '请输入指示夹编号'],
    [clip.length !== clipLength, '指示夹编号必须为8位数'],
  ]);

export type Party = { name: string; phone: string; region: RegionSelection; address: string };

/**
 * Addresses are trimmed first, so one made of blanks counts as empty.
 */
export const partiesFailure = (receiver: Party, sender: Party) =>
  firstFailure([
    [!receiver.name, '请输入收货人姓名'],
    [!receiver.phone, '请输入收货人电话号码'],
    [!isPhone(receiver.phone), '请输入有效的电话号码'],
    [!sender.name, '请输入发货人姓名'],
    [!sender.phone, '请输入发货人电话号码'],
    [!isPhone(sender.phone), '请输入有效的电话号码'],
    [!receiver.region.site, '请选择收货地区'],
    [!sender.region.site, '请选择发货地区'],
    [!receiver.address.trim(), '请输入收货详细地址'],
    [!sender.address.trim(), '请输入发货详细地址'],
  ]);
