import { createContext, useContext, useMemo } from 'react';
import { HTMLContentModel, HTMLElementModel } from '@native-html/render';
import type { CustomMixedRenderer, DomVisitorCallbacks, HTMLElementModelRecord } from '@native-html/render';
import type { ReactNode } from 'react';

import type { TypographyName } from 'App/Theme/Typographies';

import { tidyElement } from './Html/tidyElement';
import { HtmlView } from './HtmlView';
import { TypographyText } from './TypographyText';

interface CustomElement {
  /** "textual" elements run on in the line. */
  contentModel: 'block' | 'textual' | 'mixed';
  render: (attributes: Readonly<Record<string, string>>) => ReactNode;
}

export interface SimpleHtmlViewProps {
  typography?: TypographyName;
  baseFontColor?: string;
  onLinkPress?: (url: string) => void;
  /** How elements of the platform's own are drawn, by their name. */
  customRenderers?: Readonly<Record<string, CustomElement>>;
  accessibilityLabel?: string;
  /** The HTML text. */
  children: string;
}

const ignoredTags = ['iframe', 'table'];

// Editors fix pictures to the width of a desk; here they take the width there is.
const freePictures: DomVisitorCallbacks = {
  onElement: (element) => {
    tidyElement(element);
    if (element.tagName !== 'img') return;
    delete element.attribs.width;
    delete element.attribs.height;
  },
};

const CustomElementsContext = createContext<NonNullable<SimpleHtmlViewProps['customRenderers']>>({});

/** One component for all custom elements: what they draw may change without the text being built anew. */
const CustomElementRenderer: CustomMixedRenderer = ({ tnode }) => useContext(CustomElementsContext)[tnode.tagName ?? '']?.render(tnode.attributes);

const getElementModels = (names: readonly string[], models: readonly string[]): HTMLElementModelRecord => {
  const mention = HTMLElementModel.fromCustomModel({ tagName: 'mention', contentModel: HTMLContentModel.textual });
  const custom = names.map((tagName, index) => [tagName, HTMLElementModel.fromCustomModel({ tagName, contentModel: HTMLContentModel[models[index] as CustomElement['contentModel']] })]);
  return { mention, ...Object.fromEntries(custom) };
};

const noElements = {};

/** A short HTML text, such as a comment or a question. */
export const SimpleHtmlView = ({ typography, baseFontColor, onLinkPress, customRenderers = noElements, accessibilityLabel, children }: SimpleHtmlViewProps) => {
  const names = Object.keys(customRenderers).join(' ');
  const models = Object.values(customRenderers)
    .map(({ contentModel }) => contentModel)
    .join(' ');
  const elements = useMemo(() => {
    const tagNames = names.split(' ').filter(Boolean);
    return {
      customHTMLElementModels: getElementModels(tagNames, models.split(' ')),
      renderers: Object.fromEntries(tagNames.map((name) => [name, CustomElementRenderer])),
    };
  }, [names, models]);

  // Most comments are plain words.
  if (!/[<&]/.test(children)) {
    return (
      <TypographyText typography={typography} accessibilityLabel={accessibilityLabel} style={baseFontColor ? { color: baseFontColor } : undefined}>
        {children.replace(/\s+/g, ' ').trim()}
      </TypographyText>
    );
  }
  return (
    <CustomElementsContext value={customRenderers}>
      <HtmlView
        {...elements}
        source={children}
        typography={typography}
        baseFontColor={baseFontColor}
        onLinkPress={onLinkPress}
        ignoredDomTags={ignoredTags}
        domVisitors={freePictures}
        accessibilityLabel={accessibilityLabel}
      />
    </CustomElementsContext>
  );
};
