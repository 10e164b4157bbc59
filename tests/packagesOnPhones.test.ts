import { lookup } from 'mrmime';
import type { Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';

import { getLauncherUrl, launcherPages } from 'App/Players/OfflineScorm/launcherPage';
import type { LauncherOrder } from 'App/Players/OfflineScorm/messages';
import { getPopupScript } from 'App/Players/OfflineScorm/popups';
import { OPEN_EXTERNAL_LINK_SCRIPT, UNLOAD_SCORM_INJJS } from 'App/Utils/Urls/WebViewScripts';
import { issueTicket, type PackageName, readPackageFiles } from 'sandbox/players/packages';
import { startSandbox } from 'sandbox/server';

import { type FindPopup, lessons } from './browser/lessons';
import { openWindow } from './browser/openClient';
import { getLearner, getObjectStatus } from './browser/openObject';

const HOME = 'http://127.0.0.1:50123/visit/';

/** The folders behind the address, as the phones' server serves them. */
const serve = async (page: Page, name: PackageName) => {
  const files: Record<string, string | Uint8Array> = { ...launcherPages };
  for (const [path, bytes] of Object.entries(await readPackageFiles(name))) files[`package/${path}`] = bytes;
  await page.route(`${HOME}**`, (route) => {
    const path = decodeURIComponent(new URL(route.request().url()).pathname.slice('/visit/'.length));
    const body = files[path];
    return body === undefined
      ? route.fulfill({ status: 404 })
      : route.fulfill({ body: Buffer.from(body), contentType: lookup(path) });
  });
};

/** A phone's web view: one window, and a bridge to the client in it. */
const openWebView = async () => {
  const { page } = await openWindow();
  onTestFinished(() => page.context().close());
  const messages: { request?: string }[] = [];
  await page.exposeFunction('tellClient', (text: string) => void messages.push(JSON.parse(text)));
  await page.addInitScript(() => {
    const { tellClient } = window as unknown as Record<'tellClient', (text: string) => void>;
    if (window === top) Object.assign(window, { ReactNativeWebView: { postMessage: tellClient } });
  });
  const findPopup: FindPopup = async (name, open) => {
    const closeButton = page.getByRole('button', { name: 'Close' });
    if (await closeButton.isVisible()) await closeButton.click();
    await open();
    return page.frameLocator(`[name=${name}]`);
  };
  return { page, messages, findPopup };
};

test.each<[PackageName, string]>([
  ['water', 'Water for coffee'],
  ['chart', 'Reading the clock'],
  ['roasts', 'Choosing a roast'],
  ['tasting', 'Finding words'],
])('the package "%s" plays from the device', async (name, title) => {
  const { page, messages, findPopup } = await openWebView();
  await serve(page, name);
  await page.goto(getLauncherUrl(HOME, { userId: '7', courseId: '17', resourceId: '1', scoId: '1', version: '1.2' }));
  const give = (order: LauncherOrder) =>
    page.evaluate((data) => dispatchEvent(new MessageEvent('message', { data })), JSON.stringify(order));
  const launchUrl = `${HOME}package/index.html`;
  await give({ type: 'LAUNCH', launchUrl, title, closeLabel: 'Close', cmi: {} });

  await lessons[title]?.(page.frameLocator('#sco'), findPopup);
  await give({ type: 'UNLOAD' });
  const passed = { request: 'Finish', cmi: { 'cmi.core.lesson_status': 'passed' } };
  await expect.poll(() => messages.at(-1)).toMatchObject(passed);
  expect(page.context().pages()).toHaveLength(1);
});

test('in the platform’s own player, too, a package opens its windows over the lesson', async () => {
  const sandbox = await startSandbox();
  onTestFinished(() => sandbox.close());
  const { page, findPopup } = await openWebView();
  await page.goto(`${sandbox.foreignAddress}/scorm/attempts/${issueTicket(getLearner(sandbox), '17007:1')}`);
  await page.evaluate(OPEN_EXTERNAL_LINK_SCRIPT + getPopupScript());
  await lessons['Finding words']?.(page.frameLocator('#sco'), findPopup);
  await page.evaluate(UNLOAD_SCORM_INJJS);
  await expect.poll(() => getObjectStatus(sandbox, '17007')).toBe('completed');
  expect(page.context().pages()).toHaveLength(1);
});
