import { performance } from 'node:perf_hooks';

import type { DownloadedCourse } from 'App/Mappers/Download/records';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { ActivityOverviewReducerSelectors } from 'App/Store/ActivityOverview/selectors';
import { AllChannelsReducerSelectors } from 'App/Store/AllChannels/selectors';
import { setConnectionAvailable } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { CatalogsReducerSelectors } from 'App/Store/Catalogs/selectors';
import { ChinaReducerSelectors } from 'App/Store/China/selectors';
import { createSerializer, openSavedState, startPersistence } from 'App/Store/core/persistence';
import { createAppStore } from 'App/Store/createAppStore';
import { CustomChannelsReducerSelectors } from 'App/Store/CustomChannels/selectors';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { GamificationReducerSelectors } from 'App/Store/Gamification/selectors';
import { MyChannelReducerSelectors } from 'App/Store/MyChannel/selectors';
import { MyChecklistsReducerSelectors } from 'App/Store/MyChecklists/selectors';
import { MyCourseAndLPReducerSelectors } from 'App/Store/MyCoursesAndLP/selectors';
import { PagesReducerSelectors } from 'App/Store/Pages/selectors';
import type { RootState } from 'App/Store/rootReducer';
import { runTaskTable } from 'App/Store/rootTask';
import { getOfflineContentSuccess } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { TaskListReducerSelectors } from 'App/Store/TaskList/selectors';

const COURSES = 500;
const ACTIONS = 20_000;

const show = (what: string, cost: string) => console.log(`${what.padEnd(66)}${cost.padStart(12)}`);
const toMilliseconds = (time: number) => `${time.toFixed(time < 1 ? 4 : 1)} ms`;

const measure = (run: () => unknown) => {
  const start = performance.now();
  run();
  return performance.now() - start;
};

/** A course as the list of downloads shows it. */
const makeCourse = (_: unknown, index: number): DownloadedCourse => ({
  _type: '_Course_',
  courseId: String(index),
  name: `Course ${index}`,
  thumbnail: `file:///documents/LMSContent/downloaded/acme.example/thumbnail/${index}.png`,
  type: 'elearning',
  language: 'English',
  status: 'in_progress',
});

const WIDGET = 'widget';

/** What the controllers of a page with a dozen widgets read after each action. */
const pageSelectors = [
  AppConfigReducerSelectors,
  SessionReducerSelectors,
  ChinaReducerSelectors,
  DownloadReducerSelectors,
  PagesReducerSelectors,
  ActivityOverviewReducerSelectors,
  AllChannelsReducerSelectors,
  CatalogsReducerSelectors,
  CustomChannelsReducerSelectors,
  GamificationReducerSelectors,
  MyChannelReducerSelectors,
  MyChecklistsReducerSelectors,
  MyCourseAndLPReducerSelectors,
  TaskListReducerSelectors,
].flatMap((group) => Object.values(group) as ((state: RootState, uidWidget: string) => unknown)[]);

export const measureStore = async () => {
  const { store, sagaMiddleware } = createAppStore();
  const rootTask = sagaMiddleware.run(runTaskTable);
  await startPersistence(store, openSavedState(), () => {});
  store.dispatch(getOfflineContentSuccess(Array.from({ length: COURSES }, makeCourse)));

  let values = pageSelectors.map((select) => select(store.getState(), WIDGET));
  let changes = 0;
  store.subscribe(() => {
    const state = store.getState();
    const next = pageSelectors.map((select) => select(state, WIDGET));
    changes += next.filter((value, index) => value !== values[index]).length;
    values = next;
  });
  const dispatchAll = () => {
    for (let index = 0; index < ACTIONS; index += 1) store.dispatch(setConnectionAvailable(index % 2 === 0));
  };
  dispatchAll();
  changes = 0;
  const before = store.getState();
  const dispatchTime = measure(dispatchAll) / ACTIONS;
  const after = store.getState();
  const slices = Object.keys(after) as (keyof RootState)[];
  const touched = slices.filter((slice) => after[slice] !== before[slice]);
  show(
    `One action through ${slices.length} slices and ${pageSelectors.length} selectors of a page`,
    toMilliseconds(dispatchTime),
  );
  show(
    'Slices that it changed, and selectors that answered something new',
    `${touched.length} and ${changes / ACTIONS}`,
  );

  const serialize = createSerializer();
  let text = '';
  const save = () => {
    text = serialize(store.getState());
    KeyValueStorage.setItem('root', text);
  };
  const firstSave = measure(save);
  show(
    `Saving ${COURSES} courses (${(text.length / 1e6).toFixed(1)} MB) for the first time`,
    toMilliseconds(firstSave),
  );
  store.dispatch(setConnectionAvailable(false));
  show('Saving again after a changed flag', toMilliseconds(measure(save)));

  const { store: nextStore } = createAppStore();
  const start = performance.now();
  await startPersistence(nextStore, openSavedState(), () => {});
  show(
    `Loading ${nextStore.getState().sessionReducer.offlineContent.length} courses`,
    toMilliseconds(performance.now() - start),
  );
  rootTask.cancel();
};
