import type { RawSkillProfile } from 'App/Mappers/Skills/mappers';

import { Refusal } from '../answers';
import { signedIn } from '../routing';
import { getSkillsOf, occupations, skills, toRawRole } from './catalogue';
import { skillsData } from './data';

const MAX_SKILLS = 50;

const hasText = (query: URLSearchParams) => {
  const search = query.get('search')?.toLowerCase() ?? '';
  return ({ name }: { name: string }) => name.toLowerCase().includes(search);
};

const check = ({ areas_of_improvement: chosen, occupation }: Partial<RawSkillProfile>) => {
  if (!Array.isArray(chosen) || !occupation)
    throw new Refusal(400, 'A profile needs an occupation and a list of skills');
  if (!occupation.is_custom && !occupations.some(({ code }) => code === occupation.code))
    throw new Refusal(400, `Nobody works as "${occupation.code}"`);
  for (const { code, expertise } of chosen) {
    if (!skills.some((skill) => skill.code === code)) throw new Refusal(400, `"${code}" is no skill`);
    if (![1, 2, 3, 4].includes(Number(expertise))) throw new Refusal(400, `"${code}" has no level`);
  }
  return { skills: chosen, occupation };
};

export const skillRoutes = [
  signedIn.get('/manage/v1/workforce/skills', ({ query }) => {
    const occupation = query.get('occupation_code') ?? query.get('occupations');
    const found = (occupation ? getSkillsOf(occupation) : skills).filter(hasText(query));
    const size = Number(query.get('size')) || found.length;
    return { data: { items: found.slice(0, size).map(({ id, code, name }) => ({ id, code, name })) } };
  }),

  signedIn.get('/manage/v1/workforce/occupations', ({ query }) => ({
    data: { items: occupations.filter(hasText(query)).map(toRawRole) },
  })),

  signedIn.put<Partial<RawSkillProfile>>('/manage/v1/objectives/profile', ({ body, data, person }) => {
    const profile = check(body);
    if (profile.skills.length > MAX_SKILLS) return { data: { success: 0 } };
    data(skillsData).profiles.set(person.id, profile);
    return { data: { success: 1 } };
  }),
];
