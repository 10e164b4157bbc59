import type { CatalogItem, CatalogPage } from 'App/Mappers/Catalogs/records';

const getItemKey = ({ itemId, courseType, itemImported }: CatalogItem) => `${courseType} ${itemImported} ${itemId}`;

/** What the platform adds between two requests pushes known items onto the next page. */
const append = <Item>(held: Item[], next: Item[], getKey: (item: Item) => string): Item[] => {
  const known = new Set(held.map(getKey));
  return [...held, ...next.filter((item) => !known.has(getKey(item)))];
};

export const joinPages = (held: CatalogPage, next: CatalogPage): CatalogPage => {
  if (next.type === 'stream') {
    if (held.type !== 'stream') return next;
    const items = append(held.items, next.items, ({ id }) => id);
    return { ...next, items, received: held.received + next.received };
  }
  return held.type === 'stream' ? next : { ...next, items: append(held.items, next.items, getItemKey) };
};

const isNotForSale = ({ forSale }: CatalogItem) => !forSale;

/** The platform's total counts what is for sale too, so it goes, and the header counts the cards. */
export const dropItemsForSale = (page: CatalogPage): CatalogPage =>
  page.type === 'stream'
    ? { ...page, items: page.items.map((stream) => ({ ...stream, items: stream.items.filter(isNotForSale) })) }
    : { ...page, items: page.items.filter(isNotForSale), totalItems: undefined };
