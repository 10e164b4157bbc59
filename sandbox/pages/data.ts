import type { RawPage, RawPageSetting } from 'App/Mappers/Pages/answer';
import type { RawMenuItem } from 'App/Mappers/Session/answer';

import { defineData, type Platform } from '../data';
import {
  aboutMeWidgets,
  calendarWidgets,
  communityWidgets,
  firstWeeksWidgets,
  homeWidgets,
  inProgressWidgets,
  serviceDeskWidgets,
} from './widgets';

/** An entry of the menu names its page by its own id. */
const PageId = {
  HOME: 101,
  FIRST_WEEKS: 102,
  IN_PROGRESS: 103,
  ABOUT_ME: 104,
  REPORT: 105,
  COMMUNITY: 106,
  SERVICE_DESK: 107,
  CALENDAR: 108,
  MANAGERS: 199,
} as const;

const createPage = (
  id: number,
  title: string,
  mobile_widgets: RawPage['mobile_widgets'],
  data?: RawPageSetting['data'],
): RawPage => ({
  id,
  names: { value: title },
  code: title.toLowerCase().replace(/\W+/g, '-'),
  settings: data ? [{ id: 1, name: 'page', data }] : [],
  mobile_widgets,
});

const createPages = (platform: Platform) => [
  createPage(PageId.HOME, 'Home', homeWidgets(), { show_contribute_button: true, show_ask_the_expert_button: true }),
  createPage(PageId.FIRST_WEEKS, 'Your first weeks', firstWeeksWidgets(platform)),
  createPage(PageId.IN_PROGRESS, 'In progress', inProgressWidgets()),
  createPage(PageId.ABOUT_ME, 'About me', aboutMeWidgets(), { show_ask_the_expert_button: true }),
  createPage(PageId.REPORT, 'Company portal', [], { url: `${platform.foreignAddress}/intranet/news` }),
  createPage(PageId.COMMUNITY, 'Community', communityWidgets(), {
    show_contribute_button: true,
    show_ask_the_expert_button: true,
  }),
  createPage(PageId.SERVICE_DESK, 'Service desk', serviceDeskWidgets()),
  createPage(PageId.CALENDAR, 'Calendar', calendarWidgets()),
  createPage(PageId.MANAGERS, 'For managers', inProgressWidgets()),
];

/** The pages that the client builds itself, by the platform's own routes. */
const builtInItems: RawMenuItem[] = [
  {
    id: 1,
    code: 'my_courses',
    label: 'My courses and learning plans',
    route: '/learn/mycourses',
    icon: 'zmdi zmdi-graduation-cap',
  },
  { id: 2, code: 'course_catalog', label: 'Course catalogue', route: '/learn/catalog', icon: 'zmdi zmdi-store' },
  {
    id: 3,
    code: 'all_channels',
    label: 'All channels',
    route: '/legacy/app5813/index.php?r=channels/index',
    icon: 'zmdi zmdi-tv-list',
  },
  { id: 5, code: 'my_channel', label: 'My channel', route: '/share/myChannel', icon: 'zmdi zmdi-account-box' },
  { id: 6, code: 'q_and_a', label: 'Questions & Answers', route: '/share/list/coach', icon: 'zmdi zmdi-comments' },
  {
    id: 7,
    code: 'my_areas_of_improvement',
    label: 'My skills',
    route: '/learn/dashboard/channel/14',
    icon: 'zmdi zmdi-trending-up',
  },
  { id: 8, code: 'my_checklist', label: 'My checklists', route: '/otj/my-checklists', icon: 'zmdi zmdi-check-square' },
];

const pageItem = (id: number, label: string, icon: string): RawMenuItem => ({
  id,
  code: 'page',
  label,
  route: `/pages/${id}`,
  icon: `zmdi zmdi-${icon}`,
});

const createMobileMenu = ({ address }: Platform): RawMenuItem[] => [
  pageItem(PageId.HOME, 'Home', 'home'),
  ...builtInItems,
  pageItem(PageId.CALENDAR, 'Calendar', 'calendar'),
  pageItem(PageId.IN_PROGRESS, 'In progress', 'time'),
  pageItem(PageId.FIRST_WEEKS, 'Your first weeks', 'flag'),
  pageItem(PageId.COMMUNITY, 'Community', 'accounts'),
  pageItem(PageId.SERVICE_DESK, 'Service desk', 'wrench'),
  pageItem(PageId.ABOUT_ME, 'About me', 'face'),
  pageItem(PageId.REPORT, 'Company portal', 'globe'),
  {
    id: 120,
    code: 'link',
    label: 'Staff shop',
    route: '',
    icon: 'zmdi zmdi-shopping-cart',
    url: `${address}/identity/portal`,
    target: '_blank',
  },
];

export const pagesData = defineData((platform) => ({
  pages: createPages(platform),
  /** Ids of the pages that a learner may not see. */
  refusedPages: new Set<number>([PageId.MANAGERS]),
  menuItems: structuredClone(builtInItems),
  mobileMenuItems: createMobileMenu(platform),
}));
