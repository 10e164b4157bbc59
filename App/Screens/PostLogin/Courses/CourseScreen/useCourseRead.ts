import { useRef, useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { t } from 'App/I18n/i18n';
import type { CourseExtended } from 'App/Mappers/Course/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useRecordHold } from 'App/Requests/useRecordHold';
import { useRecordRead } from 'App/Requests/useRecordRead';
import { useSentProgress } from 'App/Requests/useSentProgress';
import { getCourse, getWidgetCourse, resetCourseReducer } from 'App/Store/Course/actions';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { type CourseDesign, courseRules } from '../shared/courseRules';

export type CourseScreenProps = ScreenProps<typeof Screen.COURSE_SCREEN>;

/** The course as it was before a read that is under way: half-way there its sessions lack their details. */
const useSettledCourse = (courseId: string) => {
  const stored = useAppSelector((state) => CourseReducerSelectors.getCourse(state, { courseId }));
  const isReading = useAppSelector((state) => CourseReducerSelectors.isReadingCourse(state, { courseId }));
  const [settled, setSettled] = useState(stored);
  if (!isReading && settled !== stored) setSettled(stored);
  return { course: isReading ? settled : stored, isReading };
};

/** Reads the course whenever the screen comes into view, and forgets it when the screen is gone. */
export const useCourseRead = ({ navigation, route }: CourseScreenProps, design: CourseDesign) => {
  const { courseId, virtualProvider } = route.params;
  const store = useAppStore();
  const { course, isReading } = useSettledCourse(courseId);
  /** How often the platform has sent the course; the downloaded copy doesn't count. */
  const [reads, setReads] = useState(0);
  /** Nothing can have changed, as after a certificate. */
  const skipsNext = useRef(false);

  useRecordHold(resetCourseReducer, courseId);

  const leave = useSteady(() => {
    if (CourseReducerSelectors.isFetchingAttachment(store.getState(), { courseId })) return;
    navigation.goBack();
  });
  const { load, status, pageStatus } = useRecordRead(getCourse, {
    record: course,
    leave,
    toReason: ({ code }) => (code === ErrorCodes.BAD_REQUEST_ERROR ? t('notification.Course has expired') : undefined),
  });

  const onRead = useSteady((fresh: CourseExtended) => {
    if (fresh.courseId && fresh.courseId !== courseId) {
      navigation.setParams({ courseId: fresh.courseId });
      return;
    }
    const rules = getOwn(courseRules[design], fresh.type);
    if (rules) trackUserActivity(rules.usageEvent);
    // A marketplace's course has no widgets before the platform has imported it.
    if (rules?.readsWidgets && route.params.isCourseImported !== false) store.dispatch(getWidgetCourse(courseId, true));
    setReads((count) => count + 1);
  });

  const reload = useSteady(() => load({ courseId, virtualProvider, callbacks: { onSuccess: onRead } }));

  useSentProgress(() => {
    if (navigation.isFocused()) reload();
  });

  const onWillFocus = () => {
    // An enrolment that is still under way ends with a read of its own.
    const isSkipped = skipsNext.current || CourseReducerSelectors.isEnrolling(store.getState(), { courseId });
    skipsNext.current = false;
    if (!isSkipped) reload();
  };

  return {
    course,
    isLoading: isReading || status === 'loading',
    pageStatus: isReading ? 'loading' : pageStatus,
    reads,
    reload,
    onRead,
    onWillFocus,
    skipNextRefresh: () => void (skipsNext.current = true),
    leave,
  } as const;
};

export type CourseRead = ReturnType<typeof useCourseRead>;
