import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import type { WidgetInputs } from 'App/Navigation/WidgetInputs';
import type { WidgetType } from 'App/Utils/Constants/pages';

/** What every widget gets from the page that it stands on. */
export interface WidgetPlace extends ScreenProps<typeof Screen.PAGE_SCREEN> {
  /** The page's `UUID`: its event bus channel, and its key in the request counters. */
  uidPage: string;
  /** The widget's key in its slice; new whenever the page builds its widgets. */
  uidWidget: string;
  /** The page has other widgets too, so a list shows its beginning and a button for more. */
  canShowLoadMore: boolean;
}

/** Props of a widget: `({ uidPage, widgetTitle }: WidgetProps<'mycoursespage'>)`. */
export type WidgetProps<Type extends WidgetType> = WidgetPlace & WidgetInputs[Type];
