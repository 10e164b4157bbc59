import type { Role, Skill } from 'App/Mappers/Skills/mappers';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

export const getSkills = (callbacks?: ActionCallbacks<Skill[]>) =>
  requestAction(Types.GET_SKILLS_REQUEST, {}, callbacks);
export const getSkillsSuccess = (skills: Skill[]) => storeAction(Types.GET_SKILLS_SUCCESS, { skills });
export const getSkillsFailure = () => storeAction(Types.GET_SKILLS_FAILURE);
export const getSkillsCancel = () => storeAction(Types.GET_SKILLS_CANCEL);

export const getRoleSuggestions = (searchText: string, callbacks?: ActionCallbacks<Role[]>) =>
  requestAction(Types.GET_ROLE_SUGGESTIONS_REQUEST, { searchText }, callbacks);
export const getRoleSuggestionsSuccess = (roles: Role[]) => storeAction(Types.GET_ROLE_SUGGESTIONS_SUCCESS, { roles });
export const getRoleSuggestionsFailure = () => storeAction(Types.GET_ROLE_SUGGESTIONS_FAILURE);
export const getRoleSuggestionsCancel = () => storeAction(Types.GET_ROLE_SUGGESTIONS_CANCEL);

// `roleId` carries the role's code, not its id.

export const getMatchingSkills = (
  roleId: string | undefined,
  searchText: string,
  callbacks?: ActionCallbacks<Skill[]>,
) => requestAction(Types.GET_MATCHING_SKILLS_REQUEST, { roleId, searchText }, callbacks);
export const getMatchingSkillsSuccess = (skills: Skill[]) => storeAction(Types.GET_MATCHING_SKILLS_SUCCESS, { skills });
export const getMatchingSkillsFailure = () => storeAction(Types.GET_MATCHING_SKILLS_FAILURE);
export const getMatchingSkillsCancel = () => storeAction(Types.GET_MATCHING_SKILLS_CANCEL);
export const getSkillsSuggestions = (roleId: string, callbacks?: ActionCallbacks<Skill[]>) =>
  requestAction(Types.GET_SKILLS_SUGGESTIONS_REQUEST, { roleId }, callbacks);
export const getSkillsSuggestionsSuccess = (skills: Skill[]) =>
  storeAction(Types.GET_SKILLS_SUGGESTIONS_SUCCESS, { skills });
export const getSkillsSuggestionsFailure = () => storeAction(Types.GET_SKILLS_SUGGESTIONS_FAILURE);
export const getSkillsSuggestionsCancel = () => storeAction(Types.GET_SKILLS_SUGGESTIONS_CANCEL);

export const setRoleSkills = (role: Role, skills: readonly Skill[], callbacks?: ActionCallbacks) =>
  requestAction(Types.SET_ROLE_SKILLS_REQUEST, { role, skills }, callbacks);
export const setRoleSkillsSuccess = () => storeAction(Types.SET_ROLE_SKILLS_SUCCESS);
export const setRoleSkillsFailure = () => storeAction(Types.SET_ROLE_SKILLS_FAILURE);
export const setRoleSkillsCancel = () => storeAction(Types.SET_ROLE_SKILLS_CANCEL);
export const clearSkillsData = () => storeAction(Types.CLEAR_SKILLS_DATA);
