import { Screen } from 'App/Navigation/Screens';
import { WidgetType } from 'App/Utils/Constants/pages';

import { seeNo, type } from '../visits/client';
import { visit } from '../visits/visit';

const widget = {
  type: WidgetType.GAMIFICATION_WIDGET_IDENTIFIER,
  props: { viewAllLink: true, displayItems: ['badges', 'leaderboards', 'contests'] },
};

visit([
  { steps: ['Menu', 'Mara Lindqvist', 'My Gamification'], see: 'Participate, win and get amazing prizes' },
  {
    widget,
    steps: [
      'See all badges',
      { on: Screen.GAMIFICATION_ALL_BADGES },
      { send: [/^Machine whisperer/, 'Share Badge'], to: 'PUT /share/v1/gamification/assigned_badge/:id/:stamp/uuid' },
    ],
    see: 'My Badges',
  },
  {
    widget,
    steps: [
      /^Leaderboards/,
      { on: Screen.GAMIFICATION_LEADERBOARDS },
      'View all participants',
      () => type(/^Search for/, 'Hadd'),
      () => seeNo('Hanna Virtanen'),
    ],
    see: 'Yara Haddad',
    on: Screen.GAMIFICATION_ALL_PARTICIPANTS,
  },
  { widget, steps: [/^Contests/], see: 'Winter of coffee', on: Screen.GAMIFICATION_CONTESTS },
]);
