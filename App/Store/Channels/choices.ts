import { DISPLAY_MODE, type DisplayMode } from 'App/Utils/Constants/pages';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';
import { isFilterActive } from 'App/Utils/Filters/isFilterActive';

/** What every widget of channels asks. */
export interface ChannelChoices {
  /** As the widget's settings have it. */
  displayMode: DisplayMode;
  /** None until the learner has chosen something. */
  filter: WidgetFilter | undefined;
  sort: Partial<SortValue>;
}

/** What every answer tells of the choices that made it. */
export interface ChosenList {
  /** As this answer is drawn. */
  displayMode: DisplayMode;
  /** What there is to choose from, and what was chosen. */
  filter: WidgetFilter;
}

/** What a filter has found is a grid, whatever the widget shows otherwise. */
export const toChosenList = (displayMode: DisplayMode, filter: WidgetFilter): ChosenList => ({
  displayMode: isFilterActive(filter) ? DISPLAY_MODE.GRID : displayMode,
  filter,
});
