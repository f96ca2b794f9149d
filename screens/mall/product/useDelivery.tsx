/*
 * Lays the buyer's delivery choices over the loaded product and returns the result with a company
 * picker and the functions that open it and the address pages. A new address is shown at once; the
 * server is then asked who can carry the product there and for how much, and its answer is laid
 * over too. Choices belong to one load, marked by `loadedAt`, so a reloaded product shows none of
 * the earlier ones.
 */
import { useRef, useState } from 'react';

import { useEvent } from '@/core/events';
import { useNewest } from '@/core/hooks/useNewest';
import { accents } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { HttpClient } from '@/core/net/HttpClient';
import { readDeliveryAddress } from '@/core/storage/addressRecords';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { CustomPicker } from '@/widgets/kit/pickers/CustomPicker';
import type { Goods } from './goods';

type Chosen = Partial<
  Pick<
    Goods,
    | 'chosenAddress'
    | 'arriveTime'
    | 'chooseLogisticsCompany'
    | 'productFreight'
    | 'productFreightStr'
    | 'supplierLogisticsCompanyFreightDetailDtoList'
  >
>;

/** Where the product would go and who would carry it; `goods` says it in place of the loaded ones. */
export function useDelivery(loaded: Goods) {
  const { loadedAt } = loaded;
  const [{ at, chosen }, setChosen] = useState({ at: loadedAt, chosen: {} as Chosen });
  const goods = at === loadedAt ? { ...loaded, ...chosen } : loaded;
  // Adds to the choices held for this load, or starts from `fields` alone when the held ones
  // belong to another.
  const choose = (fields: Chosen) =>
    setChosen((held) => ({
      at: loadedAt,
      chosen: held.at === loadedAt ? { ...held.chosen, ...fields } : fields,
    }));
  const newestLoad = useNewest(() => loadedAt);
  const { open } = useNav();
  const picker = useRef<DialogHandle>(null);
  const newestRequest = useRef(0);
  const companies = goods.supplierLogisticsCompanyFreightDetailDtoList ?? [];

  const refreshAddress = useNewest(async () => {
    // Refreshes can overlap: once request 2 has started, the reply to request 1 finds 2 in the ref
    // and is dropped.
    const request = ++newestRequest.current;
    const chosen = await readDeliveryAddress();
    if (!chosen) return;
    const { address, userAddressId, serviceStationId } = chosen;
    // Shown before the freight is known; if the request below is refused, the address stays beside
    // the earlier companies and freight.
    choose({ chosenAddress: address });
    const reply = await HttpClient.get('product/chooseLogisticsCompany', {
      productId: goods.asked.productId,
      cloudStoreId: goods.asked.cloudStoreId,
      userAddressId,
      serviceStationId,
      orderAddressType: serviceStationId ? 1 : 0,
    });
    if (reply.state !== 200 || request !== newestRequest.current) return;
    // `loadedAt` is the load this call began with. Without the check, a late reply would put that
    // old mark back into the state and throw away what was chosen for the newer load.
    if (loadedAt !== newestLoad()) return;
    const {
      arriveTime,
      chooseLogisticsCompany,
      productFreight,
      productFreightStr,
      supplierLogisticsCompanyFreightDetailDtoList,
    } = reply.data;
    choose({
      arriveTime,
      chooseLogisticsCompany,
      productFreight,
      productFreightStr,
      supplierLogisticsCompanyFreightDetailDtoList,
    });
  });
  // With no address on the product there is nothing to ask freight for, so the event is ignored.
  useEvent('chosenAddressEdited', () => goods.chosenAddress && refreshAddress());

  const chooseAddress = () => {
    const how = { source: 2, source2: 'P_D' } as const;
    if (goods.userDefaultAddress) {
      open('AddressAdministrationPage', { ...how, refresh: () => void refreshAddress() });
    } else open('NewConstructionAddressPage', how);
  };

  // No match gives -1, which the picker below raises to 0, so the first company is preselected.
  const chosenAt = companies.findIndex(
    ({ logisticsCompanyId }) => logisticsCompanyId === goods.chooseLogisticsCompany,
  );
  return {
    goods,
    chooseAddress,
    chooseCompany: () => picker.current?.show(),
    picker: (
      <CustomPicker
        ref={picker}
        titleText="快递公司"
        list={companies}
        labelOf={({ expressName }) => expressName}
        selectedIndex1={Math.max(0, chosenAt)}
        bg={accents.customer.main}
        itemSelectedColor={accents.customer.main}
        onPickerConfirm={(company) => {
          if (!company) return;
          const { logisticsCompanyId: chooseLogisticsCompany, productFreightStr } = company;
          choose({ chooseLogisticsCompany, productFreightStr });
        }}
      />
    ),
  };
}
