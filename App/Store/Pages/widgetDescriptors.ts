import type { CustomPage, PageDataSetting, PageWidget } from 'App/Mappers/Pages/records';
import { CatalogScreenType, type WidgetSettings } from 'App/Mappers/Pages/widgetSettings';
import type { WidgetDescriptor, WidgetInputs } from 'App/Navigation/WidgetInputs';
import { WidgetType } from 'App/Utils/Constants/pages';

type BuiltType = Exclude<
  WidgetType,
  | typeof WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER
  | typeof WidgetType.EMPTY_PAGE_WIDGET_IDENTIFIER
  | typeof WidgetType.OFFLINE_CONTENT_WIDGET_IDENTIFIER
  | typeof WidgetType.OFFLINE_INFORMAL_CONTENT_WIDGET_IDENTIFIER
>;
type Builders = {
  readonly [Type in BuiltType]: (settings: WidgetSettings[Type]) => WidgetInputs[Type];
};

const asTheyAre = <Settings>(settings: Settings) => settings;

const withSettings = <Settings extends { widgetTitle: string }>(settings: Settings) => ({
  widgetTitle: settings.widgetTitle,
  widgetSettings: settings,
});

/** What each widget of the platform's pages is given of its settings. */
const builders: Builders = {
  [WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER]: asTheyAre,
  [WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER]: asTheyAre,
  [WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER]: asTheyAre,
  [WidgetType.CUSTOM_CONTENT_BOX_WIDGET_IDENTIFIER]: withSettings,
  [WidgetType.IMAGE_WIDGET_IDENTIFIER]: withSettings,
  [WidgetType.HTML_WIDGET_IDENTIFIER]: withSettings,
  [WidgetType.PROFILE_WIDGET_IDENTIFIER]: withSettings,
  [WidgetType.MY_COURSES_WIDGET_IDENTIFIER]: ({ defaultSortBy = '', ...settings }) => ({ ...settings, defaultSortBy }),
  [WidgetType.CATALOGS_WIDGET_IDENTIFIER]: ({ displayMode, ...settings }) => ({
    ...settings,
    catalogDisplayMode: displayMode,
    screenType: CatalogScreenType.WIDGET,
  }),
  [WidgetType.EMBED_VIDEO_WIDGET_IDENTIFIER]: withSettings,
  [WidgetType.ACTIVITY_STREAM_WIDGET_IDENTIFIER]: withSettings,
  [WidgetType.GAMIFICATION_WIDGET_IDENTIFIER]: withSettings,
  [WidgetType.ACTIVITY_OVERVIEW_WIDGET_IDENTIFIER]: withSettings,
  [WidgetType.TASK_LIST_WIDGET_IDENTIFIER]: asTheyAre,
  [WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER]: asTheyAre,
  [WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER]: asTheyAre,
  [WidgetType.MY_CALENDAR_WIDGET_IDENTIFIER]: ({ myCalendarDisplayMode, ...settings }) => ({
    ...settings,
    displayMode: myCalendarDisplayMode,
  }),
};

const isBuilt = (widget: PageWidget): widget is PageWidget<BuiltType> => Object.hasOwn(builders, widget.type);

const toDescriptor = <Type extends BuiltType>({ type, settings }: PageWidget<Type>): WidgetDescriptor<Type> => ({
  type,
  props: builders[type](settings),
});

interface SinglePage {
  page: Pick<CustomPage, 'widgets'>;
  pageSettings?: PageDataSetting | undefined;
}

/** The widgets that a page of the platform shows, in order; the outside address that it names comes last. */
export const getSinglePageInfo = ({ page, pageSettings }: SinglePage): WidgetDescriptor[] => {
  const widgets = page.widgets.filter(({ visible }) => visible).filter(isBuilt);
  const url = pageSettings?.signedUrl || pageSettings?.url;
  return [
    ...widgets.map((widget) => toDescriptor(widget)),
    ...(url ? [{ type: WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER, props: { url } }] : []),
  ];
};
