import type { LinkFilters } from './LinkFilters';

export const DeeplinkAction = {
  Play: 'play',
  Sign: 'sign',
  Session: 'session',
  Universal_Link: 'universal_link',
  Unsupported: 'unsupported',
} as const;

export type DeeplinkAction = (typeof DeeplinkAction)[keyof typeof DeeplinkAction];

/** What a link asks for, whichever way it came. All ids are texts as they stand in the link. */
export interface DeepLinkData {
  /** The page to open; empty when the link names none. */
  pageIdentifier: string;
  /** The kind of content to open on top of the home page. */
  typeContent?: string;
  /** That content, or the catalogue or page of the platform. */
  idContent?: string;
  action?: DeeplinkAction;
  /** The learning object or session of a course, or the course of a learning plan. */
  idObject?: string;
  idSession?: string;
  /** The learning object of a course inside a learning plan. */
  idLo?: string;
  /** The platform that the link belongs to. */
  domainParam?: string;
  /** Signs the user in: never log it, never save it. */
  tokenParam?: string;
  widgetType?: string;
  catalogFilters?: LinkFilters;
  myCoursesFilters?: LinkFilters;
  confirmEmailToken?: string;
}
