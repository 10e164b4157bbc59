import type { AssetKindWord } from '../Asset/records';
import type { CommentItem } from '../Comments/records';

export interface AssetActivity {
  flowType: 'asset';
  /** The asset's. */
  id: string;
  /** Empty for a kind that the client doesn't know. */
  contentType: AssetKindWord | '';
  title: string;
  owner: { name: string; avatar: string };
  imageUrl?: string;
  /** UTC; empty without a date. */
  when: string;
}

export interface QuestionActivity extends CommentItem {
  flowType: 'question';
  when: string;
}

export interface EnrollmentActivity {
  flowType: 'enrollment';
  id: string;
  /** Who was enrolled. */
  userId: string;
  username: string;
  email: string;
  /** Of the course or the learning plan. */
  name: string;
  contentId?: string;
  contentType: 'e-learning' | 'classroom' | 'webinar' | 'learning_plan';
  /** The platform's own word for the kind. */
  courseType: string;
  numberOfCourses?: number;
  imageUrl?: string;
  /** UTC. */
  sessionDateBegin?: string;
  when: string;
}

/** Ids are unique only within a flow. */
export type ActivityItem = AssetActivity | QuestionActivity | EnrollmentActivity;

export interface FlowCursor {
  /** How many items of the last page were of this flow. */
  count?: number;
  currentPage?: number;
  lastId?: string;
}

/** Where the next page begins; sent back to the platform as it came. */
export type ActivityPaging = Record<ActivityItem['flowType'], FlowCursor>;

export interface ActivityPage {
  items: ActivityItem[];
  extraData: ActivityPaging;
}

export const getActivityKey = ({ flowType, id }: ActivityItem): string => `${flowType}-${id}`;
