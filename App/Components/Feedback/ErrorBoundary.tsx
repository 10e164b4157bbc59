import { Component, type PropsWithChildren, type ReactNode } from 'react';

import { CrashReports } from 'App/Platform/CrashReports';

interface ErrorBoundaryProps extends PropsWithChildren {
  /** Drawn in place of children that broke. */
  renderFallback: (tryAgain: () => void) => ReactNode;
}

/** Without one, a single part that cannot be drawn leaves the whole client blank. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  override componentDidCatch(error: unknown) {
    CrashReports.recordError(error);
  }

  private readonly tryAgain = () => this.setState({ isBroken: false });

  override render() {
    return this.state.isBroken ? this.props.renderFallback(this.tryAgain) : this.props.children;
  }
}
