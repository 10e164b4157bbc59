import type { ComponentProps } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';

import type { WidgetSource } from './useWidgetData';

interface WidgetStateProps extends Omit<
  ComponentProps<typeof LoadState>,
  'status' | 'reason' | 'isInline' | 'isCompact' | 'onTryAgain'
> {
  source: WidgetSource;
}

/** What a widget shows, or why it shows nothing: in few words among other widgets, as a page does when it has one to itself. */
export const WidgetState = ({ source, ...props }: WidgetStateProps) => (
  <LoadState
    {...props}
    isInline
    isCompact={!source.isAlone}
    status={source.status}
    reason={source.reason}
    onTryAgain={source.tryAgain}
  />
);
