import { StyleSheet } from 'react-native';

import { SCREEN_WIDTH } from '@/core/look/ScreenScale';
import { space } from '@/core/look/theme';
import { Thumbnails } from '@/widgets/kit/pictures/Thumbnails';

/** Four to a row of an `OrderBox`. */
export const BoxPictures = ({ pictures }: { pictures?: readonly string[] }) => (
  <Thumbnails pictures={pictures} side={side} style={styles.row} />
);

const side = Math.floor((SCREEN_WIDTH - 7 * space.edge) / 4);

const styles = StyleSheet.create({
  row: { gap: space.edge, paddingBottom: space.edge },
});
