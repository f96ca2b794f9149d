import { StyleSheet } from 'react-native';

import { colors } from '@/core/look/theme';
import { EmptyStateView } from '@/widgets/kit/page/EmptyStateView';

export function SystemErrorView(button: { btnText?: string; onClickBtn?: () => void }) {
  return (
    <EmptyStateView
      img="img_404"
      content="系统未知异常，请稍后重试～"
      {...button}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.page,
  },
});
