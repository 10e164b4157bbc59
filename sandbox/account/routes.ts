import type { RawMenuItem, RawSession } from 'App/Mappers/Session/answer';

import { Refusal } from '../answers';
import { ChannelId } from '../channels/samples';
import clientSettings from '../clientSettings.json';
import type { ReadData } from '../data';
import { findPersonByName, findPersonByPassword, identityData } from '../identity/data';
import { readToken } from '../identity/signedTokens';
import { pagesData } from '../pages/data';
import { translateName } from '../pages/names';
import { anyone, signedIn, type SignedInCall } from '../routing';
import { checkAccess } from '../site/data';
import { getSkillProfile } from '../skills/data';
import { getDueTerms } from './consents';
import { accountData, getAvatar, issueRefreshToken, issueToken, type Person } from './data';
import { getFieldValues, getUnfilledFields } from './userFields';

interface LoginBody {
  username?: string;
  password?: string;
  issue_refresh_token?: boolean;
}

interface TokenBody {
  grant_type?: string;
  refresh_token?: string;
  assertion?: string;
}

const JWT_GRANT = 'urn:ietf:params:oauth:grant-type:jwt-bearer';
const clientAuthorization = `Basic ${Buffer.from(`hydra_frontend:${clientSettings.OAUTH_CLIENT_SECRET}`).toString('base64')}`;

const toSkills = (data: ReadData, person: Person): Pick<RawSession, 'skills' | 'objectives'> => {
  const { occupation, skills } = getSkillProfile(data, person);
  return {
    objectives: { occupation, areas_of_improvement: skills },
    skills: {
      default_channel_id: String(ChannelId.SKILLS),
      default_channel_is_visible: true,
      is_skills_active: true,
      user_is_profiled: skills.length > 0,
      third_party_enabled: false,
    },
  };
};

const toMenu = (items: readonly RawMenuItem[], { language }: Person) =>
  items.map((item) => ({ ...item, label: translateName(item.label ?? '', language) }));

const toSession = ({ person, platform, data }: SignedInCall): RawSession => ({
  user_id: person.id,
  username: person.username,
  first_name: person.firstName,
  last_name: person.lastName,
  language: person.language,
  email: person.email,
  user_level: person.level,
  avatar: getAvatar(person, platform),
  available_multidomains: person.spaces,
  force_change: person.mustChangePassword,
  menu_items: toMenu(data(pagesData).menuItems, person),
  menu_items_mobile: toMenu(data(pagesData).mobileMenuItems, person),
  has_unfilled_fields: getUnfilledFields(data, person.branch, getFieldValues(data, person)).length > 0,
  need_terms_and_conditions_accept: getDueTerms(data, person),
  authenticatorapp_pair_date: '2025-03-14 09:30:00',
  vcs_mention: true,
  ...toSkills(data, person),
  aoi_channel_id: ChannelId.SKILLS,
  follow_channel_notifications: ['none', 'digest', 'push'],
});

export const accountRoutes = [
  anyone.post<LoginBody>('/manage/v1/user/login', ({ body, data }) => {
    checkAccess(data);
    const person = findPersonByPassword(data, body.username ?? '', body.password ?? '');
    if (!person) throw new Refusal(401, 'Wrong username or password');
    const refresh = body.issue_refresh_token ? { refresh_token: issueRefreshToken(data, person.id) } : {};
    return { data: { id_user: person.id, ...issueToken(data, person.id), ...refresh } };
  }),

  anyone.post<TokenBody>('/oauth2/token', ({ body, data, headers }) => {
    if (body.grant_type === JWT_GRANT) {
      const { sub } = readToken(data(identityData).keys, body.assertion ?? '', 'platform');
      return issueToken(data, findPersonByName(data, sub).id);
    }
    if (body.grant_type !== 'refresh_token')
      throw new Refusal(400, `The grant type "${body.grant_type}" is not served`);
    if (headers.authorization !== clientAuthorization) throw new Refusal(401, 'Unknown client');
    const { refreshTokens } = data(accountData);
    const usedToken = body.refresh_token ?? '';
    const personId = refreshTokens.get(usedToken);
    if (!personId) throw new Refusal(400, 'Invalid refresh token');
    refreshTokens.delete(usedToken);
    return { ...issueToken(data, personId), refresh_token: issueRefreshToken(data, personId) };
  }),

  signedIn.get('/manage/v1/user/session', (call) => ({ data: toSession(call) })),

  signedIn.post('/manage/v1/user/logout', ({ accessToken, data }) => {
    data(accountData).accessTokens.delete(accessToken);
    return { data: { success: true } };
  }),

  signedIn.get('/manage/v1/user/keep_alive', () => ({ data: { success: true } })),
];
