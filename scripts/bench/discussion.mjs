import { scrollThrough, slowDown, withSignedInPage } from './slowPage.mjs';

const THREADS = 300;
const texts = [
  { content: 'The tip about the pump saved me a second visit.' },
  { content: 'My order of work:\n1. Switch off and let it cool.\n2. Take a photo.\n3. Only then touch the valve.' },
  {
    content: 'See also [[1]], which is kept up to date.',
    mentions: [{ position: 1, reference_type: 'asset', reference_id: 7 }],
  },
];

/** A colleague asks a new question and answers it three hundred times. */
const writeDiscussion = async (address) => {
  const post = async (path, body, token) => {
    const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
    return (await (await fetch(address + path, { method: 'POST', headers, body: JSON.stringify(body) })).json()).data;
  };
  const { access_token: token } = await post('/manage/v1/user/login', {
    username: 'omar.haddad',
    password: 'omar-learns',
  });
  const { id } = await post('/share/v1/questions', { title: 'What have you learnt?', id_channel: '1' }, token);
  for (let count = 0; count < THREADS; count += 1)
    await post(`/share/v1/questions/${id}/answer`, texts[count % texts.length], token);
};

/** A long discussion is to scroll, and a text is to be typed below it, without a task of more than 50 ms. */
export const bench = () =>
  withSignedInPage(async (page, { address }) => {
    await writeDiscussion(address);
    await page.evaluate((link) => (location.hash = `#link=${encodeURIComponent(link)}`), `${address}/share/list/coach`);
    await page.getByRole('heading', { name: 'Questions & Answers', level: 1 }).waitFor();
    await page.getByRole('button', { name: 'Answer', exact: true }).first().click();
    await page.getByText(`${THREADS} items`).waitFor();
    const list = await page.getByTestId('discussion').elementHandle();

    const measure = await slowDown(page, `A discussion of ${THREADS} threads`);
    await measure('Typing a sentence', () => page.keyboard.type('The tip about the pump helped.', { delay: 120 }));
    await measure('Scrolling to the end', () => list.evaluate(scrollThrough));
  });
