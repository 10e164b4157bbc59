import type { Figure, Flag } from '../answerFields';
import type { RawAssignment } from '../Assignment/answer';
import type { RawChecklistAssignment } from '../Checklist/answer';
import type { RawQuizAcknowledge } from '../Quiz/answer';
import type { RawSurveyQuestion } from './surveys';

/** The fields of a signed LTI launch, in the order in which the tool gets them. */
export const LTI_FIELDS = [
  'context_id',
  'context_title',
  'resource_link_id',
  'resource_link_title',
  'lti_version',
  'lti_message_type',
  'oauth_consumer_key',
  'oauth_signature_method',
  'oauth_timestamp',
  'oauth_nonce',
  'oauth_version',
  'oauth_callback',
  'oauth_signature',
  'user_id',
  'roles',
  'mode',
  'launch_presentation_document_target',
  'launch_presentation_return_url',
  'launch_presentation_width',
  'launch_presentation_height',
  'target',
  'tool_consumer_info_product_family_code',
  'tool_consumer_instance_name',
  'tool_consumer_instance_contact_email',
  'tool_consumer_instance_guid',
  'basiclti_submit',
  'lis_person_name_given',
  'lis_person_name_family',
  'lis_person_name_full',
  'lis_person_contact_email_primary',
  'lis_person_sourcedid',
  'lis_result_sourcedid',
  'lis_outcome_service_url',
] as const;
export type LtiField = (typeof LTI_FIELDS)[number];

interface RawSubtitle {
  default?: Flag;
  label?: string;
  src?: string;
  srclang?: string;
}

/** Each kind of object fills the fields that its player reads. */
export interface RawLaunchParams extends RawAssignment, Partial<Record<LtiField, string | number | null>> {
  title?: string;
  url?: string | null;
  launch_url?: string | null;
  mobile_play_deeplink?: string | null;
  filename?: string;
  filesize?: Figure;
  bookmark?: Figure;
  slides?: string[] | null;
  mp4_url?: string | null;
  hls_url?: string | null;
  is_seekable?: Flag;
  subtitles?: RawSubtitle[] | null;
  pages?: RawSurveyQuestion[][] | null;
  completion_mode?: string;
  oauth_skipped_params?: string[] | null;
  /** Of an observation checklist. */
  assignment?: RawChecklistAssignment | null;
}

export interface RawPlayAnswer {
  data?: { launch_params?: RawLaunchParams };
}

/** For some kinds the report of an opening answers with the content: a page's markup, a file's address. */
export interface RawAcknowledge {
  contents?: string;
  url?: string;
}

export interface RawTrackAnswer {
  data?: { acknowledge?: RawAcknowledge & RawQuizAcknowledge };
}

export interface RawSignAnswer {
  data?: { recovery_code?: string };
}
