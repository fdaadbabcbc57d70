import { Component, type PropsWithChildren, type ReactNode } from 'react';

interface Props extends PropsWithChildren {
  /** Rendered instead of the children after an error. */
  renderFallback: (onRetry: () => void) => ReactNode;
}

/** React logs these errors to the console, and their text may contain customer data. */
const silence = (error: unknown) => {
  if (!(error instanceof Error)) return;
  Object.defineProperty(error, 'message', { value: '' });
  Object.defineProperty(error, 'stack', { value: error.name });
};

export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  static getDerivedStateFromError(error: unknown) {
    if (!__DEV__) silence(error);
    return { hasFailed: true };
  }

  state = { hasFailed: false };

  onRetry = () => this.setState({ hasFailed: false });

  render() {
    const { children, renderFallback } = this.props;
    return this.state.hasFailed ? renderFallback(this.onRetry) : children;
  }
}
