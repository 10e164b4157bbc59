import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { makeGate } from 'sandbox/makeGate';

import { expectAccessible } from './browser/expectAccessible';
import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const ERROR = 'Whoops, an error occurred';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const seeTitle = (page: Page, name: string) => page.getByRole('heading', { name, level: 1 }).last().waitFor();
const back = (page: Page) => button(page, 'Back').click();

const openFiles = async (client: Client, courseId: number) => {
  await openLink(client, `mivora://course/${courseId}`);
  await button(client.page, 'View all items').click();
  await seeTitle(client.page, 'File repository area');
};

test('folders, documents and links open, and no course shows the files of another', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const TREE = 'GET /learn/v1/filerepo/getCourseFilesTree';
  sandbox.disturb(TREE, { status: 500, times: 1 });
  await openFiles(client, 12);
  await button(page, 'Try again').click();
  await page.getByText('12 items').waitFor();
  await expectAccessible(page);

  for (const title of ['Recipes', 'By roast', 'Light']) {
    await button(page, new RegExp(`^${title}`)).click();
    await seeTitle(page, title);
  }
  await page.evaluate(() => Object.defineProperty(navigator, 'pdfViewerEnabled', { value: false }));
  await button(page, /^Light roast/).click();
  await seeTitle(page, 'Light roast, 1 to 2.5.pdf');
  await page.getByText('You cannot open Light roast, 1 to 2.5.pdf').waitFor();
  for (const title of ['Light', 'By roast', 'Recipes', 'File repository area']) {
    await back(page);
    await seeTitle(page, title);
  }
  // A folder that was open before is there at once.
  const asked = sandbox.received(TREE).length;
  await button(page, /^Recipes/).click();
  await page.getByText('Dialling in').waitFor();
  expect(sandbox.received(TREE)).toHaveLength(asked);
  await back(page);

  await button(page, /^Service bulletins/).click();
  await page.getByText('100 items').waitFor();
  await back(page);
  await button(page, /^For your own notes/).click();
  await page.getByText('there is nothing here').waitFor();
  await back(page);

  await page.context().route('https://water.tidewell.example/towns', (route) => route.fulfill({ body: 'Soft water' }));
  const opened = page.waitForEvent('popup');
  await button(page, /^The water in your town/).click();
  await (await opened).getByText('Soft water').waitFor();

  await back(page);
  await openFiles(client, 13);
  await page.getByText('3 items').waitFor();
  expect(await page.getByText('Recipes').count()).toBe(0);
});

test('a document is downloaded after a question, a download can be stopped, and a link runs no script', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await openFiles(client, 12);
  const script = { data: { Files: { path: 'javascript:document.body.remove()' } } };
  sandbox.disturb('GET /learn/v1/filerepo/getCourseFile', { body: script, times: 1 });
  await button(page, /^Ask Hanna/).click();
  await page.getByText(ERROR).waitFor();
  await page.getByText(ERROR).waitFor({ state: 'detached' });

  // Back at once, while the address is still being found.
  const address = makeGate();
  sandbox.disturb('GET /learn/v1/filerepo/getCourseFile', { until: address.isOpen, times: 1 });
  for (const title of ['Recipes', 'By roast', 'Light']) await button(page, new RegExp(`^${title}`)).click();
  await page.getByTestId(/^Light roast.*_left_icon$/).click();
  await back(page);
  await seeTitle(page, 'By roast');
  const asked = page.waitForEvent('download');
  address.open();
  await asked;
  await back(page);
  await back(page);
  await seeTitle(page, 'File repository area');

  const gate = makeGate();
  sandbox.disturb('GET /storage/*', { until: gate.isOpen });
  await button(page, /^Labels to print/).click();
  await expectAccessible(page);
  await button(page, /^Download$/i).click();
  const stop = page.getByTestId('Labels to print_stop');
  await stop.waitFor();
  await expectAccessible(page);

  await back(page);
  await page.getByText('Interruption of Active Download').waitFor();
  await button(page, /^Cancel$/i).click();
  await stop.click();
  await stop.waitFor({ state: 'detached' });
  gate.open();

  const saved = page.waitForEvent('download');
  await page.getByTestId('Labels to print_left_icon').click();
  expect((await saved).suggestedFilename()).toMatch(/\.zip$/);

  sandbox.disturb('GET /manage/v1/upload/presigned_url', { body: { data: {} }, times: 1 });
  await button(page, /^Handbook for the bar/).click();
  await page.getByText(ERROR).waitFor();
});
