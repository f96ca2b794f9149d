import { useRef, useState } from 'react';

import type { ConfirmGroup, FreightCompany } from '@/api/shopping/checkout';
import { colors } from '@/core/look/theme';
import type { DialogHandle } from '@/widgets/kit/dialogs/BaseDialog';
import { CustomPicker } from '@/widgets/kit/pickers/CustomPicker';
import { companiesOf, companyOf, type Picked } from './choices';

/** One wheel of express companies, for whichever group has more than one. */
export function useCompanyPicker(pick: (group: string, picked: Picked) => void) {
  const dialog = useRef<DialogHandle>(null);
  const [offer, setOffer] = useState({ key: '', companies: [] as FreightCompany[], index: 0 });
  const show = (key: string, group: ConfirmGroup, picked?: Picked) => {
    const companies = companiesOf(group);
    if (companies.length < 2) return;
    const current = companyOf(group, picked);
    setOffer({ key, companies, index: current ? companies.indexOf(current) : 0 });
    void dialog.current?.show();
  };
  const picker = (
    <CustomPicker
      ref={dialog}
      titleText="快递公司"
      bg={colors.price}
      itemSelectedColor={colors.price}
      list={offer.companies}
      labelOf={(company) => company.expressName}
      selectedIndex1={offer.index}
      onPickerConfirm={(company) =>
        company && pick(offer.key, { companyId: company.logisticsCompanyId })
      }
    />
  );
  return { show, picker };
}
