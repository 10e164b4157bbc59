import { expect, test } from 'vitest';

import { consentData } from 'sandbox/account/consents';
import { accountData } from 'sandbox/account/data';
import { mailData } from 'sandbox/account/mail';
import { getFieldValues } from 'sandbox/account/userFields';
import { mediaFiles, readMedia } from 'sandbox/media/library';
import { uploadData } from 'sandbox/uploads/data';

import { expectAccessible } from './browser/expectAccessible';
import type { Client, ClientOptions } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';
import { getPasswordField, openLoginScreen, signInWithPassword, waitForSession } from './browser/signInSteps';

type Page = Client['page'];

const NARROW = { width: 320, height: 568 };
const GENERIC_ERROR = /an error occurred/i;

const see = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
// A click would miss what still slides in.
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().press('Enter');
const waitForNoDialog = (page: Page) => page.getByRole('dialog').first().waitFor({ state: 'hidden' });

const openProfile = async (options?: ClientOptions) => {
  const client = await openHome(options);
  await press(client.page, 'Menu');
  await press(client.page, /Mara Lindqvist/);
  await press(client.page, /my profile/i);
  await see(client.page, 'Personal Details');
  return { ...client, person: client.sandbox.data(accountData).people[0]! };
};

const typePasswords = async (page: Page, current: string, next: string, confirmation = next) => {
  await page.getByTestId('text_field-CurrentPassword').fill(current);
  await page.getByTestId('text_field-NewPassword').fill(next);
  await page.getByTestId('text_field-ConfirmPassword').fill(confirmation);
};

test('a learner asks for a reset link, and has to replace the password before going on', async () => {
  const { page, sandbox } = await openLoginScreen({ viewport: NARROW });
  await page.getByText(/forgot/i).click();
  await press(page, /send reset link/i);
  await see(page, 'Password recovery not possible');
  await page.getByTestId('text_field_email_address').fill('ethan.walker');
  await expectAccessible(page);
  sandbox.disturb('POST /manage/v1/user/password', { status: 500, times: 1 });
  await press(page, /send reset link/i);
  await see(page, GENERIC_ERROR);
  await press(page, /send reset link/i);
  await see(page, 'Reset Link Sent');
  await expectAccessible(page);
  expect(sandbox.data(mailData).sent).toMatchObject([{ to: 'ethan.walker@tidewell.example' }]);
  await page.getByTestId('button_back_to_login_after_registration').press('Enter');

  await signInWithPassword(page, { username: 'ethan.walker', password: 'ethan-learns' });
  await press(page, /^start$/i);
  const send = () => page.getByTestId('welcome-button-continue').press('Enter');
  const errorOf = (field: string) => page.getByTestId(`text_field-${field}_password-error_message`).innerText();
  await send();
  expect(await errorOf('ConfirmPassword')).toMatch(/Something is missing/);

  // The form still scrolls up to its first error; a press waits for that.
  await page.getByTestId('text_field-NewPassword').click();
  await page.getByTestId('text_field-NewPassword').fill('espresso');
  await page.getByTestId('constraint-Contain both letters and numbers-failure').waitFor();
  await expect
    .poll(
      () =>
        page.getByTestId('password-input-validator-wrapper').evaluate((list) => list.getBoundingClientRect().bottom),
      { timeout: 20_000 },
    )
    .toBeLessThan(NARROW.height);
  await expectAccessible(page);
  await typePasswords(page, 'a guess', 'espresso42', 'espresso24');
  await send();
  expect(await errorOf('ConfirmPassword')).toMatch(/not equal/);
  expect(
    sandbox.received('POST /manage/v1/user/password').filter(({ body }) => 'new_password' in Object(body)),
  ).toEqual([]);

  await typePasswords(page, 'a guess', 'espresso42');
  await send();
  expect(await errorOf('CurrentPassword')).toBe('The current password is wrong');
  await typePasswords(page, 'ethan-learns', 'espresso42');
  sandbox.disturb('POST /manage/v1/user/password', { status: 400, body: { message: ['Too common'] }, times: 1 });
  await send();
  await page.getByRole('dialog').getByText('Too common').waitFor();
  await press(page, /got it/i);
  await waitForNoDialog(page);
  await send();
  await waitForSession(page, 'ethan.walker');
});

