import type { Page } from 'playwright-core';
import { expect, onTestFinished, test } from 'vitest';

import { assetsData } from 'sandbox/assets/data';
import { discussionsData } from 'sandbox/discussions/data';

import { expectAccessible } from './browser/expectAccessible';
import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';
import { signInWithPassword } from './browser/signInSteps';

const ERROR = 'Whoops, an error occurred';
const ODD_TITLE = 'Descaling <b>“the Cove & the Fjord”</b> for $& [[2]] ☕';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });
const field = (page: Page) => page.locator('textarea:visible');
/** An item that the platform has confirmed. */
const item = (page: Page, text: string) =>
  page.getByTestId(/^(?:answer|comment|question)-\d+$/).filter({ hasText: text, visible: true });
const unconfirmed = (page: Page) => page.getByTestId(/^(?:answer|comment|question)-tmp-/);

/** Real keys, once the field has taken the keyboard by itself. */
const write = async (page: Page, text: string) => {
  await page.locator('textarea:focus').waitFor();
  await page.keyboard.type(text);
};

const chooseForOwn = async (page: Page, text: string, action: 'Edit' | 'Delete') => {
  await item(page, text).getByText('Mara Lindqvist').first().click();
  await button(page, action).click();
};

const openQuestions = async (client: Pick<Client, 'page' | 'sandbox'>) => {
  await openLink(client, `${client.sandbox.address}/share/list/coach`);
  await client.page.getByRole('heading', { name: 'Questions & Answers', level: 1 }).waitFor();
};

/** Another learner on the same platform. */
const join = async ({ page: first, sandbox }: Client, username: string, password: string) => {
  const context = await first.context().browser()!.newContext({ viewport: first.viewportSize(), locale: 'en-US' });
  onTestFinished(() => context.close());
  const page = await context.newPage();
  await page.goto(sandbox.address);
  await page.getByText('SKIP').first().click();
  await page.getByLabel('Platform URL').fill(sandbox.address);
  await page.getByText('GO TO LOGIN').click();
  await signInWithPassword(page, { username, password });
  await page.getByText('NOT NOW').click();
  return page;
};

test('two learners hold a conversation with mentions, from the question to its best answer', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  for (const asset of sandbox.data(assetsData).assets) if (asset.title.startsWith('Descaling')) asset.title = ODD_TITLE;
  const omar = await join(client, 'omar.haddad', 'omar-learns');

  await openQuestions(client);
  await button(page, 'Ask the Expert').click();
  await page.getByRole('radio', { name: 'Our machines' }).click();
  await expectAccessible(page);
  await button(page, 'NEXT').click();
  await write(page, 'Is $& enough? 😀\n@oma');
  await button(page, 'Omar Haddad').click();
  await write(page, ' and @pri');
  await button(page, 'Priya Raman').click();
  // One key takes the whole name away.
  await page.keyboard.press('Backspace');
  expect(await field(page).inputValue()).toBe('Is $& enough? 😀\n@Omar Haddad and ');
  await write(page, 'all');
  await expectAccessible(page);
  const mend = sandbox.disturb('POST /share/v1/questions', { drop: true });
  await button(page, 'SHARE').click();
  await shown(page, ERROR).waitFor();
  mend();
  await button(page, 'SHARE').click();
  await item(page, 'Is $& enough?').getByRole('link', { name: '@Omar Haddad' }).waitFor();
  expect(sandbox.received('POST /share/v1/questions').at(-1)?.body).toEqual({
    title: 'Is $& enough? 😀<br />[[1]] and all',
    mentions: [{ position: 1, reference_type: 'user', reference_id: 110 }],
    id_channel: '1',
  });

  await openQuestions({ page: omar, sandbox });
  await item(omar, 'Is $& enough?').getByRole('button', { name: 'Answer' }).click();
  await write(omar, 'See ');
  await omar.getByTestId('ask_the_expert-mention_button').click();
  await omar.getByRole('button', { name: 'Mention an Asset' }).click();
  await write(omar, 'descal');
  await omar.getByRole('button', { name: /^Descaling/ }).click();
  await write(omar, '<img src=x onerror="document.title=1">');
  await button(omar, 'Submit').click();
  const name = `#${ODD_TITLE}`;
  await item(omar, 'See').getByRole('link', { name }).waitFor();

  await item(page, 'Is $& enough?').getByRole('button', { name: 'Answer' }).click();
  const answer = item(page, name);
  await answer.getByRole('button', { name: '👍 0' }).click();
  await answer.getByRole('button', { name: 'Best Answer' }).click();
  await answer.getByText('Best Answer').waitFor();
  await answer.getByRole('button', { name: 'Answer', exact: true }).click();
  await shown(page, 'You are answering Omar Haddad').waitFor();
  await write(page, 'Thanks @');
  await page.getByRole('heading', { name: 'Mention a User' }).waitFor();
  await button(page, 'Close').first().click();
  await write(page, 'oma @oma');
  await button(page, 'Omar Haddad').click();
  await button(page, 'Submit').click();

  await chooseForOwn(page, 'Thanks @oma @Omar Haddad', 'Edit');
  await page.locator('textarea:focus').waitFor();
  await page.keyboard.press('Home');
  await write(page, 'Solved. ');
  await button(page, 'Submit').click();
  await item(page, 'Solved. Thanks').getByRole('link', { name: '@Omar Haddad' }).waitFor();

  // The keyboard goes once the answer is there, also when a tap on the bar brought it; an arrow without a text takes nothing away.
  await field(page).click();
  await button(page, 'Submit').click({ force: true });
  await write(page, 'See you all there.');
  await button(page, 'Submit').click();
  await item(page, 'See you all there.').waitFor();
  await page.locator('textarea:focus').waitFor({ state: 'detached' });
  await expectAccessible(page);

  await button(omar, 'Back').click();
  await item(omar, 'Is $& enough?').getByRole('button', { name: 'View All Answers' }).click();
  await item(omar, 'Solved. Thanks').waitFor();
  expect(await item(omar, name).innerText()).toMatch(/best answer[^]*\n1\n/i);
  expect([await page.title(), await omar.title()]).not.toContain('1');
}, 120_000);

