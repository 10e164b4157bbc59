/** A sort choice of a list, such as {attribute: "item_name", direction: "asc"}. */
export interface SortValue {
  attribute: string;
  direction: string;
}

/** A label that is drawn as stars instead of text. */
export interface StarsLabel {
  customComponentType: 'STARS';
  params: { starsSelected: number; totalStars: number };
}

export interface OptionalFilterItem {
  name?: string;
  customComponentLabelParams?: StarsLabel;
  value: string;
  checked: boolean;
  /** The item that is chosen by default; it never counts as a filter. */
  defaultRadioButtons: boolean;
}

/** One titled group of choices in the filters sheet. */
export interface OptionalFilter {
  title: string;
  type: 'radio_filter' | 'checkbox_filter';
  /** Also the request parameter that carries the choice, unless `apiParamName` is given. */
  code: string;
  items: OptionalFilterItem[];
  apiParamName?: string;
  isJoin?: boolean;
}

export interface WidgetFilter {
  searchText?: string;
  optional?: OptionalFilter[];
}

/** An entry of a sort menu; `key` joins attribute and direction with "-" or "_". */
export interface SortingOption {
  key: string;
  value: string;
}
