import { Platform } from 'react-native';

import { pressBackKey, see, seeNo, type } from '../client';
import { visit } from '../visit';

const toLesson = (loId: string) => `/learn/courses/${loId.slice(0, 2)}/course/lessons/${loId}`;

visit([
  {
    link: toLesson('12020'),
    steps: [
      'Begin the test',
      '18 grams',
      'Grinding finer',
      () => type('Answer', 'crema'),
      /^Next page$/i,
      /Insert text here/i,
      () => type(/^Answer/, 'nine'),
      'Confirm',
      () => seeNo('Confirm'),
      /^Next page$/i,
      () => see('Upload a file'),
      'Submit',
      'Review answers',
    ],
    see: /Your answer "nine"/,
  },
  {
    link: toLesson('19001'),
    steps: [
      'Begin the test',
      'Proceed',
      () => see(/^1m \d\ds$/),
      Platform.OS === 'android' ? pressBackKey : 'Leave test',
    ],
    see: 'Are you sure you want to leave the test?',
  },
  { link: toLesson('19005'), see: /proctoring system/ },
  {
    link: toLesson('19006'),
    steps: ['Start the survey', 'Submit', () => see(/answer is required/i), 'Perhaps', 'Submit'],
    see: 'Survey completed',
  },
]);
