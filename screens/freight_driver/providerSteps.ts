import type { Coordinates } from '@/api/delivery/delivery';
import { HttpClient } from '@/core/net/HttpClient';
import {
  ErrandOrderStatus as errand,
  FastSendOrderStatus as freight,
} from '@/widgets/freight/orderModel';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import type { ProviderSource } from './params';
import { loadOrders, orderPaging, sides } from './sides';

/** Asks the server whether a step has been taken; nothing where it can't be asked. */
type Check = (orderNum: string, fix?: Coordinates) => Promise<boolean | undefined>;

/** An order's status doesn't tell who has grabbed it. */
const isHeldBy =
  (source: ProviderSource): Check =>
  async (orderNum, fix) => {
    const statuses = sides[source].statuses.toFetch;
    for (let pageNum = 1; ; pageNum++) {
      const reply = await loadOrders(source, { pageNum, pageSize: 10 }, { statuses, fix });
      if (reply.state !== 200) return undefined;
      const held = orderPaging.rows(reply.data) ?? [];
      if (held.some((order) => order.orderNum === orderNum)) return true;
      if (!held.length || !reply.data.hasNextPage) return false;
    }
  };

const freightIs =
  (status: number): Check =>
  async (orderNum, fix) => {
    const reply = await HttpClient.get('order/detail/deliveryOrderDetailSimpleInfo', {
      ...(await readWhereabouts(fix)),
      orderNum,
      userRole: 1,
    });
    return reply.state === 200 ? Number(reply.data.orderStatus) === status : undefined;
  };

const errandIs =
  (...statuses: number[]): Check =>
  async (orderNum, fix) => {
    const { latitude, longitude } = await readWhereabouts(fix);
    const asked = { latitude, longitude, orderNum };
    const reply = await HttpClient.get('order/detail/riderErrandOrderDetail', asked);
    return reply.state === 200 ? statuses.includes(Number(reply.data.orderStatus)) : undefined;
  };

const steps = {
  grabFreight: { path: 'order/grab/grabDeliveryOrder', done: '抢单成功', check: isHeldBy('f_d') },
  reachStart: { path: 'order/status/reachStartPoint', done: '', check: freightIs(freight.loading) },
  finishLoading: {
    path: 'order/status/loadingCompleted',
    done: '',
    check: freightIs(freight.underWay),
  },
  reachEnd: { path: 'order/status/reachEndPoint', done: '', check: freightIs(freight.arrived) },
  grabErrand: { path: 'order/grab/grabErrandOrder', done: '抢单成功', check: isHeldBy('e_d') },
  pickUp: {
    path: 'order/status/errandOrderPickUp',
    done: '取货成功',
    check: errandIs(errand.underWay),
  },
  deliver: {
    path: 'order/status/errandOrderArrived',
    done: '已送达，订单完成',
    check: errandIs(errand.delivered, errand.rated),
  },
} as const;

export type StepName = keyof typeof steps;

type Options = {
  /** In place of the stored position. */
  fix?: Coordinates;
  signed?: boolean;
};

/** Steps whose reply was lost. The server would refuse one that it has taken, so it is asked first. */
const inDoubt = new Set<string>();

async function send(name: StepName, orderNum: string, { fix, signed }: Options) {
  const { path, check } = steps[name];
  const key = `${name} ${orderNum}`;
  if (inDoubt.has(key)) {
    const taken = await check(orderNum, fix);
    if (taken === undefined) return false;
    inDoubt.delete(key);
    if (taken) return true;
  }
  const { state, message } = await HttpClient.post(
    path,
    { ...(await readWhereabouts(fix)), orderNum },
    { signed, silent: [0] },
  );
  if (state !== 0) return state === 200;
  const taken = await check(orderNum, fix);
  if (taken === false) ToastComponent.show(message);
  if (!taken) inDoubt.add(key);
  return taken === true;
}

/** Sends a driver's or rider's step, and tells whether the server took it. */
export async function takeStep(name: StepName, orderNum: string, options: Options = {}) {
  const { done } = steps[name];
  const taken = await send(name, orderNum, options);
  if (taken && done) ToastComponent.show(done);
  return taken;
}
