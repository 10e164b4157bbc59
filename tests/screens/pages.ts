import { WidgetType } from 'App/Utils/Constants/pages';
import { pagesData } from 'sandbox/pages/data';

import { sandbox } from '../visits/client';
import { visit } from '../visits/visit';

visit([
  { menu: 'Home', see: 'My learning' },
  { steps: ['Menu', 'Mara Lindqvist'], see: 'Log out' },
  { link: 'mivora://pages/102', see: 'Your first weeks' },
  { link: '/learn/mycourses', see: /^\d+ items$/ },
  { menu: 'My courses and learning plans', steps: ['Filters'], see: 'Completed' },
  { widget: { type: WidgetType.EMPTY_PAGE_WIDGET_IDENTIFIER, props: {} }, see: 'Invalid Configuration' },
  { steps: [() => sandbox.data(pagesData).refusedPages.add(104), 'Menu', 'About me'], see: 'Page not found' },
]);
