import { StyleSheet } from 'react-native';

import { EmptyStateView } from './EmptyStateView';

/** Stands where the first load should have put something. */
export function LoadFailed({ retry, refusal }: { retry: () => void; refusal?: string }) {
  return (
    <EmptyStateView
      img="img_no_content"
      content={refusal ?? '加载失败，请检查网络'}
      btnText="重试"
      onClickBtn={retry}
      style={styles.centred}
    />
  );
}

const styles = StyleSheet.create({
  // Above the middle: the toast that tells of the failure stands near the foot.
  centred: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 240,
    paddingHorizontal: 24,
    paddingBottom: 120,
  },
});
