import { useEffect, useState } from 'react';

import { getCourseLP } from 'App/Store/Course/actions';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { LearningPlanPresentation } from './LearningPlanPresentation';
import { SheetFrame } from './SheetFrame';
import type { SheetProps } from './SideSheet.types';

/** Presents a course of a learning plan that the learner can't open yet. */
export const LearningPlanCourseSheet = ({ params, onClose }: SheetProps<'LP_PRESENTATION'>) => {
  const { title, courseSelected, courseStatusMessage, onLinkPress } = params;
  const { courseId } = courseSelected;
  const dispatch = useAppDispatch();
  const deadline = useAppSelector((state) => CourseReducerSelectors.getCourse(state, { courseId })?.deadline);
  const [refusal, setRefusal] = useState<string>();
  useEffect(() => {
    const onError = ({ code, message }: TaskFailure) => code === ErrorCodes.BAD_REQUEST_ERROR && setRefusal(message);
    dispatch(getCourseLP(courseId, { onError }));
  }, [dispatch, courseId]);
  return (
    <SheetFrame title={title} onClose={onClose}>
      <LearningPlanPresentation
        courseSelected={courseSelected}
        courseStatusMessage={courseStatusMessage}
        deadline={deadline}
        refusal={refusal}
        onLinkPress={onLinkPress}
      />
    </SheetFrame>
  );
};
