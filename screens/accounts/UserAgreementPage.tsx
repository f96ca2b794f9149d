import { StyleSheet } from 'react-native';

import type { ScreenProps } from '../../core/screen';
import { colors } from '../../core/theme';
import { AutoHeightPage } from '../../widgets/kit/AutoHeightPage';
import { Screen } from '../../widgets/kit/Screen';

/** An agreement that the server keeps as a page of the web. */
export default function UserAgreementPage({ params }: ScreenProps<'UserAgreementPage'>) {
  return (
    <Screen scroll background={colors.surface} style={styles.page}>
      <AutoHeightPage spinner url={params.data} />
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 12 } });
