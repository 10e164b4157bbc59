import type {
  CatalogCategoriesSheetParams,
  ChecklistFilterParams,
  CommentAndQuestionsFilterParams,
  GridFiltersSheetParams,
  LpPresentationSheetParams,
  QuestionsAndAnswersFilterParams,
} from 'App/Utils/Overlays/Overlays.types';

/** What an opener handed over, by kind of sheet. */
interface ParamsByKind {
  LP_PRESENTATION: LpPresentationSheetParams;
  WIDGET_GRID_FILTERS: GridFiltersSheetParams;
  WIDGET_CATALOG_CATEGORIES: CatalogCategoriesSheetParams;
  COMMENT_AND_QUESTIONS_FILTER: CommentAndQuestionsFilterParams;
  QUESTIONS_AND_ANSWERS_WIDGET_FILTER: QuestionsAndAnswersFilterParams;
  CHECKLIST_WIDGET_FILTER: ChecklistFilterParams;
}

export type SideSheetKind = keyof ParamsByKind;

export type SideSheetParams = { [Kind in SideSheetKind]: ParamsByKind[Kind] & { type: Kind } }[SideSheetKind];

/** Inputs of the sheet of one kind. */
export interface SheetProps<Kind extends SideSheetKind> {
  params: ParamsByKind[Kind];
  /** Slides the sheet out. */
  onClose: () => void;
}
