import { print, scrollThrough, slowDown, withSignedInPage } from './slowPage.mjs';

const FOLDERS = [
  'Mains board',
  'Drain',
  'Milk system',
  'Brew group',
  'Water inlet',
  'Display',
  'Steam wand',
  'Grinder',
  'Pump',
  'Boiler',
];

/** Runs in the page: from the course's answer to the first frame that shows it, in milliseconds. */
const timeArrival = async (link) => {
  location.hash = `#link=${encodeURIComponent(link)}`;
  while (!document.querySelector('[data-testid="course-scrollview"]')) await new Promise(requestAnimationFrame);
  const answers = performance.getEntriesByType('resource').filter(({ name }) => /\/courses\/\d+\?/.test(name));
  return performance.now() - answers.at(-1).responseEnd;
};

/** A course of 500 objects in folders is to show at once and to scroll without a task of more than 50 ms. */
export const bench = () =>
  withSignedInPage(async (page) => {
    // Somebody who opens a long course has opened a course before.
    await page.evaluate(timeArrival, 'mivora://course/12');
    await page.getByRole('tab', { name: 'Content' }).press('Enter');
    await page.goBack();
    await page.getByTestId('course-scrollview').waitFor({ state: 'detached' });

    const measure = await slowDown(page, 'A course of 500 objects');
    print('From the answer to the screen', `${Math.round(await page.evaluate(timeArrival, 'mivora://course/14'))} ms`);
    // Presses come from inside the page: the driver's own search for a control is a long task too.
    const press = (text) =>
      page.evaluate((wanted) => {
        const controls = [...document.querySelectorAll('[aria-expanded], [role="tab"]')];
        controls.findLast(({ textContent }) => textContent.toLowerCase().includes(wanted.toLowerCase())).click();
      }, text);
    await measure('Showing the content', () => press('Content'));
    await measure('Opening ten folders', async () => {
      for (const folder of FOLDERS) await press(`${folder}Folder`);
    });
    const list = await page.getByTestId('course-scrollview').elementHandle();
    await measure('Scrolling to the end', () => list.evaluate(scrollThrough));
  });
