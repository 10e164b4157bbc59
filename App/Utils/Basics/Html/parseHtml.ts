import { decodeEntities, toReadable } from './decodeEntities';
import { BLOCKS, RAW, VOID, words } from './elements';
import { getRaiser, isScript } from './raisedFigures';

export interface HtmlElement {
  /** Its place among the elements of the text. */
  id: number;
  name: string;
  attributes: Readonly<Record<string, string>>;
  children: HtmlNode[];
  /** Stands on lines of its own, or holds something that does. */
  isBlock: boolean;
}

/** A string is text. */
export type HtmlNode = HtmlElement | string;

interface EndRule {
  open: ReadonlySet<string>;
  within: ReadonlySet<string>;
}

/** An element that opens ends those that were left open before it, up to the nearest that may hold it. */
const ends = new Map<string, EndRule>([
  ['li', { open: words('li'), within: words('ul ol') }],
  ['dt', { open: words('dt dd'), within: words('dl') }],
  ['dd', { open: words('dt dd'), within: words('dl') }],
  ['tr', { open: words('tr td th'), within: words('table') }],
  ['td', { open: words('td th'), within: words('table tr') }],
  ['th', { open: words('td th'), within: words('table tr') }],
]);
const PARAGRAPH: EndRule = { open: words('p'), within: BLOCKS };

/** Deeper elements are drawn as if they stood here; hostile texts go on for ever. */
const DEEPEST = 40;

const readAttributes = (text: string): Record<string, string> => {
  const attributes: Record<string, string> = {};
  for (const [, name = '', double, single, bare] of text.matchAll(
    /([^\s"'<>/=]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>][^\s>]*)))?/g,
  )) {
    const key = name.toLowerCase();
    if (!Object.hasOwn(attributes, key)) attributes[key] = decodeEntities(double ?? single ?? bare ?? '');
  }
  return attributes;
};

/** Where the tag that begins at `start` ends; a ">" within quotes belongs to a value. */
const findTagEnd = (html: string, start: number): number => {
  let quote = '';
  let previous = '';
  for (let at = start; at < html.length; at += 1) {
    const character = html.charAt(at);
    if (quote) {
      if (character === quote) quote = '';
    } else if (character === '>') return at;
    else if ((character === '"' || character === "'") && previous === '=') quote = character;
    if (character.trim()) previous = character;
  }
  return -1;
};

const getWords = ({ children }: HtmlElement): string =>
  children.map((child) => (typeof child === 'string' ? child : getWords(child))).join('');

const changeWords = (element: HtmlElement, change: (text: string) => string) => {
  for (const [place, child] of element.children.entries())
    if (typeof child === 'string') element.children[place] = change(child);
    else changeWords(child, change);
};

/** What an element above or below the line holds takes its place where it can be written without it. */
const raiseFigures = (element: HtmlElement, parent: HtmlElement | undefined) => {
  const raise = getRaiser(element.name, getWords(element));
  if (!raise) return;
  changeWords(element, raise);
  parent?.children.splice(-1, 1, ...element.children);
};

class TreeBuilder {
  readonly root: HtmlElement = { id: 0, name: '', attributes: {}, children: [], isBlock: true };

  private readonly open: HtmlElement[] = [this.root];

  private count = 0;

  constructor(private readonly isBlockName: (name: string) => boolean) {}

  addText(text: string) {
    if (text) this.open.at(-1)?.children.push(toReadable(text));
  }

  start(name: string, attributes: Record<string, string>) {
    const isBlock = this.isBlockName(name);
    this.endOpen(ends.get(name));
    if (isBlock && name !== 'img') this.endOpen(PARAGRAPH);
    this.count += 1;
    const element: HtmlElement = { id: this.count, name, attributes, children: [], isBlock };
    this.open.at(-1)?.children.push(element);
    if (isBlock) for (const parent of this.open) parent.isBlock = true;
    if (!VOID.has(name) && this.open.length < DEEPEST) this.open.push(element);
  }

  end(name: string) {
    const place = this.open.findLastIndex((element) => element.name === name);
    if (place <= 0) return;
    const closed = this.open[place];
    this.open.length = place;
    if (closed && isScript(name)) raiseFigures(closed, this.open.at(-1));
  }

  private endOpen(rule: EndRule | undefined) {
    if (!rule) return;
    const holder = this.open.findLastIndex(({ name }) => rule.within.has(name) && !rule.open.has(name));
    const place = this.open.findIndex(({ name }, index) => index > holder && rule.open.has(name));
    if (place > 0) this.open.length = place;
  }
}

const TAG_NAME = /[a-z][^\s/>]*/iy;

/** Reads HTML as browsers do: whatever is wrong with it, its words come out. Takes time in proportion to its length. */
export const parseHtml = (html: string, ownBlocks?: ReadonlySet<string>): HtmlNode[] => {
  const tree = new TreeBuilder((name) => BLOCKS.has(name) || !!ownBlocks?.has(name));
  let at = 0;
  /** Start of text that hasn't been added yet. */
  let textStart = 0;
  while (at < html.length) {
    const tag = html.indexOf('<', at);
    if (tag < 0) break;
    const isEnd = html.charAt(tag + 1) === '/';
    TAG_NAME.lastIndex = tag + (isEnd ? 2 : 1);
    const name = TAG_NAME.exec(html)?.[0].toLowerCase();
    const isMarkup = name || /[!?]/.test(html.charAt(tag + 1));
    if (!isMarkup) {
      at = tag + 1;
      continue;
    }
    tree.addText(html.slice(textStart, tag));
    const isComment = html.startsWith('<!--', tag);
    const end = isComment ? html.indexOf('-->', tag + 4) : findTagEnd(html, tag + 1);
    if (end < 0) return tree.root.children;
    at = end + (isComment ? 3 : 1);
    if (name && isEnd) tree.end(name);
    else if (name && RAW.has(name)) {
      const closing = new RegExp(`</${name}[^>]*>`, 'gi');
      closing.lastIndex = at;
      if (!closing.test(html)) return tree.root.children;
      at = closing.lastIndex;
    } else if (name) tree.start(name, readAttributes(html.slice(tag + 1 + name.length, end)));
    textStart = at;
  }
  tree.addText(html.slice(textStart));
  return tree.root.children;
};
