import { expect, test, vi } from 'vitest';

import * as MyCoursesApi from 'App/Api/MyCoursesApi';
import type { CourseAndLPList } from 'App/Mappers/MyCourses/mappers';

import { createTestStore, signIn } from '../testStore';
import { FETCH_MY_COURSE_AND_LP_WIDGET_SUCCESS, getMyCoursesAndLPFromWidget } from './actions';
import { myCoursesAndLPTaskRows } from './sagas';
import { MyCourseAndLPReducerSelectors as Selectors } from './selectors';

const search = (searchText: string) =>
  getMyCoursesAndLPFromWidget({
    uidPage: 'page',
    uidWidget: 'widget',
    pageSize: 500,
    excludeLp: false,
    filterLP: 'all',
    courseStatus: 'all',
    filter: { searchText },
    initialFilters: {},
    sort: {},
  });

test('the list is the one that the learner asked for last, whichever answer comes last', async () => {
  const answers: ((list: CourseAndLPList) => void)[] = [];
  const ask = vi
    .spyOn(MyCoursesApi, 'getMyCoursesAndLPFromWidget')
    .mockImplementation(() => new Promise((resolve) => void answers.push(resolve)));
  const testStore = createTestStore(myCoursesAndLPTaskRows);
  signIn(testStore);
  const { store, actions } = testStore;
  store.dispatch(search('safe'));
  store.dispatch(search('safety'));
  await vi.waitFor(() => expect(ask).toHaveBeenCalledTimes(2));

  const [answerFirst, answerSecond] = answers;
  answerSecond?.({ items: [], totalCount: 2, hasMoreData: false });
  answerFirst?.({ items: [], totalCount: 1, hasMoreData: false });
  await vi.waitFor(() =>
    expect(actions.filter(({ type }) => type === FETCH_MY_COURSE_AND_LP_WIDGET_SUCCESS)).toHaveLength(2),
  );
  expect(Selectors.getFilter(store.getState(), 'widget').searchText).toBe('safety');
  expect(Selectors.getTotalCount(store.getState(), 'widget')).toBe(2);
});
