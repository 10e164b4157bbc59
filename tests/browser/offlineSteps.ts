import { downloadsData } from 'sandbox/downloads/data';

import type { Client } from './openClient';
import { openLink } from './openLink';

const PATIENCE = { timeout: 60_000 };

const pressInOwnMenu = async ({ page }: Client, label: string) => {
  const drawer = page.getByTestId('drawer');
  if (!(await drawer.isVisible())) await page.getByRole('button', { name: 'Menu' }).click();
  await drawer.getByText('Mara Lindqvist').click();
  await drawer.getByText(label).click();
};

/** From the home page: downloads a whole course, and returns there. */
export const downloadCourse = async (client: Client, courseId: string) => {
  const { page, sandbox } = client;
  sandbox.data(downloadsData).busyPolls = 0;
  await openLink(client, `mivora://course/${courseId}`);
  await page.getByRole('tab', { name: 'Content' }).waitFor();
  await page.getByRole('button', { name: 'Options' }).first().click();
  await page.getByText('Download Course').click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.waitForFunction(
    (id) => {
      const { courseLosStatus = {}, losCompleted = [] } =
        JSON.parse(localStorage.getItem('zelmo/root') ?? '{}').downloadReducer ?? {};
      const entries = Object.values<{ error: boolean }>(courseLosStatus[id] ?? {});
      return losCompleted.some((loId: string) => loId.startsWith(id)) && entries.every(({ error }) => error);
    },
    courseId,
    PATIENCE,
  );
  await page.getByRole('button', { name: 'Back' }).first().click();
};

/** From a page with the menu: switches to offline mode, and cuts the connection. The downloaded courses show. */
export const goOffline = async (client: Client) => {
  const { page } = client;
  await pressInOwnMenu(client, 'Switch offline');
  await page.getByTestId('drawer').getByText('Offline Courses').click();
  await page.getByTestId('drawer').waitFor({ state: 'hidden' });
  await page.context().setOffline(true);
};

/** From a page with the menu. The synchronisation starts by itself. */
export const goOnline = async (client: Client) => {
  await client.page.context().setOffline(false);
  await pressInOwnMenu(client, 'Switch online');
};
