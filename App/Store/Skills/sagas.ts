import { call, put, type SagaGenerator } from 'typed-redux-saga';

import * as SkillsApi from 'App/Api/SkillsApi';
import type { User } from 'App/Mappers/Session/records';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { safeGetUser } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { getUserSuccess } from '../Session/actions';
import { requestUser } from '../Session/signInSteps';
import * as Actions from './actions';

type SkillProfile = ActionOf<typeof Actions.setRoleSkills>['payload'];

/** The learner's record with what the platform has just taken, for when it can't be read again. */
function* changeUser({ role, skills }: SkillProfile): SagaGenerator<User> {
  const user = yield* safeGetUser();
  const settings = user.kestruneSettings;
  const hasSkills = skills.length > 0;
  return {
    ...user,
    kestruneSettings: settings && {
      ...settings,
      userOccupation: role,
      areasOfImprovement: hasSkills ? [...skills] : undefined,
      isUserProfiledWithSkills: settings.isUserProfiledWithSkills || hasSkills,
    },
  };
}

/** The next change builds on the learner's record, so the save ends only when that has the new role and skills. */
const setRoleSkillsSagas = platformTask<ActionOf<typeof Actions.setRoleSkills>>({
  *run({ payload }, session) {
    if (!(yield* call(SkillsApi.setRoleSkills, session, payload))) throw new RefusedError();
    let user: User;
    try {
      user = yield* requestUser(session.accessToken);
    } catch {
      user = yield* changeUser(payload);
    }
    yield* put(getUserSuccess(user));
  },
});

export const skillsTaskRows = [taskRow({ on: Actions.SET_ROLE_SKILLS_REQUEST, run: setRoleSkillsSagas })];
