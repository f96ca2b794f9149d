/*
 * Draws one vehicle as a box of fixed height, with a picture, two lines of text and an optional
 * badge, and also the placeholder for a list without vehicles. Neither holds state. In the first
 * line the name may shrink while the note keeps its width at the right edge, so a long name is cut
 * before the note is.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { Text } from '@/core/look/Text';
import { accents, colors } from '@/core/look/theme';
import { boxes } from '@/widgets/freight/OrderBox';
import { Picture } from '@/widgets/kit/pictures/Picture';

type Props = {
  /**
   * Missing or empty, it leaves a plain square of the same size, so the text keeps its place.
   */
  img?: string;
  name: string;
  /** Beside the name. */
  plateNumber?: string;
  /** The second line. */
  carName: string;
  /** A badge at the right. */
  status?: string;
  /** A note at the end of the first line. */
  statusText?: string;
};

export function VehicleRow({ img, name, plateNumber, carName, status, statusText }: Props) {
  // The colour hangs on the exact words that `statusOf` in vehicleRules.ts returns for approved
  // vehicles. Other words, such as 审核中 or 审核失败, keep the disabled background, so new wording there
  // has to be repeated here.
  const approved = status === '启用中' || status === '未启用';
  return (
    <View style={[boxes.box, styles.row]}>
      {img ? <Picture uri={img} style={styles.picture} /> : <View style={styles.picture} />}
      <View style={styles.lines}>
        <View style={styles.first}>
          <Text variant="title" bold numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {!!plateNumber && (
            <Text variant="body" color="faint">
              {plateNumber}
            </Text>
          )}
          {!!statusText && (
            <Text variant="note" style={styles.note}>
              {statusText}
            </Text>
          )}
        </View>
        <Text variant="body" color="faint" numberOfLines={1}>
          {carName}
        </Text>
      </View>
      {!!status && (
        <View style={[styles.badge, approved && styles.approved]}>
          <Text variant="small" color="white">
            {status}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * The default stands in only for undefined, which is what `VehicleList` passes on when its own
 * `emptyText` is left out.
 */
export const VehicleEmptyView = ({ content = '还没有车辆，请添加车辆' }: { content?: string }) => (
  <View style={styles.empty}>
    <Image source={pictures.icon_quesheng_kong} style={styles.box} />
    <Text variant="body" color="faint">
      {content}
    </Text>
  </View>
);

const side = scaleSize(40);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10), height: scaleSize(64) },
  picture: { width: side, height: side, borderRadius: 6, backgroundColor: colors.page },
  lines: { flex: 1, gap: 2 },
  first: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  note: { marginLeft: 'auto', flexShrink: 0 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(62),
    height: scaleSize(24),
    borderRadius: 4,
    backgroundColor: colors.disabled,
  },
  approved: { backgroundColor: accents.freight.main },
  empty: { alignItems: 'center', gap: 10, marginTop: scaleSize(68) },
  box: { width: side, height: side },
});
