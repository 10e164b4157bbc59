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

/** By the ids of their people. Yara has not been asked yet. */
export const skillsData = defineData(() => ({
  profiles: new Map<number, SkillProfile>([[121, { occupation: null, skills: [] }]]),
}));

export const getSkillProfile = (data: ReadData, { id, jobTitle }: Person): SkillProfile => {
  const occupation = occupations.find(({ name }) => name === jobTitle) ?? occupations[0];
  return (
    data(skillsData).profiles.get(id) ?? {
      occupation: occupation ? toRawRole(occupation) : null,
      skills: chosenSkills,
    }
  );
};
