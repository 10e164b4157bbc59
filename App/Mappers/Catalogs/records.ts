import type { WidgetFilter } from 'App/Utils/Filters/Filters.types';

/** What the store reads of a catalogue's item; the mapper of catalogues brings the other fields. */
export interface CatalogItem {
  itemId: string;
  itemImported?: boolean;
}

export interface CatalogStream {
  items: CatalogItem[];
}

/** The content of a widget: streams, each with its items, or the items themselves. */
export type CatalogData =
  | { type: 'stream'; totalItems?: number | undefined; items: CatalogStream[] }
  | { type: 'grid' | 'list'; totalItems?: number | undefined; items: CatalogItem[] };

export interface CatalogFilters extends WidgetFilter {
  categoryId?: string;
}

export interface CatalogCategory {
  id: string;
  subCategories?: CatalogCategory[];
}
