import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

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
    run: notBuiltYet<typeof Actions.getMatchingSkills>(Actions.getMatchingSkillsFailure),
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
