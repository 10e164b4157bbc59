import { describe, expect, test } from 'vitest';

import * as PolicyApi from 'App/Api/PolicyApi';
import { toPolicyFields, toPolicyRequest, toSetTrackPolicyProfileRequest } from 'App/Mappers/Policy/fields';
import type { PolicyProfile } from 'App/Mappers/Policy/records';
import { platformCall } from 'App/Store/core/platformCall';
import * as Policy from 'App/Store/Policy/actions';
import { policyTaskRows } from 'App/Store/Policy/sagas';
import { logout } from 'App/Store/Session/actions';
import * as Terms from 'App/Store/TermsAndConditions/actions';
import { termsAndConditionsTaskRows } from 'App/Store/TermsAndConditions/sagas';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { openSignedInStore } from '../signedInStore';
import { consentData } from './consents';
import { expireAccessTokens } from './data';

const open = (username?: string) => openSignedInStore([...policyTaskRows, ...termsAndConditionsTaskRows], { username });

const trackPolicy = platformCall(PolicyApi.trackPolicy);
const answers = { policyId: '3', answer: true, subPolicies: [{ subPolicyId: '31', answer: true, mandatory: true }] };

describe.each([
  ['policy', (callbacks: ActionCallbacks) => trackPolicy(answers, callbacks)],
  [
    'termsandconditions',
    (callbacks: ActionCallbacks) => Terms.trackTermsAndConditions({ id: '7', answer: true }, callbacks),
  ],
] as const)('an acceptance at %s', (path, accept) => {
  test('counts only when the platform has recorded it', async () => {
    const { sandbox, ask } = await open();
    const outcomes: [status: number, body: object, outcome: unknown][] = [
      [200, { data: {} }, 'given'],
      [200, { data: { success: false } }, { code: 0, message: undefined }],
      [200, { data: { success: true, message: 'Too late' } }, { code: 0, message: 'Too late' }],
      [400, { success: true }, { code: 0, message: undefined }],
      [400, { message: ['One', 'Two'] }, { code: 0, message: 'One \n Two' }],
      [200, {}, { code: -1, message: undefined }],
      [500, {}, { code: 500, message: undefined }],
    ];
    for (const [status, body, expected] of outcomes) {
      sandbox.disturb(`POST /manage/v1/${path}/track`, { status, body, times: 1 });
      const outcome = await ask(accept).then(
        () => 'given',
        ({ code, message }) => ({ code, message }),
      );
      expect(outcome, JSON.stringify(body)).toEqual(expected);
    }
  });

  test('outlives an expired token', async () => {
    const { sandbox, ask, person } = await open('mateusz.zielinski');
    expireAccessTokens(sandbox.data);
    await ask(accept);
    const { version, tracks } = sandbox.data(consentData)[path === 'policy' ? 'policy' : 'terms'];
    expect(tracks.get(person.id)?.version).toBe(version);
  });
});

test('the boxes of the policy go to the platform in their order', async () => {
  const { store, sandbox, ask } = await open('anneke.devries');
  await ask(Policy.getPolicy);
  const { policy } = store.getState().policyReducer;
  if (!policy) throw new Error('No policy');
  const fields = toPolicyFields(policy).map((field) => Object.assign(field, { answer: field.mandatory }));
  await ask((callbacks) => trackPolicy(toPolicyRequest(policy, fields), callbacks));
  expect(sandbox.received('POST /manage/v1/policy/track')[0]?.body).toEqual({
    user_id: '123',
    policy: {
      id: '3',
      answer: 1,
      sub_policies: [
        { id: '31', answer: 1 },
        { id: '32', answer: 0 },
      ],
    },
  });
});

test('recorded consents can be changed and withdrawn', async () => {
  const { sandbox, ask, actions } = await open();
  const flip = async (flipped: string) => {
    const profile = await ask<PolicyProfile>((callbacks) =>
      platformCall(PolicyApi.getTrackPolicyProfile)({ language: 'en' }, callbacks),
    );
    const fields = toPolicyFields(profile).map((field) =>
      Object.assign(field, { answer: field.answer !== (field.id === flipped) }),
    );
    return ask<boolean>((callbacks) =>
      Policy.setTrackPolicyProfile(toSetTrackPolicyProfileRequest(profile, fields), callbacks),
    );
  };
  expect(await flip('subpolicy_32')).toBe(false);
  expect(sandbox.received('PUT /manage/v1/policy/track/:id')[0]?.body).toEqual({
    id_policy_version: '4',
    track_answer: 1,
    sub_policy: [
      { id: '31', answer: 1 },
      { id: '32', answer: true },
    ],
  });
  sandbox.disturb('PUT /manage/v1/policy/track/:id', { status: 200, body: { data: { success: '0' } }, times: 1 });
  await expect(flip('policy_3')).rejects.toMatchObject({ code: 0 });
  expect(actions).not.toContainEqual(logout());
  expect(await flip('policy_3')).toBe(true);
  expect(actions).toContainEqual(logout());
});

test('declined terms end the session only once the platform has recorded that', async () => {
  const { sandbox, ask, actions, person } = await open();
  sandbox.disturb('GET /manage/v1/termsandconditions/track', { status: 500, times: 1 });
  await expect(ask(Terms.declineTermsAndConditions)).rejects.toMatchObject({ code: 500 });
  sandbox.disturb('PUT /manage/v1/termsandconditions/track/:id', { status: 200, body: { data: {} }, times: 1 });
  await expect(ask(Terms.declineTermsAndConditions)).rejects.toMatchObject({ code: 0 });
  expect(actions).not.toContainEqual(logout());

  await ask(Terms.declineTermsAndConditions);
  expect(sandbox.data(consentData).terms.tracks.get(person.id)?.isAccepted).toBe(false);
  expect(actions).toContainEqual(logout());
});
