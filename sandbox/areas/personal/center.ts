/*
 * Serves the user's personal page: profile, roles, points, daily sign-in and the profile task.
 * Handlers take the person from `signedIn` and read the rest from the town's books by user id.
 * Profile changes are written straight onto that person, so later requests, such as the task's
 * check for completeness, see them at once. The points history mirrors the wallet's, with a chosen
 * month or the latest two.
 */
import type { personalCenter, RoleTile } from '@/api/personal/personalCenter';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { applicationOf } from '@/sandbox/books/applications';
import { pointsLedgerOf, pointsOf, sumOf } from '@/sandbox/books/money';
import { keepPicture } from '@/sandbox/books/pictures';
import { stationOf } from '@/sandbox/books/places/stations';
import { monthBefore, monthOf, timeText } from '@/sandbox/books/time';
import { appPicture, page } from '@/sandbox/server/addresses';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import type { Town } from '@/sandbox/town';
import { companyIntroduction, memberStrategy, servicePhone } from './help/texts';
import { memberView, signInToday } from './membership';
import { asPerson, unreadMark } from './messages/unread';

function roleTiles(town: Town, userId: string): RoleTile[] {
  // Approval in the first round isn't enough: `round` must be above 1 as well. A user who never
  // applied has no application and gets false.
  const passedTwice = (kind: 'agent' | 'broker') => {
    const application = applicationOf(town, userId, kind);
    return application?.state === 'approved' && application.round > 1;
  };
  // The position sets the tile's id, 1 to 6, so a new role in the middle would renumber those
  // after it.
  const tiles = [
    ['服务站', 'my_icon_fuwu', !!stationOf(town, userId)],
    ['Tavi租房', 'my_icon_zuf', town.houses.some(({ landlordId }) => landlordId === userId)],
    ['Tavi跑腿', 'my_icon_paot', town.riders.has(userId)],
    ['同城快送', 'my_icon_kuais', town.drivers.has(userId)],
    ['县级代理', 'my_icon_dail', passedTwice('agent')],
    ['物流经纪人', 'my_icon_jingjr', passedTwice('broker')],
  ] as const;
  // Roles the user doesn't hold are sent too, with `isOwn` 0, so the list has the same length for
  // everyone.
  return tiles.map(([roleLinkName, icon, held], index) => ({
    id: String(index + 1),
    roleLinkName,
    roleAvatarUrl: appPicture(icon),
    isOwn: Number(held),
  }));
}

/**
 * Splits one month's entries by sign. Entries of 800 and -100 give `gained` 800 and `used` 100,
 * since the maximum with 0 blanks out the other side. The rows keep the signed number and mark
 * spending with `incomeExpend` 1.
 */
function pointsIn(town: Town, userId: string, month: string) {
  const entries = pointsLedgerOf(town, userId).filter(({ at }) => monthOf(at) === month);
  return {
    rows: entries.map(({ description, at, points }) => ({
      integrationResource: description,
      createTime: timeText(at),
      integrationNum: points,
      incomeExpend: points < 0 ? 1 : 0,
    })),
    gained: sumOf(entries, ({ points }) => Math.max(0, points)),
    used: sumOf(entries, ({ points }) => Math.max(0, -points)),
  };
}

function checkedNickName(sent: string) {
  // Trimmed first, so a name of spaces counts as empty, and the trimmed form is the one checked
  // and stored.
  const name = sent.trim();
  if (!name) refuse(400, '昵称不能为空');
  refuseSensitive(name);
  return name;
}

export const centerHandlers: Handlers<typeof personalCenter> = {
  'userPersonalCenter/getPersonalCenter'(town, call) {
    const { userId } = signedIn(call);
    return {
      userCenterDto: memberView(town, userId),
      userRoleDtoList: roleTiles(town, userId),
      userUnreadMessageNum: unreadMark(town, asPerson(userId)),
      customerServicePhone: servicePhone,
    };
  },

  'userPersonalCenter/getSign'(town, call) {
    signInToday(town, signedIn(call).userId);
    return {};
  },

  'userPersonalCenter/userTask'(_town, call) {
    const { userSex, userAddress } = signedIn(call);
    // Compares `userSex` with undefined because 0 is a valid answer, and a plain truth test would
    // leave the task open for those users. An empty address does count as missing.
    const isCompleted = Number(userSex !== undefined && !!userAddress);
    return {
      userTaskDtoList: [
        {
          taskName: '完善资料',
          taskRemark: '补全身份信息',
          taskClickName: '补全信息',
          isCompleted,
        },
      ],
    };
  },

  'userPersonalCenter/getUserIntegrationDetail'(town, call) {
    const { userId } = signedIn(call);
    // The points available now, whichever month is asked for.
    const availableIntegration = pointsOf(town, userId);
    if (call.params.assignTime) {
      const picked = pointsIn(town, userId, call.params.assignTime);
      return {
        availableIntegration,
        assignMonthIntegrationDetailDtoList: picked.rows,
        assignMonthgetIntegration: picked.gained,
        assignMonthUseIntegration: picked.used,
      };
    }
    const current = pointsIn(town, userId, monthOf(town.now()));
    // Derived from the current month by `monthBefore`, so both lists rest on the town's clock
    // rather than the machine's.
    const before = pointsIn(town, userId, monthBefore(monthOf(town.now())));
    return {
      availableIntegration,
      currentMonthIntegrationDetailDtoList: current.rows,
      currentMonthgetIntegration: current.gained,
      currentMonthUseIntegration: current.used,
      beforeMonthIntegrationDetailDtoList: before.rows,
      beforeMonthgetIntegration: before.gained,
      beforeMonthUseIntegration: before.used,
    };
  },

  'userPersonalCenter/updatePersonalInfo'(town, call) {
    const person = signedIn(call);
    const { userAvatar, nickName, userSex, userAddress } = call.params;
    // One field is saved per request, the first that fits in this order: a request with both
    // picture and nickname changes the picture alone. Sex is compared with 0 and 1 so that 0 gets
    // through and other values don't. An empty address matches no branch and is refused.
    if (userAvatar !== undefined) person.userAvatarUrl = keepPicture(town, userAvatar);
    else if (nickName !== undefined) person.userNickName = checkedNickName(nickName);
    else if (userSex === 0 || userSex === 1) person.userSex = userSex;
    else if (userAddress) person.userAddress = userAddress;
    else refuse(400, '资料不正确');
    return {};
  },

  'userPersonalCenter/getAboutUs': (_town, { params }) =>
    page((params.aboutType === '1' ? memberStrategy : companyIntroduction).name),
};
