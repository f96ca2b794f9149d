/*
 * Checks a new staff member's entries and yields the message for the failing one; the name comes
 * first, the password last.
 */
import type { NewStaffMember } from '@/api/station/stationAdmin';
import { firstFailure } from '@/core/input/firstFailure';
import { isIdNumber } from '@/core/input/idNumber';

/**
 * An empty ID number passes.
 */
export const staffFailure = ({ user, userAccount, idNumb, userPassword }: NewStaffMember) =>
  firstFailure([
    [!user, '请输入员工姓名！'],
    [userAccount.length !== 11, '请输入正确的员工账号！'],
    [![0, 15, 18].includes(idNumb.length), '请输入有效的身份证号码！'],
    [!!idNumb && !isIdNumber(idNumb), '请输入合法的身份证号码！'],
    [userPassword.length !== 6, '请输入6位登录密码！'],
  ]);
