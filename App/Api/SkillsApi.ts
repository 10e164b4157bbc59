import { requireRecords } from 'App/Mappers/answerFields';
import { type RawSkill, type Skill, toSkill } from 'App/Mappers/Skills/mappers';

import { getHttpClient, type Session } from './HttpClient';

/** Whether the platform has skills to choose from. */
export const checkSkillActivation = async (session: Session): Promise<boolean> => {
  const client = getHttpClient(session);
  const { data } = await client.get<{ data?: { items?: unknown[] } }>('/manage/v1/workforce/skills', {
    params: { size: 1 },
  });
  return (data.data?.items?.length ?? 0) > 0;
};

export const getMatchingSkills = async (
  session: Session,
  { roleCode, searchText }: { roleCode: string | undefined; searchText: string },
): Promise<Skill[]> => {
  const { data } = await getHttpClient(session).get('/manage/v1/workforce/skills', {
    params: { occupations: roleCode || undefined, search: searchText || undefined },
  });
  return requireRecords<RawSkill>(data.data?.items, 'items').map(toSkill);
};
