import { withHtmlLineBreaks } from './mentions';

// A text goes to the platform as it was typed, and comes back in the field that also holds the HTML of the platform's
// own editor. Only its form tells the two apart.

/** Elements that need no end tag. */
const OPEN_ENDED = new Set('br hr img li p td th tr'.split(' '));
const PAIRED = new Set(
  'a b blockquote code del div em figcaption figure font h1 h2 h3 h4 h5 h6 i iframe ins mark mention ol pre s small span strike strong sub sup table tbody tfoot thead u ul'.split(
    ' ',
  ),
);

/** A whole tag, a whole entity, or a sign that only looks like the beginning of one. */
const SIGNS = /<\/?([a-z]+\d?)(?:[\s/][^<>]*)?>|&#?\w+;|[<&]/g;

/** The HTML that draws a comment: "List<T>" and "a<b" stay words, and a text without markup keeps its lines. */
export const toShownHtml = (title: string): string => {
  const ended = new Set(title.match(/<\/[a-z]+\d?>/g));
  let hasMarkup = false;
  const html = title.replace(SIGNS, (found: string, name = '') => {
    if (OPEN_ENDED.has(name) || (PAIRED.has(name) && ended.has(`</${name}>`))) {
      hasMarkup = true;
      return found;
    }
    return found === '&' ? '&amp;' : found.replace('<', '&lt;');
  });
  return hasMarkup ? html : withHtmlLineBreaks(html);
};
