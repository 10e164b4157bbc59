import type { CardType } from 'App/Utils/Constants/CardType';

/** A course or a learning plan that a catalogue offers. */
export interface CatalogItem {
  _type: typeof CardType.CATALOG_ITEM;
  /** A course and a plan may have the same. */
  itemId: string;
  itemType: string;
  itemName: string;
  /** "elearning", "classroom", "webinar" or "learning_plan". */
  courseType: string;
  itemRating: number | undefined;
  isNew: boolean;
  isUserEnrolled: boolean;
  isUserSubscribed: boolean;
  itemThumbnail: string;
  itemPrice: number | undefined;
  accessStatus: string;
  /** False for an outside provider's course that the platform has no copy of yet. */
  itemImported: boolean;
  /** `GO1_ID` or `LIL_ID`. */
  virtualProvider: string | undefined;
  forSale: boolean;
  /** In per cent. */
  discount: number | undefined;
  affiliatePrice: number | string | undefined;
}

/** A catalogue with its first items. */
export interface CatalogStream {
  /** "virtual-" and the provider's id for an outside provider's. */
  id: string;
  name: string;
  isVirtual: boolean;
  items: CatalogItem[];
}

interface Paging {
  /** Where the next request begins: the preview's own mark, a page's number, or how many items a provider has sent. */
  cursor: number;
  hasMoreData: boolean;
  totalItems?: number | undefined;
}

export interface CatalogStreamPage extends Paging {
  type: 'stream';
  items: CatalogStream[];
  /** How many catalogues the platform has sent. Those with nothing in them are not among the items. */
  received: number;
}

export interface CatalogItemPage extends Paging {
  type: 'grid' | 'list';
  items: CatalogItem[];
}

export type CatalogPage = CatalogStreamPage | CatalogItemPage;

export interface CatalogCategory {
  id: string;
  title: string;
  hasChild: boolean;
  /** It stands for all categories, and comes last among those of the top level. */
  isRoot: boolean;
  /** None until they have been asked for. */
  subCategories: CatalogCategory[];
}
