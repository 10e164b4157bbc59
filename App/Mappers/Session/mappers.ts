import { RemoteConfig } from 'App/Platform/RemoteConfig';

import {
  MalformedAnswerError,
  requireRecord,
  requireRecords,
  requireText,
  toAddress,
  toList,
  toOptionalId,
  toOptionalText,
  toText,
  toUnescapedText,
} from '../answerFields';
import { toRole, toSkill } from '../Skills/mappers';
import { toCheckTermsAndConditionsResponse } from '../TermsAndConditions/mappers';
import type { RawLogin, RawMenuItem, RawMultiDomain, RawSession } from './answer';
import type { ChannelNotification, KestruneSettings, Login, MenuItem, MultiDomain, User } from './records';

/** Ids may come as 0 or "0" where there is nobody. */
const toId = (id: string | number | null | undefined): string | undefined =>
  String(id) === '0' ? undefined : toOptionalId(id);

export const toLogin = (raw: Partial<RawLogin>): Login => ({
  userId: toId(raw.id_user) ?? '',
  accessToken: toText(raw.access_token),
  expiresIn: raw.expires_in,
  tokenType: toOptionalText(raw.token_type),
  scope: toOptionalText(raw.scope),
  refreshToken: toOptionalText(raw.refresh_token),
});

/** The hosted page answers with an address that carries a token for exchange. */
export const toAuth0Login = ({
  userId,
  url,
}: {
  userId?: string | number | null;
  url?: string | null;
}): { userId: string; accessToken: string } => ({
  userId: toId(userId) ?? '',
  accessToken:
    url
      ?.split(';')
      .find((piece) => piece.includes('exchange_token'))
      ?.split('=')[1] ?? '',
});

const toForceChange = ({ user_level: level, force_change: forceChange }: RawSession): boolean => {
  if (typeof forceChange !== 'boolean') return forceChange !== '0';
  return level !== 'super_admin' && forceChange;
};

const toMenuItem = (raw: RawMenuItem): MenuItem => {
  const id = toOptionalId(raw.id) ?? (raw.id === 0 ? '0' : undefined);
  if (id === undefined) throw new MalformedAnswerError('menu_items.id', 'an id');
  return {
    id,
    code: toText(raw.code),
    label: toUnescapedText(raw.label),
    route: toText(raw.route),
    icon: toText(raw.icon),
    url: toOptionalText(raw.url),
    useBrowser: Boolean(raw.target),
  };
};

const emptyPage: MenuItem = {
  id: 'EmptyPagePID',
  code: 'empty_page',
  route: 'EmptyPage',
  label: '',
  icon: '',
  useBrowser: false,
};
const notInChina = new Set(['my_channel', 'my_areas_of_improvement']);

const toMenuItemsMobile = (answer: RawSession['menu_items_mobile']): MenuItem[] => {
  const items = toList(answer);
  if (items.length === 0) return [emptyPage];
  const isInChina = RemoteConfig.get('APP_IN_CHINA_ENABLED');
  return items.map(toMenuItem).filter(({ code }) => !isInChina || !notInChina.has(code));
};

const toKestruneSettings = ({
  skills,
  objectives,
  aoi_channel_id: channelId,
}: RawSession): KestruneSettings | undefined => {
  const chosenSkills = toList(objectives?.areas_of_improvement).map(toSkill);
  const areasOfImprovement = chosenSkills.length > 0 ? chosenSkills : undefined;
  const userOccupation = objectives?.occupation ? toRole(objectives.occupation) : undefined;
  if (skills) {
    const { is_skills_active: isActive, user_is_profiled: isProfiled, third_party_enabled: isIntegrated } = skills;
    const isChannelVisible =
      skills.default_channel_is_visible === true || skills.non_default_channel_is_visible === true;
    return {
      userOccupation,
      areasOfImprovement,
      channelId: skills.default_channel_id,
      shouldBeShownModal: !isIntegrated && !isProfiled && isActive && isChannelVisible,
      skillsEnabled: isActive,
      isUserProfiledWithSkills: isProfiled,
      isSkillsIntegrationMode: isIntegrated,
    };
  }
  if (!objectives) return undefined;
  return {
    userOccupation,
    areasOfImprovement,
    channelId: toOptionalId(channelId),
    shouldBeShownModal: false,
    skillsEnabled: true,
    isUserProfiledWithSkills: areasOfImprovement !== undefined,
  };
};

export const toChannelNotification = (value: unknown): ChannelNotification =>
  value === 'none' || value === 'digest' || value === 'push' ? value : 'undefined';

/** `defaultPlatformLanguage` serves the terms where there is no text in the learner's own language. */
export const toUser = (answer: RawSession, defaultPlatformLanguage: string): User => {
  const raw = requireRecord(answer, 'data');
  const userId = toId(raw.user_id) ?? toId(raw.id);
  // Everything that the device keeps for a learner is found by it.
  if (!userId) throw new MalformedAnswerError('user_id', 'an id');
  return {
    userId,
    username: requireText(raw.username, 'username'),
    firstname: toUnescapedText(raw.first_name || raw.firstname),
    lastname: toUnescapedText(raw.last_name || raw.lastname),
    language: toText(raw.language),
    email: toText(raw.email),
    userLevel: toText(raw.user_level),
    avatar: { remote: toAddress(raw.avatar) ?? toAddress(raw.avatar_url) },
    multiDomainId: toOptionalId(raw.multidomain_id),
    availableMultiDomainsIds: toList(raw.available_multidomains).map(String),
    forceChange: toForceChange(raw),
    menuItems: requireRecords(raw.menu_items, 'menu_items').map(toMenuItem),
    menuItemsMobile: toMenuItemsMobile(raw.menu_items_mobile),
    hasUnfilledFields: raw.has_unfilled_fields ?? false,
    needTermsAndConditionsAccept: toCheckTermsAndConditionsResponse(raw, defaultPlatformLanguage),
    kestruneSettings: toKestruneSettings(raw),
    authenticatorAppPairDate: toText(raw.authenticatorapp_pair_date),
    vcsMention: raw.vcs_mention ?? false,
    followChannelNotifications: toList(raw.follow_channel_notifications).map(toChannelNotification),
  };
};

export const toMultiDomain = (raw: RawMultiDomain): MultiDomain => ({
  id: String(raw.id),
  name: toUnescapedText(raw.name),
  domainUrl: toText(raw.domain_url),
  logo: toAddress(raw.logo_url),
});
