/*
 * Holds one party of a walk-in order and draws the form block that edits it. Text and region edits
 * go through `change`, which stores them and starts a position lookup as soon as the place is
 * touched. When the order is saved, `sentAddress` waits for the latest lookup and joins its
 * position with the entered fields. The block keeps no form data itself, only whether the region
 * dialog is open.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import type { SentAddress } from '@/api/station/parcels';
import { nameInput, phoneInput } from '@/core/input/inputRules';
import { HttpClient } from '@/core/net/HttpClient';
import type { Position } from '@/core/position';
import { RegionPickerDialog } from '@/widgets/kit/pickers/region/RegionPickerDialog';
import { noRegion, regionToServer } from '@/widgets/kit/pickers/region/regions';
import { ChoiceRow, FormBlock, InputRow } from './FormBlock';
import type { Party } from './formRules';

/**
 * Without both a region and an address nothing is asked, so filling in the first of the two costs
 * no request. A missing or zero coordinate counts as not found.
 */
async function locate({ region, address }: Party): Promise<Position | undefined> {
  if (!region.site || !address) return undefined;
  const { data } = await HttpClient.get('map/addressLocation', {
    exactAddress: region.site + address,
  });
  const { latitude, longitude } = data ?? {};
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** The sender or the receiver of a walk-in customer's parcel. */
export function useParty() {
  const [party, setParty] = useState<Party>({ name: '', phone: '', region: noRegion, address: '' });
  // Only the lookup of the present place is kept, so no other place's position can be sent.
  const lookup = useRef<Promise<Position | undefined>>(undefined);
  return {
    party,
    change(fields: Partial<Party>) {
      // Merged outside `setParty`, because `locate` needs the new place at once and `party` still
      // holds the old one until the next render.
      const changed = { ...party, ...fields };
      setParty(changed);
      // A name or phone edit leaves the lookup alone, since the position depends only on the
      // place.
      if ('region' in fields || 'address' in fields) lookup.current = locate(changed);
    },
    /** Waits for a lookup under way; nothing where the place wasn't found. */
    async sentAddress(): Promise<SentAddress | undefined> {
      const position = await lookup.current;
      return (
        position && {
          ...regionToServer(party.region),
          ...position,
          contactUser: party.name,
          contactPhone: party.phone,
          detailAddress: party.address.trim(),
        }
      );
    },
  };
}

/**
 * Indexed by `isReceiveOrSend`, so the order is fixed: 0 is the receiver, 1 the sender.
 */
const sides = [
  {
    title: '收件人',
    name: '请输入收货人姓名',
    phone: '请输入收货人电话号码',
    region: '请选择收货地区',
    address: '请输入收货详细地址',
  },
  {
    title: '发件人',
    name: '请输入发货人姓名',
    phone: '请输入发货人电话号码',
    region: '请选择发货地区',
    address: '请输入发货详细地址',
  },
] as const;

type Props = { isReceiveOrSend: 0 | 1; party: Party; change: (fields: Partial<Party>) => void };

export function PartyBlock({ isReceiveOrSend, party, change }: Props) {
  const prompts = sides[isReceiveOrSend];
  const [picking, setPicking] = useState(false);
  const field = (name: 'name' | 'phone' | 'address') => ({
    placeholder: prompts[name],
    text: party[name],
    onChangeText: (text: string) => change({ [name]: text }),
  });
  const pick = () => {
    Keyboard.dismiss();
    setPicking(true);
  };
  return (
    <>
      <FormBlock title={prompts.title}>
        <InputRow title="姓名" rule={nameInput} maxLength={20} {...field('name')} />
        <InputRow
          title="电话"
          keyboardType="numeric"
          rule={phoneInput}
          maxLength={11}
          {...field('phone')}
        />
        <ChoiceRow
          title="所在地区"
          prompt={prompts.region}
          value={party.region.site}
          onPress={pick}
        />
        <InputRow title="详细地址" maxLength={100} {...field('address')} />
      </FormBlock>
      {picking && (
        <RegionPickerDialog
          title=""
          isReceiveOrSend={isReceiveOrSend}
          data={party.region}
          ClickExit={() => setPicking(false)}
          callBack={(region) => {
            setPicking(false);
            // Goes through `change` like the text fields, so a picked region starts a new lookup
            // too.
            change({ region });
          }}
        />
      )}
    </>
  );
}
