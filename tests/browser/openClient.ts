import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { afterAll, onTestFinished } from 'vitest';

import type { PlatformKind } from 'sandbox/data';
import { startSandbox, type Sandbox } from 'sandbox/server';

import { launchBrowser } from '../../scripts/lib/browser.mjs';
import { clientFolder } from '../../scripts/lib/client.mjs';

const PHONE = { width: 390, height: 844 };
export const TABLET = { width: 1024, height: 768 };

export interface ClientOptions {
  /** The platform that serves the client; "everything" when absent. */
  platform?: PlatformKind;
  /** Path and query of the page to open; they may depend on the platforms' addresses. */
  path?: string | ((sandbox: Sandbox) => string);
  viewport?: { width: number; height: number };
  /** Changes sample data or disturbs endpoints before the page opens. */
  prepare?: (sandbox: Sandbox) => void;
  /** Anything else about the browser: language, colour scheme, permissions, storage. */
  browser?: BrowserContextOptions;
}

export interface Client {
  page: Page;
  sandbox: Sandbox;
  /** Uncaught errors of the page so far. A test that expects one takes it out; any that stays fails the test. */
  errors: Error[];
}

let browser: Promise<Browser> | undefined;

afterAll(async () => {
  await (await browser)?.close();
});

export const saveScreenshot = async (page: Page, testName: string) => {
  const folder = join(import.meta.dirname, '..', '..', 'test-results');
  mkdirSync(folder, { recursive: true });
  const path = join(folder, `${testName.replace(/\W+/g, '-')}.png`);
  await page.screenshot({ path });
  console.log(`Screenshot of the failed test: ${path}`);
};

/** A browser window on a phone-sized page, still empty. */
export const openWindow = async ({ viewport = PHONE, browser: options }: ClientOptions = {}) => {
  browser ??= launchBrowser();
  const context = await (
    await browser
  ).newContext({ viewport, locale: 'en-US', timezoneId: 'Europe/Rome', ...options });
  context.setDefaultTimeout(20_000);
  const page = await context.newPage();
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  return { page, errors };
};

/** Takes them out, so that each fails one test. */
export const refuseErrors = (errors: Error[]) => {
  const found = errors.splice(0);
  if (found.length)
    throw new AggregateError(found, `The page had errors: ${found.map(({ stack }) => stack).join('\n')}`);
};

/**
 * Opens the client on a phone-sized page, served by a sandbox of its own. Both close with the test, which therefore
 * must not be a `test.concurrent`; files run side by side anyway.
 *
 *     const { page, sandbox } = await openClient();
 *     sandbox.disturb('GET /manage/v1/user/session', { status: 500 });
 */
export const openClient = async (options: ClientOptions = {}): Promise<Client> => {
  const { platform = 'everything', path = '/', prepare } = options;
  const sandbox = await startSandbox({ clientFolder });
  prepare?.(sandbox);
  const { page, errors } = await openWindow(options);

  onTestFinished(async ({ task }) => {
    if (task.result?.state === 'fail') await saveScreenshot(page, task.name);
    await page.context().close();
    await sandbox.close();
    refuseErrors(errors);
  });

  await page.goto(sandbox.platforms[platform].address + (typeof path === 'string' ? path : path(sandbox)));
  return { page, sandbox, errors };
};
