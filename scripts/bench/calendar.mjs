import { print, scrollThrough, slowDown, withSignedInPage } from './slowPage.mjs';

const EVENTS = 900;
const PAGE_SIZE = 31;
const HOURS_APART = 10;

const toTime = (time) => new Date(time).toISOString().slice(0, 19).replaceAll('-', '/').replace('T', ' ');

/** Two or three events a day for the coming year, in pages as the platform sends them. */
const fillCalendar = async (page) => {
  const first = new Date().setUTCDate(1);
  const items = Array.from({ length: EVENTS }, (_, index) => {
    const begin = first + index * HOURS_APART * 3_600_000;
    return {
      date_id: index + 1,
      date_name: `Event ${index + 1}: what is new in the workshop`,
      start: toTime(begin),
      end: toTime(begin + 5_400_000),
      location: 'Sala Arabica, Milan',
      course_id: 33,
      course_type: 'classroom',
      session_id: 331,
    };
  });
  await page.route('**/user/events*', async (route) => {
    const number = Number(new URL(route.request().url()).searchParams.get('page'));
    const own = items.slice((number - 1) * PAGE_SIZE, number * PAGE_SIZE);
    await route.fulfill({ json: { data: { items: own, has_more_data: number * PAGE_SIZE < EVENTS } } });
  });
};

const openCalendar = async (page, mycalendarToDisplay) => {
  await page.unroute('**/pages/v1/pages/108*');
  await page.route('**/pages/v1/pages/108*', async (route) => {
    const { data } = await (await route.fetch()).json();
    const mobile_widgets = data.mobile_widgets.map((widget) => ({
      ...widget,
      settings: { ...widget.settings, mycalendarToDisplay },
    }));
    await route.fulfill({ json: { data: { ...data, mobile_widgets } } });
  });
  await page.evaluate(() => (location.hash = ''));
  await page.evaluate((link) => (location.hash = `#link=${encodeURIComponent(link)}`), 'mivora://pages/108');
  await page.getByRole('heading', { name: 'Calendar', level: 1 }).waitFor();
};

/** A full year of events is to be scrolled and leafed through without a task of more than 50 ms. */
export const bench = () =>
  withSignedInPage(async (page) => {
    await fillCalendar(page);
    await openCalendar(page, 'month');
    const today = page.getByRole('button', { name: /Today, \d events? on this date/ });
    await today.waitFor();
    const measure = await slowDown(page, `A calendar of ${EVENTS} events`);
    await measure('Turning to another month', () => page.getByRole('button', { name: 'Next' }).click());
    await measure('Choosing a day', () => page.getByRole('button', { name: / 15, / }).click());

    await openCalendar(page, 'agenda');
    await page.getByText(/^Event 1:/).waitFor();
    const list = await page.getByTestId('Page Vertical Scrollview').filter({ visible: true }).elementHandle();
    await measure('Scrolling the agenda to the end', () => list.evaluate(scrollThrough));
    print('Events drawn at the end', String(await page.getByText(/^Event \d+:/).count()));
  });
