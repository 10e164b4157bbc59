import { Screen } from 'App/Navigation/Screens';

import { seeNo, type } from '../client';
import { visit } from '../visit';

const overview = { name: Screen.SKILLS_OVERVIEW } as const;

visit([
  {
    route: overview,
    steps: ['Add', () => type(/^Search skills/, 'milk'), 'Milk steaming', 'Next', 'Expert', 'Done'],
    see: /saved successfully/,
  },
  { route: overview, steps: [/^Coaching/, 'Update Rating', 'Expert', 'Save', () => seeNo('Save')], see: '4 Skills' },
  {
    route: overview,
    steps: [/^Your Job/, () => type('Type in your new job', 'trainer'), 'Trainer', 'Done'],
    see: 'Trainer',
  },
]);
