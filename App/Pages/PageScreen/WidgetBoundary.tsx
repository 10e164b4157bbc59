import { Component, type PropsWithChildren } from 'react';

import { CrashReports } from 'App/Platform/CrashReports';
import { WidgetFailure } from 'App/Widgets/WidgetFailure';
import { WidgetFrame } from 'App/Widgets/WidgetFrame';

/** A widget that breaks costs its own place, not the page. */
export class WidgetBoundary extends Component<PropsWithChildren<{ title: string | undefined }>, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  override componentDidCatch(error: unknown) {
    CrashReports.recordError(error);
  }

  private readonly tryAgain = () => this.setState({ isBroken: false });

  override render() {
    if (!this.state.isBroken) return this.props.children;
    return (
      <WidgetFrame title={this.props.title}>
        <WidgetFailure onTryAgain={this.tryAgain} />
      </WidgetFrame>
    );
  }
}
