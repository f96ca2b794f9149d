import { StyleSheet } from 'react-native';

import { EmptyStateView } from '../widgets/kit/EmptyStateView';

/** What every route and tab shows until its screen is built. */
export function UnbuiltScreen(button: { btnText?: string; onClickBtn?: () => void }) {
  return (
    <EmptyStateView
      img="icon_quesheng_kong"
      content="该功能正在建设中，敬请期待"
      {...button}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
