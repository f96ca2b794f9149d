import type { NewStaffMember } from '@/api/stationAdmin';
import { firstFailure } from '@/core/input/firstFailure';

const birthday = '(0[1-9]|1[0-2])([0-2][1-9]|10|20|30|31)';
const oldIdNumber = new RegExp(`^[1-9]\\d{5}\\d{2}${birthday}\\d{3}$`);
const idNumber = new RegExp(`^[1-9]\\d{5}(18|19|[23]\\d)\\d{2}${birthday}\\d{3}[\\dXx]$`);

export const staffFailure = ({ user, userAccount, idNumb, userPassword }: NewStaffMember) =>
  firstFailure([
    [!user, '请输入员工姓名！'],
    [userAccount.length !== 11, '请输入正确的员工账号！'],
    [![0, 15, 18].includes(idNumb.length), '请输入有效的身份证号码！'],
    [!!idNumb && !oldIdNumber.test(idNumb) && !idNumber.test(idNumb), '请输入合法的身份证号码！'],
    [userPassword.length !== 6, '请输入6位登录密码！'],
  ]);
