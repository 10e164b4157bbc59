import { fireEvent, screen } from '@testing-library/react-native/pure';

import { Screen } from 'App/Navigation/Screens';

import { see, type } from '../client';
import { visit } from '../visit';

const FIELD = 'Search courses, content and more';

const submit = () => fireEvent(screen.getByLabelText(FIELD), 'submitEditing');

visit([
  {
    route: { name: Screen.GLOBAL_SEARCH },
    steps: [() => type(FIELD, 'espresso, the'), () => see('Suggestions'), 'Espresso, the short story'],
    see: 'COF-1156',
  },
  {
    route: { name: Screen.GLOBAL_SEARCH },
    steps: [() => type(FIELD, 'bean to cup'), submit, /^Assets & playlists/, 'From bean to cup'],
    see: /a decent espresso/,
  },
  { route: { name: Screen.GLOBAL_SEARCH }, see: 'Recent' },
]);
