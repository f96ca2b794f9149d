/*
 * Lets a station read and change how its shop appears: notice, hours, pictures and the couriers it
 * works with. An update is laid out as a table that ties each value sent to the record and field
 * holding it and to its name in the log, and one loop then stores and logs what was given. Reading
 * does the reverse, spreading station, pictures and certificates over the names of the API.
 */
import type { stationAdmin } from '@/api/station/stationAdmin';
import { refuseSensitive } from '@/sandbox/areas/common/sensitive';
import { keepPicture } from '@/sandbox/books/pictures';
import { couriers, findCourier } from '@/sandbox/books/places/couriers';
import { addressText } from '@/sandbox/books/places/regions';
import { callersStation, logChange } from '@/sandbox/books/places/stations';
import { refuse, type Handlers } from '@/sandbox/server/call';

/**
 * So the flags whose names start with default are 1 when the station has a value of its own and 0
 * when it is empty.
 */
const isSet = (value: string) => (value ? 1 : 0);

/**
 * Accepts 8:30 and returns 08:30. 24:00 is allowed as a closing time, 24:30 is not, and a missing
 * time is refused.
 */
function readTime(time = '') {
  if (!/^(([01]?\d|2[0-3]):[0-5]\d|24:00)$/.test(time)) refuse(400, '营业时间不正确');
  return time.padStart(5, '0');
}

export const storeHandlers = {
  'station/serverStationInformation'(town, call) {
    const { pictures, certificates, ...station } = callersStation(town, call);
    return {
      serviceStationUrl: station.photo,
      defaultNotice: isSet(station.notice),
      notice: station.notice,
      businessHours: station.hours,
      distributionInformation: station.delivery,
      defaultBackgroundMap: isSet(pictures.background),
      backgroundMap: pictures.background,
      defaultFrontMap: isSet(pictures.front),
      frontMap: pictures.front,
      defaultExpressMap: isSet(pictures.expressArea),
      expressMap: pictures.expressArea,
      serviceStationAuthenticationDto: {
        serviceStationName: station.name,
        legalPersonName: certificates.legalName,
        cardList: certificates.idCard,
        contactPhone: station.phone,
        landlineNumber: station.landline,
        serviceStationAddress: addressText(station.address),
        businessLicense: certificates.licence,
        serviceContract: certificates.contract,
      },
    };
  },

  'station/serverStationInformationUpdate'(town, call) {
    const station = callersStation(town, call);
    const { notice, businessStarHours: opens, businessEndHours: closes, ...sent } = call.params;
    // A picture that was not sent passes through as it is, and the loop below skips it.
    const keep = (dataUri?: string) => dataUri && keepPicture(town, dataUri);
    if (notice) refuseSensitive(notice);
    // The table is complete before the loop writes, so a wrong time leaves the station's fields
    // untouched. Hours stand above the pictures, so they are checked before a picture is kept.
    // Sending just one of the two times is refused, as both are read once either is present.
    const changes = [
      ['店铺公告', station, 'notice', notice?.trim()],
      ['营业时间', station, 'hours', (opens ?? closes) && `${readTime(opens)}-${readTime(closes)}`],
      ['店铺头像', station, 'photo', keep(sent.serviceStationUrlCode)],
      ['店铺背景图', station.pictures, 'background', keep(sent.backgroundMapCode)],
      ['门面正面图', station.pictures, 'front', keep(sent.frontMapCode)],
      ['快递全景图', station.pictures, 'expressArea', keep(sent.expressMapCode)],
    ] as const;
    for (const [name, record, field, value] of changes) {
      // An empty value means no change, so a notice of blanks alone leaves the old one standing.
      if (!value) continue;
      // The record is the station or its pictures object, changed in place.
      Object.assign(record, { [field]: value });
      logChange(town, call, field === 'hours' ? `将${name}改为${value}` : `修改了${name}`);
    }
    call.say('修改成功');
    return {};
  },

  'express/info/allExpressInfo': () =>
    couriers.map(({ id, name, logo }) => ({ id, expressName: name, expressIconUrl: logo })),

  'station/express/manageCooperativeExpress'(town, call) {
    const station = callersStation(town, call);
    // Duplicates go first, so the number in the log is that of different couriers.
    const chosen = [...new Set(call.params.expressIdList)];
    // One unknown id refuses the whole choice and the old list stays. An empty choice passes and
    // leaves the station with no couriers.
    if (!chosen.every(findCourier)) refuse(400, '快递公司不存在');
    station.courierIds = chosen;
    logChange(town, call, `调整了合作快递，现有${chosen.length}家`);
    call.say('保存成功');
    return {};
  },
} satisfies Partial<Handlers<typeof stationAdmin>>;
