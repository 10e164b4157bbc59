import { toReadable } from './decodeEntities';
import { BLOCKS, NEVER_DRAWN } from './elements';
import { parseHtml } from './parseHtml';
import type { HtmlNode } from './parseHtml';
import { toShownHtml } from './toShownHtml';

/** The edge of a block, which begins a new line only where none has begun. */
const EDGE = '\r';

const write = (nodes: readonly HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === 'string') return node.replace(/[ \t\n\r\f]+/g, ' ');
      const { name, children } = node;
      if (name === 'br') return '\n';
      if (NEVER_DRAWN.has(name)) return '';
      if (name === 'td' || name === 'th') return `${write(children)} `;
      return BLOCKS.has(name) ? EDGE + write(children) + EDGE : write(children);
    })
    .join('');

/** The words of a text of the platform, typed or HTML, with its lines. */
export const toPlainText = (text = ''): string => {
  // Most are plain words already.
  if (!text.includes('<')) return toReadable(text).trim();
  return write(parseHtml(toShownHtml(text)))
    .replace(/ +/g, ' ')
    .replace(/ ?[\r\n][ \r\n]*/g, (breaks) => breaks.replace(/^ ?\r/, '\n').replace(/[ \r]/g, ''))
    .trim();
};
