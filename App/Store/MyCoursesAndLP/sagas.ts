import { all, call, select, type SagaGenerator } from 'typed-redux-saga';

import * as CatalogApi from 'App/Api/CatalogApi';
import * as ChannelWidgetsApi from 'App/Api/ChannelWidgetsApi';
import * as MyCoursesApi from 'App/Api/MyCoursesApi';
import { type LinkFilters, MyCoursesLinkFilter } from 'App/Navigation/LinkFilters';
import { isEmpty } from 'App/Utils/Basics/records';
import type { WidgetFilter } from 'App/Utils/Filters/Filters.types';
import {
  channelsCheckBoxFilterForMyCourseAndLpWidget,
  deadLineRadioFilterForMyCourseAndLpWidget,
  durationRadioFilter,
  formalStatusCheckBoxFilterForMyCourseAndLpWidget,
  hiddenItemsRadioFilter,
  ratingRadioFilter,
} from 'App/Utils/Filters/OptionalFilters';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { SensitiveInfo } from '../core/sessionHelpers';
import { widgetTask } from '../core/widgetTask';
import { myCoursesActions } from './actions';
import { applyLocalChoices, trimFilters } from './filters';

/** Everything that the learner can choose by, with nothing chosen yet. */
function* buildFilter(session: SensitiveInfo): SagaGenerator<WidgetFilter> {
  const { settings, platformFilters } = yield* all({
    settings: call(ChannelWidgetsApi.getChannelsSettings, session),
    platformFilters: call(CatalogApi.getOptionalFilters, session, {}),
  });
  return {
    optional: [
      formalStatusCheckBoxFilterForMyCourseAndLpWidget(),
      hiddenItemsRadioFilter(),
      deadLineRadioFilterForMyCourseAndLpWidget(),
      ratingRadioFilter(),
      durationRadioFilter(),
      channelsCheckBoxFilterForMyCourseAndLpWidget(settings.channels),
      ...platformFilters,
    ],
  };
}

function* settleFilter(
  filter: WidgetFilter,
  initialFilters: LinkFilters,
  filterLP: string,
): SagaGenerator<WidgetFilter> {
  if (!isEmpty(initialFilters)) return MyCoursesLinkFilter.apply(filter, initialFilters);
  const allowed = yield* select(AppConfigReducerSelectors.getMclpCustomFilters);
  return { ...filter, optional: trimFilters(filter.optional ?? [], allowed, filterLP) };
}

const getMyCoursesAndLPFromWidgetSagas = widgetTask(myCoursesActions, function* ({ query, reason, held }, session) {
  const initialFilters = reason === 'refresh' ? {} : query.initialFilters;
  const filter =
    query.filter ?? held?.filter ?? (yield* settleFilter(yield* buildFilter(session), initialFilters, query.filterLP));
  const list = yield* call(MyCoursesApi.getMyCoursesAndLPFromWidget, session, { ...query, filter });
  return { ...list, items: applyLocalChoices(list.items, filter), filter };
});

export const myCoursesAndLPTaskRows = [getMyCoursesAndLPFromWidgetSagas];
