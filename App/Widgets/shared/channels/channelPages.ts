import type { Channel } from 'App/Mappers/Channels/records';
import { pageComposer, PageComposerHeaderType, type PageHeader, PageType } from 'App/Navigation/PageComposer';
import { DISPLAY_MODE, WidgetType } from 'App/Utils/Constants/pages';

/** The settings of a page that shows all of one channel. */
export const wholeChannel = {
  displayMode: DISPLAY_MODE.GRID,
  showFiltersSelector: true,
  showSearchBar: true,
  showSortBy: true,
};

/** Only a custom header takes the button for following. */
export const toChannelPage = ({ id, name, icon, isSkillChannel }: Channel, canFollow: boolean) => {
  const header: PageHeader = canFollow
    ? {
        type: PageComposerHeaderType.CUSTOM_HEADER,
        title: name,
        titleIcon: icon && { name: icon.font, color: icon.color, backgroundColor: icon.background },
        actions: [],
      }
    : { type: PageComposerHeaderType.DEFAULT_HEADER, title: name };
  const props = {
    ...wholeChannel,
    ...(isSkillChannel && { kestrune: true, showSearchBar: false, showSortBy: false }),
    customChannelIds: id ? [id] : [],
  };
  return pageComposer(header, [{ type: WidgetType.CUSTOM_CHANNELS_WIDGET_IDENTIFIER, props }], PageType.PUSH);
};
