import type { NavigationAction } from '@react-navigation/native';
import type { Route } from 'playwright-core';
import { afterAll, afterEach, expect } from 'vitest';

import type { RouteName } from 'App/Navigation/RouteInputs';
import { startSandbox } from 'sandbox/server';

import { clientFolder } from '../../scripts/lib/client.mjs';
import { expectAccessible as expectPageAccessible } from '../browser/expectAccessible';
import { findNavigation } from '../browser/findNavigation';
import { openWindow, refuseErrors, saveScreenshot } from '../browser/openClient';
import { openLink as openLinkIn } from '../browser/openLink';
import { mara, signInWithPassword } from '../browser/signInSteps';

/** A whole text, or a pattern. It may be shown or spoken. */
type Words = string | RegExp;

export { mara };

/** The platform of this test file. */
export const sandbox = await startSandbox({ clientFolder });

const { page, errors } = await openWindow();

afterEach(async ({ task }) => {
  if (task.result?.state === 'fail') await saveScreenshot(page, task.name);
  refuseErrors(errors);
});

afterAll(async () => {
  await page.context().close();
  await sandbox.close();
});

// Capitals often come from a style.
const toPattern = (words: Words) =>
  typeof words === 'string' ? new RegExp(`^${words.replace(/\W/g, '\\$&')}$`, 'i') : words;

const find = (words: Words) => {
  const pattern = toPattern(words);
  return page
    .getByLabel(pattern)
    .or(page.getByPlaceholder(pattern))
    .or(page.getByAltText(pattern))
    .or(page.getByText(pattern))
    .filter({ visible: true });
};

const enabled = ':not(:disabled, [aria-disabled="true"], [aria-disabled="true"] *)';

export const see = (words: Words) => find(words).last().waitFor();

export const seeNo = (words: Words) => find(words).first().waitFor({ state: 'hidden' });

export const until = (look: () => boolean, problem: string) =>
  expect.poll(look, { timeout: 20_000, message: problem }).toBe(true);

export const press = async (words: Words) => {
  const target = find(words).and(page.locator(enabled)).last();
  // On a page that still slides in, a click would scroll until something else lies over its target.
  await target.scrollIntoViewIfNeeded();
  await target.click();
};

const findField = (field: Words) => find(field).and(page.locator('input, textarea')).last();

export const type = (field: Words, text: string) => findField(field).fill(text);

export const submit = (field: Words) => findField(field).press('Enter');

export const tick = async (words: string) => {
  await press(new RegExp(words));
  await page
    .getByTestId(new RegExp(`${words}.*-selected$`))
    .last()
    .waitFor();
};

export const increase = (slider: Words) => find(slider).last().press('ArrowRight');

export const openLink = (link: string) => openLinkIn({ page }, link);

export const navigate = async (action: NavigationAction) => {
  const navigation = await findNavigation(page);
  await navigation.evaluate((to, move) => to.dispatch(move), action);
};

export const expectOnTop = async (name: RouteName) => {
  const navigation = await findNavigation(page);
  await expect.poll(() => navigation.evaluate((to) => to.getCurrentRoute()?.name), { timeout: 20_000 }).toBe(name);
};

export const holdConnectionCheck = async () => {
  let release: (() => void) | undefined;
  const released = new Promise<void>((done) => (release = done));
  const hold = async (route: Route) => {
    if (route.request().method() === 'HEAD') await released;
    await route.fallback();
  };
  await page.route(`${sandbox.address}/`, hold);
  return async () => {
    release?.();
    await page.unroute(`${sandbox.address}/`, hold);
  };
};

export const closeOverlay = () => page.keyboard.press('Escape');

export const openLoginScreen = async () => {
  await page.goto(sandbox.address);
  await press('SKIP');
  await type('Platform URL', sandbox.address);
  await press('GO TO LOGIN');
  await see('Username');
};

export const keepPassword = async () => {};

export const signIn = (learner = mara) => signInWithPassword(page, learner);

export const openHome = async (learner = mara) => {
  await openLoginScreen();
  await signIn(learner);
  // Whether to stay signed in.
  await press('Not now');
  await see('Menu');
};

export const expectAccessible = () => expectPageAccessible(page);
