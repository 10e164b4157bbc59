import { Screen } from 'App/Navigation/Screens';

import { type } from '../visits/client';
import { visit } from '../visits/visit';

const toMedia = (name: string, mimeType: string) =>
  ({
    name: Screen.CONTRIBUTE_MEDIA_NEW,
    params: { filePath: `file:///cache/${name}`, mimeType, source: 'gallery' },
  }) as const;

visit([
  { route: toMedia('bar.jpg', 'image/jpeg'), steps: ['View', 'Close'], see: 'Content Information' },
  { route: toMedia('bar.mp4', 'video/mp4'), steps: ['Sharing Options'], see: 'Channels and/or People' },
  {
    route: { name: Screen.CONTRIBUTE_LINK_NEW, params: {} },
    steps: [
      () => type(/^Link/, 'example.com/water'),
      { on: Screen.CONTRIBUTE_LINK_NEW },
      { send: 'Next', to: 'POST /share/v1/link' },
      { on: Screen.CONTRIBUTE_SKILL_SELECTION },
      'Coffee tasting',
      { send: 'Next', to: 'PUT /share/v1/assets/:id' },
      { on: Screen.CHOICE_PEOPLE_AND_CHANNEL },
      / users$/,
      { send: 'Share', to: 'PUT /share/v1/assets/:id' },
    ],
    see: /shared successfully/,
    on: Screen.PAGE_SCREEN,
  },
]);
