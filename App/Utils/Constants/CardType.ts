/** The kinds of items that lists and cards show: the `_type` of an item's record. */
export const CardType = {
  ASSET: '_Asset_',
  ASSET_IN_CONVERTING: '_AssetInConverting_',
  ASSET_IN_UPLOADING: '_AssetInUploading_',
  CATALOG_ITEM: '_CatalogItem_',
  /** A whole course record; cards show it for downloaded courses. */
  COURSE: '_Course_',
  COURSE_AND_LP: '_CoursesAndLPWidget_',
  EXTERNAL_CONTENT: '_ExternalContent_',
  MY_ASSET: '_MyAsset_',
} as const;
export type CardType = (typeof CardType)[keyof typeof CardType];
