import { StyleSheet } from 'react-native';

import { colors } from '@/core/look/theme';
import type { ScreenProps } from '@/core/navigation/screen';
import { AutoHeightPage } from '@/widgets/kit/page/AutoHeightPage';
import { Screen } from '@/widgets/kit/page/Screen';

/** An agreement that the server keeps as a page of the web. */
export default function UserAgreementPage({ params }: ScreenProps<'UserAgreementPage'>) {
  return (
    <Screen scroll background={colors.surface} style={styles.page}>
      <AutoHeightPage spinner url={params.data} />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 12 } });
