import { createSelector } from '@reduxjs/toolkit';

import type { ChannelNotification, MenuItem } from 'App/Mappers/Session/records';
import type { Skill } from 'App/Mappers/Skills/mappers';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { CUSTOM_CATALOGS } from 'App/Utils/Constants/catalogs';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { none } from '../core/none';
import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.sessionReducer;
const getLoggedUser = (state: RootState) => getSlice(state).user;
const getLoggedUserId = (state: RootState) => getLoggedUser(state)?.userId || '';
const getUserAvatar = (state: RootState) => getLoggedUser(state)?.avatar?.remote;
const getUserFullname = (state: RootState) => {
  const { firstname, lastname, username } = getLoggedUser(state) ?? {};
  return [firstname, lastname].filter(Boolean).join(' ') || username || '';
};

const getFollowChannelNotifications = (state: RootState): readonly ChannelNotification[] =>
  getLoggedUser(state)?.followChannelNotifications ?? none;
const areQAMentionsEnabledFromLMS = (state: RootState) => getLoggedUser(state)?.vcsMention || false;

const getKestruneSettings = (state: RootState) => getLoggedUser(state)?.kestruneSettings;
const isUserProfiledWithSkills = (state: RootState) => getKestruneSettings(state)?.isUserProfiledWithSkills ?? false;
const isSkillsIntegrationMode = (state: RootState) => getKestruneSettings(state)?.isSkillsIntegrationMode ?? false;
const isSkillsEnabledFromKestruneSettings = (state: RootState) => getKestruneSettings(state)?.skillsEnabled ?? false;

export const SessionReducerSelectors = {
  getSlice,
  isUserLoggedIn: (state: RootState) => getSlice(state).isLoggedIn ?? false,
  isDemoMode: (state: RootState) => getSlice(state).isDemoMode ?? false,
  isUserLoggedInViaSSO: (state: RootState) => getSlice(state).isLoggedInViaSSO ?? false,

  // The learner
  getLoggedUser,
  getLoggedUserId,
  getUsername: (state: RootState) => getLoggedUser(state)?.username,
  getUserEmail: (state: RootState) => getLoggedUser(state)?.email,
  getUserFullname,
  /** The author of what the learner writes. */
  getCommentUser: createSelector([getLoggedUserId, getUserAvatar, getUserFullname], (id, avatarUrl, fullname) => ({
    id,
    avatarUrl: avatarUrl || '',
    fullname,
  })),
  menuItemsMobile: (state: RootState): readonly MenuItem[] => getLoggedUser(state)?.menuItemsMobile ?? none,
  isPowerUser: (state: RootState) => getLoggedUser(state)?.userLevel === 'power_user',
  getNeedTermsAndConditionsAccept: (state: RootState) => getLoggedUser(state)?.needTermsAndConditionsAccept,
  getFollowChannelNotifications,
  getActivedFollowChannelNotifications: createSelector([getFollowChannelNotifications], (notifications) =>
    notifications.filter((notification) => notification === 'push' || notification === 'digest'),
  ),
  areMentionsEnabled: (state: RootState) =>
    areQAMentionsEnabledFromLMS(state) &&
    RemoteConfig.get('QA_MENTION_ENABLED', { toggles: AppConfigReducerSelectors.getFeatureToggles(state) }),
  areSubanswersEnabled: (state: RootState) =>
    RemoteConfig.get('NEW_COACH_PHASE_1', { toggles: AppConfigReducerSelectors.getFeatureToggles(state) }),

  // Skills
  getKestruneSettings,
  getLoggedUserRole: (state: RootState) => getKestruneSettings(state)?.userOccupation,
  getAllSkills: (state: RootState): readonly Skill[] => getKestruneSettings(state)?.areasOfImprovement ?? none,
  isUserProfiledWithSkills,
  isSkillsIntegrationMode,
  isSkillsEnabledFromKestruneSettings,
  shouldShowSkills: (state: RootState) =>
    AppConfigReducerSelectors.isSkillEnabled(state) &&
    isSkillsEnabledFromKestruneSettings(state) &&
    (!isSkillsIntegrationMode(state) || isUserProfiledWithSkills(state)),

  // Sign-in and what follows it
  getSendingRequest: (state: RootState) => getSlice(state).sendingRequest ?? false,
  getModalsToShow: (state: RootState): readonly string[] => getSlice(state).modalsToShown ?? none,
  getModalsDisplayed: (state: RootState): readonly string[] => getSlice(state).modalsDisplayed ?? none,
  hasPassedSteps: (state: RootState) => getSlice(state).hasPassedSteps ?? false,
  getTotalNumberOfSteps: (state: RootState) => getSlice(state).totalNumberOfSteps,
  getCurrentNumberOfSteps: (state: RootState) => getSlice(state).currentNumberOfSteps,
  isInlineNotificationPasswordSentViaEmailVisible: (state: RootState) =>
    getSlice(state).isInlineNotificationPasswordSentViaEmailVisible,
  hasCatalogsAssigned: (state: RootState) => getSlice(state).builtInCatalogType === CUSTOM_CATALOGS,
  shouldUpdateHasCatalogsAssigned: (state: RootState) => !getSlice(state).builtInCatalogType,
  getMultiDomainsInfo: (state: RootState) => getSlice(state).multiDomainsInfo,

  // Downloaded content
  getOfflineContent: (state: RootState) => getSlice(state).offlineContent ?? none,
  getOfflineContentUUID: (state: RootState) => getSlice(state).offlineContentUUID ?? '',
  getOfflineInformalContent: (state: RootState) => getSlice(state).offlineInformalContent ?? none,
  getOfflineInformalContentUUID: (state: RootState) => getSlice(state).offlineInformalContentUUID ?? '',
};
