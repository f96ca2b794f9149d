import { Component, type ReactNode } from 'react';

import { SystemErrorView } from './SystemErrorView';

type Props = { children: ReactNode; button: string; onPress: () => void };

/** An error thrown by one screen costs only that screen. */
export class ScreenBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override render() {
    const { button, onPress, children } = this.props;
    if (!this.state.failed) return children;
    return (
      <SystemErrorView
        btnText={button}
        onClickBtn={() => {
          this.setState({ failed: false });
          onPress();
        }}
      />
    );
  }
}
