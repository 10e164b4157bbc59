import { i18n } from 'App/I18n/i18n';
import { requireRecord, requireText } from 'App/Mappers/answerFields';
import { toGamificationData, toSummary } from 'App/Mappers/Gamification/mappers';
import type { GamificationData, GamificationSummary } from 'App/Mappers/Gamification/records';

import { getHttpClient, type Session, toPathSegment } from './HttpClient';

const ASSIGNED_BADGE = '/share/v1/gamification/assigned_badge';

export const getGamificationSummary = async (session: Session): Promise<GamificationSummary> => {
  const { data } = await getHttpClient(session).get('/manage/v1/gamification/summary');
  return toSummary(requireRecord(data.data, 'data'));
};

/** All badges and positions at once, and the next three contests beside those that have begun. */
export const getGamificationData = async (session: Session): Promise<GamificationData> => {
  const choices = [
    'tabs[badges][content]=1',
    'tabs[badges][page_size]=-1',
    'tabs[leaderboards][limit]=-1',
    'tabs[leaderboards][page_size]=-1',
    'tabs[contests][get_upcoming]=3',
    `id_user=${encodeURIComponent(session.userId)}`,
  ];
  const { data } = await getHttpClient(session).get(`/zeph/widget/v1/gamification?${choices.join('&')}`);
  return toGamificationData(requireRecord(data, 'body'));
};

/** "2024-03-05 14:07:09" as "20240305T140709Z": both are UTC. */
const toStamp = (issuedOn: string): string => `${issuedOn.replace(/[-:]/g, '').replace(' ', 'T')}Z`;

/** Gives the address of a page that shows the badge to everybody. */
export const getGamificationBadgeUrl = async (
  session: Session,
  { badgeId, issuedOn }: { badgeId: string; issuedOn: string },
): Promise<string> => {
  const path = [badgeId, toStamp(issuedOn)].map(toPathSegment).join('/');
  const { data } = await getHttpClient(session).put(`${ASSIGNED_BADGE}/${path}/uuid`);
  const uuid = requireText(data.data?.uuid, 'data.uuid');
  const address = `${session.baseUrl}${ASSIGNED_BADGE}/${toPathSegment(uuid)}/shared`;
  return `${address}?lang=${i18n.languageTagForAPI()}&return_mobile_OG=true`;
};
