import type { PropsWithChildren } from 'react';

import { ErrorBoundary } from 'App/Components/Feedback/ErrorBoundary';
import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { WidgetFrame } from 'App/Widgets/shared/WidgetFrame';

/** A widget that breaks costs its own place, not the page. */
export const WidgetBoundary = ({ title, children }: PropsWithChildren<{ title: string | undefined }>) => (
  <ErrorBoundary
    renderFallback={(tryAgain) => (
      <WidgetFrame title={title}>
        <LoadFailure isCompact onTryAgain={tryAgain} />
      </WidgetFrame>
    )}
  >
    {children}
  </ErrorBoundary>
);
