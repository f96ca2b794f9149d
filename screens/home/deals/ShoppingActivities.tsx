/*
 * Fills in `DealsList` for activity 0, with a picture as its title and the plain page colour as
 * ground. The rows are pulled up over the heading's foot by `scaleSize(55)`, a measure that scales
 * along with the screen.
 */
import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/core/look/pictures';
import { scaleSize } from '@/core/look/ScreenScale';
import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { DealsList } from './DealsList';

/** Today's deals. */
export default function ShoppingActivities({ back }: ScreenProps<'ShoppingActivities'>) {
  return (
    <DealsList
      activityType={0}
      band="activity_bg_pin_01"
      heading="activity_bg_pin_02"
      overlap={scaleSize(55)}
      title={<Image source={pictures.activity_title_pin} alt="今日血拼" style={styles.title} />}
      background={colors.page}
      back={back}
    />
  );
}

const styles = StyleSheet.create({ title: { width: scaleSize(71), height: scaleSize(17.5) } });
