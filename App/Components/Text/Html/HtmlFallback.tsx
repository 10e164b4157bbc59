import { Component } from 'react';
import type { ReactNode } from 'react';

import { StrippedHtml } from './StrippedHtml';
import type { StrippedHtmlProps } from './StrippedHtml';

interface HtmlFallbackProps extends StrippedHtmlProps {
  /** Draw the text whole. */
  children: ReactNode;
}

interface HtmlFallbackState {
  html?: string;
  failed: boolean;
}

/** When a text can't be drawn as it was written, its words still show. */
export class HtmlFallback extends Component<HtmlFallbackProps, HtmlFallbackState> {
  override state: HtmlFallbackState = { failed: false };

  static getDerivedStateFromProps({ html }: HtmlFallbackProps, state: HtmlFallbackState): HtmlFallbackState | null {
    // Another text gets its own try.
    return state.html === html ? null : { html, failed: false };
  }

  static getDerivedStateFromError(): Partial<HtmlFallbackState> {
    return { failed: true };
  }

  override render() {
    const { children, ...text } = this.props;
    return this.state.failed ? <StrippedHtml {...text} /> : children;
  }
}
