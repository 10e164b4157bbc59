/*
 * Takes two learners through their skills: one fills in a first profile, the other changes an
 * existing one. `see` and `press` carry most steps, and `openMySkills` leads from the menu to the
 * profile. Single failures are planted with `times: 1` just before the step they should hit, so
 * repeating that step succeeds. The results are read back from the screen and, for the second
 * learner, from the sandbox's data too.
 */
import { expect, test } from 'vitest';

import { skillsData } from 'sandbox/skills/data';

import { expectAccessible } from './browser/expectAccessible';
import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openPlatform, signInWithPassword } from './browser/signInSteps';

type Page = Client['page'];

const PROFILE = 'PUT /manage/v1/objectives/profile';
const GENERIC_ERROR = /an error occurred/i;

/**
 * The filter must come before `first()`: a hidden copy of the text earlier in the document would
 * otherwise be picked and waited for in vain.
 */
const see = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
// A click would miss what still slides in.
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().press('Enter');

/**
 * The name becomes a regular expression, so it may be part of a longer label, but characters with
 * a special meaning there would need escaping.
 */
const openMySkills = async (page: Page, name: string) => {
  await press(page, 'Menu');
  await press(page, new RegExp(name));
  await press(page, /my profile/i);
  await press(page, 'My Skills');
  await see(page, 'Your Job');
};

test('a newcomer follows the invitation, loses no letter, and keeps what was saved', async () => {
  const { page, sandbox } = await openPlatform();
  await signInWithPassword(page, { username: 'yara.haddad', password: 'yara-learns' });
  await page.getByRole('dialog').getByText('NOT NOW').last().click();
  await press(page, /get started/i);
  await see(page, 'Help us find the right skills');
  await expectAccessible(page);

  const field = page.getByRole('textbox').last();
  // The search is not typed again after the retry, so the field's text has to survive the failure.
  sandbox.disturb('GET /manage/v1/workforce/occupations', { status: 500, times: 1 });
  await field.fill('barista');
  await see(page, GENERIC_ERROR);
  await press(page, /try again/i);
  await page.getByRole('radio', { name: 'Barista Coach' }).click();
  await expectAccessible(page);
  await press(page, /^next$/i);

  await page.getByRole('checkbox', { name: 'Latte art' }).click();
  // Answers take 400 ms and letters follow every 350 ms, so an answer to the first letter can't
  // arrive before the second is typed. A late answer must not overwrite the field: the result has
  // to name the whole word.
  sandbox.disturb('GET /manage/v1/workforce/skills', { delayMs: 400 });
  await page.getByRole('textbox', { name: /search skills/i }).click();
  await page.keyboard.type('speaking', { delay: 350 });
  await see(page, '1 result for speaking');
  await page.getByRole('checkbox', { name: 'Public speaking' }).click();
  // Latte art was ticked before the search and must still count beside Public speaking.
  await see(page, '2/50');
  await expectAccessible(page);
  await press(page, /^next$/i);

  await page.getByRole('radiogroup', { name: 'Latte art' }).getByRole('radio', { name: 'Advanced' }).click();
  await expectAccessible(page);
  // The status is a success and only the body refuses, so the client has to read the body to show
  // the error.
  sandbox.disturb(PROFILE, { status: 200, body: { data: { success: false } }, times: 1 });
  await press(page, /^done$/i);
  await see(page, GENERIC_ERROR);
  // This time the save is accepted and the session request fails once; the learner must still be
  // told that her skills are saved.
  sandbox.disturb('GET /manage/v1/user/session', { status: 500, times: 1 });
  await press(page, /^done$/i);
  await see(page, 'Your skills have been saved successfully');
  await openMySkills(page, 'Yara Haddad');
  await see(page, 'Barista Coach');
  await see(page, 'Advanced');
  await see(page, '2 skills');
});

test('a refused change shows the old profile, an accepted one the new', async () => {
  const { page, sandbox, errors } = await openHome();
  await openMySkills(page, 'Mara Lindqvist');
  await expectAccessible(page);
  // A row's label joins the skill and its level, so waiting for "Coaching Expert" checks both at
  // once.
  const row = (name: string) => page.getByRole('button', { name }).last();
  /** A press does nothing as long as the last dialog is closing. */
  const openMenu = async (name: string, entry: string) => {
    const isOpen = () => page.getByText(entry, { exact: true }).last().isVisible();
    const tryToOpen = async () => {
      // Looking first keeps a repeated try from pressing the row again once its menu is open.
      if (!(await isOpen())) await row(name).press('Enter');
      return isOpen();
    };
    await expect.poll(tryToOpen, { timeout: 20_000, interval: 500 }).toBe(true);
  };
  const rate = async (name: string, level: string) => {
    await openMenu(name, 'Update Rating');
    await press(page, 'Update Rating');
    await page.getByRole('dialog').getByRole('radio', { name: level }).click();
    await press(page, /^save$/i);
  };

  sandbox.disturb(PROFILE, { status: 200, body: { data: { success: false } }, times: 1 });
  await rate('Coaching', 'Expert');
  await see(page, GENERIC_ERROR);
  // After the refusal the dialog is still there with the new level; leaving it must bring back the
  // old one.
  await press(page, /^cancel$/i);
  await row('Coaching Intermediate').waitFor();
  await rate('Coaching', 'Expert');
  await row('Coaching Expert').waitFor();

  await openMenu('Customer service', 'Delete');
  await press(page, 'Delete');
  await expectAccessible(page);
  // The menu that led here may still be closing.
  await page.getByTestId('modal-dialog-button-Delete').press('Enter');
  await see(page, '2 skills');

  await row('Your Job').press('Enter');
  await page.getByRole('textbox', { name: 'Type in your new job' }).fill('trainer');
  // Without `exact`, other jobs with "trainer" in their name would match as well.
  await page.getByRole('radio', { name: 'Trainer', exact: true }).click();
  await press(page, /^done$/i);
  await row('Trainer Your Job').waitFor();
  // `toMatchObject` allows extra fields but compares the length of arrays, so the deleted skill
  // would fail the check if it were still stored. The refused and the repeated rating end as one
  // entry with expertise 4.
  expect(sandbox.data(skillsData).profiles.get(101)).toMatchObject({
    occupation: { name: 'Trainer' },
    skills: [
      { name: 'Coaching', expertise: 4 },
      { name: 'Troubleshooting', expertise: 3 },
    ],
  });
  expect(errors).toEqual([]);
});
