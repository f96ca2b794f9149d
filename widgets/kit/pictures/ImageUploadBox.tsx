/*
 * Draws one picture with a caption below, or a pale ground with an optional icon while there is no
 * picture. A round camera button lies over either of them and calls `clickUpload`; the picture
 * itself doesn't react to taps. The component keeps no state, so a newly chosen picture appears
 * once the owner passes it in as `img`.
 */
import type { ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  TouchableOpacity,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { IconFont, type IconName } from '@/core/look/IconFont';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { pictureSource } from './pictureSource';

type Props = {
  /** A picture of the app by its name, an address, or a data URI. */
  img?: string;
  /** Drawn large while there is no picture. */
  icon?: IconName;
  /**
   * Goes to the picture and to the empty ground alike, so a size given here keeps the box from
   * changing when a picture arrives.
   */
  imgStyle?: StyleProp<ImageStyle>;
  /**
   * If false, the camera button isn't drawn and the box merely shows its picture.
   */
  editable?: boolean;
  clickUpload?: () => void;
  textStyle?: StyleProp<TextStyle>;
  /** The caption. */
  children?: ReactNode;
};

export function ImageUploadBox({
  img,
  icon,
  imgStyle,
  editable = true,
  clickUpload,
  textStyle,
  children,
}: Props) {
  // A caption that is plain text also names the button for screen readers; other children can't be
  // read out, so a fixed label takes their place.
  return (
    <View style={styles.column}>
      <View style={styles.centred}>
        {img ? (
          <Image source={pictureSource(img)} style={imgStyle} />
        ) : (
          <View style={[styles.centred, styles.empty, imgStyle as StyleProp<object>]}>
            {icon && <IconFont name={icon} size={scaleSize(100)} color="#D9D9D9" />}
          </View>
        )}
        {editable && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={typeof children === 'string' ? children : '上传图片'}
            activeOpacity={0.9}
            style={[styles.centred, styles.camera]}
            onPress={clickUpload}
          >
            <IconFont name="camera" size={scaleSize(16)} color={colors.textOnAccent} />
          </TouchableOpacity>
        )}
      </View>
      {!!children && <Text style={[styles.caption, textStyle]}>{children}</Text>}
    </View>
  );
}

/**
 * `camera` has no offsets of its own: the centring parent puts it in the middle. Its radius is
 * half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  empty: { borderRadius: 4, backgroundColor: '#F9F9F9', overflow: 'hidden' },
  camera: {
    position: 'absolute',
    width: scaleSize(46),
    height: scaleSize(46),
    borderRadius: scaleSize(23),
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  caption: { marginTop: 5, fontSize: type.note, color: colors.text, textAlign: 'center' },
});
