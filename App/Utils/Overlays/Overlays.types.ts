import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';

import type { GlyphName } from 'App/Theme/Icons';

import type { SortingOption, SortValue, WidgetFilter } from '../Filters/Filters.types';
import type { QuestionsFilter } from '../Filters/QuestionsFilter';
import type { ActionType } from './ActionType';

// Modal dialog

export interface DialogButton {
  text: string;
  action: () => void;
  type?: 'raised' | 'outlined' | 'text';
  theme?: 'primary' | 'secondary' | 'alert';
  disabled?: boolean;
  loading?: boolean;
  testID?: string;
}

export interface DefaultDialogParams {
  type: 'default';
  title?: string;
  content?: ReactNode;
  buttons: DialogButton[];
  dismissable?: boolean;
  /** Called on the backdrop or back key of a dismissable dialog, which does not hide by itself. */
  onClose?: () => void;
  /** Called at once when another dialog is visible, for a task that waits for this one's answer. */
  onIgnored?: () => void;
}

export interface GamificationDialogParams {
  type: 'gamification';
  imageSource: { uri?: string; fallback?: number | string };
  title: string;
  description?: string;
  points?: number | string;
  timestamp?: string;
  dismissable?: boolean;
  onClose: () => void;
  button?: Pick<DialogButton, 'text' | 'action' | 'disabled'>;
}

export type ModalDialogParams = DefaultDialogParams | GamificationDialogParams;

export interface ModalDialogFunctions {
  /** Ignored while a dialog is visible. */
  showModalDialog: (params: ModalDialogParams) => void;
  /** While the keyboard is up only the keyboard goes, unless `force`. */
  hideModalDialog: (force?: boolean) => void;
  updateContentModalDialog: (params: ModalDialogParams) => void;
}

// Action sheet

export interface ActionSheetItem {
  id: string;
  type: ActionType;
  icon?: GlyphName;
  title?: string;
  description?: string;
  selected?: boolean;
  disabled?: boolean;
  /** The sheet has begun to close by then. */
  onPress?: () => void;
}

export interface ActionSheetFunctions {
  openActionSheet: (items: ActionSheetItem[]) => void;
  closeActionSheet: () => void;
}

// Snackbar

export interface SnackbarData {
  label: string;
  /** 4 seconds, 8 seconds, or until it is closed or replaced. */
  duration: 'SHORT' | 'LONG' | 'PERMANENT';
  mode: 'EVENT' | 'ERROR';
  actionType: 'NONE' | 'TEXT' | 'CLOSE';
  actionLabel?: string;
  /** The press of the text action. */
  onConfirm?: () => void;
  /** Called when it closes, however that happens. */
  onClose?: () => void;
  /** Called when it has finished hiding. */
  onClosed?: () => void;
}

export interface SnackbarFunctions {
  showSnackbar: (data: SnackbarData) => void;
  hideSnackbar: () => void;
  showGenericErrorSnackbar: () => void;
  /** The learner tries again, and the message that the last try has failed would be taken for the outcome of this one. */
  hideError: () => void;
  /** Keeps every message above a bar of this height at the bottom of the screen, until the returned function is called. */
  keepClearOf: (barHeight: number) => () => void;
  /** Keeps the next messages off the button that is pressed here. */
  notePress: (event: GestureResponderEvent) => void;
}

export interface SnackbarState {
  isSnackbarVisible: boolean;
  /** From the window's lower edge to the message's upper one. Floating buttons and dialogs keep above it. */
  snackbarHeight: number;
}

// Side sheet

interface SideSheetParams {
  title: string;
  onClose?: () => void;
}

/** What the sheet draws of a learning plan's course. */
export interface PresentedCourse {
  courseId: string;
  name: string;
  description?: string;
  image?: string;
  type: string;
  typeLabels?: string;
}

export interface LpPresentationSheetParams extends SideSheetParams {
  courseSelected: PresentedCourse;
  courseStatusMessage?: string;
  onLinkPress: (url: string) => void;
}

export interface GridFiltersSheetParams extends SideSheetParams {
  showSearchBar: boolean;
  showFilters: boolean;
  currentFilter?: WidgetFilter;
  defaultSort?: Partial<SortValue>;
  currentSort?: Partial<SortValue>;
  sortOptionEnabled?: boolean;
  sortingOptions: SortingOption[];
  hideClearFilterButton?: boolean;
  onChangeFilter: (filter: WidgetFilter) => void;
  /** A sort whose key is an attribute alone comes without direction. */
  onChangeSort: (sort: Partial<SortValue>) => void;
  onClear: (sort: Partial<SortValue>, filter: WidgetFilter) => void;
}

export interface CatalogCategoriesSheetParams extends SideSheetParams {
  uidWidget: string;
  categorySelected?: string;
  /** `isPressed` tells a press by the learner from the report after the first display. */
  fetchCatalogCategories: (categoryId: string | undefined, isPressed: boolean) => void;
}

export interface CommentAndQuestionsFilterParams extends SideSheetParams {
  selectedSort: string;
  selectedType: string;
  onSelectSort: (sort: string) => void;
  onSelectType: (type: string) => void;
}

export interface QuestionsAndAnswersFilterParams extends SideSheetParams {
  uidWidget: string;
  onChangeFilter: (filter: QuestionsFilter) => void;
}

export interface ChecklistFilterParams extends SideSheetParams {
  uidWidget: string;
  showFilters: boolean;
  filtersEnabled: boolean;
  onChangeFilter: (key: 'type' | 'view' | 'option' | 'status', value: string[] | boolean) => void;
  onClearChecklistFilters: () => void;
}

export interface SideSheetFunctions {
  openLpPresentationSideSheet: (params: LpPresentationSheetParams) => void;
  openFiltersSideSheet: (params: GridFiltersSheetParams) => void;
  openCatalogsCategorySideSheet: (params: CatalogCategoriesSheetParams) => void;
  openCommentAndQuestionsFilter: (params: CommentAndQuestionsFilterParams) => void;
  openQuestionsAndAnswersWidgetSideSheet: (params: QuestionsAndAnswersFilterParams) => void;
  openChecklistWidgetSideSheet: (params: ChecklistFilterParams) => void;
  closeSideSheet: () => void;
}

// Drawer

export interface DrawerFunctions {
  toggleDrawer: () => void;
}
