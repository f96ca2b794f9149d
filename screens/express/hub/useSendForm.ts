/*
 * Holds the state of the form for sending a parcel and turns it into an order. A position, taken
 * from the stored sender or else from the stored home, leads to a search for stations; taking a
 * station empties the courier, because couriers are loaded for one station. Choices made on other
 * pages come back through storage, which the refresh callbacks and the event chosenAddressEdited
 * read again. The searches share the counter newestQuery, which decides whose reply still counts.
 */
import { useEffect, useId, useRef, useState } from 'react';

import { parcelRoles, type ExpressCompany } from '@/api/station/parcels';
import { useEvent } from '@/core/events';
import { useNewest } from '@/core/hooks/useNewest';
import { useSubmit } from '@/core/input/useSubmit';
import { useNav } from '@/core/navigation/useNav';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import type { Position } from '@/core/position';
import {
  dropAddressRecords,
  readAddressRecord,
  saveAddressRecord,
  stationChoice,
  type ChosenAddress,
} from '@/core/storage/addressRecords';
import { readLocation } from '@/core/storage/locationRecords';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { goodsFields, sentAddress } from '../forms/sendOrder';
import { useCourierSheet, useGoodsSheet } from '../forms/sheets';

/** What the tab "寄快递" holds. It lives in the hub, so that it outlasts a change of tab. */
export function useSendForm(onIssued: () => void) {
  const { open } = useNav();
  const [sender, setSender] = useState<ChosenAddress>();
  const [receiver, setReceiver] = useState<ChosenAddress>();
  const [near, setNear] = useState(stationChoice([]));
  const station = near.selectStation;
  const [courier, setCourier] = useState<ExpressCompany>();
  // The company marked in the sheet but not yet saved, kept apart from the courier so that closing
  // the sheet changes nothing.
  const [tapped, setTapped] = useState<ExpressCompany>();

  const takeStation = (choice: typeof near) => {
    setNear(choice);
    setCourier(undefined);
    setTapped(undefined);
  };

  // Stays 0 until the first search, then holds the number of the latest. As a ref it changes at
  // once, without waiting for a render.
  const newestQuery = useRef(0);
  const [unsearched, setUnsearched] = useState<Position>();
  const findStations = async (position: Position) => {
    const { latitude, longitude } = position;
    const query = ++newestQuery.current;
    const reply = await HttpClient.get('station/nearbyServiceStation', { latitude, longitude });
    // With searches 1 and 2 under way, the reply to 1 finds the counter at 2 and is dropped, even
    // when it comes last.
    if (query !== newestQuery.current) return;
    // Set only after a failure, which keeps "not known" apart from a search that found no station.
    setUnsearched(reply.state === 200 ? undefined : position);
    if (reply.state !== 200) return;
    const choice = stationChoice(reply.data);
    takeStation(choice);
    const serviceStationId = choice.selectStation?.id ?? '';
    await saveAddressRecord('selectStationData', { ...choice, serviceStationId });
  };

  const takeParties = async () => {
    const [item, item2] = await Promise.all([
      readAddressRecord('item'),
      readAddressRecord('item2'),
    ]);
    // A missing record leaves the address already in the form.
    if (item2) setReceiver(item2);
    if (item) setSender(item);
    return item;
  };
  const readParties = useNewest(async () => {
    const item = await takeParties();
    if (item) void findStations(item);
  });
  // Station and courier stay unless the sender has moved.
  useEvent('chosenAddressEdited', async () => {
    const item = await takeParties();
    // After the await, `sender` is still the value from the render that made this handler, so it
    // gives the old position to compare with.
    if (!item || !sender) return;
    const moved = item.latitude !== sender.latitude || item.longitude !== sender.longitude;
    if (moved) void findStations(item);
  });

  const start = useNewest(async () => {
    // Both are awaited before the check below. With a stored sender, readParties starts a search
    // and so raises the counter, and home is then passed over.
    const [home] = await Promise.all([readLocation('adcodeHome'), readParties()]);
    const { homeLatitude: latitude, homeLongitude: longitude } = home ?? {};
    // Home stands in only while no sender has asked.
    if (newestQuery.current === 0 && latitude !== undefined && longitude !== undefined) {
      await findStations({ latitude, longitude });
    }
  });
  const stop = useNewest(() => {
    // Outdates a reply still under way. At 0 nothing is, and raising the counter would keep a
    // later start from searching near home.
    if (newestQuery.current > 0) newestQuery.current++;
  });
  useEffect(() => {
    void start();
    return stop;
  }, [start, stop]);
  // The phone may be located only now.
  useEvent('refreshLocationData', () => newestQuery.current === 0 && start());

  const chooseAddress = async (source: 1 | 2) => {
    await dropAddressRecords('selectStationData');
    open('AddressAdministrationPage', { source, refresh: readParties });
  };

  const chooseStation = () =>
    open('NearbyStorePage', {
      title: '附近服务站',
      source: 1,
      data: near.nearbyServiceStation,
      stationIndex: near.stationIndex,
      // The page hands its choice over through storage; without a record the present station and
      // courier stay.
      refresh: async () => {
        const choice = await readAddressRecord('selectStationData');
        if (choice) takeStation(choice);
      },
    });

  const goods = useGoodsSheet('ex');
  const couriers = useCourierSheet({
    source: 'ex',
    // The station is certain here, because chooseCourier doesn't open the sheet without one.
    load: () =>
      HttpClient.get('station/express/serviceStationExpress', { serviceStationId: station!.id }),
    marked: tapped,
    onTap: setTapped,
    onSave: setCourier,
  });

  const chooseCourier = () => {
    if (!station) return ToastComponent.show('暂无快递');
    // Begins from the saved courier each time, which forgets a tap that was never saved.
    setTapped(courier);
    couriers.open();
  };

  // Stays the same while the hook is mounted, so a repeated press goes out under the same key.
  const formId = useId();
  const [issue, issuing] = useSubmit(async () => {
    const { show } = ToastComponent;
    if (!station) return show('请选择服务站！');
    if (!sender) return show('请选择寄件地址！');
    if (!receiver) return show('请选择收件地址！');
    if (!goods.chosen) return show('请选择物品类型！');
    if (!courier) return show('请选择快递！');
    const order = {
      startAddress: sentAddress(sender),
      endAddress: sentAddress(receiver),
      expressId: courier.id,
      ...goodsFields(goods.chosen),
      serviceStationId: station.id,
      userRole: parcelRoles.customer,
    };
    const reply = await createOnce({
      key: formId,
      form: order,
      send: (how) => HttpClient.post('order/create/express/substitute', order, how),
      load: (page) =>
        HttpClient.get('order/detail/userCollectionAndSubstituteExpressList', {
          ...page,
          expressOrderType: 1,
        }),
      // The order numbers in the sent list, by which an order that arrived without a reply can be
      // recognised.
      ids: (data) => data.collectionAndSubstituteExpressDtoList?.map(({ orderNum }) => orderNum),
    });
    // Any other state leaves the form filled for another try.
    if (reply.state !== 200) return;
    onIssued();
    show('发布成功');
  });

  return {
    sender,
    receiver,
    station,
    stationIsNearest: near.stationIndex === 0,
    /** When it isn't known whether there is a station near. */
    searchAgain: unsearched && (() => findStations(unsearched)),
    goods,
    courier,
    courierSheet: couriers.sheet,
    chooseAddress,
    chooseStation,
    chooseCourier,
    issue,
    busy: issuing || goods.loading || couriers.loading,
  };
}
