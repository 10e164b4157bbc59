import type { CourseEnterStatus } from '../Course/records';

export interface LearningPlanCourse {
  courseId: string;
  name: string;
  /** HTML. */
  description: string;
  image: string;
  langCode: string;
  type: string;
  /** The kind in the learner's words. */
  typeLabels: string;
  status: string;
  locked: boolean;
  canEnter?: boolean | undefined;
  canEnterReason?: string | undefined;
  /** Why the course is locked; "{datetime}" in it stands for `unlockingDatetime`, which is UTC. */
  statusMessage?: string | undefined;
  unlockingDatetime: string | null;
}

export interface LearningPlan {
  /** The plan's own id. */
  courseId: string;
  name: string;
  /** HTML. */
  description: string;
  image: string;
  certificateUrl?: string | undefined;
  enterStatus: CourseEnterStatus;
  completionPercentage: number;
  courses: LearningPlanCourse[];
}
