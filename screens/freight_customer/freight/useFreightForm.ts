/*
 * Gathers the parts of a freight order, estimates its price and sends it. Addresses, cargo and
 * extras are read from storage into state, on loading and again when their screens call back or
 * the address event fires; vehicle and time are set directly. New addresses, a saved extras draft,
 * another vehicle or another time each ask for a new estimate. The quote and the order take their
 * common part from termsFor.
 */
import { useId, useState } from 'react';

import type { ConsumerRole, FreightTerms, NewFreight } from '@/api/delivery/deliveryIssuing';
import type { VehicleTypeInfo } from '@/api/delivery/freightOrders';
import { now } from '@/core/clock';
import { useEvent } from '@/core/events';
import { useNav } from '@/core/navigation/useNav';
import { createOnce } from '@/core/net/createOnce';
import { HttpClient } from '@/core/net/HttpClient';
import { ensureDeviceId } from '@/core/net/signIn';
import { readAddressRecord, type ChosenAddress } from '@/core/storage/addressRecords';
import { readDeviceId } from '@/widgets/freight/trip/whereabouts';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { expiredMessage, hasPassed, orderAddressOf, tripOf } from '../issuing/issuingRules';
import { readAreaId } from '../issuing/useArea';
import { useQuote } from '../issuing/useQuote';
import { allStatuses, loadOrders, ordersOf } from '../orders/ownOrders';
import { bookingOf, windowOf } from './booking';
import {
  chosenExtras,
  goodsOf,
  insuredFeeOf,
  readDraft,
  typeChips,
  type CargoDraft,
  type ExtrasDraft,
  type TypeChip,
} from './drafts';

/** What a freight order consists of, its estimate, and the ways to the screens that fill it. */
export function useFreightForm(vehicles: readonly VehicleTypeInfo[], role: ConsumerRole) {
  const { open } = useNav();
  // Both are undefined until readParties has run, which must put the sender first.
  const [[sender, receiver], setParties] = useState<(ChosenAddress | undefined)[]>([]);
  const [vehicle, setVehicle] = useState(vehicles[0]);
  const [types, setTypes] = useState<TypeChip[]>([]);
  const [cargo, setCargo] = useState<CargoDraft>();
  const [extras, setExtras] = useState<ExtrasDraft>();
  const [booking, setBooking] = useState(() => bookingOf(undefined, now()));

  // Shared so that quote and order describe role, time, fee, area and vehicle alike. The clock is
  // read at each call, so a ride without a set time gets a window that starts at that moment.
  const termsFor = async ({ id }: VehicleTypeInfo): Promise<FreightTerms> => ({
    deliveryConsumerRole: role,
    ...windowOf(booking, now()),
    insuredPrice: insuredFeeOf(extras),
    areaId: await readAreaId(),
    vehicleTypeId: id,
  });

  const [estimate, reestimate, estimated] = useQuote(async () => {
    // Cargo isn't required here, because the quote doesn't send it.
    if (!sender || !receiver || !vehicle) return undefined;
    // A time that has passed gives a toast and no estimate.
    if (hasPassed(booking.at, now())) return void ToastComponent.show(expiredMessage);
    const { deliveryConsumerRole, ...terms } = await termsFor(vehicle);
    return HttpClient.get('vehicle/charge/estimatePriceDetail', {
      deliveryConsumerRole,
      ...tripOf(sender, receiver),
      ...terms,
    });
  });

  async function readParties() {
    setParties(await Promise.all([readAddressRecord('item'), readAddressRecord('item2')]));
    reestimate();
  }
  useEvent('chosenAddressEdited', readParties);

  // No new estimate is needed, as nothing in the quote comes from the cargo.
  const readCargo = async () => setCargo(await readDraft('cargoType'));

  async function readExtras() {
    const draft = await readDraft('extra');
    setExtras(draft);
    if (draft) reestimate();
  }

  async function readTypes() {
    const { data = [] } = await HttpClient.get('code/itemTypeList', {});
    const read = typeChips(data);
    setTypes(read);
    // Returned as well as stored, because openCargo goes on with the list before a new render.
    return read;
  }

  const load = () =>
    Promise.all([readParties(), readCargo(), readExtras(), ensureDeviceId(), readTypes()]);

  async function openCargo() {
    // The draft's chips come first, since they carry what was checked, then the types already
    // loaded. The server is asked again only when there is neither.
    const cargoTypeArray = cargo?.dataArray ?? (types.length ? types : await readTypes());
    if (!cargoTypeArray.length) return;
    const { type: itemType, itemTypeId, volume, cargoWeight, imgsArr } = cargo ?? {};
    const chosen = { itemType, itemTypeId, volume, cargoWeight, imgsArr };
    open('CargoPage', { cargoTypeArray, ...chosen, refresh: readCargo });
  }

  async function openExtras() {
    if (extras) {
      // A saved draft goes back with its ticks, fee and remark, without asking the server for the
      // services again.
      const { dataArray, ...chosen } = extras;
      return open('ExtraServicePage', {
        ExtraServiceData: dataArray,
        ...chosen,
        refresh: readExtras,
      });
    }
    const { data } = await HttpClient.get('vehicle/extra/service/allVehicleExtraService', {});
    if (!data) return;
    const ExtraServiceData = data.map((service) => ({ ...service, select: false }));
    open('ExtraServicePage', { ExtraServiceData, isSupportValue: '不保价', refresh: readExtras });
  }

  // Stays the same while the form is mounted, so a repeated send carries the same key.
  const formId = useId();

  /** With a range, drivers bargain over the price. */
  async function create(least = 0, most = 0) {
    if (!sender || !receiver || !vehicle || !cargo) return undefined;
    const order: NewFreight = {
      ...(await termsFor(vehicle)),
      bargainingMinimum: least,
      bargainingMaximum: most,
      enableBargaining: most ? 1 : 0,
      startAddress: orderAddressOf(sender),
      endAddress: orderAddressOf(receiver),
      deliveryOrderGoodsInfoVo: goodsOf(cargo),
      deliveryOrderExtraServiceList: chosenExtras(extras).map(({ id }) => id),
      orderRemark: extras?.remark ?? '',
      orderSource: 0,
      orderType: booking.booked ? 1 : 0,
      deviceId: await readDeviceId(),
    };
    // The form lists what the customer chose, not the computed time window or the device id. An
    // immediate order sent again a minute later thus has the same form, although its window has
    // moved on by a minute.
    return createOnce({
      key: formId,
      form: [role, sender, receiver, vehicle, cargo, extras, booking, least, most],
      send: (how) => HttpClient.post('order/create/delivery', order, how),
      load: (page) =>
        loadOrders({ source: 'f_c', deliveryConsumerRole: role }, allStatuses.f_c, page),
      ids: (data) => ordersOf(data)?.map(({ orderNum }) => orderNum),
    });
  }

  function chooseVehicle(index: number) {
    // The index refers to the list that the carousel shows; one outside it would leave no vehicle,
    // and so no estimate or order.
    setVehicle(vehicles[index]);
    reestimate();
  }

  function book(at: number) {
    setBooking(bookingOf(at, now()));
    reestimate();
  }

  /** For a press that needs the price, when it didn't come. */
  const askPrice = () => estimated && reestimate();

  const values = { sender, receiver, cargo, extras, booking, estimate };
  return {
    ...values,
    load,
    askPrice,
    readParties,
    openCargo,
    openExtras,
    chooseVehicle,
    book,
    create,
  };
}
