/*
 * Shows the stations given by the opener as a radio list and stores the marked one. A tap on a row
 * moves a mark in local state and nothing more. Saving writes the record, closes the page and then
 * calls the opener's `refresh`, so leaving by the back button changes nothing.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { fullAddress } from '@/core/format/fullAddress';
import { hairline, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { saveAddressRecord, stationChoice } from '@/core/storage/addressRecords';
import { FootButton } from '@/widgets/kit/buttons/FootButton';
import { RoundMark } from '@/widgets/kit/forms/RoundMark';
import { Screen } from '@/widgets/kit/page/Screen';
import { PlaceholderImage } from '@/widgets/kit/pictures/PlaceholderImage';
import { businessColor } from './sources';

/** One of the stations that the opener has fetched; only "保存" makes it count. */
export default function NearbyStorePage({ params, back }: ScreenProps<'NearbyStorePage'>) {
  // Two positions are in play: `index` is the row of the address in the book, `stationIndex` the
  // station within `data`.
  const { data, index, stationIndex = 0, refresh } = params;
  const color = businessColor(params.source);
  // A position that `data` lacks falls back to the first station: 5 in a list of three marks row
  // 0.
  const [marked, setMarked] = useState(data[stationIndex] ? stationIndex : 0);

  const save = async () => {
    // Awaited before leaving, so a `refresh` that reads the record finds the new choice. The whole
    // list is stored with the mark, not just the one station.
    await saveAddressRecord('selectStationData', stationChoice(data, marked, index));
    back();
    refresh?.();
  };

  return (
    <Screen
      scroll
      background={colors.surface}
      foot={
        <FootButton color={color} onPress={save}>
          保存
        </FootButton>
      }
    >
      {data.map(
        (
          { id, shopPhotosUrl, serviceStationName, distance, areaName, townName, detailAddress },
          at,
        ) => (
          <TouchableOpacity
            key={id}
            accessibilityRole="radio"
            aria-checked={at === marked}
            activeOpacity={0.8}
            style={styles.row}
            onPress={() => setMarked(at)}
          >
            <PlaceholderImage source={shopPhotosUrl} style={styles.photo} />
            <View style={styles.texts}>
              <Text variant="label" bold numberOfLines={1}>
                {serviceStationName}
              </Text>
              <Text variant="small" color="faint" numberOfLines={2}>
                {fullAddress({ areaName, townName, detailAddress })}
              </Text>
            </View>
            <Text variant="body" bold>
              {distance}
            </Text>
            <RoundMark on={at === marked} color={color} />
          </TouchableOpacity>
        ),
      )}
    </Screen>
  );
}

/**
 * `texts` takes the width that is left over, so a long name is cut to one line instead of pushing
 * the distance and the mark off the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.gap,
    marginHorizontal: scaleSize(16),
    paddingVertical: space.edge,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  photo: { width: scaleSize(56), height: scaleSize(56), borderRadius: 6 },
  texts: { flex: 1, gap: scaleSize(4) },
});
