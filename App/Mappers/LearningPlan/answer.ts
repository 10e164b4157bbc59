import type { RawEnterStatus } from '../Course/answer';

export interface RawLearningPlanCourse {
  idCourse: number | string;
  name: string;
  description?: string | null;
  image?: string | null;
  lang_code?: string | null;
  course_type: string;
  status?: string | null;
  locked?: boolean | null;
  can_enter?: boolean;
  can_enter_reason?: string | null;
  status_message?: string | null;
  unlocking_datetime?: string | null;
}

export interface RawLearningPlan {
  id: number | string;
  name: string;
  description?: string | null;
  certificate_url?: string | null;
  image?: string | null;
  enter_status: RawEnterStatus;
  complete_percent?: number | null;
  courses: RawLearningPlanCourse[];
}
