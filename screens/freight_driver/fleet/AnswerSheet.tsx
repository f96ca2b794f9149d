import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { FleetRequest } from '@/api/delivery/fleets';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { BottomSheet } from '@/widgets/kit/overlays/BottomSheet';
import { Picture } from '@/widgets/kit/pictures/Picture';
import type { FleetSide } from './fleetSides';

type Props = {
  side: FleetSide;
  request: FleetRequest;
  onAnswer: (confirms: boolean) => void;
  onClose: () => void;
};

export function AnswerSheet({ side, request, onAnswer, onClose }: Props) {
  const rows = [
    [side.sheet.nameLabel, request.userName],
    ['联系方式', request.phoneNumber],
    [side.sheet.plateLabel, request.licensePlateNumber],
  ];
  return (
    <BottomSheet onClose={onClose}>
      <View style={styles.row}>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={() => onAnswer(false)}>
          <Text variant="large" color="soft">
            拒绝
          </Text>
        </TouchableOpacity>
        <Text variant="large" bold>
          {side.sheet.title}
        </Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={() => onAnswer(true)}>
          <Text variant="large" color="link">
            确认
          </Text>
        </TouchableOpacity>
      </View>
      <Picture uri={side.row(request).img} style={styles.picture} />
      <View style={styles.facts}>
        {rows.map(([label, value]) => (
          <View key={label} style={styles.row}>
            <Text variant="label">{label}</Text>
            <Text variant="label" color="faint">
              {value}
            </Text>
          </View>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(44),
    paddingHorizontal: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  picture: {
    alignSelf: 'center',
    width: scaleSize(80),
    height: scaleSize(80),
    marginTop: scaleSize(20),
    marginBottom: scaleSize(12),
    borderRadius: 8,
    backgroundColor: colors.page,
  },
  facts: { marginHorizontal: space.edge, marginBottom: scaleSize(20) },
});
