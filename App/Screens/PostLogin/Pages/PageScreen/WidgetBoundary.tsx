import type { PropsWithChildren } from 'react';

import { ErrorBoundary } from 'App/Components/Feedback/ErrorBoundary';
import { WidgetFailure } from 'App/Widgets/shared/WidgetFailure';
import { WidgetFrame } from 'App/Widgets/shared/WidgetFrame';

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
