import { describe, expect, test } from 'vitest';

import type { RawChecklistDetail } from 'App/Mappers/Checklist/answer';
import { toChecklistDetail } from 'App/Mappers/Checklist/mappers';
import { getApprovalLine, getDateLine } from 'App/Pages/Checklists/rowTexts';
import { getBlankSlateData } from 'App/Players/Checklist/getBlankSlateData';

import { getBottomActionType } from './ChecklistScreen/rules';
import { editAnswer, editReview, markGaps, markSaved, takeFetched } from './ChecklistScreen/workingCopy';
import { getAttemptLine } from './shared/attemptLine';

const evaluator = { id: 1, firstname: 'Freya', lastname: 'Nilsen' };
const approver = { id: 2, firstname: 'Priya', lastname: 'Raman' };

/** `attempt` is the status of the newest one; "none" before the first, and no approver at all without it. */
const create = (status: string, attempt?: string, more: Partial<RawChecklistDetail> = {}) => {
  const last = { status: attempt, submission_date: '2026-03-04 10:00:00', approval_date: '2026-03-05 10:00:00' };
  return toChecklistDetail({
    id: 7,
    status,
    evaluation_type: 'self',
    start_date: '2026-03-01 10:00:00',
    completion_date: '2026-03-06 10:00:00',
    checklist: { id: 1, title: 'One shift', pass_fail: true },
    evaluator,
    approval: attempt ? { approver, last_attempt: attempt === 'none' ? [] : last } : null,
    questionGroups: [
      { id: 1, questions: [{ id: 1, answer: 'From the platform' }] },
      {
        id: 2,
        questions: [
          { id: 2, answer: ' ' },
          { id: 3, answer: [] },
          { id: 4, answer: 0 },
        ],
      },
    ],
    ...more,
  });
};

describe('the copy on the screen', () => {
  const fresh = takeFetched(undefined, create('todo'));
  const edited = editReview(editAnswer(fresh, '2', { answer: 'Typed' }), 'pass');
  const newer = { questionGroups: [{ id: 1, questions: [{ id: 1, answer: 'Newer' }, { id: 2 }] }] };
  const read = ({ checklist }: typeof fresh) => [...checklist.questions.map(({ answer }) => answer), checklist.score];

  test.each([
    ['unsaved edits stay', edited, false, ['Newer', 'Typed', 'pass']],
    ['saved edits give way', markSaved(edited, edited), false, ['Newer', '', undefined]],
    ['a save of less keeps them', markSaved(edited, editAnswer(fresh, '2', {})), false, ['Newer', 'Typed', 'pass']],
    ['nothing stays on a closed checklist', edited, true, ['Newer', '', undefined]],
  ])('after a fetch %s', (_case, copy, readonly, answers) => {
    expect(read(takeFetched(copy, create('in_progress', undefined, { ...newer, readonly })))).toEqual(answers);
  });

  test('a send marks what is missing, and only an answer takes its mark away', () => {
    const marked = markGaps(fresh);
    expect(marked).toMatchObject({ missingIds: ['2', '3'], hasAcceptanceReviewError: true });
    expect(editAnswer(marked, '2', { answerNote: 'A note is no answer' }).missingIds).toEqual(['2', '3']);
    expect(editAnswer(editAnswer(marked, '3', { answer: ['5'] }), '1', { answer: '' }).missingIds).toEqual(['2']);
  });

  test.each([
    ['todo', 'in_progress'],
    ['to_approve', 'to_approve'],
  ])('a save turns "%s" into "%s"', (before, after) => {
    const copy = takeFetched(undefined, create(before));
    expect(markSaved(copy, copy).checklist.status).toBe(after);
  });
});

test.each([
  ['todo', 'none', '1', 'to_send', undefined, 'Priya Raman is waiting for you to send the checklist'],
  ['in_progress', 'rejected', '2', undefined, 'Rejected by Priya Raman on 03/05/2026', 'You rejected this'],
  ['to_approve', 'new', '1', undefined, "Waiting for Priya Raman's approval", "Priya Raman's approval since"],
  ['to_approve', 'new', '2', 'approver', 'Freya Nilsen is waiting for your approval', 'your approval since'],
  ['completed', 'approved', '1', undefined, 'Approved by Priya Raman on 03/05/2026', 'Priya Raman approved the'],
])('%s after the attempt "%s", as user %s sees it', (status, attempt, userId, bar, rowLine, attemptLine) => {
  const item = create(status, attempt);
  expect(getBottomActionType(item, userId)).toBe(bar);
  expect(getApprovalLine(item, userId)).toBe(rowLine);
  expect(getAttemptLine(item.approval?.attempts[0], item.approval!.approver, userId)).toContain(attemptLine);
});

test.each([
  ['completed', '2020-01-02 00:00:00', 'Completed on 03/06/2026'],
  ['todo', '2020-01-02 00:00:00', 'Expired on 01/02/2020'],
  ['todo', '2099-01-02 00:00:00', 'Expires on 01/02/2099'],
  ['todo', null, 'Always available, also after completion'],
])('the row of a checklist that is %s and ends %s', (status, end_date, text) => {
  expect(getDateLine(create(status, undefined, { end_date })).text).toBe(text);
});

test.each([
  ['self', 'todo', undefined, /^One shift\|You still.*checklist\.\|Open/],
  ['self', 'in_progress', 'approved', /^One shift\|.*approved by Raman Priya\|Open/s],
  ['self', 'in_progress', 'rejected', /^Raman Priya rejected.*\|This checklist will.*03\/05\/2026\|Open/s],
  ['self', 'to_approve', 'new', /sent to Raman Priya.*\|Sent for approval on 03\/04\/2026\|View/],
  ['self', 'completed', 'approved', /approved the.*\|Approved on 03\/05\/2026\|View/],
  ['self', 'completed', undefined, /completed\|Completed on 03\/06\/2026\|$/],
  ['peer', 'archived', 'none', /^Freya Nilsen has been notified.*\|Notified on 03\/01\/2026\|$/],
  ['peer', 'in_progress', 'rejected', /rejected.*\|The checklist was completed by Freya Nilsen\n\nThis.*\|$/s],
  ['manager', 'to_approve', 'new', /\|The checklist was completed by Freya Nilsen\n\nSent.*\|$/],
  ['manager', 'completed', undefined, /completed by Freya Nilsen\|Completed on 03\/06\/2026\|$/],
])('the player of a %s observation that is %s, after the attempt "%s"', (evaluation_type, status, attempt, words) => {
  const { title, subtitle, button } = getBlankSlateData(create(status, attempt, { evaluation_type }));
  expect([title, subtitle, button].join('|')).toMatch(words);
});
