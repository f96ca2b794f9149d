/*
 * Shows the service station of a house with its picture, its name and a button that calls it. It
 * takes a listed house rather than a full record, so the page of a leaser's viewing or booking can
 * use it too.
 */
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import type { ListedHouse } from '@/api/renting/houses';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, space, tint } from '@/core/look/theme';
import { callPhone } from '@/platform/callPhone';
import { pictureSource } from '@/widgets/kit/pictures/pictureSource';
import { Block } from '../house/Block';

export function StationBlock({ house }: { house: ListedHouse }) {
  const { serviceStationPicture, serviceStationName, contactPhone } = house;
  // The picture falls back with || and not ??, so an empty string also gives the logo. The phone
  // button is drawn even without a number, and pressing it then does nothing.
  return (
    <Block title="房源服务站">
      <View style={styles.row}>
        <Image source={pictureSource(serviceStationPicture || 'icon_logo')} style={styles.photo} />
        <View style={styles.words}>
          <Text variant="label" bold numberOfLines={1}>
            {serviceStationName}
          </Text>
          <Text variant="note">联系服务站获取更多房源信息</Text>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="致电服务站"
          style={styles.phone}
          onPress={() => contactPhone && callPhone(contactPhone)}
        >
          <IconFont name="dianhua" size={scaleSize(17)} color={accents.renting.main} />
        </TouchableOpacity>
      </View>
    </Block>
  );
}

/**
 * Used for width and height and halved for the radius, which keeps the button round: 38 wide means
 * a radius of 19.
 */
const disc = scaleSize(38);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.edge },
  photo: { width: scaleSize(48), height: scaleSize(48), borderRadius: 6 },
  words: { flex: 1, gap: scaleSize(6) },
  phone: {
    alignItems: 'center',
    justifyContent: 'center',
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    backgroundColor: tint(accents.renting.main),
  },
});
