import type { GlyphName } from 'App/Theme/Icons';
import type { CardType } from 'App/Utils/Constants/CardType';

import type { Owner } from '../Channels/mappers';

/** A course or learning plan of the learner, as cards show it. */
export interface CourseAndLP {
  _type: typeof CardType.COURSE_AND_LP;
  id: string;
  type: string;
  uri?: string | undefined;
  imageUrl: string;
  title: string;
  typeIcon: GlyphName;
  /** In seconds. */
  duration?: number | null | undefined;
  isNew: boolean;
  status: string;
  statusId: string;
  canEnter: boolean;
  /** Why it can't be entered, in the platform's words. */
  reason?: string | null | undefined;
  coursesCount: number;
  level: string;
  language: string;
  rating?: string | undefined;
  owner?: Owner | undefined;
  showWaiting: boolean;
  /** What the learner may do with it: "Hide", "Unhide", "MarkAsOutdated", "AddToPlaylist". */
  actions: string[];
  hidden: boolean;
  outdated: boolean;
  courseBeginDate: string | null;
  courseEndDate: string | null;
  enrollBeginDate: string | null;
  enrollEndDate: string | null;
}

export interface CourseAndLPList {
  items: CourseAndLP[];
  /** How many the platform has. */
  totalCount: number;
  hasMoreData: boolean;
}
