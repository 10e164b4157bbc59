import type { Role, Skill } from 'App/Mappers/Skills/mappers';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

/** What was found last. The learner's own role and skills come with the session. */
export interface SkillsState {
  sendingRequest: boolean;
  skills: Skill[];
  roles: Role[];
}

const initialState: SkillsState = { sendingRequest: false, skills: [], roles: [] };

export const skillsReducer = featureReducer<SkillsState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(
    [
      Actions.GET_SKILLS_REQUEST,
      Actions.GET_ROLE_SUGGESTIONS_REQUEST,
      Actions.GET_MATCHING_SKILLS_REQUEST,
      Actions.GET_SKILLS_SUGGESTIONS_REQUEST,
      Actions.SET_ROLE_SKILLS_REQUEST,
    ],
    (state) => {
      state.sendingRequest = true;
    },
  );
  on(
    [Actions.GET_SKILLS_SUCCESS, Actions.GET_SKILLS_SUGGESTIONS_SUCCESS, Actions.GET_MATCHING_SKILLS_SUCCESS],
    (state, { payload }) => {
      state.sendingRequest = false;
      state.skills = payload.skills;
    },
  );
  on(Actions.GET_ROLE_SUGGESTIONS_SUCCESS, (state, { payload }) => {
    state.sendingRequest = false;
    state.roles = payload.roles;
  });
  on(
    [
      Actions.GET_SKILLS_FAILURE,
      Actions.GET_SKILLS_CANCEL,
      Actions.GET_ROLE_SUGGESTIONS_FAILURE,
      Actions.GET_ROLE_SUGGESTIONS_CANCEL,
      Actions.GET_MATCHING_SKILLS_FAILURE,
      Actions.GET_MATCHING_SKILLS_CANCEL,
      Actions.GET_SKILLS_SUGGESTIONS_FAILURE,
      Actions.GET_SKILLS_SUGGESTIONS_CANCEL,
      Actions.SET_ROLE_SKILLS_SUCCESS,
      Actions.SET_ROLE_SKILLS_FAILURE,
      Actions.SET_ROLE_SKILLS_CANCEL,
      CLEAN_UP_REDUCERS,
    ],
    (state) => {
      state.sendingRequest = false;
    },
  );
  on(Actions.CLEAR_SKILLS_DATA, () => initialState);
});
