import { Screen } from 'App/Navigation/Screens';

import { see, seeNo, type } from '../visits/client';
import { visit } from '../visits/visit';

const toLesson = (loId: string) => `/learn/courses/${loId.slice(0, 2)}/course/lessons/${loId}`;

visit([
  {
    link: toLesson('12020'),
    steps: [
      'Begin the test',
      '18 grams',
      'Grinding finer',
      () => type('Answer', 'crema'),
      { send: /^Next page$/i, to: 'POST /learn/v1/lo/:id/track', goesAgain: true },
      /Insert text here/i,
      () => type(/^Answer/, 'nine'),
      'Confirm',
      () => seeNo('Confirm'),
      /^Next page$/i,
      () => see('Upload a file'),
      { send: 'Submit', to: 'POST /learn/v1/lo/:id/track', goesAgain: true },
      'Review answers',
    ],
    see: /Your answer "nine"/,
    on: Screen.FORMAL_CONTENT_PLAYER,
  },
  {
    link: toLesson('19001'),
    steps: ['Begin the test', 'Proceed', () => see(/^1m \d\ds$/), 'Leave test'],
    see: 'Are you sure you want to leave the test?',
    on: Screen.FORMAL_CONTENT_PLAYER,
  },
  { link: toLesson('19005'), see: /proctoring system/, on: Screen.FORMAL_CONTENT_PLAYER },
  {
    link: toLesson('19006'),
    steps: [
      'Start the survey',
      'Submit',
      () => see(/answer is required/i),
      'Perhaps',
      { send: 'Submit', to: 'POST /learn/v1/lo/:id/track' },
    ],
    see: 'Survey completed',
    on: Screen.FORMAL_CONTENT_PLAYER,
  },
]);
