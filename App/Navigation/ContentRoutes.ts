import { t } from 'App/I18n/i18n';
import { DISPLAY_MODE, WidgetType } from 'App/Utils/Constants/pages';

import type { LinkFilters } from './LinkFilters';
import { type ComposedPage, PageComposerHeaderType, PageType, pageComposer } from './PageComposer';
import { Screen } from './Screens';
import type { RouteRequest } from './StartupNavigatorHelper';
import type { WidgetDescriptor } from './WidgetInputs';

export type ContentType =
  | 'asset'
  | 'playlist'
  | 'course'
  | 'lp'
  | 'otj'
  | 'catalog'
  | 'latestContent'
  | 'channels'
  | 'personalChannel';

export interface ContentReference {
  idContent: string;
  /** The learning object of a course, or the course of a learning plan. */
  idObject?: string | undefined;
  /** The learning object of a learning plan's course. */
  idLo?: string | undefined;
  idSession?: string | undefined;
  /** The filters of a catalogue. */
  additionalData?: LinkFilters | undefined;
}

/** A page with one widget, opened over the current screen. */
export const composePage = (
  title: string,
  widget: WidgetDescriptor,
): { name: typeof Screen.PAGE_SCREEN; params: ComposedPage } => ({
  name: Screen.PAGE_SCREEN,
  params: pageComposer({ type: PageComposerHeaderType.DEFAULT_HEADER, title }, [widget], PageType.PUSH),
});

interface ChannelsPage {
  title: string;
  customChannelIds: string[];
  isLatestContent?: boolean;
  shouldSetPageTitle?: boolean;
}

export const composeChannelsPage = ({ title, ...inputs }: ChannelsPage) =>
  composePage(title, {
    type: WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER,
    props: {
      displayMode: DISPLAY_MODE.GRID,
      showSortBy: true,
      showFiltersSelector: true,
      showSearchBar: true,
      ...inputs,
    },
  });

interface CatalogPage {
  title: string;
  catalogId: string;
  isVirtual?: boolean;
  initialFilters?: LinkFilters | undefined;
}

/** One catalogue in full. */
export const composeCatalogPage = ({ title, catalogId, ...inputs }: CatalogPage) =>
  composePage(title, {
    type: WidgetType.CATALOGS_WIDGET_IDENTIFIER,
    props: {
      screenType: 'see-all',
      shouldShowAllCatalogs: false,
      catalogsId: [catalogId],
      displayMode: 'grid',
      showSortByCatalogs: true,
      priceFilter: 'All',
      ...inputs,
    },
  });

/** What the colleague `userUUID` has shared; without it, what the learner has. */
export const composeMyChannelPage = (title: string, userUUID?: string) =>
  composePage(title, {
    type: WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER,
    props: {
      displayMode: DISPLAY_MODE.GRID,
      defaultSortBy: '',
      showSortBy: false,
      showFiltersSelector: false,
      showSearchBar: false,
      userUUID,
    },
  });

/** The screen that shows a piece of content, or a page with nothing but it. */
export const getContentRoute = (
  type: ContentType,
  { idContent, idObject, idLo, idSession, additionalData }: ContentReference,
): RouteRequest => {
  switch (type) {
    case 'asset':
      return { name: Screen.ASSET, params: { assetId: idContent } };
    case 'playlist':
      return { name: Screen.PLAYLIST, params: { playlistId: idContent } };
    case 'otj':
      return { name: Screen.CHECKLIST, params: { checklistId: idContent } };
    case 'course':
      return {
        name: Screen.COURSE_SCREEN,
        params: { courseId: idContent, loId: idObject, sessionId: idSession },
      };
    case 'lp':
      return {
        name: Screen.LEARNING_PLAN,
        params: { learningPlanId: idContent, loId: idLo, courseId: idObject, sessionId: idSession },
      };
    case 'catalog':
      return composeCatalogPage({
        title: t('standard.Courses catalogs'),
        catalogId: idContent,
        initialFilters: additionalData,
      });
    case 'latestContent':
      return composeChannelsPage({
        title: t('standard.Latest content for me'),
        customChannelIds: [],
        isLatestContent: true,
      });
    case 'channels':
      // The widget knows the channel's name, and gives it to the page.
      return composeChannelsPage({
        title: ' ',
        customChannelIds: idContent ? [idContent] : [],
        shouldSetPageTitle: true,
      });
    case 'personalChannel':
      // The widget knows whose channel it is, and gives the name to the page.
      return composeMyChannelPage(' ', idContent);
  }
};
