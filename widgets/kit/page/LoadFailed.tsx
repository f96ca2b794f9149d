import { StyleSheet } from 'react-native';

import { EmptyStateView } from './EmptyStateView';

/** Stands where the first load should have put something. */
export function LoadFailed({ retry }: { retry: () => void }) {
  return (
    <EmptyStateView
      img="img_no_content"
      content="加载失败，请检查网络"
      btnText="重试"
      onClickBtn={retry}
      style={styles.centred}
    />
  );
}

const styles = StyleSheet.create({
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: 240 },
});
