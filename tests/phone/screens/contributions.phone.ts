import { Screen } from 'App/Navigation/Screens';

import { type } from '../client';
import { visit } from '../visit';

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
    steps: [() => type(/^Link/, 'example.com/water'), 'Next', 'Coffee tasting', 'Next', / users$/, 'Share'],
    see: /shared successfully/,
  },
]);
