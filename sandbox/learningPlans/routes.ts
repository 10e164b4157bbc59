import type { RawLearningPlan, RawLearningPlanCourse } from 'App/Mappers/LearningPlan/answer';

import { Refusal } from '../answers';
import { getEnterStatus } from '../courses/courseAnswer';
import { coursesData, findCourse, findEnrolment, type Learner } from '../courses/data';
import { signedIn } from '../routing';

const toPlanCourse = (learner: Learner, courseId: number): RawLearningPlanCourse => {
  const { name, picture, language, kind } = findCourse(learner.data, courseId);
  const item = findEnrolment(learner, courseId)?.item;
  return {
    idCourse: courseId,
    name,
    description: '',
    image: picture ?? '',
    lang_code: language,
    course_type: kind,
    status: item?.status ?? '',
    locked: item?.can_enter === false,
    can_enter: item !== undefined && item.can_enter !== false,
    can_enter_reason: item?.can_enter_reason ?? null,
  };
};

export const learningPlanRoutes = [
  signedIn.get('/learn/v1/lp/:id', (call): { data: RawLearningPlan } => {
    const plan = call
      .data(coursesData)
      .catalogue.find(({ id, kind }) => id === Number(call.params.id) && kind === 'learning_plan');
    if (!plan) throw new Refusal(404, 'This learning plan does not exist');
    const courses = plan.courseIds.map((id) => toPlanCourse(call, id));
    const completed = courses.filter(({ status }) => status === 'completed');
    return {
      data: {
        id: plan.id,
        name: plan.name,
        image: plan.picture ?? '',
        enter_status: getEnterStatus(plan, findEnrolment(call, plan.id)),
        complete_percent: Math.round((100 * completed.length) / (courses.length || 1)),
        courses,
      },
    };
  }),
];
