import { expect, test } from 'vitest';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';

const GENERIC_ERROR = /an error occurred/;

test(
  'a learner sees her points, shares a badge, finds a colleague in a ranking, and looks at the contests',
  {
    timeout: 180_000,
  },
  async () => {
    const { page, sandbox } = await openHome();
    const see = (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
    const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
    const pressRow = (id: string) => page.getByTestId(id).click();
    // Browsers have a share sheet only where the device has one.
    await page.evaluate(() => {
      Object.assign(navigator, { share: async ({ text }: ShareData) => void (document.title = text ?? '') });
    });

    const mend = sandbox.disturb('GET /manage/v1/gamification/summary', { status: 500 });
    await press('Menu');
    await press('Mara Lindqvist');
    await pressRow('drawer-gamification');
    await see(GENERIC_ERROR);
    mend();
    await press(/try again/i);
    await pressRow('gamification-badge-Sip by sip');
    await see('One for every course that you complete.');
    await expectAccessible(page);
    await press('Share Badge');
    await expect.poll(() => page.title()).toMatch(/\/shared\?lang=en&return_mobile_OG=true$/);
    await expectAccessible(page);

    await pressRow('gamification-see-all-badges');
    sandbox.disturb('PUT /share/v1/gamification/assigned_badge/:id/:stamp/uuid', { status: 500, times: 1 });
    await pressRow('gamification-all-badge-Sip by sip_right_icon');
    await press('Share Badge');
    await see(GENERIC_ERROR);
    await page.context().grantPermissions(['clipboard-write']);
    await page.evaluate(() => Object.assign(navigator, { share: undefined }));
    await pressRow('gamification-all-badge-Sip by sip_right_icon');
    await press('Share Badge');
    await see('Copied to Clipboard');
    await pressRow('gamification-all-badge-By the book_right_icon');
    await press('More About');
    await see('You have completed 5 courses about the rules we keep.');
    expect(await page.getByRole('button', { name: 'Share Badge' }).count()).toBe(0);
    await press('Close');
    await expectAccessible(page);
    await press('Back');

    await pressRow('gamification-leaderboards');
    await see('Top 3');
    await expectAccessible(page);
    await press('View all participants');
    const rows = page.getByTestId(/^gamification-user-position-/).filter({ visible: true });
    const search = page.getByPlaceholder('Search for');
    await search.pressSequentially('ha');
    await see('Hanna Virtanen');
    expect(await rows.count()).toBeGreaterThan(3);
    await search.pressSequentially('dd');
    await expect.poll(() => rows.allInnerTexts()).toHaveLength(2);
    await search.press('End');
    await search.pressSequentially('ock');
    await see(/there is nothing here/);
    await expectAccessible(page);
    await press('Back');
    await press('Back');

    await pressRow('gamification-contests');
    await see('Winter of coffee');
    expect(await page.getByText('Scheduled').count()).toBe(2);
    await expectAccessible(page);
  },
);
