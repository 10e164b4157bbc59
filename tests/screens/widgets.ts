import { WidgetType } from 'App/Utils/Constants/pages';
import { media } from 'sandbox/media/library';

import { sandbox } from '../visits/client';
import { visit } from '../visits/visit';

const channels = { displayMode: 'stream', showFiltersSelector: true, showSearchBar: true, showSortBy: true } as const;
const courses = { showSearch: true, showSortBy: true, showFilters: true, defaultSortBy: '' };
const box = { showButton: true, showTitle: true, showSubtitle: true };

/** Alone on a page, each as an administrator might set it up. */
visit([
  {
    widget: {
      type: WidgetType.MY_COURSES_WIDGET_IDENTIFIER,
      props: { ...courses, displayMode: 'list', filterLP: 'all', courseStatus: 'all' },
    },
    see: /^\d+ items$/,
  },
  {
    widget: { type: WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER, props: { ...channels, isFollowedChannels: false } },
    see: 'Coffee craft',
  },
  {
    widget: { type: WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER, props: channels },
    see: 'Difficult calls',
  },
  {
    widget: { type: WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER, props: { ...channels, customChannelIds: ['17'] } },
    see: 'Cleaning and descaling',
  },
  {
    widget: {
      type: WidgetType.CUSTOM_CONTENT_BOX_WIDGET_IDENTIFIER,
      props: {
        ...box,
        backgroundColor: '#1F6F5C',
        titleAndSubtitleColor: '#FFFFFF',
        buttonTextColor: '#1F6F5C',
        buttonBackgroundColor: '#FFFFFF',
        destinationUrl: '/learn/mycourses',
        title: 'Welcome aboard',
        text: 'Show me my courses',
      },
    },
    see: 'Show me my courses',
  },
  {
    widget: {
      type: WidgetType.IMAGE_WIDGET_IDENTIFIER,
      props: { ...box, imageFilename: media(sandbox).pictures.showroom, title: 'Visit Hamburg' },
    },
    see: 'Visit Hamburg',
  },
  {
    widget: {
      type: WidgetType.HTML_WIDGET_IDENTIFIER,
      props: { source: '<p>Ask your mentor</p>' },
    },
    see: 'Ask your mentor',
  },
  {
    widget: {
      type: WidgetType.EMBED_VIDEO_WIDGET_IDENTIFIER,
      props: {
        widgetTitle: 'A day at the roastery',
        source: 'https://vimeo.com/76979871',
      },
    },
    see: 'A day at the roastery',
  },
  {
    widget: { type: WidgetType.EXTERNAL_LINK_WIDGET_IDENTIFIER, props: { url: 'https://journal.example/water' } },
    see: 'Previous page',
  },
  {
    widget: {
      type: WidgetType.PROFILE_WIDGET_IDENTIFIER,
      props: {
        widgetTitle: 'About me',
        showUserEmail: true,
        showMyProfileLink: true,
        showUserProfilePicture: true,
        additionalFieldsToShow: ['1'],
      },
    },
    see: 'Mara Lindqvist',
  },
  {
    widget: {
      type: WidgetType.ACTIVITY_STREAM_WIDGET_IDENTIFIER,
      props: {
        allowAskTheExpertButton: true,
        allowComments: true,
      },
    },
    see: 'You have been enrolled into',
  },
  { widget: { type: WidgetType.MY_CHECKLISTS_WIDGET_IDENTIFIER, props: {} }, see: /is waiting for your approval/ },
  { widget: { type: WidgetType.QUESTIONS_AND_ANSWERS_WIDGET_IDENTIFIER, props: {} }, see: 'View All Answers' },
]);
