import { Screen } from 'App/Navigation/Screens';

import { see } from '../visits/client';
import { visit } from '../visits/visit';

const settings = { shouldShowAllCatalogs: false, catalogsId: ['4'], showSortByCatalogs: true };

visit([
  { menu: 'Course catalogue', see: 'Machines and workshop' },
  {
    widget: { type: 'catalog', props: { ...settings, displayMode: 'list', priceFilter: 'All' } },
    steps: [() => see('Cold brew for warm days'), 'Categories', 'Coffee and customers'],
    see: 'Coffee craft',
  },
  {
    link: 'mivora://lp/401',
    steps: [/^Content$/i, 'Hosting an evening event'],
    see: /^This course opens on/,
    on: Screen.LEARNING_PLAN,
  },
  { link: 'mivora://lp/402', see: 'Certificate of attendance', on: Screen.LEARNING_PLAN },
  {
    link: 'mivora://lp/403',
    steps: [{ send: /^Enroll$/i, to: 'POST /learn/v1/lp/enroll', goesAgain: true }],
    see: /enrolled successfully/,
    on: Screen.LEARNING_PLAN,
  },
]);
