import { Screen } from 'App/Navigation/Screens';

import { see } from '../visits/client';
import { visit } from '../visits/visit';

visit([
  {
    link: '/learn/courses/12/course/lessons/12016',
    steps: ['Previous'],
    see: 'Content stored in Google Drive',
    on: Screen.FORMAL_CONTENT_PLAYER,
  },
  { link: '/learn/courses/12/course/lessons/12004', see: 'Recipe card to print.pdf', on: Screen.FORMAL_CONTENT_PLAYER },
  {
    route: { name: Screen.INFORMAL_CONTENT_PLAYER, params: { item: { type: 'archive' } } },
    steps: [() => see('Coming soon'), 'OK'],
    see: 'Start of the visit',
    on: Screen.PAGE_SCREEN,
  },
  {
    route: {
      name: Screen.PDF_PLAYER_SCREEN,
      params: { source: { uri: 'file:///documents/a.pdf' }, title: 'Handbook' },
    },
    see: 'Share',
  },
  {
    route: { name: Screen.WEB_VIEW, params: { url: 'https://journal.example/water', title: ' ', showFooter: true } },
    see: 'journal.example',
  },
  {
    route: {
      name: Screen.WEB_VIEW_PLUS,
      params: { item: { id: 'water', title: 'Why water matters', uri: 'https://journal.example/water' } },
    },
    see: 'Why water matters',
  },
]);