test('a learner changes her picture, her details and her password, and asks for deletion', async () => {
  const { page, sandbox, person } = await openProfile();
  await expectAccessible(page);

  const choosePicture = async (buffer: Buffer) => {
    await page.getByTestId('page_camera-fab-label').click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByText('Gallery', { exact: true }).click();
    await (await chooser).setFiles({ name: 'me.jpg', mimeType: 'image/jpeg', buffer });
  };
  await choosePicture(Buffer.from('no picture'));
  await press(page, /got it/i);
  await waitForNoDialog(page);
  await choosePicture(await readMedia(mediaFiles.poster));
  await see(page, 'Your profile image has been changed successfully');
  const upload = sandbox.data(uploadData).files.find(({ collection }) => collection === 'avatar');
  expect([upload?.contentType, upload?.bytes?.[0], upload?.bytes?.[1]]).toEqual(['image/jpeg', 0xff, 0xd8]);
  const shown = page.getByTestId('page_my_profile_widget_avatar').locator(`img[src*="${upload?.hashedName}"]`);
  await expect
    .poll(() => shown.evaluate((image: HTMLImageElement) => [image.naturalWidth, image.naturalHeight]))
    .toEqual([640, 640]);

  const before = getFieldValues(sandbox.data, person);
  const row = (title: string) => page.getByTestId(`personal_details-${title}`);
  const input = (title: string) => page.getByTestId(`personal_details-modal-${title}`);
  const save = async () => {
    await press(page, /save changes/i);
    await waitForNoDialog(page);
  };
  // The company's list of people has come in meanwhile.
  const email = (person.email = 'mara@lindqvist.example');
  await press(page, 'Personal Details');
  await row('First Name').press('Enter');
  await input('First Name').fill('');
  expect(await page.getByRole('button', { name: /save changes/i }).isDisabled()).toBe(true);
  await input('First Name').pressSequentially('Marit');
  await expectAccessible(page);
  await save();
  await row('Working hours').click();
  await input('Working hours').click();
  await page.getByRole('option', { name: 'Late shift' }).click();
  await save();
  expect(await row('First day at Tidewell').innerText()).toContain('05/04/2021');
  await row('First day at Tidewell').click();
  await input('First day at Tidewell').click();
  await page.getByTestId('datetimepicker').fill('2022-03-01');
  await page.getByTestId('datetimepicker-confirm').click();
  await save();
  sandbox.disturb('PUT /manage/v1/user/:id', { status: 500, times: 1 });
  await row('Department').click();
  await input('Department').fill('Roastery');
  await press(page, /save changes/i);
  await see(page, GENERIC_ERROR);
  // A link asks before it takes the field away.
  await openLink({ page }, 'mivora://course/12');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Cancel' }).click();
  expect(await input('Department').inputValue()).toBe('Roastery');
  await press(page, /^cancel$/i);
  await waitForNoDialog(page);
  expect(await row('Department').innerText()).toContain('Customer Care');
  expect(getFieldValues(sandbox.data, person)).toEqual({ ...before, 3: '3', 5: '2022-03-01' });
  expect(person).toMatchObject({ firstName: 'Marit', email });
  await expectAccessible(page);
  await press(page, 'Back');
  await page.getByTestId('page_my_profile_widget_Marit Lindqvist_fullName').waitFor();

  await press(page, /change password/i);
  await typePasswords(page, 'mara-learns', 'espresso42');
  await page.getByTestId('text_field-ConfirmPassword').press('Enter');
  await see(page, 'Your password has been updated');
  expect(person.password).toBe('espresso42');

  await press(page, 'Open Source Licenses');
  await page.locator('iframe:visible').contentFrame().getByText('Permission is hereby granted').first().waitFor();
  await press(page, 'Close');

  await press(page, 'Delete Account');
  sandbox.disturb('POST /manage/v1/user/deletion_request', { delayMs: 500 });
  await page.getByRole('button', { name: /^delete$/i }).dblclick();
  await waitForNoDialog(page);
  await press(page, /Request sent on/);
  await see(page, 'You will be able to send a new request on');
  await expectAccessible(page);
  expect(sandbox.received('POST /manage/v1/user/deletion_request')).toHaveLength(1);
  await page.clock.setFixedTime(Date.now() + 25 * 3600_000);
  await press(page, 'Back');
  await press(page, /Request sent on/);
  // For the platform it is still the same day.
  await press(page, /send new request/i);
  await see(page, 'Your request is already being looked at');
});

test('a learner changes her consents, and is signed out when she takes back a mandatory one', async () => {
  const policyText = 'GET /manage/v1/policy/:id/versions/latest';
  let mend: (() => void) | undefined;
  const { page, sandbox, person } = await openProfile({
    prepare: (platform) => void (mend = platform.disturb(policyText, { status: 500 })),
  });
  const getTrack = (kind: 'policy' | 'terms') => sandbox.data(consentData)[kind].tracks.get(person.id);
  const flipAndSave = async (box: number) => {
    await waitForNoDialog(page);
    await press(page, 'Manage privacy policy');
    const checkbox = page.getByRole('checkbox').nth(box);
    const id = await checkbox.getAttribute('data-testid');
    await checkbox.click();
    // The form hears of a tick once it is drawn.
    await expect.poll(() => checkbox.getAttribute('data-testid')).not.toBe(id);
    await press(page, /save changes/i);
  };

  await press(page, 'Terms & Conditions');
  await press(page, 'Decline terms and conditions');
  sandbox.disturb('PUT /manage/v1/termsandconditions/track/:id', { status: 500 });
  await press(page, /I want to proceed/i);
  await see(page, GENERIC_ERROR);
  await waitForNoDialog(page);
  await press(page, 'Back');

  await press(page, 'Privacy Policy');
  await page.getByRole('button', { name: /try again/i }).waitFor();
  mend?.();
  await press(page, /try again/i);
  await page.getByTestId('privacy-policy-text').waitFor();
  await expectAccessible(page);
  sandbox.disturb('PUT /manage/v1/policy/track/:id', { status: 500, times: 1 });
  await flipAndSave(2);
  await see(page, GENERIC_ERROR);
  await press(page, /save changes/i);
  await see(page, 'Privacy Policy has been updated successfully');
  expect(getTrack('policy')?.parts).toEqual([31, 32]);

  await flipAndSave(0);
  await see(page, 'You will be logged out');
  await press(page, /^cancel$/i);
  expect(getTrack('policy')?.isAccepted).toBe(true);
  await flipAndSave(0);
  await press(page, /I want to proceed/i);
  await getPasswordField(page).waitFor();
  expect([getTrack('policy')?.isAccepted, getTrack('terms')?.isAccepted]).toEqual([false, true]);
});
