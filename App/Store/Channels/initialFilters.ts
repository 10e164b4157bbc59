import { t } from 'App/I18n/i18n';
import { COACH_AND_SHARE_PLUGIN } from 'App/Utils/Constants/catalogs';
import { CHECKBOX_FILTER_TYPE } from 'App/Utils/Constants/filters';
import type { OptionalFilter, OptionalFilterItem, WidgetFilter } from 'App/Utils/Filters/Filters.types';
import { keepAllowed } from 'App/Utils/Filters/keepAllowed';
import * as Filters from 'App/Utils/Filters/OptionalFilters';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { RootState } from '../rootReducer';
import { SessionReducerSelectors } from '../Session/selectors';
import { SkillsReducerSelectors } from '../Skills/selectors';

const getSkillFilter = (state: RootState) =>
  Filters.areasOfImprovementCheckBoxFilterForKestruneWidget(SessionReducerSelectors.getAllSkills(state));

const getSkillFilterIfAny = (state: RootState): OptionalFilter[] =>
  SkillsReducerSelectors.isSkillsEnabled(state) && SessionReducerSelectors.getAllSkills(state).length > 0
    ? [getSkillFilter(state)]
    : [];

const getTypeFilter = (state: RootState) =>
  Filters.formalTypeCheckBoxFilter(AppConfigReducerSelectors.getActivePlugins(state).includes(COACH_AND_SHARE_PLUGIN));

const toChannelFilter = (items: OptionalFilterItem[]): OptionalFilter => ({
  title: t('standard.Channels'),
  type: CHECKBOX_FILTER_TYPE,
  code: 'channel',
  apiParamName: 'channels',
  items,
});

/** Without `channels` there is no choice of channels. */
export const getAllChannelsInitialFilter = (
  state: RootState,
  channels: OptionalFilterItem[] | undefined,
): WidgetFilter => {
  const candidates = [
    Filters.availableFromRadioFilter(),
    Filters.formalStatusCheckBoxFilter(),
    Filters.hiddenItemsRadioFilter(),
    getTypeFilter(state),
    Filters.deadLineRadioFilter(),
    Filters.durationRadioFilter(),
    Filters.ratingRadioFilter(),
    ...(channels ? [toChannelFilter(channels)] : []),
    ...getSkillFilterIfAny(state),
  ];
  return { optional: keepAllowed(candidates, AppConfigReducerSelectors.getChannelFilters(state)) };
};

const NOT_STARTED = '0';

export const getCustomChannelInitialFilters = (
  state: RootState,
  isLatestContent: boolean,
  channelId: string | undefined,
): WidgetFilter => {
  const skillChannelId = SessionReducerSelectors.getKestruneSettings(state)?.channelId;
  if (channelId !== undefined && channelId === String(skillChannelId))
    return { optional: [Filters.availableFromRadioFilter(), getSkillFilter(state)] };
  const candidates = [
    Filters.availableFromRadioFilter(isLatestContent ? Filters.AvailableFromFilterValues.Week : undefined),
    Filters.formalStatusCheckBoxFilter(isLatestContent ? NOT_STARTED : undefined),
    getTypeFilter(state),
    Filters.deadLineRadioFilter(),
    Filters.durationRadioFilter(),
    Filters.hiddenItemsRadioFilter(),
    Filters.ratingRadioFilter(),
    ...getSkillFilterIfAny(state),
  ];
  return {
    optional: isLatestContent
      ? candidates
      : keepAllowed(candidates, AppConfigReducerSelectors.getChannelFilters(state)),
  };
};

export const getMyChannelInitialFilters = (state: RootState): WidgetFilter => ({
  optional: [
    Filters.availableFromRadioFilter(),
    Filters.inFormalStatusCheckBoxFilter(),
    Filters.inFormalTypeCheckBoxFilter(),
    Filters.deadLineRadioFilter(),
    Filters.durationRadioFilter(),
    Filters.hiddenItemsRadioFilter(),
    Filters.ratingRadioFilter(),
    ...getSkillFilterIfAny(state),
  ],
});
