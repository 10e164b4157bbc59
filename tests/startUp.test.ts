/*
 * Covers what the client shows between its start and the first usable screen, for different
 * editions, for learners signed in or out, and for platforms that fail. A test usually brings the
 * browser's storage into a certain state, changes the sandbox, and then starts the client again by
 * a reload. That order matters: the sandbox must be changed before the start that should meet the
 * change, and what the client has to remember must be stored by then. The sandbox's list of
 * requests shows what a start asked for.
 */
import { describe, expect, test } from 'vitest';

import { configurationData } from 'sandbox/configuration/data';
import { makeGate } from 'sandbox/makeGate';
import { pagesData } from 'sandbox/pages/data';
import { serviceDeskWidgets } from 'sandbox/pages/widgets';
import type { Sandbox } from 'sandbox/server';
import { siteData } from 'sandbox/site/data';

import { expectAccessible } from './browser/expectAccessible';
import { type Client, openClient, TABLET } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLoginScreen } from './browser/signInSteps';

type Page = Client['page'];

const BOOTSTRAP = 'GET /manage/v1/mobile/bootstrap';

const getAlert = (page: Page) => page.getByRole('alertdialog');
/**
 * `allInnerTexts` doesn't wait and would give an empty list while the dialog is still missing,
 * hence the wait before it.
 */
const getButtons = async (page: Page) => {
  await getAlert(page).waitFor();
  return getAlert(page).getByRole('button').allInnerTexts();
};
/**
 * The search stays inside the dialog, so a button of the same name on the page beneath can't be
 * hit.
 */
const press = (page: Page, name: string) => getAlert(page).getByRole('button', { name }).click();
const skipIntroduction = (page: Page) => page.getByText('SKIP').first().click();
const waitForLoginScreen = (page: Page) => page.getByLabel('Password', { exact: true }).waitFor();
/** Nothing covers the page any more, the loader neither. */
const waitForHome = (page: Page) => page.getByRole('button', { name: /^menu$/i }).click({ trial: true });

/** Opens the client with what the remote configuration says, which holds from the second start on. */
const openEdition = async (
  getValues: (sandbox: Sandbox) => Record<string, string | boolean>,
  prepare?: (sandbox: Sandbox) => void,
) => {
  // The values are computed from the sandbox because some contain its address, which is known only
  // once it runs. They are merged into the existing configuration, so other settings stay.
  const client = await openClient({
    prepare: (sandbox) => void Object.assign(sandbox.data(configurationData).remoteConfig, getValues(sandbox)),
  });
  const { page, sandbox } = client;
  // Looks for any "true" in the stored values, so `getValues` must switch on at least one setting;
  // otherwise this waits until it times out.
  await page.waitForFunction(() => localStorage.getItem('zelmo/remoteConfigValues')?.includes('true'));
  // The first start may still be asking for something.
  await page.goto('about:blank');
  // Runs between the two starts, while no client page is open, so what it changes or empties
  // concerns only the second start.
  prepare?.(sandbox);
  await page.goto(sandbox.address);
  return client;
};
/**
 * With the address given by the configuration, the login screen follows the introduction directly
 * and nobody is asked for a platform.
 */
const fixedDomain = ({ address }: Sandbox) => ({ REBRANDED_PLATFORM: true, API_URL: address });

describe('first screen of the edition', () => {
  test('for one platform', async () => {
    const { page } = await openEdition(fixedDomain);
    await skipIntroduction(page);
    await waitForLoginScreen(page);
  });

  test('for all platforms of a company', async () => {
    const { page, sandbox } = await openEdition(({ address }) => ({
      REBRANDED_PLATFORM: true,
      ORIGINAL_DOMAIN: address,
    }));
    await skipIntroduction(page);
    await page.getByLabel('Platform URL').waitFor();
    expect(sandbox.requests).toContain(BOOTSTRAP);
  });

  test('with company codes', async () => {
    const { page } = await openEdition(() => ({ OEM_ENABLED: true }));
    await page.getByLabel('Namespace').waitFor();
  });

  test('for mainland China, which asks nobody anything before the consent', async () => {
    const { page, sandbox } = await openEdition(
      () => ({ APP_IN_CHINA_ENABLED: true }),
      ({ requests }) => void requests.splice(0),
    );
    await page.getByRole('button', { name: /^disagree$/i }).waitFor();
    await expectAccessible(page);
    // Refusing must not be final: after the notice is confirmed, the question returns and can
    // still be agreed to.
    await page.getByRole('button', { name: /^disagree$/i }).click();
    await page.getByRole('button', { name: /^ok, got it$/i }).click();
    // The list was emptied between the starts, so whatever is left here, apart from the
    // configuration file, was asked without consent.
    expect(sandbox.requests.filter((request) => request !== 'GET /remote-config.json')).toEqual([]);
    await page.getByRole('button', { name: /^agree$/i }).click();
    await skipIntroduction(page);
    await page.getByLabel('Platform URL').waitFor();
  });
});

