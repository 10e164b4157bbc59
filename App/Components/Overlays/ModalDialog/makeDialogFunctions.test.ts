import { Keyboard } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import type { ModalDialogParams } from 'App/Utils/Overlays/Overlays.types';

import { makeDialogFunctions } from './makeDialogFunctions';
import type { DialogState } from './makeDialogFunctions';

const dialog = (title: string): ModalDialogParams => ({ type: 'default', title, buttons: [] });

const open = () => {
  let state: DialogState = { open: false };
  const functions = makeDialogFunctions((next) => {
    state = next;
  });
  return { ...functions, shown: () => (state.open ? state.params?.title : undefined), last: () => state.params?.title };
};

// Dismissing the keyboard needs a page.
beforeEach(() => void vi.spyOn(Keyboard, 'dismiss').mockReturnValue(undefined));
afterEach(() => vi.restoreAllMocks());

test('one dialog at a time, and the next one as soon as it is hidden', () => {
  const { showModalDialog, hideModalDialog, updateContentModalDialog, shown, last } = open();
  updateContentModalDialog(dialog('never'));
  expect(shown()).toBeUndefined();
  showModalDialog(dialog('first'));
  showModalDialog(dialog('second'));
  expect(shown()).toBe('first');
  updateContentModalDialog(dialog('changed'));
  expect(shown()).toBe('changed');
  hideModalDialog();
  // It fades out with what it showed.
  expect([shown(), last()]).toEqual([undefined, 'changed']);
  showModalDialog(dialog('second'));
  expect(shown()).toBe('second');
});

test('a button that is pressed twice acts once, also when its action shows the next dialog', () => {
  const { showModalDialog, hideModalDialog, press, shown } = open();
  const first = dialog('first');
  const action = vi.fn(() => {
    hideModalDialog(true);
    showModalDialog(dialog('second'));
  });
  showModalDialog(first);
  press(first, action);
  press(first, action);
  expect([shown(), action.mock.calls.length]).toEqual(['second', 1]);
  hideModalDialog(true);
  showModalDialog(first);
  press(first, action);
  expect(action).toHaveBeenCalledTimes(2);
});

test('with the keyboard up only the keyboard goes, unless forced', () => {
  const { showModalDialog, hideModalDialog, shown } = open();
  showModalDialog(dialog('question'));
  vi.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  const dismiss = vi.mocked(Keyboard.dismiss).mockClear();
  hideModalDialog();
  // As a press handler it is called with an event.
  hideModalDialog({ type: 'press' } as unknown as boolean);
  expect(dismiss).toHaveBeenCalledTimes(2);
  expect(shown()).toBe('question');
  hideModalDialog(true);
  expect(shown()).toBeUndefined();
});

test('a dialog leaves the view with its screen, returns with it, and ends with it', () => {
  const { forScreen, shown } = open();
  let isInView = true;
  const course = forScreen(() => isInView);
  const notice = forScreen(() => true);
  course.showModalDialog(dialog('question'));
  notice.hideModalDialog(true);
  expect(shown()).toBe('question');

  course.stepAside();
  expect(shown()).toBeUndefined();
  notice.showModalDialog(dialog('notice'));
  notice.end();
  course.comeBack();
  expect(shown()).toBe('question');

  const onIgnored = vi.fn();
  course.hideModalDialog(true);
  course.showModalDialog({ ...dialog('download'), onIgnored } as ModalDialogParams);
  course.end();
  expect([shown(), onIgnored.mock.calls.length]).toEqual([undefined, 1]);

  // What it says as it closes is still to be read.
  isInView = false;
  course.showModalDialog(dialog('farewell'));
  course.end();
  expect(shown()).toBe('farewell');
});
