/*
 * Provides the bottom sheets for choosing goods and a courier, each with a hook that loads its
 * entries and opens it. A form calls `open` and renders `sheet`, which exists only while entries
 * are loaded. Chosen goods are kept by their hook, whereas the marked courier belongs to the
 * caller and comes back in through `marked`.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';

import type { Reply } from '@/api';
import type { ExpressCompany, ItemType } from '@/api/station/parcels';
import { useSubmit } from '@/core/input/useSubmit';
import { scaleSize } from '@/core/look/ScreenScale';
import { HttpClient } from '@/core/net/HttpClient';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { ChipGridPicker } from '@/widgets/kit/forms/ChipGridPicker';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';
import { GoodsInfoPanel, type GoodsInfo } from '@/widgets/sending/GoodsInfoPanel';
import { customerRed, stationBlue } from '../orders/look';
import type { Goods } from './sendOrder';

/** The customer's form, or one of the station's. */
type Source = 'ex' | 'ex_s';

type GoodsProps = {
  source: Source;
  types: readonly ItemType[];
  saved?: Partial<GoodsInfo>;
  brief?: boolean;
  onSave: (goods: Goods) => void;
  onClose: () => void;
};

export function GoodsSheet({ types, onSave, onClose, ...panel }: GoodsProps) {
  // Without an item type the sheet stays open and shows a message. Past that check `id` is
  // certain, which is what turns the panel's `GoodsInfo` into `Goods`.
  const save = ({ id, ...goods }: GoodsInfo) => {
    if (id === undefined) return ToastComponent.show('*为必填项', 'icon_tousu');
    onSave({ ...goods, id });
    onClose();
  };
  return (
    <BottomSheet title="物品信息" onClose={onClose}>
      <GoodsInfoPanel {...panel} datas={types} onClick={save} />
    </BottomSheet>
  );
}

type CourierChoice = {
  source: Source;
  marked?: ExpressCompany;
  onTap: (courier: ExpressCompany) => void;
  onSave?: (courier: ExpressCompany) => void;
};

type CourierProps = CourierChoice & { couriers: readonly ExpressCompany[]; onClose: () => void };

/**
 * Each tap is reported at once through `onTap`, and the mark moves only when the caller passes the
 * new `marked`. Saving needs a mark but no `onSave`: a form that takes the courier on tapping can
 * leave it out, and the button then just closes the sheet.
 */
export function CourierSheet({ source, couriers, marked, onTap, onSave, onClose }: CourierProps) {
  const color = source === 'ex' ? customerRed : stationBlue;
  const save = () => {
    if (!marked) return ToastComponent.show('请选择快递公司');
    onSave?.(marked);
    onClose();
  };
  return (
    <BottomSheet title="快递公司" onClose={onClose}>
      <ScrollView contentContainerStyle={styles.chips}>
        <ChipGridPicker
          dataArray={couriers.map((courier) => ({ ...courier, title: courier.expressName }))}
          index={couriers.findIndex(({ id }) => id === marked?.id)}
          color={color}
          changeSelect={onTap}
        />
      </ScrollView>
      <FootButton color={color} onPress={save}>
        保存
      </FootButton>
    </BottomSheet>
  );
}

/** Asks for a sheet's entries each time it is opened; without any it stays shut. */
function useEntries<Entry>(load: () => Promise<Reply<Entry[]>>, noneMessage?: string) {
  // Serves as both the list and the open flag. Closing clears it, so a sheet never reopens with
  // old entries.
  const [entries, setEntries] = useState<Entry[]>();
  const [open, loading] = useSubmit(async () => {
    Keyboard.dismiss();
    const { data } = await load();
    if (data?.length) setEntries(data);
    else if (noneMessage) ToastComponent.show(noneMessage);
  });
  return { entries, open, loading, close: () => setEntries(undefined) };
}

export function useGoodsSheet(source: Source) {
  // Lives outside the sheet, so the choice survives closing and is handed back as `saved` the next
  // time.
  const [chosen, setChosen] = useState<Goods>();
  const { entries, open, loading, close } = useEntries(() =>
    HttpClient.get('code/itemTypeList', {}),
  );
  const sheet = entries && (
    <GoodsSheet source={source} types={entries} saved={chosen} onSave={setChosen} onClose={close} />
  );
  return { chosen, open, loading, sheet };
}

export function useCourierSheet({
  load,
  ...choice
}: CourierChoice & { load: () => Promise<Reply<ExpressCompany[]>> }) {
  // An empty courier list is announced, while an empty list of item types leaves the goods sheet
  // shut without a word.
  const { entries, open, loading, close } = useEntries(load, '暂无快递');
  const sheet = entries && <CourierSheet {...choice} couriers={entries} onClose={close} />;
  return { open, loading, sheet };
}

const styles = StyleSheet.create({
  chips: { minHeight: scaleSize(140), padding: scaleSize(16), paddingTop: scaleSize(8) },
});
