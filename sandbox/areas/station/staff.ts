/*
 * Manages the people who work at a station and shows the log of what they did. The keeper is a
 * single id on the station, while clerks are entries in its staff list. Removing a clerk moves
 * their id to the former staff, which is what later lets them be added again with the account they
 * already have. The log stores user ids, and names are looked up when it is read.
 */
import type { stationAdmin } from '@/api/station/stationAdmin';
import { addPerson, findPerson, personOf, type Person } from '@/sandbox/books/people';
import {
  addLogLine,
  callersStation,
  logChange,
  membersOf,
  stationOf,
  type Station,
} from '@/sandbox/books/places/stations';
import { ids } from '@/sandbox/books/residents';
import { hour, minute, newestFirst, timeText } from '@/sandbox/books/time';
import { refuse, type Handlers } from '@/sandbox/server/call';
import { isPhone } from '@/sandbox/server/fields';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';

/** As the station knows someone; who has left it goes by their nickname. */
const nameOf = (town: Town, { keeperId, certificates, staff }: Station, userId: string) =>
  userId === keeperId
    ? certificates.legalName
    : (staff.find((clerk) => clerk.userId === userId)?.name ?? personOf(town, userId).userNickName);

export const staffHandlers = {
  'station/getServiceStationUser'(town, call) {
    const station = callersStation(town, call);
    // Role 0 is the keeper and 1 a clerk.
    return {
      stationExpressUserInfoDto: membersOf(station).map((userId) => ({
        userId,
        contactUser: nameOf(town, station, userId),
        contactPhone: personOf(town, userId).phone,
        role: userId === station.keeperId ? 0 : 1,
      })),
    };
  },

  'station/addStationUser'(town, call) {
    const station = callersStation(town, call);
    const { user: name, userAccount, idNumb, userPassword } = call.params;
    if (!name) refuse(400, '员工姓名不能为空');
    if (!isPhone(userAccount)) refuse(400, '员工账号应为手机号码');
    if (!/^\d{6}$/.test(userPassword)) refuse(400, '密码应为6位数字');
    // The phone number serves as the account name, so it decides whether the person is already
    // registered.
    const known = findPerson(town, userAccount);
    // Someone with an account can be added only if they once worked at this station and belong to
    // no station now. Other registered numbers are refused.
    const mayReturn = ({ userId }: Person) =>
      station.formerStaffIds.includes(userId) && !stationOf(town, userId);
    if (known && !mayReturn(known)) refuse(400, '该手机号已注册，请更换员工账号');
    // For a returning clerk the password sent must still have six digits, but it is not used.
    const person = known ?? addPerson(town, userAccount, userPassword);
    // A returning clerk keeps their own nickname; the name given here goes into the staff entry
    // alone.
    if (!known) person.userNickName = name;
    station.staff.push({ userId: person.userId, name, idNumber: idNumb ?? '' });
    logChange(town, call, `添加了员工${name}`);
    // The account is their own by now, and so is its password.
    call.say(known ? '添加成功，请用原密码登录' : '添加成功');
    return {};
  },

  'station/deleteStationUser'(town, call) {
    const station = callersStation(town, call);
    const { stationUserId } = call.params;
    // The keeper gets a message of their own, ahead of the search among the clerks.
    if (stationUserId === station.keeperId) refuse(400, '店长不能移出店员名单');
    const clerk = station.staff.find(({ userId }) => userId === stationUserId);
    if (!clerk) refuse(400, '员工不存在');
    // First, since a clerk may delete themselves.
    logChange(town, call, `删除了员工${clerk.name}`);
    station.staff = station.staff.filter((each) => each !== clerk);
    // Without this the clerk could not be added again, since their number stays registered.
    station.formerStaffIds.push(clerk.userId);
    call.say('删除成功');
    return {};
  },

  'station/serviceStationUserRecord'(town, call) {
    const station = callersStation(town, call);
    // Sorted before paging, so that the first page holds the latest lines.
    const lines = newestFirst(
      town.stationLog.filter(({ stationId }) => stationId === station.id),
      ({ at }) => at,
    );
    const { entries, ...counts } = readPage(lines, call.params);
    // Names are as the station knows them now: a clerk removed since then appears under their
    // nickname, even on older lines.
    return {
      operationRecordList: entries.map(({ id, userId, ip, at, text }) => ({
        id,
        userNickName: nameOf(town, station, userId),
        customerIp: ip,
        createTime: timeText(at),
        operatingDescription: text,
      })),
      ...counts,
    };
  },
} satisfies Partial<Handlers<typeof stationAdmin>>;

/**
 * The order matters: the earliest comes first, and the fifth line, which adds a clerk, marks the
 * point from which a clerk can appear as the author.
 */
const firstDays = [
  '修改了店铺头像', '将营业时间改为08:00-21:00', '修改了门面正面图', '调整了合作快递，现有8家', '添加了员工钱小敏',
  '修改了快递全景图', '上架了商品“山与集 红富士苹果”', '修改了店铺公告', '上架了商品“橘小满 冰糖橘”', '完成了一次库存盘点',
  '修改了店铺背景图', '上架了商品“莓日见 奶油草莓”', '调整了合作快递，现有11家', '下架了商品“南枝记 妃子笑荔枝”',
  '修改了生活圈公告', '上架了商品“南枝记 妃子笑荔枝”', '将营业时间改为08:30-21:30', '完成了一次库存盘点',
  '修改了生活圈背景图', '上架了商品“藤下熟 阳光玫瑰青提”', '调整了合作快递，现有12家', '修改了店铺公告', '完成了一次库存盘点',
]; // prettier-ignore

export function seedStationLog(town: Town) {
  for (const [index, text] of firstDays.entries()) {
    // Index 4 adds the clerk, so the clerk acts from 5 on. After that every third line is the
    // keeper's: 5 and 6 are by the clerk, 7 by the keeper.
    const byClerk = index > 4 && index % 3 !== 1;
    // Lines lie about 72 hours apart, the first of the 23 some 69 days back and the last about 3.
    // The minutes taken off stay below 170, so they vary the time of day without upsetting the
    // order.
    addLogLine(town, {
      stationId: '7006',
      userId: byClerk ? ids.clerk : ids.keeper,
      ip: byClerk ? '203.0.113.58' : '203.0.113.21',
      at:
        town.now() -
        (firstDays.length - index) * 72 * hour -
        ((index * 37) % 170) * minute -
        index * 7000,
      text,
    });
  }
}
