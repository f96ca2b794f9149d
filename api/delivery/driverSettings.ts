import { change, type None, notLoaded, read } from '../operation';
import type { PaymentCodes } from './freightOrders';

type Receiving = {
  id?: string;
  /** Kilometres. */
  receivingRange: number;
  /** 0 off. */
  receiveInstantSheet: number;
  receiveBookingSheet: number;
};

export type WorkingSetting = Receiving & { allDriverReceivingRange: number[] };

/** One of the two, as a data URI. */
type PayCodeUpload = { id: string; wxPayCode?: string; aliPayCode?: string };

export const driverSettings = {
  'driver/driverWorkingSettingInit': read.get<None, WorkingSetting>({
    signed: false,
    absent: notLoaded,
  }),
  'driver/saveOrUpdateDriverWorkingSetting': change.post<Required<Receiving>, None>({
    signed: false,
  }),
  'driver/driverPaymentInfoInit': read.get<None, PaymentCodes & { id?: string }>({ signed: false }),
  'driver/saveOrUpdateDriverPaymentInfo': change.post<PayCodeUpload, None>({
    signed: false,
    pictures: true,
  }),
};
