import { useId, useState } from 'react';

import type { OrderAddress } from '@/api/delivery/delivery';
import type { NewErrand, PremiumRate } from '@/api/delivery/deliveryIssuing';
import { ErrandOrderStatus } from '@/api/delivery/errands';
import type { Paging } from '@/api/paging';
import { now } from '@/core/clock';
import { useEvent } from '@/core/events';
import type { RootParamList } from '@/core/navigation';
import { useNav } from '@/core/navigation/useNav';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import { readAddressRecord } from '@/core/storage/addressRecords';
import { DeviceStorage } from '@/core/storage/DeviceStorage';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { typeChips, type TypeChip } from '../freight/drafts';
import { expiredMessage, hasPassed, orderAddressOf, tripOf } from '../issuing/issuingRules';
import { readAreaId } from '../issuing/useArea';
import { useQuote } from '../issuing/useQuote';
import { openAddressBook } from '../openers';
import { allStatuses, loadOrders, ordersOf, type Orders } from '../orders/ownOrders';
import {
  firstGoods,
  insuranceOf,
  pickupOf,
  pickupTimeOf,
  type GoodsDraft,
  type Insurance,
} from './errandForm';

type Side = 'item' | 'item2';

/** What an errand consists of, its price, and the ways to the screens that fill it. */
export function useErrandForm(params: RootParamList['IssueErrandOrderPage']) {
  const nav = useNav();
  const earlier = params.data || undefined;
  const forShop = params.source === 'serviceMerchants';
  const [parties, setParties] = useState<Partial<Record<Side, OrderAddress>>>({
    item: earlier?.startAddress,
    item2: earlier?.endAddress,
  });
  const [types, setTypes] = useState<TypeChip[]>([]);
  const [saved, setSaved] = useState<GoodsDraft>();
  const [rate, setRate] = useState<PremiumRate>();
  const [insurance, setInsurance] = useState(insuranceOf(earlier));
  const [pickup, setPickup] = useState(() => pickupOf(undefined, now()));
  const sender = forShop ? params.detailAddress1 : parties.item;
  const receiver = forShop ? params.detailAddress2 : parties.item2;
  const goods = saved ?? firstGoods(earlier, types);
  const insuredPrice = Number(insurance.value);

  const [estimate, reprice, priced] = useQuote(async () => {
    if (!sender || !receiver || !(saved || earlier)) return undefined;
    if (hasPassed(pickup.at, now())) return void ToastComponent.show(expiredMessage);
    return HttpClient.get('errand/errandPriceDetail', {
      ...tripOf(sender, receiver),
      pickupTime: pickupTimeOf(pickup, now()),
      insuredPrice,
      areaId: forShop ? (params.areaId ?? earlier?.areaId) : await readAreaId(),
      estimatedWeight: goods.num,
    });
  });

  async function readParty(side: Side) {
    const chosen = await readAddressRecord(side);
    if (!chosen) return;
    setParties((held) => ({ ...held, [side]: chosen }));
    reprice();
  }
  useEvent('chosenAddressEdited', () => {
    // What was taken over from an earlier errand doesn't come from the book.
    if (parties.item !== earlier?.startAddress) void readParty('item');
    if (parties.item2 !== earlier?.endAddress) void readParty('item2');
  });

  async function readGoods() {
    const draft = await DeviceStorage.get<GoodsDraft>('GoodsType');
    if (!draft) return;
    setSaved(draft);
    reprice();
  }

  async function readRate() {
    const { data } = await HttpClient.get('errand/errandPremiumRate', {});
    setRate(data);
    return data;
  }

  async function readTypes() {
    const { data = [] } = await HttpClient.get('code/itemTypeList', {});
    const read = typeChips(data);
    setTypes(read);
    return read;
  }

  function load() {
    if (earlier) reprice();
    else if (!forShop) void Promise.all([readParty('item'), readParty('item2')]);
    void readGoods();
    void readRate();
    void readTypes();
  }

  function openBook(side: Side) {
    if (!forShop) void openAddressBook(nav, side === 'item' ? 5 : 6, () => readParty(side));
  }

  async function openGoods() {
    const known = saved || types.length ? types : await readTypes();
    const { itemType, itemTypeId, index, num, img, remark } = saved ?? firstGoods(earlier, known);
    const cargoTypeArray = saved?.dataArray ?? typeChips(known, itemTypeId);
    if (!cargoTypeArray.length) return;
    // The stored goods may be those of an issuing screen that has lain on this one.
    const refresh = (_picture?: string | null, weight?: number) =>
      weight ? void readGoods() : reprice();
    nav.open('GoodsPage', {
      cargoTypeArray,
      itemType,
      itemTypeId,
      index,
      num,
      img,
      remark,
      refresh,
    });
  }

  function insure(chosen: Insurance) {
    setInsurance(chosen);
    reprice();
  }

  function book(at: number) {
    setPickup(pickupOf(at, now()));
    reprice();
  }

  const formId = useId();

  async function create() {
    const errand: NewErrand = {
      errandOrderGoodsInfoVo: {
        goodsPictureCodeList: goods.img ? [goods.img] : [],
        itemTypeId: goods.itemTypeId,
        estimatedWeight: goods.num,
      },
      pickupTime: pickupTimeOf(pickup, now()),
      insuredPrice,
      orderRemark: goods.remark,
      suborderNumber: params.suborderNumber ?? '',
    };
    const creation = {
      key: formId,
      form: [parties, goods, insurance, pickup],
      // A clerk's call for the same order is paid.
      load: (page: Paging) =>
        loadOrders({ source: 'e_c' }, forShop ? [ErrandOrderStatus.unpaid] : allStatuses.e_c, page),
      // A keeper's errands are also those that the clerks call for.
      ids: (data: Orders) =>
        ordersOf(data)
          ?.filter(({ endAddress }) => endAddress?.detailAddress === receiver?.detailAddress)
          .map(({ orderNum }) => orderNum),
    };
    if (forShop) {
      const path = 'order/create/cashierProductOrderCreate';
      return createOnce({ ...creation, send: (how) => HttpClient.post(path, errand, how) });
    }
    if (!parties.item || !parties.item2) return undefined;
    const order = {
      ...errand,
      areaId: await readAreaId(),
      startAddress: orderAddressOf(parties.item),
      endAddress: orderAddressOf(parties.item2),
    };
    return createOnce({
      ...creation,
      send: (how) => HttpClient.post('order/create/errand', order, how),
    });
  }

  /** For a press that needs the price, when it didn't come. */
  const askPrice = () => priced && reprice();

  const values = { forShop, sender, receiver, goods, rate, insurance, pickup, estimate };
  return { ...values, load, askPrice, readRate, openBook, openGoods, insure, book, create };
}
