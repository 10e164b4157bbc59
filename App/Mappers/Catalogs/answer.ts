type Id = number | string;

/** The platform's own items begin their fields with "item_"; an outside provider's have other names. */
export interface RawCatalogItem {
  item_id?: Id | null;
  item_type?: string | null;
  item_name?: string | null;
  item_description?: string | null;
  item_language?: string | null;
  item_language_label?: string | null;
  item_rating?: number | string | null;
  item_rating_option?: string | null;
  item_can_enroll?: string | null;
  item_thumbnail?: string | null;
  item_price?: number | string | null;
  course_type?: string | null;
  is_new?: boolean | null;
  is_user_enrolled?: number | string | null;
  is_user_subscribed?: number | string | null;
  waiting?: number | string | null;
  access_status?: number | string | null;
  price_status?: number | string | null;
  discount?: number | string | null;
  partner_data?: { discount?: number | string | null } | null;
  is_affiliate?: boolean | null;
  affiliate_price?: number | string | null;

  course_id?: Id | null;
  title?: string | null;
  description?: string | null;
  language?: string[] | null;
  thumbnail?: string | null;
  /** The platform has not imported it yet. */
  virtual?: boolean | null;
  provider_id?: Id | null;
}

export interface RawInternalCatalog {
  is_virtual?: undefined;
  extra_data: { id: Id; name: string; description?: string | null };
  data?: { sub_items?: RawCatalogItem[] | null } | null;
}

export interface RawVirtualCatalog {
  is_virtual: '1';
  catalogue_id: number;
  catalogue_name: string;
  catalogue_description?: string | null;
  sub_items?: RawCatalogItem[] | null;
}

export interface RawCatalogPreview {
  data: {
    items: (RawInternalCatalog | RawVirtualCatalog)[];
    extra_data?: { has_more_data?: boolean; cursor?: number } | null;
  };
  extra_data?: { is_general_catalog?: boolean } | null;
}

export interface RawPageCounts {
  has_more_data?: boolean;
  total_count?: number;
  current_page?: number;
}

/** Here and in the general catalogue, `data` is a list when there is nothing to show. */
export interface RawInternalPage {
  data: never[] | { items: { data: RawPageCounts & { sub_items: RawCatalogItem[] } }[] };
}

export interface RawGeneralPage {
  data: never[] | (RawPageCounts & { items: RawCatalogItem[] });
}

export interface RawVirtualPage {
  data: { course_data: RawCatalogItem[]; total_count?: number };
}

export interface RawCategory {
  id: Id;
  title: string;
  has_child?: boolean;
  is_root?: boolean;
}

export interface RawCategories {
  data: { items: RawCategory[] };
  /** The category whose children were asked for. */
  extra_data?: RawCategory | null;
}
