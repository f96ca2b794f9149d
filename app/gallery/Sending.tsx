/*
 * Shows one sample address on three cards, and two chip grids below them. The second grid chooses
 * a goods panel, which opens in a bottom sheet or, for the errand source, takes the whole screen.
 * What a panel saves is kept in state and handed to the next panel that opens.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { accents, colors, space } from '@/core/look/theme';
import { ChipGridPicker } from '@/widgets/kit/forms/ChipGridPicker';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { GoodsInfoPanel, type GoodsInfo } from '@/widgets/sending/GoodsInfoPanel';
import { SenderReceiverCard } from '@/widgets/sending/SenderReceiverCard';

const item = {
  contactUser: '林小雨',
  contactPhone: '13800000001',
  provinceName: '浙江省',
  cityName: '杭州市',
  areaName: '西湖区',
  townName: '翠苑街道',
  detailAddress: '翠苑一区18幢2单元301室',
};

/**
 * The text serves as both id and label, so the texts must differ from one another.
 */
const itemTypes = ['文件', '数码产品', '日用品', '服饰', '食品', '其他'].map((codeValue) => ({
  id: codeValue,
  codeValue,
}));

/**
 * as const keeps each source as a literal type instead of string, so the entries can be spread
 * into the panel's props under type checking.
 */
const panels = [
  { title: '寄件', source: 'ex' },
  { title: '代发', source: 'ex_s' },
  { title: '代收', source: 'ex_s', brief: true },
  { title: '跑腿', source: 'er' },
] as const;

export default function Sending() {
  const [chosen, setChosen] = useState<number>();
  const [panel, setPanel] = useState<(typeof panels)[number]>();
  // Shared by the four panels: goods saved under 寄件 are also passed to 代收.
  const [goods, setGoods] = useState<GoodsInfo>();
  const save = (saved: GoodsInfo) => {
    setGoods(saved);
    setPanel(undefined);
  };
  const shown = panel && (
    <GoodsInfoPanel {...panel} datas={itemTypes} saved={goods} onClick={save} />
  );
  // Leaves out the cards and the sheet. It stands below the useState calls, so the order of hooks
  // is the same on both ways out.
  if (panel?.source === 'er') return shown;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SenderReceiverCard source="ex" item={item} />
      <SenderReceiverCard source="f" item2={item} />
      <SenderReceiverCard source="er" item={item} />
      <View style={styles.chips}>
        <ChipGridPicker
          filled
          dataArray={itemTypes}
          index={chosen}
          changeSelect={(_, at) => setChosen(at)}
        />
        <ChipGridPicker color={accents.errand.main} dataArray={panels} changeSelect={setPanel} />
      </View>
      {panel && (
        <BottomSheet title="物品信息" onClose={() => setPanel(undefined)}>
          {shown}
        </BottomSheet>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.gap, paddingVertical: space.gap },
  chips: { gap: 20, padding: space.edge, backgroundColor: colors.surface },
});
