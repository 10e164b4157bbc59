import type { Figure, Flag, Id } from '../answerFields';
import type { RawRole, RawSkill } from '../Skills/mappers';
import type { RawTermsAndConditions } from '../TermsAndConditions/answer';

/** The answer of a sign-in, and the token records that pages hand over. */
export interface RawLogin {
  id_user?: Id | null;
  access_token: string;
  expires_in?: Figure;
  token_type?: string;
  scope?: string;
  refresh_token?: string;
}

export interface RawMenuItem {
  id: Id;
  code: string;
  label?: string;
  route: string;
  icon?: string;
  url?: string;
  target?: string | null;
}

export interface RawSkillSettings {
  default_channel_id?: Id | null;
  default_channel_is_visible?: Flag;
  non_default_channel_is_visible?: Flag;
  is_skills_active: Flag;
  user_is_profiled: Flag;
  third_party_enabled: Flag;
}

export interface RawSession {
  user_id?: Id | null;
  id?: Id | null;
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
  multidomain_id?: Id | null;
  available_multidomains?: readonly Id[] | null;
  force_change?: Flag;
  menu_items: readonly RawMenuItem[];
  menu_items_mobile?: readonly RawMenuItem[] | null;
  has_unfilled_fields?: Flag;
  need_terms_and_conditions_accept?: RawTermsAndConditions | boolean | null;
  skills?: RawSkillSettings | null;
  objectives?: { occupation?: RawRole | null; areas_of_improvement?: readonly RawSkill[] | null } | null;
  aoi_channel_id?: Id | null;
  authenticatorapp_pair_date?: string | null;
  vcs_mention?: Flag;
  follow_channel_notifications?: readonly string[] | null;
}

export interface RawMultiDomain {
  id: Id;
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
