import type { PropsWithChildren } from 'react';

import { ErrorBoundary } from 'App/Components/ErrorBoundary';
import { WidgetFailure } from 'App/Widgets/WidgetFailure';
import { WidgetFrame } from 'App/Widgets/WidgetFrame';

/** A widget that breaks costs its own place, not the page. */
export const WidgetBoundary = ({ title, children }: PropsWithChildren<{ title: string | undefined }>) => (
  <ErrorBoundary
    renderFallback={(tryAgain) => (
      <WidgetFrame title={title}>
        <WidgetFailure onTryAgain={tryAgain} />
      </WidgetFrame>
    )}
  >
    {children}
  </ErrorBoundary>
);
