import { expect, test } from 'vitest';

import { makeGate } from 'sandbox/makeGate';
import { pagesData } from 'sandbox/pages/data';
import { siteData } from 'sandbox/site/data';

import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';
import { toHash } from './browser/openLink';

const BOOTSTRAP = 'GET /manage/v1/mobile/bootstrap';
const SESSION = 'GET /manage/v1/user/session';
const POLICY = 'GET /manage/v1/policy/track/check';
const TEXTS = 'GET /manage/v1/site/translations';
const TASKS = 'GET /zeph/widget/v1/task';
const PAGE = 'GET /pages/v1/pages/:id';
const questions = [BOOTSTRAP, SESSION, POLICY, TEXTS] as const;

interface Start {
  /** What has happened since the last start. */
  change: (client: Client) => unknown;
  /** What the learner sees while the platform is asked. */
  first: string;
  /** What the learner does and sees then. */
  last: (client: Client) => Promise<unknown>;
  /** How often the platform was asked for its settings, the session, the policy and the texts; once without it. */
  asked?: readonly [number, number, number, number];
}

const see = ({ page }: Client, text: string | RegExp) => page.getByText(text).first().waitFor();
/** Nothing covers the page any more. */
const isUncovered = ({ page }: Client) => page.getByRole('button', { name: /^menu$/i }).click({ trial: true });
const getAlert = ({ page }: Client) => page.getByRole('alertdialog');
const getNotice = ({ page }: Client) => page.getByRole('heading', { name: 'Check your connection' });
const seeColor = ({ page }: Client, color: string) =>
  page.waitForFunction(
    (wanted) =>
      [...document.querySelectorAll('*')].some((element) => getComputedStyle(element).backgroundColor === wanted),
    color,
  );

const setText = ({ sandbox }: Client, text: string) => {
  sandbox.data(siteData).texts = { en: { standard: { _ELEARNING: text } } };
};

const startByLink = ({ page }: Client) =>
  page.evaluate((hash) => history.replaceState(null, '', hash), toHash('mivora://playlist/201'));

/** Scripts still come: a phone has them on board. */
const cutNetwork = ({ page }: Client) =>
  page.route('**', (route) =>
    ['xhr', 'fetch'].includes(route.request().resourceType()) ? route.abort('internetdisconnected') : route.continue(),
  );

const home = 'My learning';
const silence = makeGate();
let reconnect = () => {};

const starts: Record<string, Start> = {
  'a platform that keeps silent': {
    change: ({ sandbox }) =>
      ([...questions, PAGE] as const).map((endpoint) => sandbox.disturb(endpoint, { until: silence.isOpen })),
    first: home,
    async last(client) {
      await isUncovered(client);
      silence.open();
    },
  },
  'no network, and then one': {
    change: cutNetwork,
    first: home,
    async last(client) {
      await getAlert(client).getByText('No Internet Connection').waitFor();
      expect(await getNotice(client).count()).toBe(0);
      await client.page.unroute('**');
      await getAlert(client).getByRole('button', { name: 'Try again' }).click();
      await isUncovered(client);
      await client.page.waitForTimeout(1000);
      expect([await getAlert(client).count(), await getNotice(client).count()]).toEqual([0, 0]);
    },
  },
  'new texts of the platform': {
    change: (client) => setText(client, 'Our lessons'),
    first: 'Our trainings',
    last: (client) => see(client, 'Our lessons'),
  },
  'new colours of the company': {
    change({ sandbox }) {
      Object.assign(sandbox.data(siteData).bootstrap.branding_elements.colors, { background_button: '#7A1F6F' });
    },
    first: home,
    last: (client) => seeColor(client, 'rgb(122, 31, 111)'),
  },
  'another home page in place of the last one': {
    change({ sandbox }) {
      const { mobileMenuItems, refusedPages } = sandbox.data(pagesData);
      refusedPages.add(101);
      mobileMenuItems.splice(0, mobileMenuItems.length, ...mobileMenuItems.filter(({ id }) => id === 107));
    },
    first: home,
    last: (client) => see(client, 'Before you drive off'),
  },
  'a home page that is refused, which no later start shows again': {
    change: ({ sandbox }) => sandbox.data(pagesData).refusedPages.add(101),
    first: home,
    async last(client) {
      await see(client, 'Page not found');
      await client.page.waitForFunction(() => !localStorage.getItem('zelmo/root')?.includes('My learning'));
      await isUncovered(client);
    },
  },
  'a learner whom the platform lets in no more': {
    change({ sandbox }) {
      const refusal = { status: 403, body: { message: ['Your account was closed on Friday'] } };
      sandbox.disturb(SESSION, refusal);
      sandbox.disturb(POLICY, refusal);
    },
    first: home,
    async last(client) {
      await getAlert(client).getByText('Your account was closed on Friday').waitFor();
      await getAlert(client).getByRole('button').click();
      await client.page.getByLabel('Password', { exact: true }).click();
    },
  },
  'a link, and a connection that drops after the first answer': {
    async change(client) {
      await startByLink(client);
      reconnect = client.sandbox.disturb(SESSION, { drop: true });
    },
    first: home,
    async last(client) {
      await getNotice(client).waitFor();
      reconnect();
      await see(client, 'What I show every new technician');
    },
    // The browser sends a dropped request again by itself.
    asked: [1, expect.any(Number), 2, 1],
  },
  'a platform that restarts': {
    change: ({ sandbox }) =>
      ([BOOTSTRAP, TASKS] as const).map((endpoint) => sandbox.disturb(endpoint, { status: 503, times: 1 })),
    first: 'What is next',
    async last(client) {
      await getAlert(client).getByRole('button', { name: 'Try again' }).click();
      await see(client, 'Deadlines');
    },
    asked: [2, 2, 2, 2],
  },
  'a link, and a platform that is overloaded': {
    async change(client) {
      await startByLink(client);
      client.sandbox.disturb(BOOTSTRAP, { status: 503, times: 1 });
    },
    first: home,
    async last(client) {
      await getAlert(client).getByRole('button', { name: 'Try again' }).click();
      await see(client, 'What I show every new technician');
    },
    asked: [2, 2, 2, 2],
  },
};

test.each(Object.entries(starts))(
  'a later start with %s',
  async (_name, { change, first, last, asked = [1, 1, 1, 1] }) => {
    const client = await openHome({ prepare: (sandbox) => setText({ sandbox } as Client, 'Our trainings') });
    const { page, sandbox } = client;
    await page.waitForFunction(() => localStorage.getItem('zelmo/root')?.includes('My learning'));
    const answer = makeGate();
    sandbox.disturb(BOOTSTRAP, { until: answer.isOpen, times: 1 });
    await change(client);
    const before = Object.fromEntries(questions.map((endpoint) => [endpoint, sandbox.received(endpoint).length]));
    await page.reload();
    await see(client, first);
    answer.open();
    await last(client);
    const count = (endpoint: (typeof questions)[number]) => sandbox.received(endpoint).length - (before[endpoint] ?? 0);
    expect(questions.map(count)).toEqual(asked);
  },
);
