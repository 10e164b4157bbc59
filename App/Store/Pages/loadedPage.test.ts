import { expect, test } from 'vitest';

import type { PageDataSetting, PageWidget } from 'App/Mappers/Pages/records';

import { toLoadedPage } from './loadedPage';

const load = (widgets: PageWidget[], data: PageDataSetting) =>
  toLoadedPage({ title: 'Page', settings: [{ data }], widgets });

const checklists: PageWidget = { type: 'otj', props: { widgetTitle: 'Checklists' } };

test('a page’s outside address comes last, signed if it can be, and alone it fills the screen', () => {
  expect(load([checklists], { url: 'https://plain.org', signedUrl: 'https://signed.org' })).toMatchObject({
    data: [checklists, { type: 'external-link', props: { url: 'https://signed.org' } }],
    pageSettings: { isFullScreenWebView: false },
  });
  expect(load([], { url: 'https://plain.org' })).toMatchObject({
    data: [{ type: 'external-link', props: { url: 'https://plain.org' } }],
    pageSettings: { isFullScreenWebView: true },
  });
  expect(load([checklists], { url: '' }).data).toEqual([checklists]);
});
