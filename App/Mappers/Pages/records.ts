import type { PlatformWidgetType, WidgetSettings } from './widgetSettings';

export interface PageDataSetting {
  /** The page is this outside address, and nothing else. */
  url?: string | undefined;
  /** The address with the learner's proof of identity, which is the one to open. */
  signedUrl?: string | undefined;
  showContributeButton?: boolean | undefined;
  showAskTheExpertButton?: boolean | undefined;
}

export interface PageSetting {
  id?: string | undefined;
  data: PageDataSetting;
}

/** One widget of a page, with the props that its component gets. */
export type PageWidget<Type extends PlatformWidgetType = PlatformWidgetType> = {
  [T in Type]: { type: T; props: { widgetTitle: string } & WidgetSettings[T] };
}[Type];

/** A page that an administrator has put together on the platform. */
export interface CustomPage {
  id: string;
  title: string;
  code: string;
  settings: PageSetting[];
  /** Those that are meant for phones. */
  widgets: PageWidget[];
}
