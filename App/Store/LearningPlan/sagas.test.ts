import { expect, test } from 'vitest';

import { Files } from 'App/Platform/Files';
import { media } from 'sandbox/media/library';
import { openSignedInStore } from 'sandbox/signedInStore';

import * as Actions from './actions';
import { learningPlanTaskRows } from './sagas';
import { LearningPlanReducerSelectors as Selectors } from './selectors';

const ENROLMENT = 'POST /learn/v1/lp/enroll';

const open = async (learningPlanId: string) => {
  const opened = await openSignedInStore(learningPlanTaskRows);
  const { store, ask } = opened;
  const { newLp: plan } = await ask<Actions.PlanChange>((callbacks) =>
    Actions.getLearningPlan(learningPlanId, callbacks),
  );
  return {
    ...opened,
    plan,
    enrol: (fields?: Record<string, string>) =>
      ask<Actions.PlanChange>((callbacks) => Actions.enrollToLp(learningPlanId, callbacks, fields)),
    download: (url: string) => ask<string>((callbacks) => Actions.downloadLearningPlanCertificate(url, callbacks)),
    getFields: () => Selectors.getAdditionalEnrollmentFields(store.getState(), { learningPlanId }),
    isSending: () => Selectors.getSendingRequest(store.getState(), { learningPlanId }),
  };
};

test.each([
  ['403', undefined, 'play'],
  ['404', { 1: '4711', 2: '13' }, 'play'],
  ['406', undefined, 'in_waiting_list'],
])('an enrolment in plan %s ends with the plan as it is then', async (id, fields, status) => {
  const { sandbox, enrol, getFields, isSending } = await open(id);
  expect(getFields()?.items).toHaveLength(fields ? 4 : 0);
  expect(await enrol(fields)).toMatchObject({
    oldLp: { enterStatus: { status: 'enroll' } },
    newLp: { enterStatus: { status } },
  });
  expect(sandbox.received(ENROLMENT)[0]?.body).toEqual({
    level: '3',
    id_lp: id,
    id_user: '101',
    enrollment_fields: fields,
  });
  expect([getFields(), isSending()]).toEqual([undefined, false]);
});

test.each([
  ['408', { code: 0, message: expect.stringContaining('The pilot group is complete') }],
  ['404', { code: 400, message: '“Cost centre” is required' }],
])('a refused enrolment in plan %s tells its reason', async (id, failure) => {
  const { enrol, isSending } = await open(id);
  await expect(enrol()).rejects.toMatchObject(failure);
  expect(isSending()).toBe(false);
});

test('the token goes along for a certificate on the platform alone, and an error page is no certificate', async () => {
  const { plan, sandbox, download } = await open('402');
  const { certificateUrl = '' } = plan;
  expect(await Files.readText(await download(certificateUrl))).toMatch(/^%PDF/);
  await expect(download(certificateUrl.replace('402/', '401/'))).rejects.toMatchObject({ code: 404 });

  await download(media(sandbox).pdf);
  expect(sandbox.received('GET /media/*').map(({ headers }) => headers.authorization)).toEqual([undefined]);
});
