import { print, scrollThrough, slowDown, withSignedInPage } from './slowPage.mjs';

const CHANNELS = 500;

/** A page whose one widget shows five hundred channels, each a copy of the first of the platform's answer. */
const multiplyChannels = async (page) => {
  await page.route('**/pages/v1/pages/107*', async (route) => {
    const { data } = await (await route.fetch()).json();
    const mobile_widgets = [data.mobile_widgets.find(({ type }) => type === 'channels')];
    await route.fulfill({ json: { data: { ...data, mobile_widgets } } });
  });
  await page.route('**/multiple_channels*', async (route) => {
    const [first] = (await (await route.fetch()).json()).data.items;
    const items = Array.from({ length: CHANNELS }, (_, id) => ({ ...first, id, name: `Channel ${id + 1}` }));
    await route.fulfill({ json: { data: { items } } });
  });
};

/** Many channels are to scroll without a task of more than 50 ms, with only the near ones drawn. */
export const bench = () =>
  withSignedInPage(async (page) => {
    await multiplyChannels(page);
    await page.evaluate((link) => (location.hash = `#link=${encodeURIComponent(link)}`), 'mivora://pages/107');
    await page.getByText('Channel 1', { exact: true }).waitFor();
    const list = await page.getByTestId('Page Vertical Scrollview').last().elementHandle();

    const measure = await slowDown(page, `${CHANNELS} channels of 17 cards`);
    await list.evaluate((element) => (element.scrollTop = element.scrollHeight - 20_000));
    await measure('Scrolling through the last 20,000 points', () => list.evaluate(scrollThrough));
    print('Rows that are drawn at the end', String(await page.getByText(/^Channel \d+$/).count()));
  });
