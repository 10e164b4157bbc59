import { setTimeout as wait } from 'node:timers/promises';

import { Screen } from 'App/Navigation/Screens';
import { assignmentsData } from 'sandbox/assignments/data';

import { see, seeNo, type } from '../visits/client';
import { visit } from '../visits/visit';

const toLesson = (loId: string) => `/learn/courses/12/course/lessons/${loId}`;
const firstFile = {
  id: 'first',
  name: 'shot.jpg',
  uri: 'file:///shot.jpg',
  mimeType: 'image/jpeg',
  status: 'INIT',
} as const;

visit(
  [
    {
      link: toLesson('12021'),
      steps: [
        'Submit my assignment',
        'Add link',
        () => type(/Link URL/, 'https://youtu.be/shot'),
        // The link's title fills the name as soon as it has arrived.
        () => see('50/50'),
        () => type(/Assignment Name/, 'Monday morning'),
        { on: Screen.ASSIGNMENT_LINK },
        { send: 'Submit my assignment', to: 'POST /learn/v1/lo/:id/track' },
        () => see('Re-submit assignment'),
        /Monday morning/,
        () => see('Total Score: 40/100'),
        'Write your reply here',
        () => type('Write your reply here', 'I will grind finer'),
        { send: [/^(Write your reply here|I will grind finer)$/, 'Submit'], to: 'POST /learn/v1/lo/:id/track' },
      ],
      see: 'Mara Lindqvist',
      on: Screen.ASSIGNMENT_EVALUATION,
    },
    {
      route: {
        name: Screen.ASSIGNMENT_FILE,
        params: { loId: '12021', firstFile, allowMultipleUploads: true },
      },
      see: 'Upload a file',
    },
    {
      link: toLesson('12022'),
      steps: [
        'Open the checklist',
        { send: 'Purged the wand', to: 'POST /otj/v1/assignments/:id/answers', goesAgain: true },
        'Send Checklist',
      ],
      see: 'This field is required',
      on: Screen.CHECKLIST,
    },
    {
      menu: 'My checklists',
      steps: [
        /is waiting for your approval/,
        'Reject',
        () => type('Notes', 'Too short'),
        { on: Screen.CHECKLIST_APPROVAL_SCREEN },
        // A return within half a second counts as the same visit, and the checklist is not read again.
        () => wait(500),
        { send: 'Reject', to: 'POST /otj/v1/assignments/:id/approval' },
        () => seeNo('Approve'),
      ],
      see: 'Too short',
      on: Screen.CHECKLIST,
    },
    {
      link: '/otj/assignments/2',
      steps: ['Approval History'],
      see: 'Approval History',
      on: Screen.CHECKLIST_APPROVAL_HISTORY,
    },
  ],
  { prepare: ({ data }) => void (data(assignmentsData).evaluationSeconds = 0) },
);
