import type { Store } from '@reduxjs/toolkit';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { onTestFinished, vi } from 'vitest';

import { SnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { Connectivity } from 'App/Platform/Connectivity';

// The store checks the connection by asking for the document's own address, where nobody answers here.
Connectivity.canReach = async () => true;

/** For unit tests that begin with `// @vitest-environment happy-dom`: runs a hook above a store. Change things in `act`. */
export const renderHook = <Result,>(store: Store, useHook: () => Result) => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const snackbar = {
    showSnackbar: vi.fn(),
    hideSnackbar: vi.fn(),
    showGenericErrorSnackbar: vi.fn(),
    hideError: vi.fn(),
    keepClearOf: vi.fn(),
    notePress: vi.fn(),
  };
  const useWatched = vi.fn(useHook);
  const Probe = () => {
    useWatched();
    return null;
  };
  const root = createRoot(globalThis.document.createElement('div'));
  const unmount = () => act(() => root.unmount());
  onTestFinished(unmount);
  act(() =>
    root.render(
      <Provider store={store}>
        <SnackbarContext value={snackbar}>
          <Probe />
        </SnackbarContext>
      </Provider>,
    ),
  );
  return { read: () => useWatched.mock.results.at(-1)?.value as Result, snackbar, unmount };
};
