import { print, slowDown, withSignedInPage } from './slowPage.mjs';

const CARDS = 1000;

/** The sandbox has fewer, so the first page of its answer is repeated under other ids. */
const serveLongCatalog = (page) =>
  page.route(/\/catalog_content\/internal\/1\?/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    const { data } = json.data.items[0];
    const { sub_items: items } = data;
    data.sub_items = Array.from({ length: CARDS }, (_, id) => ({ ...items[id % items.length], item_id: id }));
    Object.assign(data, { total_count: CARDS, has_more_data: false });
    await route.fulfill({ response, json });
  });

/** Runs in the page: a brisk fling through whatever holds the cards. */
const scrollCards = async (count) => {
  let list = count;
  while (list.scrollHeight < 10_000 || getComputedStyle(list).overflowY === 'visible') list = list.parentElement;
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
    list.scrollTop += 60;
    await new Promise(requestAnimationFrame);
  }
  return list.scrollTop;
};

/** A catalogue of 1,000 cards is to scroll without a task of more than 50 ms. */
export const bench = () =>
  withSignedInPage(async (page) => {
    await serveLongCatalog(page);
    await page.evaluate(() => {
      location.hash = `#link=${encodeURIComponent(`${location.origin}/learn/catalog/view/1`)}`;
    });
    const count = await page.getByText(`${CARDS} items`).elementHandle();
    const measure = await slowDown(page, 'A catalogue of 1,000 cards');
    await measure('Scrolling to the end', async () => print('Distance', `${await count.evaluate(scrollCards)} points`));
  });
