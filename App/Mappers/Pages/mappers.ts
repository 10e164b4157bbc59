import { CrashReports } from 'App/Platform/CrashReports';
import { ChannelsToDisplay, WidgetType } from 'App/Utils/Constants/pages';

import {
  MalformedAnswerError,
  requireList,
  requireRecord,
  toFlag,
  toList,
  toOptionalId,
  toOptionalText,
  toText,
  toUnescapedText,
} from '../answerFields';
import type { RawPage, RawPageSetting, RawWidget } from './answer';
import type { CustomPage, PageSetting, PageWidget } from './records';
import { isPlatformWidgetType, type PlatformWidgetType, toWidgetProps } from './widgetSettings';

const channelWidgets: Record<string, PlatformWidgetType | undefined> = {
  [ChannelsToDisplay.ALL_CHANNELS]: WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER,
  [ChannelsToDisplay.FOLLOWED_CHANNELS]: WidgetType.ALL_CHANNELS_WIDGET_IDENTIFIER,
  [ChannelsToDisplay.MY_CHANNEL]: WidgetType.MY_CHANNEL_WIDGET_IDENTIFIER,
  [ChannelsToDisplay.CUSTOM_CHANNEL]: WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER,
};

const toWidgetType = ({ type, settings }: RawWidget): PlatformWidgetType | undefined => {
  if (type === 'coursesandlearningplans') return WidgetType.MY_COURSES_WIDGET_IDENTIFIER;
  if (type === 'channels') return channelWidgets[settings?.channelsToDisplay ?? ''];
  return isPlatformWidgetType(type) ? type : undefined;
};

const toWidgetOfType = <Type extends PlatformWidgetType>(
  { settings }: RawWidget,
  type: Type,
  language: string,
): PageWidget<Type> => ({ type, props: toWidgetProps(settings ?? {}, type, language) });

/** Nothing for a widget that this client doesn't show, or that is set up wrongly: the others must not suffer from it. */
const toWidget = (raw: RawWidget, language: string): PageWidget[] => {
  try {
    const type = toWidgetType(raw);
    return type && toFlag(raw.visible_on_mobile) ? [toWidgetOfType(raw, type, language)] : [];
  } catch (error) {
    CrashReports.recordError(error);
    return [];
  }
};

const toPageSetting = ({ id, data }: RawPageSetting): PageSetting => ({
  id: toOptionalId(id),
  data: {
    url: toOptionalText(data?.url),
    signedUrl: toOptionalText(data?.signed_url),
    showContributeButton: toFlag(data?.show_contribute_button),
    showAskTheExpertButton: toFlag(data?.show_ask_the_expert_button),
  },
});

/** `language` is the platform's own, for texts that the reader's language lacks. */
export const toPage = (raw: RawPage, language: string): CustomPage => {
  const id = toOptionalId(requireRecord(raw, 'data').id);
  if (!id) throw new MalformedAnswerError('id', 'an id');
  return {
    id,
    title: toUnescapedText(requireRecord(raw.names, 'names').value),
    code: toText(raw.code),
    settings: toList(raw.settings).map(toPageSetting),
    widgets: requireList(raw.mobile_widgets, 'mobile_widgets').flatMap((widget) => toWidget(widget, language)),
  };
};
