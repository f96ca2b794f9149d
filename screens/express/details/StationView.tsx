import { ImageBackground, StyleSheet, View } from 'react-native';

import type { ExpressOrderDetail } from '@/api/station/parcels';
import { pictures } from '@/core/look/pictures';
import { SCREEN_WIDTH, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space } from '@/core/look/theme';
import { GoodsPhotos, Lines, Parties } from './blocks';
import { stationBanner, stationLines } from './detailLines';

export function StationView({ order, sent }: { order: ExpressOrderDetail; sent: boolean }) {
  const { text, caption } = stationBanner(order, sent);
  const [orderLines, waybillLines] = stationLines(order, sent);
  return (
    <>
      <ImageBackground source={pictures.img_qujian} style={styles.banner}>
        <Text color="white" bold style={styles.status}>
          {text}
        </Text>
        <Text variant="body" color="white" style={styles.caption}>
          {caption}
        </Text>
      </ImageBackground>
      {sent && (
        <View style={styles.block}>
          <Parties order={order} />
        </View>
      )}
      <View style={[styles.block, sent && styles.apart]}>
        <Lines lines={orderLines} />
        <GoodsPhotos photos={order.expressOrderGoodsInfoDto?.goodsPictureUrlList} />
      </View>
      {waybillLines.length > 0 && (
        <View style={[styles.block, styles.apart]}>
          <Lines lines={waybillLines} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  banner: { justifyContent: 'center', width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 130) / 375 },
  status: { marginLeft: scaleSize(28), fontSize: setSpText(28) },
  caption: { marginLeft: scaleSize(28), marginTop: 4 },
  block: { gap: space.edge, padding: scaleSize(16) },
  apart: { borderTopWidth: space.gap, borderColor: colors.page },
});
