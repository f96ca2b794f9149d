import { Component, type ReactNode } from 'react';

type Props = {
  children: ReactNode;
  /** Stands in place of the children once they have thrown; `retry` draws them anew. */
  instead?: (retry: () => void) => ReactNode;
  onError?: () => void;
};

/** An error thrown while drawing costs only what is inside. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch() {
    this.props.onError?.();
  }

  override render() {
    const { children, instead } = this.props;
    return this.state.failed ? instead?.(() => this.setState({ failed: false })) : children;
  }
}
