import { useEffect, useEffectEvent, useState } from 'react';

import { getCourseLP } from 'App/Store/Course/actions';
import { useAppDispatch } from 'App/Store/hooks';

import { LearningPlanPresentation, type PresentationError } from './LearningPlanPresentation';
import { SheetFrame } from './SheetFrame';
import type { SheetProps } from './SideSheet.types';

/** Presents a course of a learning plan that the learner can't open yet. */
export const LearningPlanCourseSheet = ({ params, onClose }: SheetProps<'LP_PRESENTATION'>) => {
  const { title, courseSelected, courseStatusMessage, onLinkPress } = params;
  const { courseId } = courseSelected;
  const dispatch = useAppDispatch();
  const [error, setError] = useState<PresentationError>();
  const fetchCourse = useEffectEvent(() => {
    dispatch(getCourseLP(courseId, { onError: ({ code, message }) => message && setError({ code, message }) }));
  });
  useEffect(() => fetchCourse(), []);
  return (
    <SheetFrame title={title} onClose={onClose}>
      <LearningPlanPresentation
        courseSelected={courseSelected}
        courseId={courseId}
        courseStatusMessage={courseStatusMessage}
        errorLpPresentation={error}
        onLinkPress={onLinkPress}
      />
    </SheetFrame>
  );
};
