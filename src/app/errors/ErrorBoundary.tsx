import { Component, type PropsWithChildren, type ReactNode } from 'react';

interface Props extends PropsWithChildren {
  /** Takes the place of what fails to draw. */
  renderFallback: (onRetry: () => void) => ReactNode;
}

/** React writes each such error to the console, and its text may hold a customer's data. */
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
