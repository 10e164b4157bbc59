import type { HtmlElement, HtmlNode } from 'App/Utils/Basics/Html/parseHtml';

import { isCell, readSpan } from './tableGrid';

const MOST_BLOCKS = 1000;

/** An embedded picture that is no photo: a drawing of a few lines can hold a billion shapes. */
const DRAWING = /^\s*data:(?!image\/(?:png|jpe?g|gif|webp)[;,])/i;

/**
 * Whether a text asks for more than a screen bears. A short one can do so by cells that reach down over all rows, or by a
 * drawing; what runs on in a line costs little.
 */
export const isTooMuch = (nodes: readonly HtmlNode[]): boolean => {
  let [blocks, rows] = [0, 0];
  const cells: HtmlElement[] = [];
  const count = (node: HtmlNode) => {
    if (typeof node === 'string') return;
    if (node.isBlock) blocks += DRAWING.test(node.attributes.src ?? '') ? Infinity : 1;
    if (node.name === 'tr') rows += 1;
    if (isCell(node)) cells.push(node);
    node.children.forEach(count);
  };
  nodes.forEach(count);
  for (const cell of cells) blocks += Math.min(rows, readSpan(cell, 'rowspan')) - 1;
  return blocks > MOST_BLOCKS;
};
