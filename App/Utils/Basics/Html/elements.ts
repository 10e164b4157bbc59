// All that the client knows of the elements of HTML.

export const words = (list: string): ReadonlySet<string> => new Set(list.split(' '));

/** They hold nothing and have no end tag. */
export const VOID = words('area base br col embed hr img input link meta param source track wbr');

/** What stands in them is no HTML. */
export const RAW = words('script style textarea title noscript iframe noembed noframes xmp');

/** They stand on lines of their own. */
export const BLOCKS = words(
  'address article aside blockquote body center details dd div dl dt fieldset figcaption figure footer form h1 h2 h3 h4 h5 h6 header hr html img legend li main nav ol p pre section summary table tbody td tfoot th thead tr ul',
);

/** Scripts, players and controls of another page. */
export const NEVER_DRAWN = words(
  'head script style title meta link base object embed applet video audio canvas svg math select input textarea template param source track',
);

const INLINE = words(
  'a abbr acronym audio b bdi bdo big button canvas caption cite code colgroup del dfn em font i iframe ins kbd label map mark math mention object picture q s samp select small span strike strong style sub sup svg time tt u var video',
);

/** Authors may leave out their end tags. */
const OPEN_ENDED = words('br dd dt hr li p td th tr wbr');

/** Whether a tag is one of HTML's when it has neither attributes nor an end tag that would tell. */
export const standsAlone = (name: string): boolean => OPEN_ENDED.has(name);

/** Office programs leave elements of their own behind, such as "o:p". */
export const isElement = (name: string): boolean =>
  BLOCKS.has(name) || INLINE.has(name) || VOID.has(name) || /^\w+:\w+$/.test(name);
