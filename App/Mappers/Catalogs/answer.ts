import type { Figure, Flag, Id } from '../answerFields';

/** The platform's own items begin their fields with "item_"; an outside provider's have other names. */
export interface RawCatalogItem {
  item_id?: Id | null;
  item_type?: string | null;
  item_name?: string | null;
  item_description?: string | null;
  item_language?: string | null;
  item_language_label?: string | null;
  item_rating?: Figure;
  item_rating_option?: string | null;
  item_can_enroll?: string | null;
  item_thumbnail?: string | null;
  item_price?: Figure;
  course_type?: string | null;
  is_new?: Flag;
  is_user_enrolled?: Figure;
  is_user_subscribed?: Figure;
  waiting?: Figure;
  access_status?: Figure;
  price_status?: Figure;
  discount?: Figure;
  partner_data?: { discount?: Figure } | null;
  is_affiliate?: Flag;
  affiliate_price?: Figure;

  course_id?: Id | null;
  title?: string | null;
  description?: string | null;
  language?: string[] | null;
  thumbnail?: string | null;
  /** The platform has not imported it yet. */
  virtual?: Flag;
  provider_id?: Id | null;
}

export interface RawInternalCatalog {
  is_virtual?: undefined;
  extra_data: { id: Id; name: string; description?: string | null };
  data?: { sub_items?: RawCatalogItem[] | null } | null;
}

export interface RawVirtualCatalog {
  is_virtual: Flag;
  catalogue_id: Id;
  catalogue_name: string;
  catalogue_description?: string | null;
  sub_items?: RawCatalogItem[] | null;
}

export interface RawCatalogPreview {
  data: {
    items: (RawInternalCatalog | RawVirtualCatalog)[];
    extra_data?: { has_more_data?: Flag; cursor?: Figure } | null;
  };
  extra_data?: { is_general_catalog?: Flag } | null;
}

export interface RawPageCounts {
  has_more_data?: Flag;
  total_count?: Figure;
  current_page?: Figure;
}

/** Here and in the general catalogue, `data` is a list when there is nothing to show. */
export interface RawInternalPage {
  data: never[] | { items: { data: RawPageCounts & { sub_items: RawCatalogItem[] } }[] };
}

export interface RawGeneralPage {
  data: never[] | (RawPageCounts & { items: RawCatalogItem[] });
}

export interface RawVirtualPage {
  data: { course_data: RawCatalogItem[]; total_count?: Figure };
}

export interface RawCategory {
  id: Id;
  title: string;
  has_child?: Flag;
  is_root?: Flag;
}

export interface RawCategories {
  data: { items: RawCategory[] };
  /** The category whose children were asked for. */
  extra_data?: RawCategory | null;
}
