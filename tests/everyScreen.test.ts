import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { expect, test, vi } from 'vitest';

import { WidgetType } from 'App/Utils/Constants/pages';

import { findNavigation } from './browser/findNavigation';
import type { Client } from './browser/openClient';
import { mara, openLoginScreen, signInWithPassword } from './browser/signInSteps';
import type { Visit } from './visits/visit';

const { visits } = vi.hoisted(() => ({ visits: [] as Visit[] }));

// The tables are only read here.
vi.mock('./visits/visit', () => ({ visit: (lines: Visit[]) => visits.push(...lines) }));
vi.mock('./visits/client', () => ({ sandbox: { address: '', foreignAddress: '' } }));

const folder = join(import.meta.dirname, 'screens');

const getScreensOfStack = async (page: Client['page']) => {
  const navigation = await findNavigation(page);
  return navigation.evaluate((to) => to.getRootState()?.routes[0]?.state?.routeNames ?? []);
};

// The edition with company codes has other screens before the sign-in; signInScreens.test.ts and phone/oem.phone.ts
// open them.
test('every screen and every widget of the client stands in the tables', async () => {
  for (const name of readdirSync(folder)) await import(join(folder, name));
  const { page } = await openLoginScreen();
  const screens = await getScreensOfStack(page);
  await signInWithPassword(page, mara);
  await page.getByText('NOT NOW').click();
  await page.getByLabel('Menu', { exact: true }).first().waitFor();
  screens.push(...(await getScreensOfStack(page)));

  const visited = new Set<unknown>(visits.map(({ widget }) => widget?.type));
  for (const { steps = [], route, on = route?.name } of visits) {
    visited.add(on);
    for (const step of steps) if (typeof step === 'object' && 'on' in step) visited.add(step.on);
  }
  const unvisited = [...screens, ...Object.values(WidgetType)].filter((name) => !visited.has(name));
  expect(unvisited, 'No line in tests/screens ends at these, or looks at them by a step { on }').toEqual([]);
});
