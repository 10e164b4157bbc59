import { call, put } from 'typed-redux-saga';

import * as SkillsApi from 'App/Api/SkillsApi';

import type { ActionOf } from '../core/action';
import { notBuiltYet } from '../core/notBuiltYet';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

const getMatchingSkillsSagas = platformTask<ActionOf<typeof Actions.getMatchingSkills>>({
  *run({ payload: { roleId, searchText } }, session) {
    const skills = yield* call(SkillsApi.getMatchingSkills, session, { roleCode: roleId, searchText });
    yield* put(Actions.getMatchingSkillsSuccess(skills));
    return skills;
  },
  failure: Actions.getMatchingSkillsFailure,
});

export const skillsTaskRows = [
  taskRow({
    on: Actions.GET_SKILLS_REQUEST,
    run: notBuiltYet<typeof Actions.getSkills>(Actions.getSkillsFailure),
    cancelOn: Actions.GET_SKILLS_CANCEL,
  }),
  taskRow({
    on: Actions.GET_ROLE_SUGGESTIONS_REQUEST,
    run: notBuiltYet<typeof Actions.getRoleSuggestions>(Actions.getRoleSuggestionsFailure),
    cancelOn: Actions.GET_ROLE_SUGGESTIONS_CANCEL,
  }),
  taskRow({
    on: Actions.GET_MATCHING_SKILLS_REQUEST,
    run: getMatchingSkillsSagas,
    cancelOn: Actions.GET_MATCHING_SKILLS_CANCEL,
  }),
  taskRow({
    on: Actions.SET_ROLE_SKILLS_REQUEST,
    run: notBuiltYet<typeof Actions.setRoleSkills>(Actions.setRoleSkillsFailure),
    cancelOn: Actions.SET_ROLE_SKILLS_CANCEL,
  }),
  taskRow({
    on: Actions.GET_SKILLS_SUGGESTIONS_REQUEST,
    run: notBuiltYet<typeof Actions.getSkillsSuggestions>(Actions.getSkillsSuggestionsFailure),
    cancelOn: Actions.GET_SKILLS_SUGGESTIONS_CANCEL,
  }),
];
