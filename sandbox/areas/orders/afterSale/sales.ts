/*
 * Lets a station, as the seller, list the after-sales asked of it, open one, and agree to it or
 * refuse it. Each of these starts from askedOfStation, so the paging and the search by applyNumber
 * see the caller's station alone. A decision changes the books first, then is logged and announced
 * to the caller.
 */
import { handleTypes, type saleAfterSales } from '@/api/shopping/afterSale';
import { weightOf } from '@/sandbox/areas/station_trade/sales';
import { yuan } from '@/sandbox/books/money';
import {
  afterSalesOfSeller,
  agreeToAfterSale,
  findAfterSale,
  refuseAfterSale,
} from '@/sandbox/books/orders/afterSales';
import { piecesOf } from '@/sandbox/books/orders/order';
import { detailsView, goodsView, sumsView } from '@/sandbox/books/orders/views';
import { callersStation, logChange } from '@/sandbox/books/places/stations';
import { timeText } from '@/sandbox/books/time';
import type { Call, Handlers } from '@/sandbox/server/call';
import { readPage } from '@/sandbox/server/paging';
import type { Town } from '@/sandbox/town';
import { stationAddress } from '../stationAddress';
import { appliedGoodsView, appliedView, applyStateOf } from './views';

/**
 * The order matters beyond display: seedAfterSales picks its refusal notes from this list by
 * position, so moving an entry changes which note a seeded refusal carries.
 */
export const refusalReasons = [
  '凭证不足，无法核实',
  '商品已拆封使用',
  '已超过售后期限',
  '非商品质量问题',
  '已与买家协商解决',
] as const;

const askedOfStation = (town: Town, call: Call) =>
  afterSalesOfSeller(town, callersStation(town, call).id);

export const saleAfterSaleHandlers: Handlers<typeof saleAfterSales> = {
  'order/detail/seriveStationOrderAfterSale'(town, call) {
    const { entries, ...counts } = readPage(askedOfStation(town, call), call.params);
    // The line's own count is overwritten with the pieces applied for, so the goods show 2 when 2
    // of 10 are claimed. The sums still describe the whole order.
    const serviceStationOrderAfterSaleDtoList = entries.map((afterSale) => {
      const { order, pieces, reason } = afterSale;
      return {
        ...appliedView(afterSale),
        afterSaleReason: reason,
        serviceStationOrderProductDtoList: pieces.map(({ line, count }) =>
          goodsView({ ...line, count }),
        ),
        ...sumsView(order),
      };
    });
    return { serviceStationOrderAfterSaleDtoList, ...counts };
  },

  'order/detail/seriveStationOrderAfterSaleDetail'(town, call) {
    const afterSale = findAfterSale(askedOfStation(town, call), call.params.applyNumber);
    const { order, state, decision } = afterSale;
    const { createTime, payTime } = detailsView(town, order);
    // Taking amountPayable out of the sums lets it go out as totalAmountPayable without also
    // appearing under its old name.
    const { amountPayable: totalAmountPayable, ...sums } = sumsView(order);
    // An agreed after-sale can carry a decision with a note too, so denialReason depends on the
    // state and not on the note being there.
    return {
      serviceStationAfterSaleDto: {
        applyNumber: afterSale.applyNumber,
        afterSaleType: afterSale.kind,
        applyState: applyStateOf(afterSale),
        applyTime: timeText(afterSale.appliedAt),
        applyReason: afterSale.reason,
        refundAmount: yuan(afterSale.cents),
        evidencePictureList: afterSale.pictures,
        denialReason: state === 'refused' ? decision?.note : undefined,
      },
      orderAddressDetailDto: stationAddress(town, callersStation(town, call)),
      userProductOrderAfterSaleProductDtoList: appliedGoodsView(afterSale),
      orderProductBuyAmount: piecesOf(order),
      totalProductWeight: weightOf(town, order),
      ...sums,
      totalAmountPayable,
      suborderNumber: order.orderNum,
      createTime,
      payTime,
    };
  },

  'code/serviceStationRefuseAfterSale': () => refusalReasons.map((codeValue) => ({ codeValue })),

  'order/status/serviceStationAfterSaleHandle'(town, call) {
    const { applyNumber, handleType, refuseReason } = call.params;
    const afterSale = findAfterSale(askedOfStation(town, call), applyNumber);
    // Whatever is not the agree value counts as a refusal, and refuseReason is passed on only in
    // that case.
    const agrees = handleType === handleTypes.agree;
    if (agrees) agreeToAfterSale(town, afterSale);
    else refuseAfterSale(town, afterSale, refuseReason);
    const verb = agrees ? '同意' : '拒绝';
    logChange(town, call, `${verb}了售后申请${applyNumber}`);
    call.say(`已${verb}售后申请`);
    return {};
  },
};
