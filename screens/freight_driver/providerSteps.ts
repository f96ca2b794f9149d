import { deliveryRoles, type Coordinates } from '@/api/delivery/delivery';
import { ErrandOrderStatus as errand } from '@/api/delivery/errands';
import { FastSendOrderStatus as freight } from '@/api/delivery/freightOrders';
import { beginChange } from '@/core/net/freshness';
import { HttpClient } from '@/core/net/HttpClient';
import { makeSure } from '@/core/net/makeSure';
import { readWhereabouts } from '@/widgets/freight/trip/whereabouts';
import { isListed } from '@/widgets/kit/lists/isListed';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import type { ProviderSource } from './params';
import { loadOrders, orderPaging, sides } from './sides';

/** Asks the server whether a step has been taken; nothing where it can't be asked. */
type Check = (orderNum: string, fix?: Coordinates) => Promise<boolean | undefined>;

/** An order's status doesn't tell who has grabbed it. */
const isHeldBy =
  (source: ProviderSource): Check =>
  (orderNum, fix) =>
    isListed(
      {
        load: (page) => loadOrders(source, page, { statuses: sides[source].statuses.toFetch, fix }),
        rows: orderPaging.rows,
      },
      (order) => order.orderNum === orderNum,
    );

const freightIs =
  (status: number): Check =>
  async (orderNum, fix) => {
    const reply = await HttpClient.get('order/detail/deliveryOrderDetailSimpleInfo', {
      ...(await readWhereabouts(fix)),
      orderNum,
      userRole: deliveryRoles.provider,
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

/** Sends a driver's or rider's step, and tells whether the server took it. */
export async function takeStep(name: StepName, orderNum: string, { fix, signed }: Options = {}) {
  const { path, done, check } = steps[name];
  const { state } = await makeSure({
    key: `${name} ${orderNum}`,
    send: async (how) =>
      HttpClient.post(path, { ...(await readWhereabouts(fix)), orderNum }, { ...how, signed }),
    async isDone() {
      const done = await check(orderNum, fix);
      // Somebody else may have been quicker: what is in front reads again.
      if (done === false) beginChange()(true);
      return done;
    },
  });
  if (state === 200 && done) ToastComponent.show(done);
  return state === 200;
}
