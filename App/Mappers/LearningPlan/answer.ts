import type { Figure, Flag, Id } from '../answerFields';
import type { RawEnterStatus } from '../Course/answer';

export interface RawLearningPlanCourse {
  idCourse: Id;
  name: string;
  description?: string | null;
  image?: string | null;
  lang_code?: string | null;
  course_type: string;
  status?: string | null;
  locked?: Flag;
  can_enter?: Flag;
  can_enter_reason?: string | null;
  status_message?: string | null;
  unlocking_datetime?: string | null;
}

export interface RawLearningPlan {
  id: Id;
  name: string;
  description?: string | null;
  certificate_url?: string | null;
  image?: string | null;
  enter_status: RawEnterStatus;
  complete_percent?: Figure;
  courses: RawLearningPlanCourse[];
}