test('the introduction turns its pages, keeps the page when the window changes, and shows once', async () => {
  const { page } = await openClient();
  await page.getByText('SKIP').waitFor();
  await page.getByTestId('start-up-loader').waitFor({ state: 'detached' });
  expect(await page.title()).toBe('Mivora');
  const lastTitle = page.getByRole('heading', { name: 'Achieve Your Goals' });
  const next = page.getByRole('button', { name: /^next$/i });
  // `count()` doesn't wait, so this holds only because the introduction is already drawn and its
  // loader gone.
  expect(await next.count()).toBe(0);

  // A mouse can't swipe.
  await page.getByTestId('page-dot').last().click();
  await next.waitFor();
  expect(await page.getByText('SKIP').count()).toBe(0);
  // Gives the middle of the title in whole pixels: a title at 40 that is 310 wide has its centre
  // at 195, the middle of a page 390 wide. A title without a box gives null, and the polling goes
  // on.
  const getCentre = async () => lastTitle.boundingBox().then((box) => box && Math.round(box.x + box.width / 2));
  // Polling waits for the page to finish sliding. The width has to be even, since a rounded centre
  // never equals half a pixel.
  await expect.poll(getCentre).toBe((page.viewportSize()?.width ?? 0) / 2);
  // The new width moves the centre, so the same page has to be aligned again and not left at its
  // old offset.
  await page.setViewportSize(TABLET);
  await expect.poll(getCentre).toBe(TABLET.width / 2);

  await next.click();
  await page.getByLabel('Platform URL').waitFor();
  // The introduction was finished before this reload, so the address field must be usable without
  // skipping anything.
  await page.reload();
  await page.getByLabel('Platform URL').click();
});

test('the introduction stands still for readers whom motion disturbs', async () => {
  const { page } = await openClient({ browser: { reducedMotion: 'reduce' } });
  await page.getByTestId('start-up-loader').waitFor({ state: 'detached' });
  const picture = page.locator('svg[preserveAspectRatio="xMidYMid slice"]').first();
  // Compares the drawing with itself 300 ms later; an animation that rewrites the markup would
  // show as a difference.
  const drawn = await picture.innerHTML();
  await page.waitForTimeout(300);
  expect(await picture.innerHTML()).toBe(drawn);
});

describe('a learner who is still signed in', () => {
  test.each([
    ['the platform is down', { status: 500 }, 'Error!'],
    ['the connection is lost', { drop: true }, 'No Internet Connection'],
    ['the platform answers nonsense', { body: { data: {} } }, 'Error!'],
  ])('starts again when %s', async (_case, disturbance, title) => {
    const { page, sandbox } = await openHome();
    // No `times` limit is set, so the first "Try again" fails too and the dialog must come back.
    // Only `repair` lets the second one through.
    const repair = sandbox.disturb(BOOTSTRAP, disturbance);
    await page.reload();
    await getAlert(page).getByText(title).waitFor();
    expect(await getButtons(page)).toEqual(['Try again', 'Switch offline']);
    await press(page, 'Try again');
    await getAlert(page).getByText(title).waitFor();
    repair();
    await press(page, 'Try again');
    await waitForHome(page);
    // An immediate count is enough here, because the trial click before it succeeds only when
    // nothing covers the menu button.
    expect(await getAlert(page).count()).toBe(0);
  });

  test('goes on offline, and stays there after a restart without any connection', async () => {
    const { page, sandbox } = await openHome();
    sandbox.disturb(BOOTSTRAP, { drop: true });
    await page.reload();
    await press(page, 'Switch offline');
    await page.getByRole('heading', { name: 'Offline Courses' }).waitFor();
    // Empties the list in place, so that the check at the end speaks of the restart alone and not
    // of the failed attempt before it.
    sandbox.requests.splice(0);
    await page.reload();
    await page.getByRole('heading', { name: 'Offline Courses' }).waitFor();
    await waitForHome(page);
    expect(sandbox.requests).not.toContain(BOOTSTRAP);
  });

  test('stays so when another tab shows the login screen', async () => {
    const { page, sandbox } = await openHome();
    const tab = await page.context().newPage();
    await tab.goto(sandbox.address);
    await waitForLoginScreen(tab);
    // Both tabs share localStorage. Waiting until the second one has stored its signed-out state
    // makes sure that the reload really meets it.
    await tab.waitForFunction(() => localStorage.getItem('zelmo/root')?.includes('"isLoggedIn":false'));
    await page.reload();
    await waitForHome(page);
  });

  test('never notices that the configuration service is down', async () => {
    const { page, sandbox } = await openHome();
    // The three requests fail together and in different ways, yet the start must neither stop nor
    // show a dialog.
    sandbox.disturb('GET /configuration-service/customSettings', { drop: true });
    sandbox.disturb('GET /configuration-service/applicationVersion', { status: 500 });
    sandbox.disturb('GET /manage/v1/site/translations', { status: 500 });
    await page.reload();
    await waitForHome(page);
    expect(await getAlert(page).count()).toBe(0);
  });

  test('is told when the platform has gone into maintenance, and can sign in after it', async () => {
    const { page, sandbox } = await openHome();
    const { bootstrap } = sandbox.data(siteData);
    // Changes the object that the sandbox answers from, so the next start reads the new state.
    bootstrap.in_maintenance_mode = true;
    await page.reload();
    await page.getByText('The platform is under maintenance').click();
    bootstrap.in_maintenance_mode = false;
    await page.reload();
    // Once maintenance is over, the client asks for a password and doesn't return to the old
    // session.
    await waitForLoginScreen(page);
  });
});

