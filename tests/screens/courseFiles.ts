import { Screen } from 'App/Navigation/Screens';

import { visit } from '../visits/visit';

visit([
  {
    link: 'mivora://course/12',
    steps: ['View all items', 'Recipes', 'By roast', 'Light'],
    see: 'Light roast, 1 to 2.5',
    on: Screen.FILE_REPOSITORY,
  },
  { link: 'mivora://course/12', steps: ['View all items', 'Labels to print'], see: /^You cannot open Labels to print/ },
  {
    link: 'mivora://course/13',
    steps: ['View all items', 'Torque table'],
    see: 'Torque table.txt',
    on: Screen.PREVIEW_PLAYER,
  },
]);
