import { StyleSheet } from 'react-native';

import { EmptyStateView } from './EmptyStateView';
import { ToastComponent } from '@/widgets/kit/overlays/Toast';

const note = '该功能正在建设中，敬请期待';

/** What every route and tab shows until its screen is built. */
export function UnbuiltScreen(button: { btnText?: string; onClickBtn?: () => void }) {
  return <EmptyStateView img="icon_quesheng_kong" content={note} {...button} style={styles.page} />;
}

/** What a button says whose work isn't built yet. */
export const tellUnbuilt = () => ToastComponent.show(note);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