test('in a course nothing that failed looks done, and nothing that was written is lost', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await openLink(client, 'mivora://course/12');
  await page.getByTestId('Course_Ask_Expert_Button').waitFor();
  const mend = sandbox.disturb('GET /learn/v1/courses/:id/widgets', { status: 500 });
  await page.getByTestId('Course_Ask_Expert_Button').click();
  await button(page, 'Try again').waitFor();
  expect(await item(page, 'one more example').count()).toBe(0);
  mend();
  await button(page, 'Try again').click();
  await shown(page, '5 items').waitFor();
  await expectAccessible(page);

  // A question waits for its learning object, and its text outlives the choice.
  await button(page, 'Ask the Expert').or(field(page)).click();
  const readBubbles = () =>
    page.evaluateHandle(() =>
      [
        ...document.querySelectorAll(
          '[data-testid="discussion"] [data-testid^="comment-"]:not([data-testid="comment-count"], [data-testid="comment-sort"])',
        ),
      ].map((bubble) => Object.entries(bubble).find(([key]) => key.startsWith('__reactProps'))?.[1]),
    );
  const before = await readBubbles();
  await write(page, 'Why nine bar?');
  const kept = await before.evaluate(
    (all, after) => all.map((props, index) => !!props && props === after[index]),
    await readBubbles(),
  );
  expect(new Set(kept), 'a key draws no bubble again').toEqual(new Set([true]));
  await button(page, 'Submit').click();
  await page.getByRole('heading', { name: 'Assign to Content' }).waitFor();
  await button(page, 'Back').last().click();
  await write(page, ' And not ten?');
  await page.getByRole('button', { name: 'No content selected' }).click();
  await page.getByRole('radio', { name: 'Recipe card to print' }).click();
  await button(page, 'ASSIGN').click();
  await page.locator('textarea:focus').waitFor();
  expect(await field(page).inputValue()).toBe('Why nine bar? And not ten?');

  let refuse: (() => void) | undefined;
  const until = new Promise<void>((done) => (refuse = done));
  sandbox.disturb('POST /share/v1/questions', { status: 500, times: 1, until });
  await button(page, 'Submit').click();
  await unconfirmed(page).waitFor();
  refuse?.();
  await unconfirmed(page).waitFor({ state: 'detached' });
  await shown(page, ERROR).waitFor();
  await button(page, 'Submit').click();
  await item(page, 'Why nine bar?').getByText('Related to: Recipe card to print').waitFor();

  // A vote that was not counted can be given again.
  sandbox.disturb('PUT /share/v1/answers/:id/evaluate', { status: 500, times: 1 });
  const like = item(page, 'Found them, thanks.').getByRole('button', { name: '👍 1' });
  await like.click();
  await shown(page, ERROR).waitFor();
  await like.click();
  await item(page, 'Found them, thanks.').getByLabel('👍 2').waitFor();

  // The mark moves from one answer to another; the platform refuses two.
  await button(page, 'Show one more reply').click();
  for (const text of ['nine bar on both', 'starts softer']) {
    await item(page, text).getByRole('button', { name: 'Best Answer' }).click();
    await item(page, text).getByRole('button', { name: 'Best Answer', pressed: true }).waitFor();
  }
  expect(await item(page, 'nine bar on both').getByText('Best Answer').count()).toBe(0);

  const mendDeletion = sandbox.disturb('DELETE /learn/v1/courses/:id/comments/thread/:commentId', { drop: true });
  await chooseForOwn(page, 'on the train', 'Delete');
  await button(page, 'Confirm').click();
  await expect.poll(() => sandbox.requests.some((request) => request.startsWith('DELETE /learn'))).toBe(true);
  await item(page, 'on the train').waitFor();
  mendDeletion();
  await chooseForOwn(page, 'on the train', 'Delete');
  await button(page, 'Confirm').click();
  await shown(page, 'Your comment has been deleted successfully').waitFor();

  await button(page, 'View options').click();
  await page.getByRole('radio', { name: 'Comments Only' }).click();
  await page.getByRole('radio', { name: 'Oldest to newest' }).click();
  await page.keyboard.press('Escape');
  await expect
    .poll(() => item(page, '').allInnerTexts())
    .toEqual([expect.stringContaining('Good pace'), expect.stringContaining('one more example')]);

  // Half a text waits for its own target, and what is asked shows although only comments did.
  const pressElsewhere = () => item(page, 'Good pace').getByText('Good pace').click();
  await button(page, 'New comment').click();
  await write(page, 'Half a thought');
  await pressElsewhere();
  await button(page, 'Ask the Expert').click();
  await item(page, 'Why nine bar?').waitFor();
  expect(await field(page).inputValue()).toBe('');
  await pressElsewhere();
  await button(page, 'New comment').click();
  expect(await field(page).inputValue()).toBe('Half a thought');

  // An open menu gives way to the question of a link.
  await item(page, 'Why nine bar?').getByText('Mara Lindqvist').first().click();
  await button(page, 'Edit').click({ trial: true });
  await openLink(client, 'mivora://course/13');
  await button(page, 'Cancel').click();
  // Whoever stays has her text before her.
  await page.locator('textarea:focus').waitFor();
  expect(await field(page).inputValue()).toBe('Half a thought');
}, 120_000);

