/*
 * Serves the life circles of stations: showing a circle, browsing and publishing its posts,
 * counting its activity and letting the keeper change notice and background. A circle is found
 * either by its own id or through its station, while posts carry just the station's id, so the
 * station links the two. Handlers read and change the shared town, and stop through `refuse` when
 * a circle, type or month doesn't fit. `lifeCircleActs` publishes a post for an account without
 * passing through the handlers.
 */
import type { lifeCircle } from '@/api/shopping/lifeCircle';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { personOfAccount } from '@/sandbox/books/people';
import { keepPicture, ownPicture } from '@/sandbox/books/pictures';
import {
  callersStation,
  findStation,
  logChange,
  stationsNear,
} from '@/sandbox/books/places/stations';
import { numbered } from '@/sandbox/books/residents';
import { likesOf, publishLifePost, type LifePost } from '@/sandbox/books/social/posts';
import { lifePostSeenBy } from '@/sandbox/books/social/postViews';
import { defineReportable, operationTypeOf, reportModules } from '@/sandbox/books/social/reports';
import { day, dayOf, momentOf, monthOf } from '@/sandbox/books/time';
import { refuse, signedIn, type Call, type Handlers } from '@/sandbox/server/call';
import type { Acts } from '@/sandbox/server/door';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { positionIn } from './shop';

/** Notice and pictures are empty until set. */
type LifeCircle = {
  id: string;
  /**
   * The lookups take the first match, so a station should have one circle at most.
   */
  stationId: string;
  name: string;
  icon: string;
  notice: string;
  background: string;
};

export const emptyLifeCircles = () => ({ lifeCircles: [] as LifeCircle[] });

/**
 * The position is the public id less one: type 1 is the first entry. Reordering would change what
 * ids sent by callers mean.
 */
export const lifePostTypes = ['生活分享', '邻里互助', '闲置转让', '拼单团购', '社区通知'] as const;

const circleOf = (town: Town, stationId: string) =>
  town.lifeCircles.find((circle) => circle.stationId === stationId) ??
  refuse(400, '该服务站还没有生活圈');

/**
 * The id may come as number or string, hence the conversion; a missing one becomes "undefined" and
 * is refused unless a circle bears that id.
 */
const findCircle = (town: Town, id: unknown) =>
  town.lifeCircles.find((circle) => circle.id === String(id)) ?? refuse(400, '生活圈不存在');

defineReportable(reportModules.lifeCircle, findCircle);

/**
 * With `browseType` "1" the caller's own station decides and `serviceStationId` is ignored.
 */
function circleAskedFor(town: Town, call: Call<{ browseType: string; serviceStationId?: string }>) {
  const { browseType, serviceStationId = '' } = call.params;
  return circleOf(town, browseType === '1' ? callersStation(town, call).id : serviceStationId);
}

const named = ({ id, name, icon, notice }: LifeCircle) => ({
  serviceStationLifeCircleId: id,
  serviceStationLifeCircleName: name,
  serviceStationLifeCircleIcon: icon,
  serviceStationLifeCircleNotice: notice,
});

/**
 * Filtering gives a new array, which callers may sort without disturbing `town.lifePosts`.
 */
const postsIn = (town: Town, { stationId }: LifeCircle) =>
  town.lifePosts.filter((post) => post.stationId === stationId);

function ownPosts(town: Town, call: Call) {
  const { userId } = signedIn(call);
  return town.lifePosts.filter((post) => post.userId === userId);
}

const heatOf = (post: LifePost) => likesOf(post) + post.comments.length;

/** The days of a period as "yyyy-MM-dd", the earliest first and none after today. */
function daysOf(town: Town, timeType: string, browseTime = '') {
  const now = town.now();
  if (timeType !== '2') {
    // With 7 days, `at` 0 lies six days back and `at` 6 is today.
    const length = timeType === '1' ? 30 : 7;
    return Array.from({ length }, (_, at) => dayOf(now - (length - 1 - at) * day));
  }
  // An empty `browseTime` means the current month; of "2099-02-01 01:01:01" just "2099-02" is
  // used.
  const month = browseTime.slice(0, 7) || monthOf(now);
  const first = momentOf(month);
  if (Number.isNaN(first)) refuse(400, '月份不正确');
  // Tries 31 days from the first and drops those that fall into the next month: for February 2099,
  // three go and 28 stay. A day counts from its start, so today is included however early it is.
  return Array.from({ length: 31 }, (_, at) => first + at * day)
    .filter((at) => monthOf(at) === month && at <= now)
    .map(dayOf);
}

/** Who posted, liked or commented, and when. */
const deedsAround = (post: LifePost) => [
  post,
  ...post.comments,
  ...[...post.likedAt].map(([userId, at]) => ({ userId, at })),
];

/**
 * The home page takes circles in the order of `stationsNear` and cuts to four after the lookup, so
 * a station without a circle uses up no place. Its own-post list needs a signed-in caller.
 */
