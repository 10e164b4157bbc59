/*
 * Drives the functions from `makeSnackbarFunctions` without rendering anything. The `draw`
 * callback keeps the last snackbar it was given in `shown`, and the tests assert on that after
 * each step. Callbacks push to `events`, so their order and number can be checked too.
 */
import { expect, test } from 'vitest';

import type { SnackbarData } from 'App/Utils/Overlays/Overlays.types';

import { makeSnackbarFunctions } from './makeSnackbarFunctions';
import type { ShownSnackbar } from './makeSnackbarFunctions';

test('a snackbar stays above the bar of the screen in view', () => {
  let shown: ShownSnackbar | undefined;
  const { functions } = makeSnackbarFunctions((next) => {
    shown = next;
  });
  functions.showGenericErrorSnackbar();
  const leaveFirst = functions.keepClearOf(60);
  expect(shown).toMatchObject({ visible: true, barHeight: 60 });
  // The next screen comes before the last one goes.
  const leaveSecond = functions.keepClearOf(90);
  // The second bar has taken over, so letting go of the first changes nothing: the next snackbar
  // still gets 90.
  leaveFirst();
  functions.showGenericErrorSnackbar();
  expect(shown?.barHeight).toBe(90);
  leaveSecond();
  functions.showGenericErrorSnackbar();
  expect(shown?.barHeight).toBe(0);
});

test('each snackbar closes once and is gone once, whether it is hidden or replaced', () => {
  let shown: ShownSnackbar | undefined;
  const events: string[] = [];
  const data = (label: string): SnackbarData => ({
    label,
    duration: 'SHORT',
    mode: 'EVENT',
    actionType: 'NONE',
    onClose: () => events.push(`${label} closes`),
    onClosed: () => events.push(`${label} gone`),
  });
  const { functions, close, finishHiding } = makeSnackbarFunctions((next) => {
    shown = next;
  });

  functions.showSnackbar(data('a'));
  const first = shown?.id ?? 0;
  functions.showSnackbar(data('b'));
  // Replacing tells the old snackbar both events at once, without waiting for its exit to end.
  expect(events).toEqual(['a closes', 'a gone']);
  expect(shown).toMatchObject({ visible: true, data: { label: 'b' } });

  // The first one's button may have shown the second one, and its exit may end late.
  close(first);
  finishHiding(first);
  expect(shown?.visible).toBe(true);
  // It tells of no failure.
  functions.hideError();
  expect(shown?.visible).toBe(true);
  functions.hideSnackbar();
  // The second call finds `visible` already false and returns, so "b closes" is recorded once.
  functions.hideSnackbar();
  expect(shown?.visible).toBe(false);
  finishHiding(shown?.id ?? 0);
  expect(shown).toBeUndefined();
  expect(events).toEqual(['a closes', 'a gone', 'b closes', 'b gone']);
});
