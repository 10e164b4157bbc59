import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import type { AdditionalEnrollmentFields, CourseExtended } from 'App/Mappers/Course/records';
import { useRequest } from 'App/Requests/useRequest';
import { enrollToCourse, getAdditionalEnrollmentFields } from 'App/Store/Course/actions';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { useQuestions } from './useQuestions';

/** Shows the platform's own reason where it gave one; the screen stays. */
export const useRefusalAlert = () => {
  const showNotice = useNotice();
  return ({ message }: TaskFailure) =>
    showNotice({ content: message ?? t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN') });
};

interface Enrolment {
  sessionId?: string;
  /** Gets the course as it is after the enrolment. */
  onSuccess: (course: CourseExtended) => void;
}

/** `enroll()` asks the course's questions, if it has any, and enrols once however often it is pressed. */
export const useEnrolment = (courseId: string) => {
  const store = useAppStore();
  const onError = useRefusalAlert();
  const askAndSend = useQuestions();
  const [readFields, isReadingFields] = useRequest(getAdditionalEnrollmentFields);
  const isEnrolling = useAppSelector((state) => CourseReducerSelectors.isEnrolling(state, { courseId }));

  const enroll = ({ sessionId, onSuccess }: Enrolment) => {
    const state = store.getState();
    if (CourseReducerSelectors.isEnrolling(state, { courseId })) return;
    const ask = (fields?: AdditionalEnrollmentFields) =>
      askAndSend(fields, (enrollmentFields) =>
        enrollToCourse({ courseId, enrollmentFields, sessionId }, { onSuccess, onError }),
      );

    const fields = CourseReducerSelectors.getEnrollmentFields(state, { courseId });
    // Somebody who is in the course already, and only chooses a session, has answered them.
    if (fields || CourseReducerSelectors.getCourse(state, { courseId })?.enrolled) ask(fields);
    else readFields(courseId, { onSuccess: ask, onError });
  };

  return [enroll, isReadingFields || isEnrolling] as const;
};
