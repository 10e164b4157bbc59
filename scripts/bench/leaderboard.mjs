import { print, scrollThrough, slowDown, withSignedInPage } from './slowPage.mjs';

const PEOPLE = 2000;

const makePosition = (portrait, index) => ({
  id_user: index + 1,
  position: index + 1,
  points: (PEOPLE - index) * 10,
  is_me: index === PEOPLE / 2,
  user: {
    firstname: ['Mara', 'Jonas', 'Priya', 'Tomás'][index % 4],
    lastname: `Colleague ${index + 1}`,
    username: `colleague.${index + 1}`,
    // A photo of one's own, which some don't have.
    avatar: index % 5 ? `${portrait}?of=${index}` : null,
  },
});

/** A leaderboard of two thousand is to scroll, and to be searched, without a task of more than 50 ms. */
export const bench = () =>
  withSignedInPage(async (page, sandbox) => {
    const portrait = `${sandbox.foreignAddress}/media/pictures/cappuccino.jpg`;
    const positions = Array.from({ length: PEOPLE }, (_, index) => makePosition(portrait, index));
    const leaderboard = { id_board: 1, name: 'Everybody', is_visible: true, positions, my_position: positions[1000] };
    sandbox.disturb('GET /zeph/widget/v1/gamification', {
      status: 200,
      body: { leaderboards: { items: [leaderboard] } },
    });
    await page.getByRole('button', { name: 'Menu' }).click();
    await page.getByTestId('drawer').getByText('Mara Lindqvist').click();
    await page.getByTestId('drawer-gamification').click();
    await page.getByTestId('gamification-leaderboards').click();
    const rows = page.getByTestId(/^gamification-user-position-/);
    await rows.first().waitFor();
    const list = await page.getByTestId('gamification-all-partecipants').elementHandle();

    // Phones have no pointer that rows pass under.
    await page.mouse.move(0, 0);
    const measure = await slowDown(page, `A leaderboard of ${PEOPLE}`);
    await measure('Scrolling to the end', () => list.evaluate(scrollThrough));
    print('Rows drawn at the end', String(await rows.count()));
    await list.evaluate((element) => (element.scrollTop = 0));
    await page.getByPlaceholder('Search for').focus();
    await measure('Typing a name', () => page.keyboard.type('colleague 19', { delay: 120 }));
  });
