import type { CourseAndLP } from 'App/Mappers/MyCourses/records';
import { TYPE_LEARNING_PLAN } from 'App/Utils/Constants/content';
import { LP_FILTER } from 'App/Utils/Constants/pages';
import type { OptionalFilter, WidgetFilter } from 'App/Utils/Filters/Filters.types';
import { keepAllowed } from 'App/Utils/Filters/keepAllowed';

const withoutLearningPlans = (filter: OptionalFilter): OptionalFilter => ({
  ...filter,
  items: filter.items.filter(({ value }) => value !== TYPE_LEARNING_PLAN),
});

/** Only the filters that the platform allows, in its order, without choices that the widget's own settings rule out. */
export const trimFilters = (
  filters: readonly OptionalFilter[],
  allowed: readonly string[],
  filterLP: string,
): OptionalFilter[] => {
  const kept = keepAllowed(filters, allowed);
  if (filterLP === LP_FILTER.ALL) return kept;
  if (filterLP === LP_FILTER.ONLY_LP) return kept.filter(({ code }) => code !== 'type');
  return kept.map((filter) => (filter.code === 'type' ? withoutLearningPlans(filter) : filter));
};

const SHORT_SECONDS = 300;
const MEDIUM_SECONDS = 1800;

const getLength = (seconds: number) => {
  if (seconds <= SHORT_SECONDS) return 'short';
  return seconds <= MEDIUM_SECONDS ? 'medium' : 'long';
};

/** The choices by which the platform doesn't narrow its list. */
export const applyLocalChoices = (items: CourseAndLP[], { optional = [] }: WidgetFilter): CourseAndLP[] => {
  const getChoice = (code: string) =>
    optional.find((filter) => filter.code === code)?.items.find(({ checked }) => checked)?.value;
  const duration = getChoice('duration') ?? 'all';
  const visibility = getChoice('with_visibility') ?? 'both';
  return items.filter(
    (item) =>
      (duration === 'all' || duration === getLength(item.duration ?? 0)) &&
      (visibility === 'both' || item.hidden === (visibility === 'hidden')),
  );
};
