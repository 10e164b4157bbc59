import { BLOCKS, isElement, standsAlone } from './elements';

// Many texts go to the platform as somebody typed them, and come back in the field that also holds the HTML of the
// platform's own editor. Only their form tells the two apart.

const LINE_BREAK = '<br />';

export const withHtmlLineBreaks = (text: string): string => text.replaceAll('\n', LINE_BREAK);

/** What no one types: comments and instructions, which office programs leave in what is copied. */
const MACHINE_MADE = /<!--(?:(?!<!--)[^])*?-->|<(?:!\[|!doctype|\?xml)[^<>]*>/gi;

/** A whole tag, or a sign that only looks like the beginning of one. */
const TAG = /<\/?([a-z][a-z\d]*(?::\w+)?)((?:[\s/][^<>]*)?)>|</gi;

/**
 * The HTML that draws a text of unknown origin: "List<P>" and "a<b" stay words, and a text without paragraphs keeps its
 * lines.
 */
export const toShownHtml = (text: string): string => {
  if (!text.includes('<')) return withHtmlLineBreaks(text);
  const written = text.replace(MACHINE_MADE, '');
  const ended = new Set(written.match(/<\/[^\s<>]+>/g));
  let hasLines = false;
  const html = written.replace(TAG, (found: string, name = '', rest = '') => {
    const element = name.toLowerCase();
    const isTag =
      isElement(element) &&
      (/^\s+[\w:-]+=|\/$/.test(rest) || ended.has(`</${name}>`) || (standsAlone(element) && name !== 'P'));
    if (!isTag) return found.replace('<', '&lt;');
    hasLines ||= element === 'br' || BLOCKS.has(element);
    return found;
  });
  return hasLines ? html : withHtmlLineBreaks(html);
};
