/*
 * Creates the people of a town: eighteen printed accounts with parts to play, then forty
 * neighbours. Ids come from positions in the lists, not from the entries themselves, so seeds and
 * tests can name people before any town exists. `settle` builds each person and adds them to the
 * town; other seeds use it too, for people of their own.
 */
import { picture } from '@/sandbox/server/addresses';
import type { Town } from '@/sandbox/town';
import type { Person } from './people';

/** Those whom `npm start` prints: account, nickname, e-mail address, what the account is good for. */
const printed = {
  customer: ['13800000001', '林小雨', 'lin.xiaoyu@example.cn', '顾客：地址、购物车、订单、钱包、消息样样都有'],
  secondCustomer: ['13800000002', '陈建国', 'chen.jianguo@example.cn', '另一位顾客，设有支付密码'],
  cloudStore: ['13800000003', '王芳的小厨房', '', '已认证的云店：货架、动态、粉丝'],
  keeper: ['13800000004', '赵磊', 'zhao.lei@example.cn', '锦绣花园服务站（7006）的店长'],
  driver: ['13800000005', '刘师傅货运', '', '货运司机，车队队长'],
  landlord: ['13800000006', '孙美丽', 'sun.meili@example.cn', '房东'],
  rider: ['13800000007', '周大勇', '', '跑腿骑手'],
  clerk: ['13800000008', '钱小敏', '', '锦绣花园服务站（7006）的店员'],
  secondKeeper: ['13800000009', '郑海涛', '', '梧桐里服务站（7007）的店长，列表都是空的'],
  secondDriver: ['13800000010', '马师傅', '', '另一位司机，车队成员'],
  companyOwner: ['13800000011', '何建明', '', '企业主，账单正常'],
  companyStaff: ['13800000012', '许文静', '', '该企业的员工'],
  overdueOwner: ['13800000013', '高志强', '', '企业主，账单已逾期'],
  broker: ['13800000014', '唐晓峰', '', '物流经纪人'],
  agent: ['13800000015', '宋国华', '', '县级代理'],
  pending: ['13800000016', '韩雪', '', '各项申请都在审核中'],
  refused: ['13800000017', '冯立新', '', '各项申请都被驳回'],
  newcomer: ['wu.siyuan@example.cn', '吴思远', 'wu.siyuan@example.cn', '只有邮箱的新用户，什么都还没有'],
} as const; // prettier-ignore

export type Resident = keyof typeof printed;

/**
 * Relies on object keys keeping the order they were written in. A new account belongs at the end,
 * with its portrait at the end of `printedAvatars`; placed in the middle, it would shift the id of
 * everyone after it.
 */
const idsOf = (names: string[]) => names.map((name, index) => [name, String(10_001 + index)]);

/** The `userId` of each, for seeds and tests: 13800000004 is "10004". */
export const ids = Object.fromEntries(idsOf(Object.keys(printed))) as Record<Resident, string>;

export const printedAccounts = Object.values(printed).map(([account, name, , use]) => ({
  account,
  name,
  use,
}));

/**
 * Paired by index with `neighbourAvatars`, so both lists must stay equally long. A name without a
 * portrait would get "avatar-undefined.webp", as the `!` in `seedResidents` silences the type
 * check.
 */
const neighbourNames = [
  '爱笑的小橘子', '向阳而生', '老李头', '糖糖妈妈', '风吹麦浪', '一只胖达', '山里的茶', '陈小姐', '周末去钓鱼', '木子李',
  '慢慢来', '南瓜粥', '阿泽', '云朵棉花糖', '努力加餐饭', '大橘为重', '半夏微凉', '老王家的猫', '小鹿', '清风徐来',
  '番茄炒蛋', '静静', '北方有佳人', '吃货本货', '西湖边散步', '豆豆爸', '晚睡的猫头鹰', '桂花糕', '骑车上班的小吴', '一碗片儿川',
  '晒太阳的阿婆', '运河夜跑', '三个橙子', '小满', '爱种花的老周', '柚子茶', '早起看日出', '毛豆妈', '背包阿杰', '糯米团子',
]; // prettier-ignore

/** The portraits that suit the names above, in their order. */
const printedAvatars = [1, 2, 3, 4, 5, 6, 7, 33, 8, 47, 38, 28, 22, 31, 15, 49, 51, 18];
const neighbourAvatars = [
  11, 27, 20, 40, 57, 16, 32, 46, 39, 37,
  50, 21, 56, 23, 26, 25, 9, 10, 24, 43,
  19, 42, 58, 52, 54, 12, 17, 30, 45, 29,
  55, 41, 48, 53, 36, 34, 13, 35, 44, 14,
]; // prettier-ignore

/** Forty people without a part of their own: authors, fans, buyers, staff. Phones from 13900012001. */
export const neighbourIds = neighbourNames.map((_, index) => String(12_001 + index));

/**
 * Pads to two digits: 4 in the family "station" gives "station-04.webp".
 */
export const numbered = (family: string, number: number) =>
  picture(`${family}-${String(number).padStart(2, '0')}.webp`);

/** Someone whom the list doesn't print. The phone is 139 and the id, padded with zeros. */
export function settle(town: Town, userId: string, userNickName: string, userAvatarUrl: string) {
  // "12001" becomes "00012001", hence 13900012001. Phones keep eleven digits and differ as long as
  // ids differ and have at most eight digits.
  const phone = `139${userId.padStart(8, '0')}`;
  const person: Person = {
    userId,
    phone,
    email: '',
    password: '123456',
    userNickName,
    userAvatarUrl,
  };
  // Nothing here checks for a duplicate, so the caller must choose a free id.
  town.people.push(person);
  return person;
}

export function seedResidents(town: Town) {
  for (const [index, [account, name, email]] of Object.values(printed).entries()) {
    const person = settle(
      town,
      String(10_001 + index),
      name,
      numbered('avatar', printedAvatars[index]!),
    );
    // Changes the very object that `settle` put in the town, replacing its 139 phone. The
    // newcomer's account is the e-mail address itself, so that person is left without a phone.
    Object.assign(person, { phone: account === email ? '' : account, email });
  }
  for (const [index, name] of neighbourNames.entries()) {
    settle(town, neighbourIds[index]!, name, numbered('avatar', neighbourAvatars[index]!));
  }
}
