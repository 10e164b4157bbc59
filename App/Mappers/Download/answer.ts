import type { Figure, Flag, Id } from '../answerFields';

export interface RawScoItem {
  sco_id: Id;
  launch_url?: string | null;
  requirements?: string | null;
  mastery_score?: Figure;
}

export interface RawDownloadMetadata {
  presentation_order?: Id[] | null;
  prerequisites?: Id[] | null;
  seek_mode?: Id | null;
  external?: { deeplink_play?: string | null; deeplink_download?: string | null } | null;
  scorm_version?: string | null;
  scorm_items?: RawScoItem[] | null;
}

export interface RawDownloadTracking {
  bookmark?: Figure;
  scorm_items?: { sco_id: Id; cmi: Record<string, unknown> }[] | null;
}

export interface RawDownloadObject {
  id: Id;
  type: string;
  resource_id?: Id | null;
  size?: Figure;
  path?: string | null;
  metadata?: RawDownloadMetadata | null;
  tracking?: RawDownloadTracking | null;
}

export interface RawDownloadCourse {
  total_size?: Figure;
  job_status?: string;
  success?: Flag;
  los: RawDownloadObject[];
}

// What the synchronisation sends

export interface RawTrackingItem {
  lo_id: string;
  first_attempt: string;
  last_attempt: string;
  tracking: { complete: boolean; bookmark?: number; cmi?: Record<string, string> };
}

export interface RawSessionTime {
  lo_id: string;
  context: string;
  start_at: string;
  end_at: string;
}
