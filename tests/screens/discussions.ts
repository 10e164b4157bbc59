import { Screen } from 'App/Navigation/Screens';

import { see, seeNo, type } from '../visits/client';
import { visit } from '../visits/visit';

visit([
  {
    route: { name: Screen.ASSET_COMMENTS, params: { assetId: '1' } },
    steps: [{ send: /^👍 /, to: 'PUT /share/v1/answers/:id/evaluate', coversNothing: true }],
    see: '5 items',
  },
  {
    route: { name: Screen.ASSET_COMMENTS, params: { assetId: '1' } },
    steps: [
      'Show 2 more replies',
      'New comment',
      () => type('Write your comment here', '@'),
      'Jonas Okafor',
      { send: 'Submit', to: 'POST /share/v1/comments', coversNothing: true },
    ],
    see: '6 items',
  },
  {
    route: { name: Screen.ASSET_COMMENTS, params: { assetId: '1' } },
    steps: [
      /^Two things I took away/,
      'Edit',
      () => type('Write your comment here', 'Taste before you measure'),
      { send: 'Submit', to: 'PUT /share/v1/comments/:id', coversNothing: true },
      () => seeNo('Submit'),
      {
        send: ['Taste before you measure', 'Delete', 'Confirm'],
        to: 'DELETE /share/v1/comments/:id',
        coversNothing: true,
      },
    ],
    see: /deleted successfully/,
  },
  {
    route: { name: Screen.COURSE_COMMENTS, params: { courseId: '12', canPostQuestions: true } },
    steps: [
      () => see('Can I get these slides on paper?'),
      'New comment',
      () => type('Write your comment here', 'Good to know'),
      { send: 'Submit', to: 'PUT /learn/v1/courses/:id/comments/thread', coversNothing: true },
    ],
    see: 'Good to know',
  },
  { menu: 'Questions & Answers', steps: ['Filters'], see: 'Coffee craft' },
  {
    menu: 'Questions & Answers',
    steps: [
      { send: 'Follow', to: 'POST /share/v1/questions/:id/follow', coversNothing: true },
      () => see(/^You are following/),
      'View All Answers',
      () => see('Newest to oldest'),
      { on: Screen.ANSWERS },
      () => type('Write your answer here', 'Fit a check valve'),
      { send: 'Submit', to: 'POST /share/v1/questions/:id/answer', coversNothing: true },
    ],
    see: 'Fit a check valve',
    on: Screen.ANSWERS,
  },
  {
    route: { name: Screen.COMMENT_CONTENT_SELECTOR, params: { type: 'ASK_THE_EXPERT' } },
    steps: [
      'Coffee craft',
      { on: Screen.COMMENT_CONTENT_SELECTOR },
      'NEXT',
      () => type('Start typing a question for an expert', 'Which milk?'),
      { on: Screen.ASK_THE_EXPERT },
      { send: 'SHARE', to: 'POST /share/v1/questions', coversNothing: true },
    ],
    see: 'Which milk?',
    on: Screen.PAGE_SCREEN,
  },
]);
