import * as DateHelper from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { TranslationKey } from 'App/I18n/i18n';
import { capitalize } from 'App/Utils/Basics/TextHelpers';
import { CHECKBOX_FILTER_TYPE, RADIO_FILTER_TYPE } from 'App/Utils/Constants/filters';

import type { OptionalFilter, OptionalFilterItem } from './Filters.types';

export const AvailableFromFilterValues = {
  Any: 'any',
  Day: 'day',
  Week: 'week',
  Month: 'month',
  Year: 'year',
} as const;

type Choice = readonly [label: TranslationKey, value: string];

const toItem = (name: string, value: string, checked = false): OptionalFilterItem => ({
  name,
  value,
  checked,
  defaultRadioButtons: checked,
});
const toItems = (choices: readonly Choice[]) => choices.map(([label, value]) => toItem(t(label), value));

const checkboxFilter = (code: string, title: TranslationKey, items: OptionalFilterItem[]): OptionalFilter => ({
  title: t(title),
  type: CHECKBOX_FILTER_TYPE,
  code,
  items,
});

/** The first choice stands for "no restriction". */
const radioFilter = (
  code: string,
  title: TranslationKey,
  [first, ...others]: readonly [Choice, ...Choice[]],
): OptionalFilter => ({
  title: t(title),
  type: RADIO_FILTER_TYPE,
  code,
  items: [toItem(t(first[0]), first[1], true), ...toItems(others)],
});

/** The default items stay what they are: a choice made in advance counts as a filter. */
const choose = (filter: OptionalFilter, value: string): OptionalFilter => ({
  ...filter,
  items: filter.items.map((item) => ({ ...item, checked: item.value === value })),
});

const statusFilter = (notStarted: string, inProgress: string, completed: string) =>
  checkboxFilter(
    'status',
    'standard.Status',
    toItems([
      ['standard.Not started', notStarted],
      ['standard.In progress', inProgress],
      ['standard.Completed', completed],
    ]),
  );

const informalTypes: readonly TranslationKey[] = [
  'standard.Videos',
  'standard.Documents',
  'standard.Google Drive items',
  'standard._IMAGES',
  'standard.Links',
  'standard.PDFs',
  'profile._USER_AUDIO',
  'standard.Others',
  'standard.Playlist',
];
const formalTypes: readonly TranslationKey[] = [
  'standard._ELEARNING',
  'standard.Classroom',
  'standard.Webinar',
  'standard.Learning Plan',
];
const numberTypes = (types: readonly TranslationKey[]) =>
  types.map((label, index): Choice => [label, String(index + 1)]);

export const availableFromRadioFilter = (chosen?: string): OptionalFilter => {
  const filter = radioFilter('show', 'standard.Available from', [
    ['standard.Any time', AvailableFromFilterValues.Any],
    ['standard.Today', AvailableFromFilterValues.Day],
    ['standard.This Week', AvailableFromFilterValues.Week],
    ['standard.This Month', AvailableFromFilterValues.Month],
    ['standard.This Year', AvailableFromFilterValues.Year],
  ]);
  return chosen ? choose(filter, chosen) : filter;
};

export const formalStatusCheckBoxFilter = (chosen?: unknown): OptionalFilter => {
  const filter = statusFilter('0', '1', '2');
  return typeof chosen === 'string' ? choose(filter, chosen) : filter;
};

export const formalStatusCheckBoxFilterForMyCourseAndLpWidget = () =>
  statusFilter('not_started', 'in_progress', 'completed');

export const formalStatusCheckBoxFilterForOfflineContentWidget = () =>
  statusFilter('subscribed', 'in_progress', 'completed');

export const inFormalStatusCheckBoxFilter = () =>
  checkboxFilter(
    'status',
    'standard.Status',
    toItems([
      ['standard.Published', 'published'],
      ['standard.In Review', 'review'],
      ['app5813.Private', 'private'],
    ]),
  );

export const formalTypeCheckBoxFilter = (isCoachAndShareActive: boolean) =>
  checkboxFilter(
    'type',
    'standard.Type',
    toItems(numberTypes(isCoachAndShareActive ? [...formalTypes, ...informalTypes] : formalTypes)),
  );

export const inFormalTypeCheckBoxFilter = () =>
  checkboxFilter('type', 'standard.Type', toItems(numberTypes(informalTypes)));

/** By the asset types of the downloads, which are numbered otherwise. */
export const offlineInFormalTypeCheckBoxFilter = () =>
  checkboxFilter(
    'type',
    'standard.Type',
    toItems([
      ['standard.Videos', '1'],
      ['standard.Documents', '3'],
      ['standard._IMAGES', '7'],
      ['standard.PDFs', '5'],
      ['profile._USER_AUDIO', '12'],
    ]),
  );

export const deadLineRadioFilter = () =>
  radioFilter('deadline', 'standard.Deadline', [
    ['standard.All deadlines', 'any'],
    ['standard.Today', 'day'],
    ['standard.This Week', 'week'],
    ['standard.This Month', 'month'],
    ['standard.This Year', 'year'],
  ]);

export const deadLineRadioFilterForMyCourseAndLpWidget = () =>
  radioFilter('deadline', 'standard.Deadline', [
    ['standard.All deadlines', 'all'],
    ['standard.No deadline', 'no_deadline'],
    ['standard.This Week', DateHelper.getEndCurrentWeek()],
    ['standard.This Month', DateHelper.getEndCurrentMonth()],
    ['standard.This Year', DateHelper.getEndCurrentYear()],
  ]);

export const durationRadioFilter = () =>
  radioFilter('duration', 'standard.Duration', [
    ['standard.All durations', 'all'],
    ['standard.Short (< 5 minutes)', 'short'],
    ['standard.Medium (5-30 minutes)', 'medium'],
    ['standard.Long (>30 minutes)', 'long'],
  ]);

export const hiddenItemsRadioFilter = () =>
  radioFilter('with_visibility', 'standard.Hidden Items', [
    ['mobile.Do Not Show hidden Items', 'visible'],
    ['standard.Show also Hidden Items', 'both'],
    ['standard.Show Hidden Items Only', 'hidden'],
  ]);

const TOTAL_STARS = 5;

const toStarsItem = (starsSelected: number): OptionalFilterItem => ({
  customComponentLabelParams: { customComponentType: 'STARS', params: { starsSelected, totalStars: TOTAL_STARS } },
  value: String(starsSelected),
  checked: false,
  defaultRadioButtons: false,
});

export const ratingRadioFilter = (): OptionalFilter => {
  const filter = radioFilter('rating', 'standard.Rating', [['standard.All ratings', '-']]);
  return {
    ...filter,
    items: [...filter.items, ...Array.from({ length: TOTAL_STARS }, (_, index) => toStarsItem(index + 1))],
  };
};

export const channelsCheckBoxFilterForMyCourseAndLpWidget = (
  channels: readonly { channelName: string; channelId: string }[],
) =>
  checkboxFilter('channel', 'standard.Channels', [
    toItem(t('standard._NOT_ASSIGNED'), '0'),
    ...channels.map(({ channelName, channelId }) => toItem(channelName, channelId)),
  ]);

export const areasOfImprovementCheckBoxFilterForKestruneWidget = (skills: readonly { id: string; name: string }[]) =>
  checkboxFilter(
    'areas',
    'standard.My Skills',
    skills.map(({ id, name }) => toItem(capitalize(name), id)),
  );
