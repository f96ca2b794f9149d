/*
 * Reads and saves a driver's working settings and payment codes. Every handler starts from the
 * driver record that callingDriver finds, and the saving ones write straight to that record, where
 * the reading ones pick the values up again.
 */
import type { driverSettings } from '@/api/delivery/driverSettings';
import { callingDriver } from '@/sandbox/areas/freight/providers';
import { receivingRanges } from '@/sandbox/books/delivery/providers';
import { takePicture } from '@/sandbox/books/pictures';
import { refuse, type Handlers } from '@/sandbox/server/call';

export const driverSettingHandlers: Handlers<typeof driverSettings> = {
  'driver/driverWorkingSettingInit'(town, call) {
    const { userId, receiving } = callingDriver(town, call);
    // The two switches are kept as booleans but travel as 1 and 0.
    return {
      id: userId,
      receivingRange: receiving.rangeKm,
      allDriverReceivingRange: receivingRanges,
      receiveInstantSheet: Number(receiving.instant),
      receiveBookingSheet: Number(receiving.booked),
    };
  },

  'driver/saveOrUpdateDriverWorkingSetting'(town, call) {
    const driver = callingDriver(town, call);
    const { receivingRange, receiveInstantSheet, receiveBookingSheet } = call.params;
    // The range is compared as a number, so a "5" sent as text matches a 5 in the list. The check
    // comes before the assignment, so a refused call leaves the old settings whole.
    if (!receivingRanges.includes(Number(receivingRange))) refuse(400, '接单范围不正确');
    driver.receiving = {
      rangeKm: Number(receivingRange),
      instant: Number(receiveInstantSheet) !== 0,
      booked: Number(receiveBookingSheet) !== 0,
    };
    return {};
  },

  'driver/driverPaymentInfoInit'(town, call) {
    const { userId, payCodes } = callingDriver(town, call);
    // A driver without any code gets an empty object, without even an id.
    return Object.keys(payCodes).length ? { id: userId, ...payCodes } : {};
  },

  'driver/saveOrUpdateDriverPaymentInfo'(town, call) {
    const driver = callingDriver(town, call);
    const { wxPayCode, aliPayCode } = call.params;
    if (!wxPayCode && !aliPayCode) refuse(400, '请上传收款码');
    // Earlier codes are spread first, and only a code that was sent replaces its own: sending just
    // wxPayCode keeps the stored aliPayCodeUrl.
    driver.payCodes = {
      ...driver.payCodes,
      ...(wxPayCode && { wxPayCodeUrl: takePicture(town, wxPayCode) }),
      ...(aliPayCode && { aliPayCodeUrl: takePicture(town, aliPayCode) }),
    };
    return {};
  },
};
