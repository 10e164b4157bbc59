import { Screen } from 'App/Navigation/Screens';

import { see, submit, type } from '../visits/client';
import { visit } from '../visits/visit';

const FIELD = 'Search courses, content and more';

visit([
  {
    route: { name: Screen.GLOBAL_SEARCH },
    steps: [() => type(FIELD, 'espresso, the'), () => see('Suggestions'), 'Espresso, the short story'],
    see: 'COF-1156',
    on: Screen.COURSE_SCREEN,
  },
  {
    route: { name: Screen.GLOBAL_SEARCH },
    steps: [
      () => type(FIELD, 'bean to cup'),
      { send: [() => submit(FIELD)], to: 'GET /manage/v1/globalsearch/search', goesAgain: true },
      /^Assets & playlists/,
      'From bean to cup',
    ],
    see: /a decent espresso/,
    on: Screen.PLAYLIST,
  },
  { route: { name: Screen.GLOBAL_SEARCH }, see: 'Recent' },
]);
