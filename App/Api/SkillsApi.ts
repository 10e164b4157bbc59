import { requireRecords, toFlag } from 'App/Mappers/answerFields';
import {
  type RawRole,
  type RawSkill,
  type Role,
  type Skill,
  toRole,
  toSetRoleSkillsRequest,
  toSkill,
} from 'App/Mappers/Skills/mappers';

import { getHttpClient, type Session } from './HttpClient';

const SUGGESTIONS = 25;

/** Whether the platform has skills to choose from. */
export const checkSkillActivation = async (session: Session): Promise<boolean> => {
  const client = getHttpClient(session);
  const { data } = await client.get<{ data?: { items?: unknown[] } }>('/manage/v1/workforce/skills', {
    params: { size: 1 },
  });
  return (data.data?.items?.length ?? 0) > 0;
};

const findSkills = async (session: Session, params: Record<string, string | number | undefined>): Promise<Skill[]> => {
  const { data } = await getHttpClient(session).get('/manage/v1/workforce/skills', { params });
  return requireRecords<RawSkill>(data.data?.items, 'items').map(toSkill);
};

export const getMatchingSkills = (
  session: Session,
  { roleCode, searchText }: { roleCode?: string; searchText: string },
) => findSkills(session, { occupations: roleCode || undefined, search: searchText || undefined });

export const getSkillsSuggestions = (session: Session, { roleCode }: { roleCode: string }) =>
  findSkills(session, { occupation_code: roleCode, size: SUGGESTIONS });

export const getRoleSuggestions = async (session: Session, { searchText }: { searchText: string }): Promise<Role[]> => {
  const { data } = await getHttpClient(session).get('/manage/v1/workforce/occupations', {
    params: { search: searchText },
  });
  return requireRecords<RawRole>(data.data?.items, 'items').map(toRole);
};

/** Whether the platform has taken them. */
export const setRoleSkills = async (
  session: Session,
  { role, skills }: { role: Role; skills: readonly Skill[] },
): Promise<boolean> => {
  const { data } = await getHttpClient(session).put(
    '/manage/v1/objectives/profile',
    toSetRoleSkillsRequest(role, skills),
  );
  return toFlag(data.data?.success);
};
