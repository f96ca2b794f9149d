import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { DataOf } from '@/api';
import { toggled } from '@/core/input/toggled';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { PillButton } from '@/widgets/kit/buttons/PillButton';
import { stationBlue } from '../orders/look';
import { noFilter, showsToday, type DeskView, type Filter } from './deskQuery';

type Props = {
  conditions: DataOf<'station/express/searchCondition'>;
  view: DeskView;
  /** Every change counts at once. */
  change: (filter: Filter) => void;
  close: () => void;
};

export function DeskFilter({ conditions, view, change, close }: Props) {
  const { itemTypeList = [], expressInfoDetailDtoList = [] } = conditions;
  const { filter } = view;
  const idChip = (set: 'itemTypeIdSet' | 'expressIdSet', id: string, label: string) => ({
    label,
    marked: filter[set].includes(id),
    press: () => change({ ...filter, [set]: toggled(filter[set], id) }),
  });
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.fill}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text variant="large" bold style={styles.heading}>
          筛选条件
        </Text>
        <Section
          title="品类"
          folds
          chips={itemTypeList.map(({ id, codeValue }) => idChip('itemTypeIdSet', id, codeValue))}
        />
        {!showsToday(view) && (
          <Section
            title={view.kind === 0 ? '存放日期' : '新增日期'}
            chips={[3, 7, 14, 30].map((days) => ({
              label: `${days}天内`,
              marked: filter.days === days,
              press: () => change({ ...filter, days }),
            }))}
          />
        )}
        <Section
          title="物流公司"
          folds
          chips={expressInfoDetailDtoList.map(({ id, expressName }) =>
            idChip('expressIdSet', id, expressName),
          )}
        />
      </ScrollView>
      <View style={styles.buttons}>
        <PillButton style={styles.button} onPress={() => change(noFilter)}>
          重置
        </PillButton>
        <PillButton look="filled" color={stationBlue} style={styles.button} onPress={close}>
          确定
        </PillButton>
      </View>
    </SafeAreaView>
  );
}

type Chip = { label: string; marked: boolean; press: () => void };

function Section({ title, chips, folds }: { title: string; chips: Chip[]; folds?: boolean }) {
  const [folded, setFolded] = useState(false);
  return (
    <>
      <TouchableOpacity
        accessibilityRole={folds ? 'button' : 'header'}
        disabled={!folds}
        style={[styles.heading, styles.title]}
        onPress={() => setFolded(!folded)}
      >
        <Text variant="label">{title}</Text>
        {folds && (
          <IconFont name={folded ? 'down' : 'up'} size={scaleSize(11)} color={colors.textFaint} />
        )}
      </TouchableOpacity>
      {!folded && (
        <View style={styles.grid}>
          {chips.map(({ label, marked, press }) => (
            <View key={label} style={styles.cell}>
              <TouchableOpacity
                accessibilityRole="checkbox"
                aria-checked={marked}
                activeOpacity={0.8}
                style={[styles.chip, marked && styles.marked]}
                onPress={press}
              >
                <Text variant="small" color={marked ? 'white' : 'text'} numberOfLines={1}>
                  {label}
                </Text>
              </TouchableOpacity>
            </View>
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { padding: space.gap },
  heading: { paddingHorizontal: 5, paddingTop: scaleSize(14), paddingBottom: scaleSize(6) },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '33.33%', padding: 5 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(30),
    borderRadius: 4,
    backgroundColor: colors.page,
  },
  marked: { backgroundColor: stationBlue },
  buttons: { flexDirection: 'row', gap: space.gap, padding: scaleSize(15) },
  button: { flex: 1, height: scaleSize(38) },
});
