import type { ResourceRecord, TrackingRecord } from 'App/Offline/Database/DbRecords.types';

import type { AssignmentItem } from '../Assignment/records';
import type { TrainingMaterialChecklist } from '../Checklist/records';
import type { LtiField } from './answer';
import type { SurveyPage } from './surveys';

export interface Subtitle {
  label: string;
  src: string;
  srclang: string;
}

/** A tool's launch keeps the platform's names: they are what the platform has signed. */
type LtiLaunch = Partial<Record<LtiField, string>> & { completion_mode?: string; oauth_skipped_params: string[] };

/** What the client's own players need to start an object from the platform. Addresses of media carry the learner's access. */
export interface LaunchParams extends LtiLaunch, AssignmentItem {
  /** Made ready for a web player; `originalUrl` is the same as the platform gave it. */
  url?: string;
  originalUrl?: string;
  /** A slide's index or a video's second; never negative, but it may lie beyond the end. */
  bookmark: number;
  slides: { uri: string }[];
  mp4Url?: string;
  hlsUrl?: string;
  isSeekable?: boolean;
  subtitles?: Subtitle;
  /** None where the platform has sent no questions, which is no survey without any. */
  surveyPages?: SurveyPage[] | undefined;
  completeOnOpen: boolean;
  /** The observation checklist that is assigned to the learner. */
  assignment?: TrainingMaterialChecklist;
}

/** A package that the platform plays in a web page, or a file. */
export interface EmbeddableLo {
  id: string;
  title: string;
  /** May hold the learner's token: it belongs in no log. */
  url?: string;
  /** Plays the object in another app. */
  mobilePlayDeepLink?: string;
  fileName: string;
  /** Bytes. */
  fileSize: string;
}

/** A learning object in the row that the course player steps through. */
export interface LoItem {
  /** A chapter of a SCORM package is "12:3". */
  id: string;
  courseId: string;
  type: string;
  title: string;
  /** The description, which may hold HTML, or else the name of the type. */
  info: string;
  /** The e-signature's is that of the course's signature: "pending", "signed" ... */
  status: string;
  resourceId: string;
  locked: boolean;
  thumbnail?: string;
  /** Both only when this learner has downloaded the object. */
  currentResourceItem?: ResourceRecord;
  currentTrackingItem?: TrackingRecord;
}
