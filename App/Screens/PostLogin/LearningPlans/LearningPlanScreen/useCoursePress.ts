import { useDelayedCall } from 'App/Components/hooks/useDelayedCall';
import { useSteady } from 'App/Components/hooks/useSteady';
import { useSideSheetContext } from 'App/Components/Overlays/SideSheetContext';
import { t } from 'App/I18n/i18n';
import type { LearningPlan, LearningPlanCourse } from 'App/Mappers/LearningPlan/records';
import { Screen } from 'App/Navigation/Screens';
import { resetCourseReducer } from 'App/Store/Course/actions';
import { useAppDispatch } from 'App/Store/hooks';

import { canOpenCourse, getLockMessage } from './planRules';
import type { LearningPlanScreenProps } from './usePlanRequests';

/** Presses that follow each other within this time open one screen. */
const PRESS_PAUSE_MS = 500;

/** Opens a course of the plan, or presents it in a sheet while the learner can't enter it. */
export const useCoursePress = (
  navigation: LearningPlanScreenProps['navigation'],
  plan: LearningPlan | undefined,
  onLinkPress: (url: string) => void,
) => {
  const dispatch = useAppDispatch();
  const { openLpPresentationSideSheet, closeSideSheet } = useSideSheetContext();
  const open = useDelayedCall((courseId: string) => {
    if (navigation.isFocused()) navigation.push(Screen.COURSE_SCREEN, { courseId });
  }, PRESS_PAUSE_MS);

  const present = (course: LearningPlanCourse) =>
    openLpPresentationSideSheet({
      title: t('profile.Additional Info'),
      courseSelected: course,
      courseStatusMessage: getLockMessage(course),
      onLinkPress: (url) => {
        // In this order: closing forgets the course, and the link may lead to that very one.
        closeSideSheet();
        onLinkPress(url);
      },
      onClose: () => dispatch(resetCourseReducer(course.courseId)),
    });

  return useSteady((course: LearningPlanCourse) => {
    if (plan && canOpenCourse(plan, course)) open.call(course.courseId);
    else present(course);
  });
};
