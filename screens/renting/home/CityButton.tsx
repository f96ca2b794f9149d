import { StyleSheet, TouchableOpacity } from 'react-native';

import { clip } from '@/core/format/clip';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors } from '@/core/look/theme';
import { useNav } from '@/core/navigation/useNav';
import { readLocation } from '@/core/storage/locationRecords';
import type { Centre } from './centre';

const unknown = '定位';

export const placeHint = '请输入小区名称、区域';

export type CityProps = {
  centre?: Centre;
  /** Where the phone is, for when no record says so. */
  located?: Centre;
  refresh: () => void;
};

export function CityButton({ centre, located, refresh }: CityProps) {
  const { open } = useNav();
  const choose = async () => {
    const last = await readLocation('adcode');
    open('ChoiceCity', {
      source: 'rentHouse',
      locationCity: last?.locationCity ?? located?.cityName ?? unknown,
      locationProvince: last?.locationProvince ?? located?.provinceName ?? unknown,
      refresh,
    });
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="选择城市"
      hitSlop={8}
      style={styles.button}
      onPress={() => choose()}
    >
      <Text variant="body">{clip(centre?.cityName ?? unknown, 2)}</Text>
      <IconFont name="down" size={scaleSize(9)} color={colors.textFaint} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: scaleSize(12) },
});
