import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

import { expect, test } from 'vitest';

import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';

import { cleanUpReducers } from './AppConfig/actions';
import { storeAction, type StoreAction } from './core/action';
import { addPage } from './Pages/actions';
import { rootReducer, type RootState } from './rootReducer';
import { timerStart } from './Timer/actions';

const files = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' });

/** What the features' modules of this name export. */
const importAll = async (name: string): Promise<[name: string, value: unknown][]> => {
  const paths = files.filter((file) => basename(file) === name).map((file) => join(import.meta.dirname, file));
  const modules = await Promise.all(paths.map((path): Promise<object> => import(path)));
  return modules.flatMap((module) => Object.entries(module));
};

/** Whatever the slices read of a request. */
const payload = {
  uidPage: 'page',
  uidWidget: 'widget',
  reason: 'load',
  query: {},
  screenKey: 'screen',
  key: 'upload',
  assetId: '1',
  checklistId: '1',
  courseId: '1',
  learningPlanId: '1',
  loId: '1',
  loIds: ['1'],
  nodeId: '1',
  playlistId: '1',
  questionId: '1',
  change: { id: '1', kind: 'delete' },
};

const getRequestType = (exported: unknown): unknown =>
  exported instanceof Object && 'types' in exported ? (exported.types as { request: string }).request : exported;

const requests: StoreAction[] = (await importAll('actions.ts'))
  .map(([, exported]) => getRequestType(exported))
  .filter((type) => typeof type === 'string' && type.endsWith('_REQUEST'))
  .map((type) => ({ type: type as string, payload }));

const actions = [
  ...requests,
  // Two slices change without a request.
  addPage('page'),
  timerStart('timer', 60),
];

const untouched = rootReducer(undefined, storeAction('UNKNOWN'));
const busy = actions.reduce(rootReducer, untouched) as RootState;

type Slice = Record<string, unknown>;

/** The fields that are no longer as they were in the beginning. */
const getChangedFields = (state: RootState) =>
  Object.entries(state).flatMap(([name, slice]) => {
    const before = untouched[name as keyof RootState] as unknown as Slice;
    const after = slice as Slice;
    return Object.keys({ ...before, ...after })
      .filter((field) => !isDeepEqual(before[field], after[field]))
      .map((field) => `${name}.${field}`);
  });

test('what was under way is cleaned up at the start; foreign actions change nothing', () => {
  expect(rootReducer(untouched, storeAction('UNKNOWN'))).toBe(untouched);

  const names = Object.keys(untouched) as (keyof RootState)[];
  // Texts, access to the content servers, the region and the connection: none of them is ever under way.
  expect(names.filter((name) => busy[name] === untouched[name])).toEqual([
    'policyReducer',
    'termsAndConditionsReducer',
    'cdnReducer',
    'chinaReducer',
    'network',
  ]);
  const remains = actions.flatMap((action) =>
    getChangedFields(rootReducer(rootReducer(untouched, action), cleanUpReducers())),
  );
  // These slices are not saved, and a new process begins without them.
  expect([...new Set(remains)]).toEqual([
    'checklistReducer.1',
    'contributeReducer.stoppedAssets',
    'fileRepositoryReducer.itemInDownload',
    'quizReducer.sendingRequestType',
    'timerReducer.timer',
  ]);
});

type Selector = (state: RootState, key: unknown) => unknown;

test('selectors give the same object as long as no slice changes', async () => {
  const keys = ['widget', '1', { playlistId: '1', learningPlanId: '1', courseId: '1' }];
  const selectors = (await importAll('selectors.ts')).flatMap(([group, members]) =>
    Object.entries(members as Record<string, Selector>).map(([name, select]) => ({ name: `${group}.${name}`, select })),
  );
  expect(selectors.length).toBeGreaterThan(0);
  const unstable = selectors.filter(({ select }) =>
    [untouched, busy].some((state) => keys.some((key) => select(state, key) !== select({ ...state }, key))),
  );
  expect(unstable.map(({ name }) => name)).toEqual([]);
});
