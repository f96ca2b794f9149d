import { invitationStates, supplierOperations, type buyerCenter } from '@/api/station/buyerCenter';
import { groupedBy } from '@/sandbox/books/goods/cart';
import { collectedAmong, isCollected, uncollect } from '@/sandbox/books/goods/collections';
import { footprintsOf } from '@/sandbox/books/goods/footprints';
import { findSupply, priceOf, type Supply } from '@/sandbox/books/goods/goods';
import { findSupplier } from '@/sandbox/books/goods/sellers';
import { sumOf, yuan } from '@/sandbox/books/money';
import { isUsable } from '@/sandbox/books/orders/coupons';
import { callersStation, isOpen, logChange } from '@/sandbox/books/places/stations';
import { dayOf } from '@/sandbox/books/time';
import { refuse, type Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import { cheaperThan } from './cheaper';
import { invitationsOf, onOfferBy, suppliersOf, tieOf } from './suppliers';
import { couponView, invitationView, offeredProduct, supplyRecord } from './views';

/** By `orderType`. */
const measures: Record<string, (supply: Supply) => number> = {
  1: (supply) => supply.sold * priceOf(supply),
  2: ({ stocks }) => sumOf(stocks, ({ number }) => number),
  3: priceOf,
};

export const buyerCenterHandlers: Handlers<typeof buyerCenter> = {
  'serviceStationPersonalCenter/getPersonalCenter'(town, call) {
    const station = callersStation(town, call);
    const seen = new Set(footprintsOf(town, station.id).map(({ productId }) => productId));
    return {
      serviceStationUrl: station.photo || undefined,
      serviceStationName: station.name,
      businessStatus: isOpen(town, station) ? 0 : 1,
      businessTime: station.hours || '全天',
      isPendingInvite: invitationsOf(town, station.id, false).length > 0 ? 0 : 1,
      footprintProductSimpleDtoList: [...seen]
        .map((productId) => findSupply(town, productId))
        .filter(({ onShelf }) => onShelf)
        .slice(0, 10)
        .map((supply) => ({
          id: supply.id,
          productPictureUrl: supply.pictures[0],
          productTitle: supply.title,
          productPriceStr: yuan(priceOf(supply)),
          isCollect: Number(isCollected(supply, station.id)),
        })),
    };
  },

  'stationProduct/getServiceStationCollect'(town, call) {
    const { id } = callersStation(town, call);
    const { entries, ...counts } = readPage(collectedAmong(town.supplies, id), call.params);
    const records = entries.map(({ thing }) => supplyRecord(town, id, thing));
    return { serviceStationFootprintProductDtoList: records, ...counts };
  },

  'stationProduct/delServiceStationCollect'(town, call) {
    const { id } = callersStation(town, call);
    const given = call.params.productIdList.map((productId) => findSupply(town, productId));
    if (given.length === 0) refuse(400, '请选择要删除的商品');
    for (const supply of given) uncollect(supply, id);
    logChange(town, call, `删除了${given.length}件收藏的商品`);
    call.say('删除成功');
    return {};
  },

  'stationProduct/serviceStationCollectLowPrice'(town, call) {
    const { id } = callersStation(town, call);
    const { productName, orderType, desc, lowPrice, highPrice } = call.params;
    const model = town.supplies.find(({ title }) => title === productName);
    const [low, high] = [Number(lowPrice) * 100, Number(highPrice) * 100 || Infinity];
    const measure = measures[orderType];
    const found = (model ? cheaperThan(town, model) : [])
      .filter((each) => low <= priceOf(each) && priceOf(each) <= high)
      .sort((a, b) =>
        measure ? (measure(a) - measure(b)) * (desc === '1' ? -1 : 1) : priceOf(a) - priceOf(b),
      );
    const { entries, ...counts } = readPage(found, call.params);
    const records = entries.map((supply) => supplyRecord(town, id, supply));
    return { serviceStationFootprintProductDtoList: records, ...counts };
  },

  'stationProduct/getServiceStationFootprint'(town, call) {
    const station = callersStation(town, call);
    const { entries, ...counts } = readPage(footprintsOf(town, station.id), call.params);
    const days = groupedBy(entries, ({ at }) => dayOf(at)).map((own) => ({
      dateTime: dayOf(own[0].at),
      serviceStationFootprintProductDtoList: own.map(({ id, productId }) => ({
        id,
        ...supplyRecord(town, station.id, findSupply(town, productId)),
      })),
    }));
    return { getServiceStationFootprintProductDtoList: days, ...counts };
  },

  'serviceStationPersonalCenter/delServiceStationBrowsingRecord'(town, call) {
    const gone = footprintsOf(town, callersStation(town, call).id).filter(({ id }) =>
      call.params.recordIdList.includes(id),
    );
    if (gone.length === 0) refuse(400, '浏览记录不存在');
    town.footprints = town.footprints.filter((each) => !gone.includes(each));
    logChange(town, call, `删除了${gone.length}条浏览记录`);
    call.say('删除成功');
    return {};
  },

  'order/detail/getCooperativeSuppliers'(town, call) {
    const all = suppliersOf(town, callersStation(town, call).id);
    const { entries, ...counts } = readPage(all, call.params);
    const cooperativeSuppliersDtoList = entries.map(({ id, name, icon, blocked, cents }) => ({
      invitationType: blocked ? 1 : 2,
      cooperativeSupplierContactDto: {
        supplierId: id,
        supplierName: name,
        supplierPicture: icon || undefined,
        cumulativePurchase: yuan(cents),
        invitationProductDtoList: onOfferBy(town, id).slice(0, 5).map(offeredProduct),
      },
    }));
    return { cooperativeSuppliersDtoList, ...counts };
  },

  'stationProduct/getStationInvitation'(town, call) {
    const handled = Number(call.params.messageType) === invitationStates.handled;
    const all = invitationsOf(town, callersStation(town, call).id, handled);
    const { entries, ...counts } = readPage(all, call.params);
    const stationInvitationProductDtoList = entries.map((each) => invitationView(town, each));
    return { stationInvitationProductDtoList, ...counts };
  },

  'stationProduct/ignorePush'(town, call) {
    const { id: stationId } = callersStation(town, call);
    const { operationType, stationInvitationInfoId } = call.params;
    const { id: supplierId, name } = findSupplier(town, call.params.supplierId);
    const done = (said: string, logged: string) => {
      logChange(town, call, logged);
      call.say(said);
      return {};
    };
    if (operationType === supplierOperations.ignoreInvitation) {
      const invitation =
        invitationsOf(town, stationId, false).find(
          (each) => each.id === stationInvitationInfoId && each.supplierId === supplierId,
        ) ?? refuse(400, '邀约不存在或已处理');
      invitation.handled = true;
      return done('已忽略', `忽略了${name}的邀约`);
    }
    if (!suppliersOf(town, stationId).some(({ id }) => id === supplierId))
      refuse(400, '该供应商不在您的列表中');
    const tie = tieOf(town, { stationId, supplierId });
    if (operationType === supplierOperations.delete) {
      tie.deletedAt = town.now();
      return done('删除成功', `删除了供应商${name}`);
    }
    if (operationType !== supplierOperations.toggleBlock) refuse(400, '操作类型不正确');
    tie.blocked = !tie.blocked;
    return tie.blocked ? done('已屏蔽', `屏蔽了${name}`) : done('已取消屏蔽', `取消屏蔽${name}`);
  },

  'serviceStationPersonalCenter/userCouponInfo'(town, call) {
    const { id } = callersStation(town, call);
    const past = call.params.isEffective === '1';
    return {
      couponSimpleInfoDtoList: town.coupons
        .filter(({ stationId, received }) => stationId === id && received)
        .filter((coupon) => past !== isUsable(town, coupon))
        .sort((a, b) => a.lastDay.localeCompare(b.lastDay) * (past ? -1 : 1))
        .map((coupon) => couponView(town, coupon)),
    };
  },
};
