import type { Element } from '@native-html/render';

/** Elements that only frame their content, which the renderer would leave out together with it. */
const FRAMES = new Set(['form', 'fieldset', 'center', 'label', 'picture']);

/** Editors write for a desk's screen: a fixed width would cut the text off, a fixed place would cover the screen. */
const DESK_STYLES = /(?:^|;)\s*(?:(?:min-)?width|position|z-index|top|left|right|bottom|transform)\s*:[^;]*/gi;

/** Makes an element of a pasted text fit to be drawn. */
export const tidyElement = (element: Element): void => {
  const { attribs, tagName } = element;
  if (FRAMES.has(tagName)) element.tagName = 'div';
  // Office programs leave elements of their own, such as "o:p".
  else if (tagName.includes(':')) element.tagName = 'span';
  if (attribs.style && tagName !== 'img') attribs.style = attribs.style.replace(DESK_STYLES, '');
};
