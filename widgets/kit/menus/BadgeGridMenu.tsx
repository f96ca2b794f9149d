import {
  Image,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { IconFont } from '@/core/look/IconFont';
import { SCREEN_WIDTH, scaleSize, setSpText } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { pictureSource } from '@/widgets/kit/pictures/pictureSource';

/** The first field that is there counts, of the picture and of the label. */
type BadgeEntry = {
  img?: string;
  privilegePicture?: string;
  categoryIcon?: string;
  roleAvatarUrl?: string;
  title?: string;
  name?: string;
  privilegeName?: string;
  roleLinkName?: string;
  categoryName?: string;
  num?: number;
};

type Props<Entry> = {
  dataArray: readonly Entry[];
  /** Entries in a row. */
  num: number;
  width?: number;
  click: (entry: Entry) => void;
  iconStyle?: StyleProp<ImageStyle>;
  innerViewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const pictureOf = (entry: BadgeEntry) =>
  entry.img || entry.privilegePicture || entry.categoryIcon || entry.roleAvatarUrl;

const labelOf = (entry: BadgeEntry) =>
  entry.title || entry.name || entry.privilegeName || entry.roleLinkName || entry.categoryName;

const wholeWidth = SCREEN_WIDTH - 24;

/** Entries as round pictures over labels, each with a count if it has one. */
export function BadgeGridMenu<Entry extends BadgeEntry>({
  dataArray,
  num,
  width = wholeWidth,
  click,
  iconStyle,
  innerViewStyle,
  textStyle,
}: Props<Entry>) {
  return (
    <View style={[styles.grid, { width }]}>
      {dataArray.map((entry, index) => (
        <DebouncedTouchable
          key={index}
          style={[styles.cell, { width: width / num }, innerViewStyle]}
          Click={() => click(entry)}
        >
          <View>
            <Image source={pictureSource(pictureOf(entry))} style={[styles.icon, iconStyle]} />
            {entry.num !== undefined && entry.num > 0 && <Badge count={entry.num} />}
          </View>
          <Text numberOfLines={1} style={[styles.label, textStyle]}>
            {labelOf(entry)}
          </Text>
        </DebouncedTouchable>
      ))}
    </View>
  );
}

function Badge({ count }: { count: number }) {
  return (
    <View style={styles.badge}>
      <IconFont name="icon_fw_xiaoxi" size={scaleSize(10)} color="#FE5A56" />
      <Text style={styles.count}>{count > 99 ? '•••' : ` ${count}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { alignItems: 'center', marginTop: scaleSize(15) },
  icon: { width: scaleSize(40), height: scaleSize(40), borderRadius: scaleSize(20) },
  label: { marginTop: scaleSize(5), fontSize: type.small, color: colors.textSoft },
  badge: {
    position: 'absolute',
    top: scaleSize(-2),
    right: scaleSize(-6),
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { position: 'absolute', fontSize: setSpText(7), color: '#fff' },
});