test('a later start opens on the login screen of the last platform, as the platform is by now', async () => {
  const { page, sandbox } = await openLoginScreen();
  // The text changes after the first visit, so it can appear only if the later start asks the
  // platform again.
  sandbox.data(siteData).texts = { en: { webapp: { 'Forgot your password?': 'Ask Harbour Street for a password' } } };
  await page.reload();
  await page.getByText('Ask Harbour Street for a password').waitFor();
  await page.getByLabel('Password', { exact: true }).click();
  await page.getByTestId('navigation_button_back').last().click();
  await page.getByLabel('Platform URL').click();
});

test('a learner who is still signed in opens the home page as it was, and then as it is by now', async () => {
  const { page, sandbox } = await openHome();
  // The old home page must be in storage before the sandbox's copy changes, or the next start
  // would have nothing to show early.
  await page.waitForFunction(() => localStorage.getItem('zelmo/root')?.includes('My learning'));
  sandbox.data(pagesData).pages.find(({ code }) => code === 'home')!.mobile_widgets = serviceDeskWidgets();
  const answer = makeGate();
  // The gate holds back the new page, so "My learning" after the reload can come only from
  // storage.
  sandbox.disturb('GET /pages/v1/pages/:id', { until: answer.isOpen });
  sandbox.requests.splice(0);

  await page.reload();
  await page.getByText('My learning').waitFor();
  await waitForHome(page);
  const questions = [BOOTSTRAP, 'GET /manage/v1/user/session', 'GET /manage/v1/policy/track/check'];
  // Sorting makes the order irrelevant, but repeats still count: a second bootstrap request would
  // give four entries against three and fail.
  expect(sandbox.requests.filter((request) => questions.includes(request)).toSorted()).toEqual(questions.toSorted());
  answer.open();
  await page.getByText('Before you drive off').waitFor();
});

test('whoever is signed out can name another platform when the last one is down', async () => {
  const { page, sandbox } = await openClient();
  await skipIntroduction(page);
  await page.getByLabel('Platform URL').fill(sandbox.platforms.spaces.address);
  await page.getByText('GO TO LOGIN').click();
  await waitForLoginScreen(page);
  // Only the platform used last breaks. The sandbox's own address still answers and serves as the
  // other platform below.
  sandbox.platforms.spaces.disturb(BOOTSTRAP, { drop: true });
  await page.reload();
  // Somebody signed out has no offline courses to go to, so the second button leads back to the
  // address instead.
  expect(await getButtons(page)).toEqual(['Try again', 'OK']);
  await press(page, 'OK');
  await page.getByLabel('Platform URL').fill(sandbox.address);
  await page.getByText('GO TO LOGIN').click();
  await waitForLoginScreen(page);
});

test('an edition for one platform offers nothing but another try while the platform is down', async () => {
  const { page } = await openEdition(
    fixedDomain,
    (sandbox) => void sandbox.disturb(BOOTSTRAP, { status: 503, times: 1 }),
  );
  // The single failure is set up between the starts, so it falls on the second one. With a fixed
  // platform there is no other address to offer, which leaves one button.
  expect(await getButtons(page)).toEqual(['Try again']);
  await press(page, 'Try again');
  await skipIntroduction(page);
  await waitForLoginScreen(page);
});

test('a newer version is offered over the first screen, which does not wait for it', async () => {
  let answer: (() => void) | undefined;
  const { page } = await openClient({
    prepare(sandbox) {
      sandbox.data(configurationData).appVersion.should_update = true;
      // A promise runs its function at once, so `answer` is set before the client can ask for the
      // version.
      const until = new Promise<void>((done) => (answer = done));
      sandbox.disturb('GET /configuration-service/applicationVersion', { until });
    },
  });
  // This click succeeds while the version request is still unanswered, which proves that the first
  // screen doesn't wait for it.
  await page.getByText('Learn Anytime Anywhere').click();
  answer?.();
  await page.getByText('Update Available').waitFor();
  await expectAccessible(page);
  // Declining must uncover the introduction where it was, so that the ordinary way to the address
  // goes on.
  await page.getByText('NOT NOW').click();
  await skipIntroduction(page);
  await page.getByLabel('Platform URL').waitFor();
});
