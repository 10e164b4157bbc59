import { print, scrollThrough, slowDown, withSignedInPage } from './slowPage.mjs';

const PAGES = 20;
const STREAM = 'GET /zeph/widget/v1/activity_stream';

/** Two hundred cards of the activity stream are to scroll without a task of more than 50 ms. */
export const bench = () =>
  withSignedInPage(async (page, sandbox) => {
    await page.evaluate(() => (location.hash = `#link=${encodeURIComponent('mivora://pages/106')}`));
    const cards = page.getByTestId(/^(?:asset|question|enrollment)-\d+$/);
    await cards.first().waitFor();
    const list = await page.getByTestId('Page Vertical Scrollview').filter({ visible: true }).elementHandle();

    const emptyPage = { extra_data: { asset: {}, question: {}, enrollment: {} } };
    sandbox.disturb(STREAM, {
      status: 200,
      body: emptyPage,
      when: ({ query }) => Number(query.get('asset[current_page]')) > PAGES,
    });
    const hasEnded = () => sandbox.requests.filter((line) => line.startsWith(STREAM)).length > PAGES;
    while (!hasEnded()) {
      await list.evaluate((element) => (element.scrollTop = element.scrollHeight));
      await page.waitForTimeout(100);
    }
    await list.evaluate((element) => (element.scrollTop = 0));

    const measure = await slowDown(page, `An activity stream of ${PAGES * 10} cards`);
    await measure('Scrolling to the end', () => list.evaluate(scrollThrough));
    print('Cards drawn at the end', String(await cards.count()));
  });
