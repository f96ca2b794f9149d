/*
 * Draws a short screen title over an emblem and holds the side margin that the price screens
 * share.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';

/** From the screen's sides to the title and to what stands under it. */
export const margin = scaleSize(30);

/**
 * The emblem is positioned absolutely, so it takes no room and the title is centred in the box. It
 * comes first so that the title is painted over it.
 */
export const EmblemTitleView = ({ children }: { children: string }) => (
  <View style={styles.box}>
    <Image source={pictures.icon_fuhao} style={styles.emblem} />
    <Text role="heading" variant="header" bold style={styles.title}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(90),
    height: scaleSize(56),
    marginLeft: margin - scaleSize(5),
  },
  emblem: { position: 'absolute', width: scaleSize(66), height: scaleSize(50) },
  title: { fontSize: setSpText(20) },
});