test('the widget pages, filters, follows, edits and deletes questions', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await openQuestions(client);
  await shown(page, '27 items').waitFor();
  await expectAccessible(page);
  await item(page, 'E04').getByRole('button', { name: 'Follow' }).click();
  await shown(page, 'You are following this discussion').waitFor();

  const scroller = page.getByTestId('Page Vertical Scrollview').filter({ visible: true });
  const getPages = () => sandbox.received('GET /share/v1/questions/list').map(({ query }) => query.get('page'));
  await expect
    .poll(async () => (await scroller.evaluate((list) => void (list.scrollTop += 900))) ?? getPages().slice(-3), {
      timeout: 20_000,
    })
    .toEqual(['1', '2', '3']);
  await scroller.evaluate((list) => void (list.scrollTop = 0));

  await button(page, 'Filters').click();
  await page.getByRole('radio', { name: 'Following' }).click();
  await page.getByTestId('count-1').waitFor();
  await page.getByRole('radio', { name: 'My Questions' }).click();
  await page.getByRole('checkbox', { name: 'Direct questions' }).click();
  await page.getByRole('radio', { name: 'Leading people' }).click();
  await page.keyboard.press('Escape');
  await expect.poll(() => item(page, '').allInnerTexts()).toEqual([expect.stringContaining('one-to-ones')]);

  const choose = async (action: string) => {
    await item(page, 'one-to-ones').getByRole('button', { name: 'Options' }).click();
    await button(page, action).click();
  };
  await choose('Edit');
  await write(page, ' Any tips?');
  await button(page, 'Update question').click();
  await item(page, 'in the field? Any tips?').waitFor();

  sandbox.disturb('DELETE /share/v1/questions/:id', { status: 500, times: 1 });
  await choose('Delete');
  await button(page, 'Confirm').click();
  await shown(page, ERROR).waitFor();
  await shown(page, '27 items').waitFor();
  await choose('Delete');
  await button(page, 'Confirm').click();
  await shown(page, 'Your question has been deleted successfully').waitFor();
  await shown(page, '26 items').waitFor();
  expect(sandbox.data(discussionsData).threads.some(({ title }) => title.includes('one-to-ones'))).toBe(false);
}, 120_000);
