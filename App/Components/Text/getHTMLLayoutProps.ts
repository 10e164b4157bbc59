import type { GestureResponderEvent } from 'react-native';

import type { HtmlRendererProps } from './HtmlView';

export interface HTMLLayoutInputs {
  source: string;
  onLinkPress: (event: GestureResponderEvent | undefined, href: string) => void;
  contentWidth?: number;
}

/** Settings of the HTML renderer for the texts of pages and widgets. */
export const getHTMLLayoutProps = ({ source, onLinkPress, contentWidth }: HTMLLayoutInputs): HtmlRendererProps => ({
  source,
  ignoredTags: ['button'],
  onLinkPress: (href, event) => onLinkPress(event, href),
  contentWidth,
});
