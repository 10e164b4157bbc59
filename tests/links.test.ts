import { expect, test } from 'vitest';

import { accountData } from 'sandbox/account/data';
import { checklistsData } from 'sandbox/checklists/data';
import { identityData } from 'sandbox/identity/data';
import { createClaims } from 'sandbox/identity/providerRoutes';
import { signToken } from 'sandbox/identity/signedTokens';
import type { Sandbox } from 'sandbox/server';

import { type Client, openClient } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink, toHash } from './browser/openLink';
import { openObject } from './browser/openObject';
import { getPasswordField, mara, signInWithPassword } from './browser/signInSteps';

/** The link launches the client. */
const openByLink = (getLink: (sandbox: Sandbox) => string) =>
  openClient({ path: (sandbox) => `/${toHash(getLink(sandbox))}` });

const answer = ({ page }: Client, button: string) =>
  page.getByRole('alertdialog').getByRole('button', { name: button }).click();

const getTitle = (page: Client['page'], name: string) => page.getByText(name, { exact: true });
const getCourse = (page: Client['page']) => page.getByTestId('course-scrollview');

const openCourseAfterSignIn = async () => {
  const client = await openByLink(({ address }) => `${address}/learn/courses/12/coffee?utm_source=mail`);
  await signInWithPassword(client.page, mara);
  await getCourse(client.page).waitFor();
  return client;
};

test('a link waits for the sign-in, and later ones open at once', async () => {
  const client = await openCourseAfterSignIn();
  const { page, sandbox } = client;
  await openLink(client, `${sandbox.address}/learn/catalog`);
  await page.getByText('Course catalogue').first().waitFor();
  expect(await getCourse(page).count()).toBe(0);
});

test(
  'a link drops no unfinished work: a checklist saves it, a written question and a running test ask',
  { timeout: 120_000 },
  async () => {
    const client = await openHome();
    const { page, sandbox } = client;
    const playlist = 'mivora://playlist/201';
    const seePlaylist = () => page.getByText('What I show every new technician').waitFor();
    const press = (name: string) => page.getByRole('button', { name }).last().click();
    /** Her own way out has asked already, and the same question is the link's. */
    const followOverQuestion = async (answerLabel: string) => {
      await page.getByRole('dialog').waitFor();
      await openLink(client, playlist);
      await page.waitForFunction(() => !location.hash);
      await page.getByRole('dialog').getByRole('button', { name: answerLabel }).click();
      await seePlaylist();
    };

    await openObject(client, '12022');
    await press('Open the checklist');
    await page.getByRole('group', { name: 'Which drink' }).getByRole('textbox', { name: 'Response' }).fill('A cortado');
    await openLink(client, playlist);
    await seePlaylist();
    const getAnswers = () =>
      sandbox
        .data(checklistsData)
        .observations.flatMap(({ answers }) => [...answers.values()].map((one) => one.answer));
    await expect.poll(getAnswers).toContain('A cortado');

    await openLink(client, `${sandbox.address}/share/list/coach`);
    await press('Ask the Expert');
    await page.getByRole('radio', { name: 'Our machines' }).click();
    await press('NEXT');
    await page.locator('textarea:focus').fill('Why nine bar?');
    await openLink(client, playlist);
    await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    expect(await page.locator('textarea:visible').inputValue()).toBe('Why nine bar?');
    await page.goBack();
    await followOverQuestion('Proceed');

    await openObject(client, '12020');
    await press('Begin the test');
    const firstPage = page.getByText('Page 1 of');
    await firstPage.waitFor();
    await openLink(client, playlist);
    await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await firstPage.click();
    await press('Leave test');
    await followOverQuestion('Leave test');
  },
);

test('a link to another platform signs nobody out unasked, or when that platform is down', async () => {
  const client = await openCourseAfterSignIn();
  const { page, sandbox } = client;
  const { spaces } = sandbox.platforms;
  await openLink(client, `${spaces.address}/learn/courses/1`);
  await answer(client, 'Cancel');

  const recover = spaces.disturb('GET /manage/v1/mobile/bootstrap', { status: 500 });
  await openLink(client, `${spaces.address}/learn/courses/2`);
  await answer(client, 'Confirm');
  await answer(client, 'OK');
  recover();
  expect(await getCourse(page).count()).toBe(1);
  expect(sandbox.requests).not.toContain('POST /manage/v1/user/logout');

  await openLink(client, `${spaces.address}/learn/courses/3`);
  await answer(client, 'Confirm');
  await getPasswordField(page).waitFor();
  await expect.poll(() => sandbox.requests).toContain('POST /manage/v1/user/logout');
});

test('a link to a platform that lets nobody in says so', async () => {
  const { page } = await openByLink(
    ({ platforms }) => `mivora://course/12?domain=${btoa(platforms.maintenance.address)}`,
  );
  await page.getByText('The platform is under maintenance').waitFor();
});

const getTokenLink = (path: string, { address, data }: Sandbox) => {
  const [person] = data(accountData).people;
  const token = person && signToken(data(identityData).keys, createClaims(person, 'platform'));
  return `mivora://${path}?domain=${btoa(address)}&token=${token}`;
};

test('a token in a link signs in, but not unasked', async () => {
  const client = await openByLink((sandbox) => getTokenLink('course/12', sandbox));
  const { page, sandbox } = client;
  await answer(client, 'Cancel');
  // The introduction shows, as in any first start, and the next link waits behind it.
  await page.getByText('SKIP').first().waitFor();
  await openLink(client, getTokenLink('lp/12', sandbox));
  expect(sandbox.requests).not.toContain('POST /oauth2/token');
  await page.getByText('SKIP').first().click();
  await answer(client, 'Confirm');
  await getTitle(page, 'Learning Plan').waitFor();
  // Neither the address nor the way back holds the token.
  const history = await (await page.context().newCDPSession(page)).send('Page.getNavigationHistory');
  expect(history.entries.map(({ url }) => url).join()).not.toContain('token');
});

test('a link that meets maintenance shows its notice and no other', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  sandbox.disturb('GET /manage/v1/user/session', { status: 503, body: { code: 9001 } });
  await openLink(client, 'mivora://course/12');
  // An alert over the notice would keep the button from being pressed.
  await page.getByText('SIGN OUT').click();
  await page.getByLabel('Password', { exact: true }).waitFor();
});
