import type { Role, Skill } from 'App/Mappers/Skills/mappers';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

// No slice hears of these: the screen that asked keeps the answer.

export const getSkills = (callbacks?: ActionCallbacks<Skill[]>) =>
  requestAction(Types.GET_SKILLS_REQUEST, {}, callbacks);

export const getRoleSuggestions = (searchText: string, callbacks?: ActionCallbacks<Role[]>) =>
  requestAction(Types.GET_ROLE_SUGGESTIONS_REQUEST, { searchText }, callbacks);

// `roleId` carries the role's code, not its id.

export const getMatchingSkills = (
  roleId: string | undefined,
  searchText: string,
  callbacks?: ActionCallbacks<Skill[]>,
) => requestAction(Types.GET_MATCHING_SKILLS_REQUEST, { roleId, searchText }, callbacks);
export const getSkillsSuggestions = (roleId: string, callbacks?: ActionCallbacks<Skill[]>) =>
  requestAction(Types.GET_SKILLS_SUGGESTIONS_REQUEST, { roleId }, callbacks);

export const setRoleSkills = (role: Role, skills: readonly Skill[], callbacks?: ActionCallbacks) =>
  requestAction(Types.SET_ROLE_SKILLS_REQUEST, { role, skills }, callbacks);
