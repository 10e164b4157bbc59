import { expect, test } from 'vitest';

import { consentData } from 'sandbox/account/consents';
import { accountData } from 'sandbox/account/data';
import { mailData } from 'sandbox/account/mail';
import { userFieldData } from 'sandbox/account/userFields';
import { configurationData } from 'sandbox/configuration/data';
import { findPersonByName } from 'sandbox/identity/data';

import { expectAccessible } from './browser/expectAccessible';
import { goOffline, goOnline } from './browser/offlineSteps';
import { type Client, openClient } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink, toHash } from './browser/openLink';
import { getPasswordField, openLoginScreen, signInWithPassword } from './browser/signInSteps';

type Page = Client['page'];

const getButton = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}$`, 'i') });
const press = (page: Page, name: string) => getButton(page, name).click();
const see = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
const getField = (page: Page, id: number) => page.getByTestId(new RegExp(`^additional_field_input_${id}-\\w+$`));

const tick = async (page: Page, ...labels: RegExp[]) => {
  for (const name of labels) {
    await page.getByRole('checkbox', { name }).click();
    // The form hears of a tick when it stands.
    await page.getByTestId(new RegExp(`${name.source}.*-selected$`)).waitFor();
  }
};
const POLICY_BOXES = [/agree to it/, /My manager/];
const TERMS_BOX = /accept the terms/;

const choose = async (page: Page, field: ReturnType<Page['getByTestId']>, name: string) => {
  await field.click();
  await page.getByRole('option', { name }).click();
};

const accept = async (page: Page, ...boxes: RegExp[]) => {
  await tick(page, ...boxes);
  await press(page, 'I agree');
};

const changePassword = async (page: Page, from: string, to: string) => {
  await page.getByLabel(/^Your current password/).fill(from);
  await page.getByLabel(/^New password/).fill(to);
  await page.getByLabel(/^Confirm New Password/).fill(to);
  await press(page, 'Continue');
};

test('a visitor registers, confirms, signs in, takes the four steps and is at home', async () => {
  const { page, sandbox } = await openLoginScreen({ viewport: { width: 320, height: 568 } });
  const nadia = { username: 'nadia.rahman', password: 'crema2go' };
  const type = (id: string, text: string) => page.getByTestId(`text_field_${id}`).fill(text);

  sandbox.disturb('GET /manage/v1/policy/:id/versions/latest', { status: 500, times: 1 });
  await press(page, 'Register');
  await press(page, 'Try again');
  await page.getByTestId('button_submit_registration').click();
  await see(page, /^10 Error/);
  await expectAccessible(page);

  await type('password', 'nadia2go');
  await see(page, 'Contain at least 8 characters');
  await type('confirmPassword', nadia.password);
  await type('username', 'NADIA2GO');
  await see(page, 'does not meet the password policy');
  await type('username', 'mara.lindqvist');
  await type('password', nadia.password);
  await type('email', 'n.rahman@tidewell.example');
  await type('firstname', 'Nadia');
  await type('lastname', 'Rahman');
  await choose(page, page.getByTestId('dropdown_language'), 'English');
  await choose(page, page.getByTestId('registration_code_dropdown'), 'Milan works');
  await page.getByTestId('button-policy').click();
  await see(page, 'How long we keep it');
  await press(page, 'Close');
  await tick(page, ...POLICY_BOXES, TERMS_BOX);
  await press(page, 'Next');

  // What is typed for one branch does not go to the next.
  await getField(page, 10).fill('RHMNDA90A41F205X');
  await getField(page, 1).fill('Barista');
  await press(page, 'Back');
  await choose(page, page.getByTestId('registration_code_dropdown'), 'Leeds service centre');
  await press(page, 'Next');
  await getField(page, 4).fill('03-05-2021');
  await press(page, 'Register');
  await see(page, /^1 Error/);
  await expectAccessible(page);
  await choose(page, getField(page, 3), 'Late shift');
  await getField(page, 5).click();
  await page.getByTestId('datetimepicker').fill('2025-05-04');
  await page.getByTestId('datetimepicker-confirm').click();
  await page.getByRole('button', { name: /upload/i }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Document', { exact: true }).click();
  await (await chooser).setFiles({ name: 'first-aid.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });
  await expect.poll(() => sandbox.received('PUT /storage/*'), { timeout: 15_000 }).toHaveLength(1);
  await page.getByRole('progressbar').waitFor({ state: 'hidden' });
  sandbox.disturb('POST /manage/v1/user/register', {
    status: 400,
    body: { message: [{ message: 'No seat is left' }] },
    times: 1,
  });
  await press(page, 'Register');
  const refusal = page.getByRole('dialog').getByText('No seat is left');
  await refusal.waitFor();
  await page.waitForTimeout(1000);
  await refusal.waitFor();
  await press(page, 'Got it');
  await press(page, 'Next');
  await press(page, 'Register');

  // A refusal leads back to the first page, and the second keeps its entries.
  await page.getByText('This username is taken', { exact: true }).waitFor();
  await type('username', 'nadia');
  await press(page, 'Next');
  await see(page, 'first-aid.pdf');

  // The platform makes the account, and its answer is lost. The message of that leaves the button free.
  sandbox.disturb('POST /manage/v1/user/register', { dropAnswer: true, status: 502, times: 1 });
  await press(page, 'Register');
  await see(page, /try again/i);
  await getButton(page, 'Register').click({ timeout: 3000 });
  await see(page, /^Your registration may already have arrived/);
  await press(page, 'Cancel');

  await type('username', nadia.username);
  await type('email', 'nadia@tidewell.example ');
  await press(page, 'Next');
  await press(page, 'Register');
  await see(page, /we have sent to nadia@tidewell.example$/);
  await expectAccessible(page);
  await press(page, 'Go to Login');
  await getPasswordField(page).waitFor();

  const link = sandbox.data(mailData).sent.at(-1)?.link ?? '';
  sandbox.disturb('POST /manage/v1/user/confirm_email', { status: 500, times: 1 });
  await openLink({ page }, link);
  await press(page, 'Try again');
  await see(page, 'Your email address has been confirmed');
  await expectAccessible(page);
  await press(page, 'Go to login page');
  sandbox.disturb('POST /manage/v1/user/confirm_email', { status: 503, times: 1 });
  await openLink({ page }, link);
  await press(page, 'Try again');
  await see(page, 'Your Link Has Expired');
  await see(page, /^Your registration may already have arrived/);
  await press(page, 'Go to login page');

  const person = findPersonByName(sandbox.data, nadia.username);
  const { fields, values } = sandbox.data(userFieldData);
  const entered = {
    1: 'Barista',
    2: '',
    3: '3',
    4: '03-05-2021',
    5: '2025-05-04',
    9: expect.stringMatching(/^\w{32}\.pdf$/),
  };
  expect(values.get(person.id)).toEqual(entered);

  person.mustChangePassword = true;
  fields.push({ id: 20, title: 'Apron size', type: 'textfield', mandatory: true });
  const { policy, terms } = sandbox.data(consentData);
  policy.version += 1;
  terms.version += 1;
  await signInWithPassword(page, nadia);
  await see(page, 'Welcome Nadia Rahman!');
  await getButton(page, 'Start').click({ trial: true });
  await expectAccessible(page);
  await getButton(page, 'Start').dblclick();
  await see(page, 'Step 1 of 4');
  await changePassword(page, nadia.password, 'ristretto4me');

  await see(page, 'Step 2 of 4');
  await getField(page, 20).fill('M');
  expect(await getField(page, 1).count()).toBe(0);
  await press(page, 'Review all additional fields');
  expect(await getField(page, 1).inputValue()).toBe('Barista');
  await press(page, 'Continue');

  await see(page, 'Step 3 of 4');
  await press(page, 'I agree');
  await see(page, /^2 Error/);
  await expectAccessible(page);
  await accept(page, ...POLICY_BOXES, /newsletter/);
  await see(page, 'Step 4 of 4');
  await accept(page, TERMS_BOX);
  // Whether to stay signed in, and then, whether to name her skills.
  await press(page, 'Not now');
  await see(page, 'Discover how to improve your Skills!');
  await page.getByTestId('Not now').click();
  await getButton(page, 'Menu').waitFor();
  expect(values.get(person.id)).toEqual({ ...entered, 20: 'M' });
  expect(policy.tracks.get(person.id)).toEqual({ version: policy.version, isAccepted: true, parts: [31, 32] });
}, 240_000);

test('no restart, link, offline start or failed request leads past new terms', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const { terms } = sandbox.data(consentData);
  const TRACK = 'POST /manage/v1/termsandconditions/track';
  const openTerms = async () => {
    await press(page, 'Start');
    await see(page, 'Step 1 of 1');
  };

  // A link launches the client of a learner who stayed signed in.
  terms.version += 1;
  await page.goto('about:blank');
  await page.goto(sandbox.address + toHash('mivora://course/12'));
  await openTerms();
  await tick(page, TERMS_BOX);
  const reconnect = sandbox.disturb(TRACK, { drop: true });
  await press(page, 'I agree');
  await see(page, 'Check your network connection');
  reconnect();
  sandbox.disturb(TRACK, { status: 200, body: { data: { success: false, message: 'Not today' } }, times: 1 });
  await press(page, 'I agree');
  await see(page, 'Not today');
  await press(page, 'Got it');
  sandbox.disturb(TRACK, { status: 200, body: { data: { success: true } }, times: 1 });
  await press(page, 'I agree');
  await page.getByRole('checkbox', { checked: false }).waitFor();
  await accept(page, TERMS_BOX);
  await page.getByRole('tab', { name: 'Content' }).waitFor();
  await press(page, 'Back');

  // The client starts in offline mode.
  await goOffline(client);
  terms.version += 1;
  await page.context().setOffline(false);
  await page.reload();
  await goOnline(client);
  await openTerms();

  await page.reload();
  await openTerms();
  await page.goBack();
  await getPasswordField(page).waitFor();
  await press(page, 'Back');
  await page.getByLabel('Platform URL').waitFor();
}, 180_000);

test('fields that cannot be read or filled in, and a declined policy, end with a word and a way out', async () => {
  const { page, sandbox } = await openLoginScreen();
  sandbox.data(userFieldData).fields.push({ id: 20, title: 'Desk', type: 'iframe', mandatory: true });
  sandbox.disturb('GET /manage/v1/user_fields', { status: 500, times: 1 });
  await signInWithPassword(page, { username: 'anneke.devries', password: 'anneke-learns' });
  await press(page, 'Start');
  await press(page, 'Try again');
  await see(page, 'from the desktop version');
  await press(page, 'Got it');
  await see(page, 'Username');

  sandbox.data(userFieldData).fields.pop();
  await signInWithPassword(page, { username: 'anneke.devries', password: 'anneke-learns' });
  await press(page, 'Start');
  await press(page, "I don't agree");
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^log ?out$/i })
    .click();
  await see(page, 'Username');
  expect(sandbox.received('POST /manage/v1/policy/track')).toEqual([]);
});

test('a quick registration signs the newcomer in, also in the edition with documents of its own', async () => {
  const { page, sandbox } = await openClient({
    platform: 'classic',
    prepare: ({ platforms }) => {
      Object.assign(platforms.classic.data(configurationData).remoteConfig, { APP_IN_CHINA_ENABLED: true });
    },
  });
  const { address, data } = sandbox.platforms.classic;
  await page.waitForFunction(() => Object.values(localStorage).some((text) => String(text).includes('APP_IN_CHINA')));
  await page.reload();
  await press(page, 'User Agreement');
  await page.getByRole('heading', { name: 'App User Agreement' }).waitFor();
  await page.locator('object:visible').first().waitFor();
  await press(page, 'Close');
  await press(page, 'Agree');
  await page.getByText('SKIP').first().click();
  await page.getByLabel('Platform URL').fill(address);
  await page.getByText('GO TO LOGIN').click();

  await press(page, 'Register');
  await page.getByTestId('text_field_email').fill('mara.lindqvist@tidewell.example');
  await tick(page, ...POLICY_BOXES, TERMS_BOX);
  await page.getByRole('checkbox', { name: 'Accept Privacy Policy' }).click();
  expect(await getButton(page, 'Register').isDisabled()).toBe(true);
  await page.getByRole('checkbox', { name: 'Accept User Agreement' }).click();
  await expectAccessible(page);
  await press(page, 'Register');
  await see(page, 'This e-mail address already has an account');
  await page.getByTestId('text_field_email').fill('ben@tidewell.example');
  await press(page, 'Register');

  await press(page, 'Start');
  await changePassword(page, data(accountData).people.at(-1)?.password ?? '', 'ristretto4me');
  await see(page, 'Step 2 of 2');
  await page.getByLabel(/^First Name/).fill('Ben');
  await page.getByLabel(/^Last Name/).fill('Aziz');
  await getField(page, 1).fill('Roaster');
  await choose(page, getField(page, 3), 'Early shift');
  await press(page, 'Continue');
  await getButton(page, 'Menu').waitFor();
  expect(data(accountData).people.at(-1)).toMatchObject({ firstName: 'Ben', lastName: 'Aziz', jobTitle: 'Roaster' });
}, 180_000);
