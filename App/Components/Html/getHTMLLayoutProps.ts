import type { RenderHTMLProps } from '@native-html/render';
import type { GestureResponderEvent } from 'react-native';

import { getViewportMetaTagHTML } from 'App/Utils/TextHelpers';

import { HtmlRendererProps } from './HtmlRendererProps';
import { tidyElement } from './tidyElement';

export interface HTMLLayoutInputs {
  source: string;
  onLinkPress: (event: GestureResponderEvent, href: string) => void;
  contentWidth?: number;
}

/** Settings of the HTML renderer for the texts of pages and widgets. */
export const getHTMLLayoutProps = ({ source, onLinkPress, contentWidth }: HTMLLayoutInputs) =>
  ({
    ...HtmlRendererProps,
    source: { html: getViewportMetaTagHTML(source) },
    ignoredDomTags: ['iframe', 'button'],
    domVisitors: { onElement: tidyElement },
    renderersProps: {
      img: { enableExperimentalPercentWidth: true },
      // The address as it was written: the renderer would complete it.
      a: { onPress: (event, href, attributes) => onLinkPress(event, attributes.href ?? href) },
    },
    contentWidth,
  }) satisfies RenderHTMLProps;
