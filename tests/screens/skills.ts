import { Screen } from 'App/Navigation/Screens';

import { seeNo, type } from '../visits/client';
import { visit } from '../visits/visit';

const overview = { name: Screen.SKILLS_OVERVIEW } as const;

visit([
  {
    route: overview,
    steps: [
      'Add',
      () => type(/^Search skills/, 'milk'),
      'Milk steaming',
      { on: Screen.SKILL_SELECTION },
      'Next',
      'Expert',
      { on: Screen.SKILLS_RATING },
      { send: 'Done', to: 'PUT /manage/v1/objectives/profile' },
    ],
    see: /saved successfully/,
  },
  {
    route: overview,
    steps: [
      /^Coaching/,
      'Update Rating',
      'Expert',
      { send: 'Save', to: 'PUT /manage/v1/objectives/profile' },
      () => seeNo('Save'),
    ],
    see: '4 skills',
  },
  {
    route: overview,
    steps: [
      /^Your Job/,
      () => type('Type in your new job', 'trainer'),
      { on: Screen.ROLE_SELECTION },
      'Trainer',
      { send: 'Done', to: 'PUT /manage/v1/objectives/profile' },
    ],
    see: 'Trainer',
  },
]);
