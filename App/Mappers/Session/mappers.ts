import { RemoteConfig } from 'App/Platform/RemoteConfig';

import {
  MalformedAnswerError,
  requireRecord,
  requireRecords,
  requireText,
  toAddress,
  toDate,
  toFlag,
  toList,
  toOptionalFlag,
  toOptionalId,
  toOptionalNumber,
  toOptionalRecord,
  toOptionalText,
  toText,
  toUnescapedText,
} from '../answerFields';
import { toRole, toSkill } from '../Skills/mappers';
import { toCheckTermsAndConditionsResponse } from '../TermsAndConditions/mappers';
import type { RawLogin, RawMenuItem, RawMultiDomain, RawSession } from './answer';
import type { ChannelNotification, KestruneSettings, Login, MenuItem, MultiDomain, User } from './records';

export const toLogin = (raw: Partial<RawLogin>): Login => ({
  userId: toOptionalId(raw.id_user) ?? '',
  accessToken: toText(raw.access_token),
  expiresIn: toOptionalNumber(raw.expires_in),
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
  userId: toOptionalId(userId) ?? '',
  accessToken:
    url
      ?.split(';')
      .find((piece) => piece.includes('exchange_token'))
      ?.split('=')[1] ?? '',
});

const toForceChange = ({ user_level: level, force_change: forceChange }: RawSession): boolean =>
  !(level === 'super_admin' && forceChange === true) && (toOptionalFlag(forceChange) ?? true);

const toMenuItem = (raw: RawMenuItem): MenuItem => ({
  id: requireText(raw.id, 'menu_items.id'),
  code: toText(raw.code),
  label: toUnescapedText(raw.label),
  route: toText(raw.route),
  icon: toText(raw.icon),
  url: toOptionalText(raw.url),
  useBrowser: toFlag(raw.target),
});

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
  const userOccupation = toOptionalRecord(objectives?.occupation, toRole);
  if (skills) {
    const isActive = toFlag(skills.is_skills_active);
    const isProfiled = toFlag(skills.user_is_profiled);
    const isIntegrated = toFlag(skills.third_party_enabled);
    const isChannelVisible = toFlag(skills.default_channel_is_visible) || toFlag(skills.non_default_channel_is_visible);
    return {
      userOccupation,
      areasOfImprovement,
      channelId: toOptionalId(skills.default_channel_id),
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
  const userId = toOptionalId(raw.user_id) ?? toOptionalId(raw.id);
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
    availableMultiDomainsIds: toList(raw.available_multidomains).map(toText),
    forceChange: toForceChange(raw),
    menuItems: requireRecords(raw.menu_items, 'menu_items').map(toMenuItem),
    menuItemsMobile: toMenuItemsMobile(raw.menu_items_mobile),
    hasUnfilledFields: toFlag(raw.has_unfilled_fields),
    needTermsAndConditionsAccept: toCheckTermsAndConditionsResponse(raw, defaultPlatformLanguage),
    kestruneSettings: toKestruneSettings(raw),
    authenticatorAppPairDate: toDate(raw.authenticatorapp_pair_date),
    vcsMention: toFlag(raw.vcs_mention),
    followChannelNotifications: toList(raw.follow_channel_notifications).map(toChannelNotification),
  };
};

export const toMultiDomain = (raw: RawMultiDomain): MultiDomain => ({
  id: toText(raw.id),
  name: toUnescapedText(raw.name),
  domainUrl: toText(raw.domain_url),
  logo: toAddress(raw.logo_url),
});
