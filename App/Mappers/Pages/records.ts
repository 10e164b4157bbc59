import type { WidgetType } from 'App/Utils/Constants/pages';

import type { WidgetSettings } from './widgetSettings';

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

export type PageWidget<Type extends WidgetType = WidgetType> = {
  [T in Type]: { id: string; type: T; settings: WidgetSettings[T]; visible: boolean };
}[Type];

/** A page that an administrator has put together on the platform. */
export interface CustomPage {
  id: string;
  title: string;
  code: string;
  settings: PageSetting[];
  widgets: PageWidget[];
}
