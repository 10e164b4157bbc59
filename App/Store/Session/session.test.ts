import { expect, test } from 'vitest';

import type { DownloadedAsset, DownloadedCourse } from 'App/Mappers/Download/records';

import { createAppStore } from '../createAppStore';
import { testUser } from '../testStore';
import * as Actions from './actions';
import { SessionReducerSelectors as Selectors } from './selectors';

const start = () => {
  const { store } = createAppStore();
  return {
    dispatch: store.dispatch,
    get: () => store.getState().sessionReducer,
    read: <Value>(select: (state: ReturnType<typeof store.getState>) => Value) => select(store.getState()),
  };
};

test('a session from the sign-in to the logout', () => {
  const { dispatch, get } = start();
  dispatch(Actions.login({ username: 'ann', password: 'p' }));
  expect(get()).toMatchObject({ sendingRequest: true, user: undefined });
  dispatch(Actions.loginSuccess({ user: testUser }));
  expect(get()).toMatchObject({ sendingRequest: true, isLoggedIn: false, isDemoMode: false });
  dispatch(Actions.updateIsLoggedInFlag(true));
  expect(get()).toMatchObject({ sendingRequest: false, isLoggedIn: true });

  dispatch(Actions.getOfflineContentSuccess([{ courseId: '1' } as DownloadedCourse]));
  dispatch(Actions.getOfflineInformalContentSuccess([{ id: '2' } as DownloadedAsset]));
  dispatch(Actions.logout());
  expect(get()).toMatchObject({
    sendingRequest: true,
    user: testUser,
    offlineContent: [{ courseId: '1' }],
    offlineInformalContent: [],
  });
  dispatch(Actions.logoutSuccess());
  expect(get()).toMatchObject({ sendingRequest: false, user: undefined, isLoggedIn: false });
  dispatch(Actions.logout());
  expect(get().sendingRequest).toBe(false);
});

test('a temporary password has to be changed', () => {
  const { dispatch, get } = start();
  dispatch(Actions.resetTempPassword());
  expect(get().user).toBeUndefined();
  dispatch(Actions.quickRegistrationLoginSuccess(testUser));
  expect(get().user?.forceChange).toBe(true);
  dispatch(Actions.resetTempPassword());
  expect(get().user?.forceChange).toBe(false);
});

test('each dialog waits and shows once; a list stored again is a new one', () => {
  const { dispatch, get } = start();
  dispatch(Actions.addModalToShow('skill'));
  const before = get();
  dispatch(Actions.addModalToShow('skill'));
  expect(get()).toBe(before);
  expect(get().modalsToShown).toEqual(['skill']);
  const { offlineContentUUID } = get();
  dispatch(Actions.getOfflineContentSuccess([]));
  expect(get().offlineContentUUID).not.toBe(offlineContentUUID);
});

test.each([
  [{}, 'Ann Lee'],
  [{ lastname: '' }, 'Ann'],
  [{ firstname: '' }, 'Lee'],
  [{ firstname: '', lastname: '' }, 'ann'],
])('the name of a learner with %o', (changes, fullname) => {
  const { dispatch, read } = start();
  expect(read(Selectors.getUserFullname)).toBe('');
  dispatch(Actions.getUserSuccess({ ...testUser, ...changes }));
  expect(read(Selectors.getUserFullname)).toBe(fullname);
  expect(read(Selectors.getCommentUser)).toBe(read(Selectors.getCommentUser));
});
