/*
 * Feeds `migrate` saved states under different gates and checks the state it returns, the gate it
 * leaves, and the records and tokens on the device. The tests share one storage and one settings
 * object, which `beforeEach` clears and resets. Within a test the gate carries over from one
 * `migrate` to the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { BuildSettings } from 'App/Platform/BuildSettings';
import { CrashReports } from 'App/Platform/CrashReports';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { RecordStorage } from 'App/Platform/RecordStorage';

import { SecureStorage } from '../Session/SecureStorage';
import { testBootstrap, testUser } from '../testStore';
import { migrate, type SavedState } from './migrations';

// The step without a number reads `API_URL` at each run, so a test can assign to this object and
// the next `migrate` follows.
vi.mock('App/Platform/BuildSettings', () => ({ BuildSettings: { API_URL: '' } }));

const gate = () => KeyValueStorage.getItem('migrationVersion');
const atHomePage = (homePage: string | undefined): SavedState => ({
  appConfigReducer: {
    bootstrap: { ...testBootstrap, brandingElements: { ...testBootstrap.brandingElements, homePage } },
  },
  sessionReducer: { user: testUser },
});

beforeEach(async () => {
  KeyValueStorage.getAllKeys().forEach(KeyValueStorage.removeItem);
  Object.assign(BuildSettings, { API_URL: '' });
  await RecordStorage.clear();
});

// A step runs only where the gate is lower than its number: gate 142 lets step 145 move
// `MyCoursesAndLpsScreen` to a page, gate 145 does not. `abc` parses to NaN, which is lower than
// nothing, so the numbered steps are all held back.
test.each([
  [null, { rootScreen: 'APPINTRO' }, { rootScreen: 'AppIntroScreen' }],
  ['119', { rootScreen: 'CatalogsScreen', selectedPage: 'mine' }, { rootScreen: 'PageScreen', selectedPage: 'mine' }],
  ['140', { rootScreen: 'MyChannelScreen' }, { rootScreen: 'PageScreen', selectedPage: 'MyChannelPID' }],
  ['142', { rootScreen: 'MyCoursesAndLpsScreen' }, { rootScreen: 'PageScreen', selectedPage: 'MyCourseAndLpPID' }],
  ['145', { rootScreen: 'MyCoursesAndLpsScreen' }, { rootScreen: 'MyCoursesAndLpsScreen' }],
  ['330', { aliasDomain: 'http://acme.example' }, { aliasDomain: 'https://acme.example' }],
  [
    'abc',
    { rootScreen: 'APPINTRO', aliasDomain: 'http://acme.example' },
    { rootScreen: 'APPINTRO', aliasDomain: 'http://acme.example' },
  ],
])('from gate %s, %o becomes %o', async (from, appConfigReducer, expected) => {
  if (from) KeyValueStorage.setItem('migrationVersion', from);
  const migrated = await migrate({ appConfigReducer, virtualCoachReducer: {} });
  expect(migrated.appConfigReducer).toEqual(expected);
  expect(gate()).toBe(from === 'abc' ? 'abc' : '6000');
  expect('virtualCoachReducer' in migrated).toBe(from === 'abc');
});

test('the home page of a signed-in learner becomes the root screen, where it names one', async () => {
  // Step 140 maps the former name to `all_channels`, looks up the screen for that, and writes the
  // new name into the bootstrap.
  const { appConfigReducer } = await migrate(atHomePage('AllChannelsScreen'));
  expect(appConfigReducer).toMatchObject({
    rootScreen: 'PageScreen',
    selectedPage: 'AllChannelsPID',
    bootstrap: { brandingElements: { homePage: 'all_channels' } },
  });
  KeyValueStorage.removeItem('migrationVersion');
  for (const other of [
    atHomePage('elsewhere'),
    atHomePage(undefined),
    { appConfigReducer: atHomePage('all_channels').appConfigReducer! },
  ]) {
    expect(await migrate(other)).toEqual(other);
  }
});

test('an edition that moved to another address follows it at every start, without the old tokens', async () => {
  KeyValueStorage.setItem('migrationVersion', '6000');
  await SecureStorage.updateAccessToken('old.example@acme.example', 'ann', 'token');
  const saved: SavedState = {
    appConfigReducer: { aliasDomain: 'https://old.example', originalDomain: 'acme.example', offlineMode: true },
    sessionReducer: { user: testUser },
  };

  // Scheme and trailing slash are dropped before the comparison, so both spellings count as the
  // stored address.
  for (const sameAddress of ['old.example', 'https://old.example/']) {
    Object.assign(BuildSettings, { API_URL: sameAddress });
    expect(await migrate(saved)).toEqual(saved);
  }
  expect(await SecureStorage.getAccessToken('old.example@acme.example', 'ann')).toBe('token');

  Object.assign(BuildSettings, { API_URL: 'new.example' });
  expect((await migrate(saved)).appConfigReducer).toMatchObject({
    aliasDomain: 'https://new.example',
    offlineMode: false,
  });
  // Tokens are filed under the host they belong to, so the step has to clear them with the stored
  // address, not the new one.
  expect(await SecureStorage.getAccessToken('old.example@acme.example', 'ann')).toBeUndefined();
});

test('records of the device follow, and a step that fails stops no other', async () => {
  await RecordStorage.write('Alias', [
    { primaryKey: 'a', aliasDomain: 'http://acme.example', originalDomain: 'first' },
    { primaryKey: 'b', aliasDomain: 'https://acme.example', originalDomain: 'second' },
  ]);
  await RecordStorage.write('CourseStatus', [{ primaryKey: 'c', status: 'completed', sessions: [{}] }]);
  // With neither a saved state nor a gate, this key alone marks the device as used; without it
  // `migrate` would return `{}` before the first step.
  KeyValueStorage.setItem('INTRO', 'true');
  expect((await migrate()).appConfigReducer).toEqual({ appIntroShown: true });
  expect(await RecordStorage.read('Alias')).toMatchObject([
    { aliasDomain: 'https://acme.example', originalDomain: 'second' },
  ]);
  expect(await RecordStorage.read('CourseStatus')).toEqual([{ primaryKey: 'c', status: 'completed', sessions: [] }]);

  KeyValueStorage.removeItem('migrationVersion');
  const recordError = vi.spyOn(CrashReports, 'recordError').mockImplementation(() => {});
  const read = vi.spyOn(RecordStorage, 'read').mockRejectedValue(new Error('broken'));
  // The empty object counts as a saved state. Without it the device would pass for a new one,
  // since the first run has removed `INTRO`, and no step would run.
  await migrate({});
  read.mockRestore();
  // Two reports fit steps 351 and 370, which go through `DbUpdate`. Step 6000 still succeeds and
  // raises the gate past them, so they are not tried again.
  expect(recordError).toHaveBeenCalledTimes(2);
  expect(gate()).toBe('6000');
});
