import axe from 'axe-core';
import type { Page } from 'playwright-core';
import { expect } from 'vitest';

import { glyphs } from 'App/Theme/glyphs';

const options: axe.RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  rules: {
    'label-content-name-mismatch': { enabled: true },
    'empty-heading': { enabled: true },
    'aria-dialog-name': { enabled: true },
  },
  resultTypes: ['violations'],
  // What a frame shows is somebody else's page.
  iframes: false,
};

/** Runs in the page. */
const findViolations = async ({ within, ...runOptions }: axe.RunOptions & { within: string | undefined }) => {
  const entrances = document.getAnimations().filter(({ effect }) => effect?.getTiming().iterations !== Infinity);
  await Promise.allSettled(entrances.map(({ finished }) => finished));
  const { violations } = await (window as unknown as { axe: typeof axe }).axe.run(within ?? document, runOptions);
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '')}\n${failureSummary}`),
  );
};

/** Runs in the page. To axe any name will do, also that of a glyph or an id for test tools. */
const findTechnicalNames = (glyphNames: string[]) => {
  const shown = document.body.innerText.toLowerCase();
  const isTechnical = (words: string) =>
    (glyphNames.includes(words) || /_|^[a-z]+(-\w+)+$/.test(words)) && !shown.includes(words.toLowerCase());
  return [...document.querySelectorAll('[aria-label], img[alt], iframe[title]')]
    .filter((element) => element.checkVisibility() && !element.closest('[aria-hidden="true"]'))
    .map((element) => element.ariaLabel ?? element.getAttribute('alt') ?? element.getAttribute('title') ?? '')
    .filter((name) => name.split(', ').some(isTechnical))
    .map((name) => `"${name}" is spoken, but is no name for people`);
};

/** The screen that shows, or its part of the selector `within`, meets WCAG 2.2 AA as far as a machine can tell. */
export const expectAccessible = async (page: Page, within?: string) => {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  const findFaults = async () => [
    ...(await page.evaluate(findViolations, { ...options, within })),
    ...(await page.evaluate(findTechnicalNames, Object.keys(glyphs))),
  ];
  let faults = await findFaults();
  // A text that still fades in has too little contrast; what is wrong stays wrong.
  for (let look = 0; look < 3 && faults.length > 0; look += 1) {
    await page.waitForTimeout(400);
    faults = await findFaults();
  }
  expect(faults.length, faults.join('\n\n')).toBe(0);
};
