/*
 * Shows the page at params.messageDetail, which SystemMsgPage passes on from the tapped
 * announcement, in a scrolling screen with side padding.
 */
import { StyleSheet } from 'react-native';

import { colors, space } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { AutoHeightPage } from '@/widgets/kit/page/AutoHeightPage';
import { Screen } from '@/widgets/kit/page/Screen';

export default function SystemMsgDetails({ params }: ScreenProps<'SystemMsgDetails'>) {
  return (
    <Screen scroll background={colors.surface} style={styles.page}>
      <AutoHeightPage url={params.messageDetail} style={styles.frame} />
    </Screen>
  );
}

/**
 * overflow cuts the embedded page to the frame's rounded corners.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: space.edge },
  frame: { borderRadius: 8, overflow: 'hidden' },
});
