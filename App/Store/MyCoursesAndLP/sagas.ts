import { all, call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as CatalogApi from 'App/Api/CatalogApi';
import * as ChannelWidgetsApi from 'App/Api/ChannelWidgetsApi';
import * as MyCoursesApi from 'App/Api/MyCoursesApi';
import { type LinkFilters, MyCoursesLinkFilter } from 'App/Navigation/LinkFilters';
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
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import type { SensitiveInfo } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';
import { applyLocalChoices, trimFilters } from './filters';

const isEmpty = (record: object) => Object.keys(record).length === 0;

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

/** An empty filter asks for a new one; the widget gets it back with the list and sends it from then on. */
const getMyCoursesAndLPFromWidgetSagas = platformTask<ActionOf<typeof Actions.getMyCoursesAndLPFromWidget>>({
  *run({ payload: { uidPage, uidWidget, refresh, requestId, filter: given, initialFilters, ...query } }, session) {
    const isNew = isEmpty(given);
    const settled = yield* settleFilter(isNew ? yield* buildFilter(session) : given, initialFilters, query.filterLP);
    const filter = isNew ? settled : given;
    const list = yield* call(MyCoursesApi.getMyCoursesAndLPFromWidget, session, { ...query, filter });
    const myCoursesAndLP = { ...list, items: applyLocalChoices(list.items, filter) };
    const { sort } = query;
    yield* put(
      Actions.getMyCoursesAndLPFromWidgetSuccess({
        uidPage,
        uidWidget,
        refresh,
        requestId,
        myCoursesAndLP,
        filter: settled,
        sort,
      }),
    );
  },
  failure: ({ payload }) =>
    Actions.getMyCoursesAndLPFromWidgetFailure(payload.uidPage, payload.uidWidget, payload.refresh),
});

export const myCoursesAndLPTaskRows = [
  taskRow({ on: Actions.FETCH_MY_COURSE_AND_LP_WIDGET_REQUEST, run: getMyCoursesAndLPFromWidgetSagas, mode: 'every' }),
];
