import { jest } from '@jest/globals';
import { screen, userEvent } from '@testing-library/react-native/pure';
import { AppRegistry, DeviceEventEmitter } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { hasComplaints } from './device/complaints';
import { draw } from './device/display';
import { outside } from './device/outside';

export const { sandbox } = outside;

/** A whole text, or a pattern. It may be shown or spoken. */
export type Words = string | RegExp;

const MAX_LOOKS = 200;
const LOOK_INTERVAL_MS = 50;

// Capitals often come from a style, which is not applied here.
const toPattern = (words: Words) =>
  typeof words === 'string' ? new RegExp(`^${words.replace(/\W/g, '\\$&')}$`, 'i') : words;

const findAll = (words: Words) => [
  ...screen.queryAllByLabelText(toPattern(words)),
  ...screen.queryAllByPlaceholderText(toPattern(words)),
  ...screen.queryAllByText(toPattern(words)),
];

const listTexts = () =>
  [
    ...new Set(
      screen.queryAllByText(/\S/).flatMap(({ children }) => children.filter((child) => typeof child === 'string')),
    ),
  ].join(' | ');

/** Waits for an answer; it gives up at once when something else has gone wrong meanwhile. */
export const until = async <Found,>(look: () => Found | undefined | false, problem: string) => {
  // Counted in looks, so that a busy machine gets more time.
  for (let looks = 0; looks < MAX_LOOKS && !hasComplaints(); looks += 1) {
    const found = look();
    if (found) return found;
    // The environment's own timer: a test that has run out of time stops looking.
    await new Promise((done) => setTimeout(done, LOOK_INTERVAL_MS));
  }
  throw new Error(`${problem}. The screen says: ${listTexts()}`);
};

/** Waits for the words. Of several views that have them it answers the last. */
export const see = (words: Words) => until(() => findAll(words).at(-1), `${words} is not there`);

export const seeNo = (words: Words) => until(() => !findAll(words).length, `${words} is still there`);

const isEnabled = (view: ReactTestInstance | null): boolean =>
  !view || (!view.props.accessibilityState?.disabled && isEnabled(view.parent));

export const press = async (words: Words) =>
  userEvent.press(await until(() => findAll(words).findLast(isEnabled), `${words} cannot be pressed`));

export const type = async (field: Words, text: string) =>
  userEvent.paste(
    await until(
      () => findAll(field).findLast((view) => String(view.type) === 'TextInput'),
      `No field is called ${field}`,
    ),
    text,
  );

export const openLink = (url: string) => DeviceEventEmitter.emit('url', { url });

/** Only Android has one. */
export const pressBackKey = () => DeviceEventEmitter.emit('hardwareBackPress', {});

/** Starts the client as the system does. Once for a test file: its modules keep their state. */
export const startClient = () => {
  const registered = jest.spyOn(AppRegistry, 'registerComponent');
  require('../../index');
  // Expo registers a fallback of the same name first.
  const [, getRoot] = registered.mock.calls.findLast(([name]) => name === 'main') ?? [];
  if (!getRoot) throw new Error('The client has registered no component "main"');
  const Root = getRoot();
  draw(<Root />);
};

export const mara = { username: 'mara.lindqvist', password: 'mara-learns' };

/** From the introduction to the sign-in form. */
export const openLoginScreen = async () => {
  startClient();
  await press('SKIP');
  await type('Platform URL', sandbox.address);
  await press('GO TO LOGIN');
  await see('Username');
};

export const signIn = async ({ username, password } = mara) => {
  await type('Username', username);
  await type('Password', password);
  await press('Sign in');
};

export const openHome = async (learner = mara) => {
  await openLoginScreen();
  await signIn(learner);
  // Whether to sign in with the finger next time, and whether to stay signed in.
  await press("Don't allow");
  await press('Not now');
  await see('Menu');
};
