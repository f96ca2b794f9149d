import type { stationHouses } from '@/api/renting/houseLetting';
import { houseStatus, reserveStatus } from '@/api/renting/houses';
import { personOf } from '@/sandbox/books/people';
import { callersStation, logChange } from '@/sandbox/books/places/stations';
import { timeText } from '@/sandbox/books/time';
import { refuse, signedIn, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import { findHouse, manages, moveHouse, stationsHouse, titleOf } from './houses';
import { housesAt } from './landlord';
import { refuseReasons, reviewReasons, revokeReasons } from './options';
import { answerViewing, findViewing, judgedViewingsOf, viewingsOf } from './viewings';
import { housePage, managedHouse } from './views';

const reasonIn = (sent?: string) => sent || refuse(400, '请填写原因');

export const stationHouseHandlers: Handlers<typeof stationHouses> = {
  'houseServiceStation/getHouseBaseInfoByStatus'(town, call) {
    const { id } = callersStation(town, call);
    const { statusList, searchName = '' } = call.params;
    const found = housesAt(
      town,
      statusList,
      (house) =>
        house.serviceId === id &&
        [titleOf(house), house.manager.landlordName].some((name) => name.includes(searchName)),
    );
    return housePage('houseBaseInfoDtoList', found, call.params, (one) => managedHouse(town, one));
  },

  'code/getServiceStationReviewReason': () => reviewReasons,
  'code/getServiceStationRevokeReason': () => revokeReasons,
  'code/getServiceRefuseReason': () => refuseReasons,

  'houseServiceStation/checkHouseStatus'(town, call) {
    const house = stationsHouse(town, call, call.params.houseId);
    const confirms = call.params.houseStatus === houseStatus.onOffer;
    if (confirms) moveHouse(town, house, 'confirm');
    else moveHouse(town, house, 'refuse', reasonIn(call.params.failReason));
    logChange(town, call, `${confirms ? '确认' : '退回'}了房源“${titleOf(house)}”`);
    call.say(confirms ? '已确认为真实房源' : '房源已退回房东');
    return {};
  },

  'houseServiceStation/getReserveInfo': (town, call) =>
    viewingsOf(town, stationsHouse(town, call, call.params.houseId))
      .filter(({ status }) => call.params.reserveStatuList.split(',').includes(String(status)))
      .map(({ id, status, userId, at, comment }) => ({
        id,
        reserveStatus: status,
        userName: personOf(town, userId).userNickName,
        reserveTime: timeText(at),
        reserveComment: comment,
      })),

  'houseServiceStation/updateReserveInfoStatus'(town, call) {
    const viewing = findViewing(town, call.params.reserveId);
    const house = stationsHouse(town, call, viewing.houseId);
    const accepts = call.params.reserveStatus === reserveStatus.accepted;
    answerViewing(viewing, accepts ? undefined : reasonIn(call.params.refuseReason));
    logChange(town, call, `${accepts ? '接受' : '拒绝'}了“${titleOf(house)}”的看房预约`);
    return {};
  },

  'houseServiceStation/getHouseRecordInfo'(town, call) {
    const house = findHouse(town, call.params.houseId);
    if (!manages(town, signedIn(call).userId, house)) refuse(400, '无权查看该房源的看房记录');
    const { entries, ...paging } = readPage(judgedViewingsOf(town, house), call.params);
    return {
      ...paging,
      houseServiceRecordDtoList: entries.map(({ id, userId, at, verdict }) => ({
        ...verdict,
        reserveNum: id,
        leaserName: personOf(town, userId).userNickName,
        checkTime: at,
      })),
    };
  },
};
