import type { ReactNode } from 'react';
import { Text } from 'react-native';
import type { GestureResponderEvent } from 'react-native';

import { pressKeys } from 'App/Components/Buttons/pressKeys';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { NEVER_DRAWN } from 'App/Utils/Basics/Html/elements';
import type { HtmlElement, HtmlNode } from 'App/Utils/Basics/Html/parseHtml';

import { getElementStyle, inherit } from './elementStyle';
import type { Surroundings } from './elementStyle';

export interface HtmlSettings {
  onLinkPress: (url: string, event?: GestureResponderEvent) => void;
  /** Elements that are left out with all they hold. */
  ignoredTags: ReadonlySet<string>;
  /** Pictures are as large as they are, whatever the text says. */
  ignoresPictureSizes?: boolean;
  /** Draws elements of the caller's own. */
  renderers: Readonly<Record<string, ((attributes: HtmlElement['attributes']) => ReactNode) | undefined>>;
}

const isLeftOut = (name: string, { ignoredTags }: HtmlSettings): boolean =>
  NEVER_DRAWN.has(name) || ignoredTags.has(name);

/** Names come from the text: some are also names of what every record has. */
export const getRenderer = ({ renderers }: HtmlSettings, name: string) => getOwn(renderers, name);

const SPACES = /[ \t\n\r\f]+/g;

export const isBlank = (node: HtmlNode): boolean => typeof node === 'string' && node.replace(SPACES, '') === '';

const SELF_MADE = new Set(['br', 'hr', 'img']);

/** Whether there is anything to draw: editors leave empty paragraphs and marks behind. */
export const hasContent = (node: HtmlNode, settings: HtmlSettings): boolean => {
  if (typeof node === 'string') return !isBlank(node);
  if (isLeftOut(node.name, settings)) return false;
  return (
    SELF_MADE.has(node.name) ||
    !!getRenderer(settings, node.name) ||
    node.children.some((child) => hasContent(child, settings))
  );
};

/** Draws the elements that run on in a line. Spaces run together, also from one element to the next. */
export class LineWriter {
  private afterSpace = true;

  constructor(
    private readonly settings: HtmlSettings,
    private readonly keepsSpaces: boolean,
  ) {}

  write(nodes: readonly HtmlNode[], around: Surroundings): ReactNode[] {
    return nodes.map((node) => this.writeNode(node, around));
  }

  private writeText(text: string): string {
    if (this.keepsSpaces || text === '') return text;
    const joined = text.replace(SPACES, ' ');
    const written = this.afterSpace ? joined.replace(/^ /, '') : joined;
    if (written) this.afterSpace = written.endsWith(' ');
    return written;
  }

  private writeNode(node: HtmlNode, around: Surroundings): ReactNode {
    if (typeof node === 'string') return this.writeText(node);
    const { id, name, attributes, children } = node;
    if (name === 'br') {
      this.afterSpace = true;
      return '\n';
    }
    if (isLeftOut(name, this.settings)) return null;
    const render = getRenderer(this.settings, name);
    if (render) {
      this.afterSpace = false;
      return <Text key={id}>{render(attributes)}</Text>;
    }
    const own = getElementStyle(node, around);
    const { text, ground } = own;
    const inner = this.write(children, inherit(around, own));
    const style = ground ? [text, { backgroundColor: ground }] : text;
    const { href } = attributes;
    if (name !== 'a' || !href) {
      return (
        <Text key={id} style={style}>
          {inner}
        </Text>
      );
    }
    const press = (event?: GestureResponderEvent) => this.settings.onLinkPress(href, event);
    return (
      <Text key={id} role="link" onPress={press} {...pressKeys('link', press)} style={style}>
        {inner}
      </Text>
    );
  }
}
