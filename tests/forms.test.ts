import { expect, it } from 'vitest';

import { expectAccessible } from './browser/expectAccessible';
import { openGalleryStory } from './browser/openGalleryStory';

it('checks each kind of field as it is left, and hands its value to the form', async () => {
  const page = await openGalleryStory('Form field/All kinds', { viewport: { width: 320, height: 568 } });
  const field = (id: string) => page.getByTestId(id);
  const getValues = async (): Promise<unknown> => JSON.parse(await field('form-values').innerText());
  const required = page.getByText('This field is required');
  const send = page.getByRole('button', { name: 'Send' });
  await expect.poll(getValues).toEqual({ remote: '2', team: 'Sales' });
  expect(await required.count()).toBe(0);

  await field('email').fill('mara@');
  await page.getByText(/valid email/).waitFor();
  await field('email').fill('mara@example.org');
  for (const id of ['office', 'start']) {
    await field(id).click();
    await page.getByRole('dialog').waitFor();
    await page.keyboard.press('Escape');
    await expect.poll(() => field(id).innerText()).toContain('This field is required');
  }
  expect(await send.isDisabled()).toBe(true);

  // A turned phone has the field elsewhere.
  await field('office').click();
  await page.getByRole('option', { name: 'Milan' }).waitFor();
  await page.setViewportSize({ width: 568, height: 320 });
  await page.getByRole('option').first().waitFor({ state: 'detached' });
  await page.setViewportSize({ width: 320, height: 568 });
  await field('office').click();
  await page.getByRole('option', { name: 'Milan' }).click();
  await field('start').click();
  await field('datetimepicker').fill('');
  expect(await field('datetimepicker-confirm').isDisabled()).toBe(true);
  await field('datetimepicker').fill('2025-03-05');
  await expectAccessible(page);
  await field('datetimepicker').press('Enter');
  await expect.poll(() => field('start').innerText()).toContain('03/05/2025');
  expect(await required.count()).toBe(0);
  expect(await send.isDisabled()).toBe(false);

  // The field stands at the lower edge, so its rules would be out of sight.
  await field('password').evaluate((input) => input.scrollIntoView({ block: 'end' }));
  await field('password').fill('secret');
  await expect
    .poll(() => field('password-rules').evaluate((rules) => rules.getBoundingClientRect().bottom))
    .toBeLessThan(568);
  expect(await field('password').getAttribute('type')).toBe('password');

  expect(await getValues()).toEqual({
    email: 'mara@example.org',
    office: '12',
    remote: '2',
    start: '2025-03-05 00:00:00',
    team: 'Sales',
    password: 'secret',
  });
  await expectAccessible(page);
});
