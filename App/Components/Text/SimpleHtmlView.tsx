import type { ReactNode } from 'react';

import type { TypographyName } from 'App/Theme/Typographies';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';

import { ExpandableHtml } from './ExpandableHtml';
import { HtmlView } from './HtmlView';
import type { HtmlRendererProps } from './HtmlView';
import { TypographyText } from './TypographyText';

interface CustomElement {
  /** "textual" elements run on in the line, "block" elements stand on lines of their own. */
  contentModel: 'block' | 'textual';
  render: (attributes: Readonly<Record<string, string>>) => ReactNode;
}

export interface SimpleHtmlViewProps extends Pick<HtmlRendererProps, 'isByLearner'> {
  typography?: TypographyName;
  baseFontColor?: string;
  onLinkPress?: (url: string) => void;
  /** How elements of the client's own are drawn. Their names have a colon, as no element of HTML does. */
  customRenderers?: Readonly<Record<string, CustomElement>>;
  testID?: string;
  /** Typed, or HTML. */
  children: string;
}

const none = {};

const Words = ({
  typography,
  baseFontColor,
  onLinkPress,
  customRenderers = none,
  isByLearner,
  testID,
  children,
}: SimpleHtmlViewProps) => {
  // Most comments are plain words.
  if (!/[<&]/.test(children)) {
    return (
      <TypographyText
        typography={typography}
        testID={testID}
        style={baseFontColor ? { color: baseFontColor } : undefined}
      >
        {toPlainText(children)}
      </TypographyText>
    );
  }
  const elements = Object.entries<CustomElement>(customRenderers);
  return (
    <HtmlView
      source={children}
      mayBeTyped
      isByLearner={isByLearner}
      typography={typography}
      baseFontColor={baseFontColor}
      onLinkPress={onLinkPress && ((url) => onLinkPress(url))}
      ignoresPictureSizes
      renderers={Object.fromEntries(elements.map(([name, { render }]) => [name, render]))}
      blockTags={elements.flatMap(([name, { contentModel }]) => (contentModel === 'block' ? [name] : []))}
      testID={testID}
    />
  );
};

/** In points: some screens. Others than its reader have to get past a text. */
const TALLEST = 4000;
/** Even with a line for each character, a shorter text isn't as tall. */
const SHORT = 150;

/** A text that somebody has written on the platform, such as a comment or a question. Most are short. */
export const SimpleHtmlView = ({ children, ...rest }: SimpleHtmlViewProps) =>
  children.length <= SHORT ? (
    <Words {...rest}>{children}</Words>
  ) : (
    <ExpandableHtml heightShrinked={TALLEST}>
      <Words {...rest}>{children}</Words>
    </ExpandableHtml>
  );
