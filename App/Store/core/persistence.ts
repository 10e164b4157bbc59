import type { UnknownAction } from '@reduxjs/toolkit';

import { withoutDemoPassword } from 'App/Mappers/Bootstrap/mappers';
import { AppActivity } from 'App/Platform/AppActivity';
import { CrashReports } from 'App/Platform/CrashReports';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { isRecord } from 'App/Utils/Basics/records';

import { SAVED_STATE_LOADED } from '../openingActions';
import { type RootState, savedSlices } from '../rootReducer';
import { type StoreAction, storeAction } from './action';
import { migrate, type SavedState } from './migrations';

const KEY = 'root';
/** Where a saved state goes that cannot be read, before a new one takes its place. */
const DAMAGED_KEY = 'root.damaged';
/** Changes come in bursts; they are written together. */
const WRITE_DELAY_MS = 300;

type SavedSlice = (typeof savedSlices)[number];

const leaveOut = () => undefined;

/** Fields that are not saved as they are: secrets stay in memory, and links carry tokens. */
const savedForms: {
  [Slice in SavedSlice]?: { [Field in keyof RootState[Slice]]?: (value: RootState[Slice][Field]) => unknown };
} = {
  appConfigReducer: {
    deepLinkData: leaveOut,
    bootstrap: (bootstrap) => bootstrap && withoutDemoPassword(bootstrap),
  },
};

/** Writes the saved slices as JSON. Texts of unchanged fields are kept, so that a flag costs no second look at 500 courses. */
export const createSerializer = () => {
  const texts = new Map<string, { value: unknown; text: string | undefined }>();

  const toFieldText = (slice: SavedSlice, field: string, value: unknown) => {
    const name = `${slice}.${field}`;
    const known = texts.get(name);
    if (known && known.value === value) return known.text;
    const toSavedForm = (savedForms[slice] as Record<string, ((value: unknown) => unknown) | undefined> | undefined)?.[
      field
    ];
    const text = JSON.stringify(toSavedForm ? toSavedForm(value) : value) as string | undefined;
    texts.set(name, { value, text });
    return text;
  };
  const toSliceText = (slice: SavedSlice, state: RootState) => {
    const fields = Object.entries(state[slice]).flatMap(([field, value]) => {
      const text = toFieldText(slice, field, value);
      return text === undefined ? [] : [`${JSON.stringify(field)}:${text}`];
    });
    return `"${slice}":{${fields.join()}}`;
  };
  return (state: RootState) => `{${savedSlices.map((slice) => toSliceText(slice, state)).join()}}`;
};

const parse = (text: string): SavedState => {
  const saved: unknown = JSON.parse(text);
  if (!isRecord(saved)) throw new Error('The saved state is no record');
  return Object.fromEntries(Object.entries(saved).filter((entry): entry is [string, object] => isRecord(entry[1])));
};

/** What an earlier run saved, and whether this run may save over it. */
export const openSavedState = (): { saved?: SavedState; maySave: boolean } => {
  try {
    const text = KeyValueStorage.getItem(KEY);
    if (text === null) return { maySave: true };
    try {
      return { saved: parse(text), maySave: true };
    } catch (error) {
      CrashReports.recordError(error);
      KeyValueStorage.setItem(DAMAGED_KEY, text);
      return { maySave: true };
    }
  } catch (error) {
    // The storage may be readable again at the next start, with everything in it.
    CrashReports.recordError(error);
    return { maySave: false };
  }
};

const savedStateLoaded = (saved: SavedState) => storeAction(SAVED_STATE_LOADED, { saved });

const mergeSavedState = (state: RootState, saved: SavedState): RootState => {
  const merged = savedSlices
    .filter((slice) => saved[slice])
    .map((slice) => [slice, { ...state[slice], ...saved[slice] }]);
  return { ...state, ...Object.fromEntries(merged) };
};

/** Lets a loaded field replace the current one; a field that was not saved keeps its value. */
export const withSavedState =
  (reducer: (state: RootState | undefined, action: UnknownAction) => RootState) =>
  (state: RootState | undefined, action: UnknownAction): RootState => {
    if (!state || action.type !== SAVED_STATE_LOADED) return reducer(state, action);
    // Through the reducer, because the merged copy lacks the slices that have not joined yet.
    return reducer(
      mergeSavedState(state, (action as unknown as ReturnType<typeof savedStateLoaded>).payload.saved),
      action,
    );
  };

/** What persistence needs of the store. */
interface SavedStore {
  getState: () => RootState;
  dispatch: (action: StoreAction) => unknown;
  subscribe: (listener: () => void) => unknown;
}

const saveChanges = (store: SavedStore) => {
  const serialize = createSerializer();
  let written = store.getState();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let hasFailed = false;

  const write = (isLeaving = false) => {
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState();
    if (!isLeaving && savedSlices.every((slice) => state[slice] === written[slice])) return;
    try {
      KeyValueStorage.setItem(KEY, serialize(state));
      written = state;
      hasFailed = false;
    } catch (error) {
      // What was saved before is still there, and the next change tries again.
      if (!hasFailed) CrashReports.recordError(error);
      hasFailed = true;
    }
  };

  store.subscribe(() => {
    timer ??= setTimeout(() => write(), WRITE_DELAY_MS);
  });
  // A browser's tab that is loaded anew finds its own session, and not what another tab has saved since.
  AppActivity.addListener((activity) => {
    if (activity !== 'active') write(true);
  });
};

/** Loads what `openSavedState` has found into the store, calls `onLoaded`, and from then on saves every change. */
export const startPersistence = async (
  store: SavedStore,
  { saved, maySave }: ReturnType<typeof openSavedState>,
  onLoaded: () => void,
): Promise<void> => {
  store.dispatch(savedStateLoaded(await migrate(saved)));
  if (maySave) saveChanges(store);
  onLoaded();
};
