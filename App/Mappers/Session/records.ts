import type { CheckTermsAndConditionsResponse } from 'App/Mappers/TermsAndConditions/records';

import type { Role, Skill } from '../Skills/mappers';

/** The answer of a sign-in. Pages and tokens of other services tell less than the platform does. */
export interface Login {
  userId: string;
  accessToken: string;
  expiresIn?: number | undefined;
  tokenType?: string | undefined;
  scope?: string | undefined;
  refreshToken?: string | undefined;
}

/** An entry of the platform's menu. */
export interface MenuItem {
  id: string;
  code: string;
  label: string;
  route: string;
  icon: string;
  url?: string | undefined;
  useBrowser: boolean;
}

/** A space of the platform that the learner may switch to. */
export interface MultiDomain {
  id: string;
  name: string;
  /** A host name without scheme. */
  domainUrl: string;
  logo?: string | undefined;
}

/** The learner's settings for suggested content. */
export interface KestruneSettings {
  userOccupation?: Role | undefined;
  areasOfImprovement?: Skill[] | undefined;
  channelId?: string | undefined;
  shouldBeShownModal: boolean;
  skillsEnabled: boolean;
  isUserProfiledWithSkills: boolean;
  isSkillsIntegrationMode?: boolean | undefined;
}

export type ChannelNotification = 'none' | 'digest' | 'push' | 'undefined';

/** The signed-in learner. Saved on the device as it is, so a renamed field needs a migration. */
export interface User {
  userId: string;
  username: string;
  firstname: string;
  lastname: string;
  language: string;
  email: string;
  userLevel: string;
  /** `locale` is the path of a copy on the device. */
  avatar: { remote?: string | undefined; locale?: string | undefined };
  multiDomainId?: string | undefined;
  availableMultiDomainsIds: string[];
  /** The learner has to change the password. */
  forceChange: boolean;
  menuItems: MenuItem[];
  menuItemsMobile: MenuItem[];
  /** Mandatory additional fields are still empty. */
  hasUnfilledFields: boolean;
  needTermsAndConditionsAccept: CheckTermsAndConditionsResponse;
  kestruneSettings?: KestruneSettings | undefined;
  authenticatorAppPairDate: string;
  vcsMention: boolean;
  followChannelNotifications?: ChannelNotification[] | undefined;
}

/** The platform may refuse the request in `status`. */
export interface AccountDeletionAnswer {
  status: boolean;
  description?: string;
  /** True also for a refusal that may only mean that the platform has the request already. */
  hasArrived: boolean;
}
