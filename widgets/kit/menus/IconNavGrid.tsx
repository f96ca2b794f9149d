import {
  Image,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { SCREEN_WIDTH, scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors, type } from '@/core/look/theme';
import { DebouncedTouchable } from '@/widgets/kit/buttons/DebouncedTouchable';
import { Picture } from '@/widgets/kit/pictures/Picture';
import { pictureSource } from '@/widgets/kit/pictures/pictureSource';

export type IconNavEntry = {
  /** One of our pictures' names, or an address. */
  img?: string;
  categoryIcon?: string;
  title?: string;
  categoryName?: string;
  /** A dot when it is 0. */
  unreadMessages?: number | string;
  /** A small dot when it is 0. */
  isPendingInvite?: number | string;
};

type Props<Entry> = {
  dataArray: readonly Entry[];
  click: (entry: Entry, index: number) => void;
  /** These two replace the grid's own styles. */
  navBarInner?: StyleProp<ViewStyle>;
  innerViewStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const shortened = (name = '') => (name.length > 4 ? `${name.slice(0, 3)}...` : name);

/** Entries as pictures over labels, five in a row. */
export function IconNavGrid<Entry extends IconNavEntry>({
  dataArray,
  click,
  navBarInner = styles.block,
  innerViewStyle = styles.cell,
  iconStyle,
  textStyle,
}: Props<Entry>) {
  return (
    <View style={navBarInner}>
      {dataArray.map((entry, index) => (
        <DebouncedTouchable key={index} style={innerViewStyle} Click={() => click(entry, index)}>
          <View>
            <EntryPicture name={entry.img || entry.categoryIcon} style={[styles.icon, iconStyle]} />
            {entry.unreadMessages === 0 && <View testID="unread" style={styles.unread} />}
            {String(entry.isPendingInvite) === '0' && (
              <View testID="invite" style={styles.invite} />
            )}
          </View>
          <Text numberOfLines={1} style={[styles.label, textStyle]}>
            {entry.title || shortened(entry.categoryName)}
          </Text>
        </DebouncedTouchable>
      ))}
    </View>
  );
}

function EntryPicture({ name, style }: { name?: string; style: StyleProp<ImageStyle> }) {
  const source = pictureSource(name);
  return typeof source === 'object' && 'uri' in source && source.uri ? (
    <Picture uri={source.uri} style={style} />
  ) : (
    <Image source={source} style={style} />
  );
}

const dot = { position: 'absolute', backgroundColor: accents.station.main } as const;

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    width: SCREEN_WIDTH - 24,
    paddingHorizontal: 8,
    paddingBottom: scaleSize(14),
    backgroundColor: colors.surface,
  },
  cell: { width: '20%', alignItems: 'center', marginTop: scaleSize(17) },
  icon: { width: scaleSize(40), height: scaleSize(40) },
  unread: { ...dot, top: 1.5, right: 1.5, width: 6, height: 6, borderRadius: 3 },
  invite: { ...dot, top: 0, right: 0, width: 4, height: 4, borderRadius: 2 },
  label: { marginTop: scaleSize(6), fontSize: type.note, color: colors.text },
});