export const lifeCircleHandlers: Handlers<typeof lifeCircle> = {
  'station/initServiceStationLifeCircleHomePage': (town, call) => ({
    serviceStationLifeCircleList: stationsNear(town, positionIn(call.params))
      .flatMap(({ station }) => town.lifeCircles.filter((each) => each.stationId === station.id))
      .slice(0, 4)
      .map((circle) => ({ ...named(circle), serviceStationId: circle.stationId })),
    browseLifeCircleNewDtoList: ownPosts(town, call)
      .slice(0, 3)
      .map(({ id, pictures, text, stationId }) => ({
        newsId: id,
        lifeCircleNewPicture: pictures[0],
        lifeCircleNewContent: text,
        lifeCircleName: circleOf(town, stationId).name,
      })),
  }),

  'station/serviceStationLifeCircleInfo'(town, call) {
    const circle = circleAskedFor(town, call);
    return {
      ...named(circle),
      serviceStationLifeCircleBackground: circle.background,
      serviceStationUserId: findStation(town, circle.stationId).keeperId,
      operationType: operationTypeOf(town, call.user, reportModules.lifeCircle, circle.id),
    };
  },

  'station/browseLifeCircleNews'(town, call) {
    const { orderByType, newsContent = '', timeType, browseTime } = call.params;
    // Without a `timeType` no date limit applies. "0" is a non-empty string, hence true, and
    // limits to the last seven days.
    const days = timeType && daysOf(town, timeType, browseTime);
    // Blank input becomes an empty string, which every text includes, so it filters nothing.
    const words = newsContent.trim().toLowerCase();
    const found = postsIn(town, circleAskedFor(town, call)).filter(
      ({ text, at }) => text.toLowerCase().includes(words) && (!days || days.includes(dayOf(at))),
    );
    // Sorting has to come before paging, or just the posts within one page would be ranked. Posts
    // of equal heat keep their order.
    if (orderByType === '1') found.sort((a, b) => heatOf(b) - heatOf(a));
    const { entries, ...counts } = readPage(found, call.params);
    return {
      browseLifeCircleNewDtoList: entries.map((post) => lifePostSeenBy(town, call.user, post)),
      ...counts,
    };
  },

  'station/browseMyLifeCircleNews'(town, call) {
    const { entries, ...counts } = readPage(ownPosts(town, call), call.params);
    // The circle's name is looked up through the station; a post whose station has no circle makes
    // the whole reply a refusal.
    return {
      browseLifeCircleNewDtoList: entries.map(({ id, text, pictures, stationId }) => ({
        id,
        newsContent: text,
        cloudStorePictureInfoDtoList: pictures.map((pictureUrl) => ({ pictureUrl })),
        name: circleOf(town, stationId).name,
      })),
      ...counts,
    };
  },

  'station/getLifeCircleType': () =>
    lifePostTypes.map((typeContent, index) => ({ lifeCircleTypeId: index + 1, typeContent })),

  'station/addLifeCircleNews'(town, call) {
    const { userId } = signedIn(call);
    const { lifeCircleId, lifeCircleTypeId, cloudNewsPictureList, newsContent } = call.params;
    // Spaces at the ends don't count towards the ten, though the text is stored as sent.
    if (newsContent.trim().length < 10) refuse(400, '动态内容至少10个字');
    // Circle, type and pictures are resolved while the arguments are built, so a refusal of any of
    // them comes before anything is published. Type id 99 reads index 98, finds nothing and is
    // refused.
    return publishLifePost(town, userId, {
      stationId: findCircle(town, lifeCircleId).stationId,
      type: lifePostTypes[Number(lifeCircleTypeId) - 1] ?? refuse(400, '分类不存在'),
      text: newsContent,
      pictures: cloudNewsPictureList.map((address) => ownPicture(town, address)),
    }).id;
  },

  'station/getLifeCircleCount'(town, call) {
    const { timeType, browseTime, typeContent } = call.params;
    const posts = postsIn(town, circleOf(town, callersStation(town, call).id));
    // Comments and likes count on their own day, not on that of the post.
    const deeds = posts.flatMap(deedsAround).map(({ userId, at }) => ({ userId, on: dayOf(at) }));
    // "1" counts posts; other values count distinct people. Someone who posts twice and likes once
    // on a day adds two to the first count and one to the second.
    const countOn = (date: string) =>
      typeContent === '1'
        ? posts.filter(({ at }) => dayOf(at) === date).length
        : new Set(deeds.filter(({ on }) => on === date).map(({ userId }) => userId)).size;
    // Cuts "2099-03-05" to "03-05". Days without activity stay in the result with 0.
    return Object.fromEntries(
      daysOf(town, timeType, browseTime).map((date) => [date.slice(5), countOn(date)]),
    );
  },

  'station/updateServiceStationLifeCircle'(town, call) {
    const station = callersStation(town, call);
    const { lifeCircleId, notice, background } = call.params;
    const circle = findCircle(town, lifeCircleId);
    // A circle of another station gets the same message as one that doesn't exist.
    if (circle.stationId !== station.id) refuse(400, '生活圈不存在');
    // Checked before the background is stored, so a refused notice leaves the circle unchanged.
    if (notice) refuseSensitive(notice);
    // An empty value means no change, so neither background nor notice can be cleared here.
    if (background) {
      circle.background = keepPicture(town, background);
      logChange(town, call, '修改了生活圈背景图');
    }
    if (notice) {
      circle.notice = notice;
      logChange(town, call, '修改了生活圈公告');
    }
    call.say('修改成功');
    return {};
  },
};

/**
 * The minimum length isn't checked here, so a short text can be posted. The type is the first one,
 * and the station must have a circle.
 */
export const lifeCircleActs: Acts = {
  /** {account, text, stationId?, photo?: 1 to 80}; `likePost` and `commentPost` take its id. */
  postInCircle: (town, { account, text, stationId = '7006', photo = 1 }) => ({
    newsId: publishLifePost(town, personOfAccount(town, account).userId, {
      stationId: circleOf(town, String(stationId)).stationId,
      type: lifePostTypes[0],
      text: String(text),
      pictures: [numbered('post', Number(photo))],
    }).id,
  }),
};
