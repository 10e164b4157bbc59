import { expect, test } from 'vitest';

import { storeAction } from '../core/action';
import { rootReducer } from '../rootReducer';
import { updatePolicy } from './actions';
import { PolicyReducerSelectors } from './selectors';

const { getPolicyFields } = PolicyReducerSelectors;

test('the registration form asks for the policy and its parts, in order; only optional parts count as answered', () => {
  const withoutPolicy = rootReducer(undefined, storeAction('START'));
  expect(getPolicyFields(withoutPolicy)).toEqual({});

  const policyData = { policyId: '5', message: 'I accept', header: '', body: '<p>Privacy</p>' };
  const parts = [false, true, false].map((mandatory, index) => ({
    subPolicyId: String(index),
    message: `Part ${index}`,
    mandatory,
  }));
  const fields = Object.values(
    getPolicyFields(rootReducer(withoutPolicy, updatePolicy({ policyData, subPoliciesData: parts }))),
  );
  expect(fields.map(({ id, valid, answer }) => [id, valid, answer])).toEqual([
    ['policy_5', false, false],
    ['subpolicy_0', true, false],
    ['subpolicy_1', false, false],
    ['subpolicy_2', true, false],
  ]);
});
