/*
 * Draws the blocks from which the landlord's, leaser's and station's pages are put together, each
 * fed by the same house record. They send no requests; the one piece of state is which photo is
 * open in full size. Optional chaining guards the nested lists and objects, so a record without
 * them still renders.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import type { HouseRecord } from '@/api/renting/houses';
import { hairline, scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import { callPhone } from '@/platform/callPhone';
import { Carousel } from '@/widgets/kit/pictures/Carousel';
import { PictureViewer } from '@/widgets/kit/pictures/PictureViewer';
import { Block, Fact, FactPair } from '../house/Block';
import { layoutOf, titleOf } from '../house/houseFacts';

type Props = { house: HouseRecord };

/**
 * Keeps the proportion 375 by 290: a screen 375 wide gives a height of 290, one 750 wide gives
 * 580.
 */
const photoSize = { width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 290) / 375 };

export function Photos({ house }: Props) {
  // Index of the photo opened in the viewer, undefined while it is closed. Compare it with
  // undefined and not by truthiness, because 0 is the first photo.
  const [viewed, setViewed] = useState<number>();
  const photos = house.housePictureVoList?.map(({ resourcesUrl }) => resourcesUrl) ?? [];
  // The carousel gets its interval of 4000 only while the viewer is closed. The viewer takes the
  // same photos array, so the index of the pressed page also fits there.
  return (
    <View style={styles.photos}>
      <Carousel
        {...photoSize}
        numbered
        interval={viewed === undefined ? 4000 : undefined}
        pages={photos.map((uri, index) => (
          <Pressable
            key={index}
            accessibilityLabel={`房源图片${index + 1}`}
            onPress={() => setViewed(index)}
          >
            <Image source={{ uri }} style={photoSize} />
          </Pressable>
        ))}
      />
      {viewed !== undefined && (
        <PictureViewer pictures={photos} first={viewed} close={() => setViewed(undefined)} />
      )}
    </View>
  );
}

export function Summary({ house }: Props) {
  const figures = [
    ['租金', `${house.houseRent}元/月`],
    ['户型', layoutOf(house)],
    ['面积', `${house.houseArea}㎡`],
  ];
  // In the heading, rentType 0 reads 不限 and 1 reads 整租; a value outside the array, such as 2,
  // falls back to 合租.
  return (
    <Block>
      <Text variant="header" bold>
        {['不限', '整租'][house.rentType] ?? '合租'} | {titleOf(house)}
      </Text>
      <View style={styles.figures}>
        {figures.map(([label, figure]) => (
          <View key={label} style={styles.figure}>
            <Text variant="large" color="price" bold>
              {figure}
            </Text>
            <Text variant="note">{label}</Text>
          </View>
        ))}
      </View>
      <FactPair>
        <Fact label="装修" value={house.decoTypeName} />
        <Fact label="付款" value={house.payTypeName} />
      </FactPair>
      <FactPair>
        <Fact label="楼层" value={`${house.houseFloor}楼`} />
        <Fact label="小区" value={house.housePosition} />
      </FactPair>
    </Block>
  );
}

/** What the station needs to check a listing. */
export function Owner({ house }: Props) {
  const { houseAddressInfoVo: at, houseManageInfoDto: owner } = house;
  // join writes undefined and null parts as nothing, so a missing town just drops out, and a house
  // with no address info at all gives an empty text.
  const address = [at?.provinceName, at?.cityName, at?.areaName, at?.townName, at?.detailAddress];
  // The phone fact gets a press handler only when there is an owner to call; the closure can then
  // read landlordPhone without a further check.
  return (
    <Block>
      <Fact label="房号" value={house.houseAddress} />
      <Fact label="地址" value={address.join('')} />
      <Fact label="房主" value={owner?.landlordName} />
      <Fact
        label="电话"
        value={owner?.landlordPhone}
        color={accents.errand.main}
        onPress={owner && (() => callPhone(owner.landlordPhone))}
      />
    </Block>
  );
}

/**
 * Each facility is 20% wide, so five fill a row and the sixth wraps. With no facilities the grid
 * is empty and the landlord's comment still follows.
 */
export function Facilities({ house }: Props) {
  return (
    <Block title="房源设施">
      <View style={styles.grid}>
        {house.houseDeviceInfoDtos?.map(({ deviceId, deviceName, devicePictureUrl }) => (
          <View key={deviceId} style={styles.facility}>
            <Image source={{ uri: devicePictureUrl }} style={styles.icon} />
            <Text variant="small">{deviceName}</Text>
          </View>
        ))}
      </View>
      <Text variant="body" color="soft" style={styles.comment}>
        {house.houseComment}
      </Text>
    </Block>
  );
}

/**
 * photos repeats the size of a single picture, so the grey ground keeps the place of a photo that
 * has not loaded yet.
 */
const styles = StyleSheet.create({
  photos: { ...photoSize, backgroundColor: colors.line },
  figures: {
    flexDirection: 'row',
    paddingTop: scaleSize(4),
    paddingBottom: scaleSize(14),
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  figure: { flex: 1, gap: scaleSize(4) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(14) },
  facility: { alignItems: 'center', gap: scaleSize(4), width: '20%' },
  icon: { width: scaleSize(28), height: scaleSize(28) },
  comment: { lineHeight: scaleSize(21) },
});
