import { get, notLoaded, post, type None } from '../operation';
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
  'driver/driverWorkingSettingInit': get<None, WorkingSetting>({
    signed: false,
    absent: notLoaded,
  }),
  'driver/saveOrUpdateDriverWorkingSetting': post<Required<Receiving>, None>({ signed: false }),
  'driver/driverPaymentInfoInit': get<None, PaymentCodes & { id?: string }>({ signed: false }),
  'driver/saveOrUpdateDriverPaymentInfo': post<PayCodeUpload, None>({
    signed: false,
    pictures: true,
  }),
};
