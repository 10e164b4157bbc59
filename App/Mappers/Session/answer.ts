import type { WireFlag } from '../Bootstrap/answer';
import type { RawRole, RawSkill } from '../Skills/mappers';
import type { RawTermsAndConditions } from '../TermsAndConditions/answer';

type WireId = number | string | null;

/** The answer of a sign-in, and the token records that pages hand over. */
export interface RawLogin {
  id_user?: WireId;
  access_token: string;
  expires_in?: number;
  token_type?: string;
  scope?: string;
  refresh_token?: string;
}

export interface RawMenuItem {
  id: number | string;
  code: string;
  label?: string;
  route: string;
  icon?: string;
  url?: string;
  target?: string | null;
}

export interface RawSkillSettings {
  default_channel_id?: string;
  default_channel_is_visible?: boolean;
  non_default_channel_is_visible?: boolean;
  is_skills_active: boolean;
  user_is_profiled: boolean;
  third_party_enabled: boolean;
}

export interface RawSession {
  user_id?: WireId;
  id?: WireId;
  username: string;
  first_name?: string;
  firstname?: string;
  last_name?: string;
  lastname?: string;
  language?: string;
  email?: string;
  user_level: string;
  avatar?: string | null;
  avatar_url?: string | null;
  multidomain_id?: WireId;
  available_multidomains?: readonly (number | string)[] | null;
  force_change?: WireFlag;
  menu_items: readonly RawMenuItem[];
  menu_items_mobile?: readonly RawMenuItem[] | null;
  has_unfilled_fields?: boolean;
  need_terms_and_conditions_accept?: RawTermsAndConditions | boolean | null;
  skills?: RawSkillSettings | null;
  objectives?: { occupation?: RawRole | null; areas_of_improvement?: readonly RawSkill[] | null } | null;
  aoi_channel_id?: WireId;
  authenticatorapp_pair_date?: string | null;
  vcs_mention?: boolean;
  follow_channel_notifications?: readonly string[] | null;
}

export interface RawMultiDomain {
  id: number | string;
  name: string;
  domain_url: string;
  logo_url?: string | null;
}

export interface RawUserProfile {
  avatar?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  additionalFields?: unknown;
}
