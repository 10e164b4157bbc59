import type { RawRole, RawSkill } from 'App/Mappers/Skills/mappers';

import type { Person } from '../account/people';
import { defineData, type ReadData } from '../data';
import { occupations, skills, toRawRole } from './catalogue';

/** What a learner does, and what she wants to get better at. */
interface SkillProfile {
  occupation: RawRole | null;
  skills: readonly RawSkill[];
}

const levels = [3, 2, 3];

/** What most people have chosen. */
export const chosenSkills = skills
  .slice(0, levels.length)
  .map(({ id, code, name }, index) => ({ id, code, name, expertise: levels[index] }));

/** By the ids of their people, as soon as they have chosen for themselves. */
export const skillsData = defineData(() => ({ profiles: new Map<number, SkillProfile>() }));

export const getSkillProfile = (data: ReadData, { id, jobTitle, isNewcomer }: Person): SkillProfile => {
  const chosen = data(skillsData).profiles.get(id);
  if (chosen) return chosen;
  if (isNewcomer) return { occupation: null, skills: [] };
  const occupation = occupations.find(({ name }) => name === jobTitle) ?? occupations[0];
  return { occupation: occupation ? toRawRole(occupation) : null, skills: chosenSkills };
};
