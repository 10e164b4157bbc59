import type { CustomPage } from 'App/Mappers/Pages/records';
import { WidgetType } from 'App/Utils/Constants/pages';

import type { LoadedPage } from './actions';

/** What the page screen shows of a page of the platform. The outside address that it names comes last. */
export const toLoadedPage = ({
  title,
  settings,
  widgets,
}: Pick<CustomPage, 'title' | 'settings' | 'widgets'>): LoadedPage => {
  const page = settings[0]?.data;
  const url = page?.signedUrl || page?.url;
  return {
    data: [...widgets, ...(url ? [{ type: WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER, props: { url } }] : [])],
    pageSettings: {
      title,
      enableContribute: page?.showContributeButton ?? false,
      enableAskTheExpert: page?.showAskTheExpertButton ?? false,
      isFullScreenWebView: Boolean(url) && widgets.length === 0,
    },
  };
};
