/*
 * Holds the blank form for opening a shelf, finds the first reason why it can't be sent, and turns
 * it into the request body. The forCompany switch decides in both functions which fields count, so
 * they must agree on it.
 */
import type { ShelfApplication } from '@/api/cloud/shelf';
import { firstFailure, type Check } from '@/core/input/firstFailure';
import { isIdNumber } from '@/core/input/idNumber';

/** Pictures are data URIs, empty until one was chosen. */
export const emptyShelfForm = {
  forCompany: false,
  realName: '',
  userIdNum: '',
  companyName: '',
  businessLicense: '',
  frontIdcard: '',
  backIdcard: '',
  handIdcard: '',
  agreed: false,
};

/**
 * Derived from the blank form, so a field added there is at once part of the type.
 */
export type ShelfForm = typeof emptyShelfForm;

export function shelfFormFailure(form: ShelfForm) {
  // Order decides which message is shown. An empty number fails all three number checks, and the
  // first one wins.
  const ofApplicant: Check[] = form.forCompany
    ? [
        [!form.companyName, '请输入公司名称！'],
        [!form.businessLicense, '请上传营业执照！'],
      ]
    : [
        [!form.realName, '请输入真实姓名！'],
        [!form.userIdNum, '请输入身份证号码！'],
        [![15, 18].includes(form.userIdNum.length), '请输入有效的身份证号码！'],
        [!isIdNumber(form.userIdNum), '请输入合法的身份证号码！'],
      ];
  return firstFailure([
    ...ofApplicant,
    [!form.agreed, '请阅读并同意协议！'],
    [!form.frontIdcard, '请上传身份证正面！'],
    [!form.backIdcard, '请上传身份证反面！'],
    [!form.handIdcard, '请上传手持身份证反面！'],
  ]);
}

/** What was typed for the other kind of applicant stays on the phone. */
export function applicationOf(form: ShelfForm): ShelfApplication {
  const { realName, userIdNum, businessLicense, companyName } = form;
  const { backIdcard, frontIdcard, handIdcard } = form;
  // Fields are picked by name instead of spreading the form, which keeps agreed and forCompany out
  // of the request.
  const cards = { backIdcard, frontIdcard, handIdcard };
  return form.forCompany
    ? { businessLicense, companyName, authType: 1, ...cards }
    : { realName, userIdNum, authType: 0, ...cards };
}
