import type { Coordinates } from '@/api/delivery/delivery';
import { HttpClient } from '@/core/net/HttpClient';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

const steps = {
  grabFreight: { path: 'order/grab/grabDeliveryOrder', done: '抢单成功' },
  reachStart: { path: 'order/status/reachStartPoint', done: '' },
  finishLoading: { path: 'order/status/loadingCompleted', done: '' },
  reachEnd: { path: 'order/status/reachEndPoint', done: '' },
  grabErrand: { path: 'order/grab/grabErrandOrder', done: '抢单成功' },
  pickUp: { path: 'order/status/errandOrderPickUp', done: '取货成功' },
  deliver: { path: 'order/status/errandOrderArrived', done: '已送达，订单完成' },
} as const;

export type StepName = keyof typeof steps;

type Options = {
  /** In place of the stored position. */
  fix?: Coordinates;
  signed?: boolean;
};

/** Sends a driver's or rider's step, and tells whether the server took it. */
export async function takeStep(name: StepName, orderNum: string, { fix, signed }: Options = {}) {
  const { path, done } = steps[name];
  const { state } = await HttpClient.post(
    path,
    { ...(await readWhereabouts(fix)), orderNum },
    { signed },
  );
  if (state === 200 && done) ToastComponent.show(done);
  return state === 200;
}
