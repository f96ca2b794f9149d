/*
 * Lays out the photos of a form as square tiles in wrapping rows, with an add tile at one end
 * while there is room for more. The list belongs to the owner: taps on the add tile and the delete
 * marks are passed on as calls, and the tiles change when new `pictures` come in. `waiting` and
 * `failed` run parallel to `pictures`, by index, and decide what covers a photo. The one thing
 * kept here is which photo is open in the viewer.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import {
  ActivityIndicator,
  Image,
  Pressable,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useNotedChange } from '@/core/input/taps';
import { IconFont } from '@/core/look/IconFont';
import { scaleSize, SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, space, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { PictureViewer } from './PictureViewer';

type Props = {
  /** Addresses or data URIs. */
  pictures: readonly string[];
  /** With this many the add tile goes. */
  most: number;
  onAdd: () => void;
  /**
   * Gets the place in `pictures`; the tile stays until the owner passes a list without it.
   */
  onDelete: (index: number) => void;
  /** Without it a tap shows the picture large. */
  onPress?: (index: number) => void;
  /** Under the plus sign. */
  addText?: string;
  addTile?: 'first' | 'last';
  /** Of a tile; by default `columns` of them fill `width`. */
  size?: number;
  /**
   * By default as many as `most`, but no more than five.
   */
  columns?: number;
  width?: number;
  /** Of the delete marks. */
  color?: string;
  /** Whether each picture is still on its way to or from the server. */
  waiting?: readonly boolean[];
  /** Whether each one's upload has failed: a tap on such a picture calls `onRetry`. */
  failed?: readonly boolean[];
  /**
   * Goes before `onPress` and the viewer; if it is missing, a tap on a failed picture does
   * nothing.
   */
  onRetry?: (index: number) => void;
  /** Drawn over a picture, such as a badge. */
  over?: (index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

const pageWidth = SCREEN_WIDTH - 2 * space.edge;
/**
 * Used both to work out the side of a tile and as the gap of the row; the two must agree, or the
 * tiles no longer fit.
 */
const gap = scaleSize(8);

/** The photos of a form, each with a mark that deletes it, and a tile that adds more. */
export function PhotoTiles({
  pictures,
  most,
  onAdd,
  onDelete,
  onPress,
  addText,
  addTile = 'last',
  columns,
  width = pageWidth,
  size,
  color = colors.price,
  waiting,
  failed,
  onRetry,
  over,
  style,
}: Props) {
  // The place of the photo in the viewer, undefined while it is closed. Since 0 is the first
  // photo, test it against undefined and not for truth.
  const [viewed, setViewed] = useState<number>();
  useNotedChange(pictures.length);
  const inRow = columns ?? Math.min(most, 5);
  // Rounded down, because a row even slightly too wide would wrap its last tile. With a width of
  // 343, a gap of 8 and five in a row, (343 - 32) / 5 = 62.2 becomes 62, and the row takes 342.
  const side = size ?? Math.floor((width - gap * (inRow - 1)) / inRow);
  const square = { width: side, height: side };
  // False once the list is full, which React draws as nothing.
  const add = pictures.length < most && (
    <DebouncedTouchable accessibilityLabel="添加图片" style={[styles.add, square]} Click={onAdd}>
      <View style={styles.plus}>
        <View style={[styles.stroke, styles.across]} />
        <View style={[styles.stroke, styles.down]} />
      </View>
      {addText !== '' && <Text style={styles.addText}>{addText ?? `最多${most}张`}</Text>}
    </DebouncedTouchable>
  );
  // Tiles are keyed by place, so the same address may occur twice. The delete mark is a sibling of
  // the picture's `Pressable` and not its child, so a tap on it doesn't also open the picture.
  return (
    <View style={[styles.tiles, style]}>
      {addTile === 'first' && add}
      {pictures.map((uri, index) => (
        <View key={index} style={square}>
          <Pressable
            accessibilityRole="imagebutton"
            accessibilityLabel={`图片${index + 1}`}
            aria-busy={waiting?.[index]}
            style={styles.picture}
            onPress={() => (failed?.[index] ? onRetry : (onPress ?? setViewed))?.(index)}
          >
            <Image source={{ uri }} style={square} />
            {waiting?.[index] && <ActivityIndicator color="#fff" style={styles.waiting} />}
            {failed?.[index] && (
              <View style={[styles.waiting, styles.failed]}>
                <Text variant="note" color="white">
                  上传失败
                </Text>
              </View>
            )}
            {over?.(index)}
          </Pressable>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`删除图片${index + 1}`}
            style={styles.delete}
            onPress={() => onDelete(index)}
          >
            <View style={styles.markGround} />
            <IconFont name="icon_shantu" size={mark} color={color} />
          </TouchableOpacity>
        </View>
      ))}
      {addTile === 'last' && add}
      {viewed !== undefined && (
        <PictureViewer pictures={pictures} first={viewed} close={() => setViewed(undefined)} />
      )}
    </View>
  );
}

/**
 * This and `plus` must stand above `styles`, which reads them as the module loads.
 */
const mark = scaleSize(16);
const plus = scaleSize(18);

/**
 * `markGround` is 0.7 of the mark wide and set in by 0.15 on two sides, which centres it behind
 * the icon: for a mark of 16, 11.2 wide and 2.4 in. The padding of `delete` widens the touch area
 * towards the tile's middle and leaves the icon in the corner.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap },
  picture: { borderRadius: 4, backgroundColor: colors.page, overflow: 'hidden' },
  waiting: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.3)' },
  failed: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.backdrop },
  delete: { position: 'absolute', top: 0, right: 0, paddingLeft: 10, paddingBottom: 10 },
  markGround: {
    position: 'absolute',
    top: mark * 0.15,
    right: mark * 0.15,
    width: mark * 0.7,
    height: mark * 0.7,
    borderRadius: mark,
    backgroundColor: colors.surface,
  },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#ccc',
    borderRadius: 4,
    backgroundColor: '#fafafa',
  },
  plus: { alignItems: 'center', justifyContent: 'center', width: plus, height: plus },
  stroke: { position: 'absolute', borderRadius: 1, backgroundColor: '#b5b5b5' },
  across: { width: plus, height: 1.5 },
  down: { width: 1.5, height: plus },
  addText: { marginTop: 5, fontSize: type.tiny, color: colors.textFaint },
});
