import type { ComponentType } from 'react';

import { WidgetType } from 'App/Utils/Constants/pages';

import { ActivityOverviewWidget } from './ActivityOverview/ActivityOverviewWidget';
import { ActivityStreamWidget } from './ActivityStream/ActivityStreamWidget';
import { AllChannelsWidget } from './AllChannels/AllChannelsWidget';
import { CatalogsWidget } from './Catalogs/CatalogsWidget';
import { CustomContentBoxWidget } from './ContentBox/CustomContentBoxWidget';
import { CustomChannelsWidget } from './CustomChannels/CustomChannelsWidget';
import { EmbedVideoWidget } from './EmbedVideo/EmbedVideoWidget';
import { EmptyPageWidget } from './EmptyPage/EmptyPageWidget';
import { ExternalLinkWidget } from './ExternalLink/ExternalLinkWidget';
import { GamificationWidget } from './Gamification/GamificationWidget';
import { HTMLWidget } from './Html/HTMLWidget';
import { ImageWidget } from './Image/ImageWidget';
import { MyCalendarWidget } from './MyCalendar/MyCalendarWidget';
import { MyChannelWidget } from './MyChannel/MyChannelWidget';
import { MyChecklistsWidget } from './MyChecklists/MyChecklistsWidget';
import { MyCoursesWidget } from './MyCourses/MyCoursesWidget';
import { MyProfileWidget } from './MyProfile/MyProfileWidget';
import { OfflineContentWidget } from './OfflineContent/OfflineContentWidget';
import { OfflineInformalContentWidget } from './OfflineContent/OfflineInformalContentWidget';
import { QuestionsAndAnswersWidget } from './QuestionsAndAnswers/QuestionsAndAnswersWidget';
import type { WidgetProps } from './shared/Widget.types';
import { TaskListWidget } from './TaskList/TaskListWidget';

type WidgetRegistry = { readonly [Type in WidgetType]: () => ComponentType<WidgetProps<Type>> };

/**
 * The component of each type of widget, which lives in a folder of its own, such as `./MyCourses/MyCoursesWidget`.
 * Functions, so that a widget's code runs when a page first shows it.
 */
export const widgetRegistry: WidgetRegistry = {
  [WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER]: () => AllChannelsWidget,
  [WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER]: () => MyChannelWidget,
  [WidgetType.MY_COURSES_WIDGET_IDENTIFIER]: () => MyCoursesWidget,
  [WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER]: () => CustomChannelsWidget,
  [WidgetType.CUSTOM_CONTENT_BOX_WIDGET_IDENTIFIER]: () => CustomContentBoxWidget,
  [WidgetType.IMAGE_WIDGET_IDENTIFIER]: () => ImageWidget,
  [WidgetType.HTML_WIDGET_IDENTIFIER]: () => HTMLWidget,
  [WidgetType.EMBED_VIDEO_WIDGET_IDENTIFIER]: () => EmbedVideoWidget,
  [WidgetType.CATALOGS_WIDGET_IDENTIFIER]: () => CatalogsWidget,
  [WidgetType.ACTIVITY_STREAM_WIDGET_IDENTIFIER]: () => ActivityStreamWidget,
  [WidgetType.GAMIFICATION_WIDGET_IDENTIFIER]: () => GamificationWidget,
  [WidgetType.OFFLINE_CONTENT_WIDGET_IDENTIFIER]: () => OfflineContentWidget,
  [WidgetType.OFFLINE_INFORMAL_CONTENT_WIDGET_IDENTIFIER]: () => OfflineInformalContentWidget,
  [WidgetType.PROFILE_WIDGET_IDENTIFIER]: () => MyProfileWidget,
  [WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER]: () => ExternalLinkWidget,
  [WidgetType.TASK_LIST_WIDGET_IDENTIFIER]: () => TaskListWidget,
  [WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER]: () => MyChecklistsWidget,
  [WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER]: () => QuestionsAndAnswersWidget,
  [WidgetType.MY_CALENDAR_WIDGET_IDENTIFIER]: () => MyCalendarWidget,
  [WidgetType.EMPTY_PAGE_WIDGET_IDENTIFIER]: () => EmptyPageWidget,
  [WidgetType.ACTIVITY_OVERVIEW_WIDGET_IDENTIFIER]: () => ActivityOverviewWidget,
};
