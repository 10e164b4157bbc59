import { expect, it } from 'vitest';

import type { RawLaunchParams } from 'App/Mappers/LearningObject/answer';
import { toLaunchParams } from 'App/Mappers/LearningObject/mappers';
import { noCdnAccess } from 'App/Utils/Urls/CdnAccess';

import { toLtiLaunchParam } from './launchPage';

const given: RawLaunchParams = { user_id: 7, roles: 'Learner', mode: 'normal', target: null, context_title: '' };

it.each([
  [[], 'context_title=&user_id=7&roles=Learner&launchMode=normal'],
  [['roles', 'mode', 'unknown'], 'context_title=&user_id=7'],
  [['launchMode'], 'context_title=&user_id=7&roles=Learner'],
])('the form without %j is %s', (skipped, form) => {
  const launch = toLaunchParams({ ...given, oauth_skipped_params: skipped }, noCdnAccess);
  expect(new URLSearchParams(toLtiLaunchParam(launch)).toString()).toBe(form);
});
