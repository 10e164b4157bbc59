import { expect, test } from 'vitest';

import type { PageDataSetting, PageWidget } from 'App/Mappers/Pages/records';

import { getSinglePageInfo } from './widgetDescriptors';

const getDescriptors = (widgets: PageWidget[], pageSettings?: PageDataSetting) =>
  getSinglePageInfo({ page: { widgets }, pageSettings });

const checklists: PageWidget = { id: '1', type: 'otj', visible: true, settings: { widgetTitle: 'Checklists' } };

test('visible widgets keep their order, and the outside address comes last', () => {
  const widgets: PageWidget[] = [
    { id: '0', type: 'external-link', visible: true, settings: { url: 'https://elsewhere.org' } },
    { id: '2', type: 'htmlwysiwyg', visible: true, settings: { widgetTitle: '', source: '<p>' } },
    { ...checklists, visible: false },
    checklists,
  ];
  expect(getDescriptors(widgets, { url: 'https://plain.org', signedUrl: 'https://signed.org' })).toEqual([
    {
      type: 'htmlwysiwyg',
      props: {
        widgetTitle: '',
        widgetSettings: { widgetTitle: '', source: '<p>' },
      },
    },
    { type: 'otj', props: { widgetTitle: 'Checklists' } },
    { type: 'external-link', props: { url: 'https://signed.org' } },
  ]);
  expect(getDescriptors([], { url: 'https://plain.org' })).toEqual([
    { type: 'external-link', props: { url: 'https://plain.org' } },
  ]);
  expect(getDescriptors([checklists], { url: '' })).toHaveLength(1);
});
