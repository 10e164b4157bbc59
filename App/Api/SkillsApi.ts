import { getHttpClient, type Session } from './HttpClient';

/** Whether the platform has skills to choose from. */
export const checkSkillActivation = async (session: Session): Promise<boolean> => {
  const client = getHttpClient(session);
  const { data } = await client.get<{ data?: { items?: unknown[] } }>('/manage/v1/workforce/skills', {
    params: { size: 1 },
  });
  return (data.data?.items?.length ?? 0) > 0;
};
