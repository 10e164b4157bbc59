import type { Role, Skill } from 'App/Mappers/Skills/mappers';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

export const setRoleSkills = (role: Role, skills: readonly Skill[], callbacks?: ActionCallbacks) =>
  requestAction(Types.SET_ROLE_SKILLS_REQUEST, { role, skills }, callbacks);
