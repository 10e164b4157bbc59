import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { t } from 'App/I18n/i18n';
import { hasSessions } from 'App/Mappers/Course/mappers';
import { isOnWaitingList } from 'App/Mappers/Course/statuses';
import { Screen } from 'App/Navigation/Screens';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import { useAppStore } from 'App/Store/hooks';
import type { RootState } from 'App/Store/rootReducer';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { TYPE_WEBINAR } from 'App/Utils/Constants/content';

import type { CourseRules } from '../shared/courseRules';
import type { CourseVisit } from '../shared/CourseVisit.types';
import { findLinkedObject } from '../shared/objectRules';
import { getEnrolmentNews, getNotices, getSignatureNotice, type NoticeContext } from './notices';
import type { CourseRead, CourseScreenProps } from './useCourseRead';
import { useNotices } from './useNotices';

const SESSION_TAB = 1;

const getNoticeContext = (state: RootState, rules: CourseRules): NoticeContext => ({
  rules,
  user: SessionReducerSelectors.getLoggedUser(state),
  eSignature: AppConfigReducerSelectors.getBootstrap(state)?.settings.eSignature,
  isEcommerceActive: AppConfigReducerSelectors.isEcommerceActive(state),
});

/** What follows a read, once the learner looks at the course: its notices, and the way on to what a link has named. */
export const useArrival = ({ navigation, route }: CourseScreenProps, read: CourseRead, visit: CourseVisit) => {
  const { course, rules, tell } = visit;
  const { courseId } = course;
  const store = useAppStore();
  const showNotices = useNotices(visit.leave);
  const greetedReads = useRef(0);
  const toldEnrolment = useRef<object>(undefined);
  const link = useRef({ loId: route.params.loId, sessionId: route.params.sessionId });

  const tellOfEnrolment = () => {
    const enrolment = CourseReducerSelectors.getEnrollment(store.getState(), { courseId });
    const news = enrolment && enrolment !== toldEnrolment.current && getEnrolmentNews(course, enrolment, rules);
    if (!news) return;
    if (!isOnWaitingList(course)) toldEnrolment.current = enrolment;
    if (rules.tellsOfSessionEnrolment) visit.onChangeTab(SESSION_TAB);
    tell(t(news));
  };

  const openSession = (sessionId: string) => {
    const session = { courseId, sessionId };
    if (!course.sessions.some(({ id }) => id === sessionId)) tell(t('conference._NO_ROOM_AVAILABLE'));
    else if (course.type === TYPE_WEBINAR) navigation.navigate(Screen.WEBINAR_SESSION_DETAIL, session);
    else if (rules.design === 'classic')
      navigation.navigate(Screen.CLASSROOM_SESSION_DETAIL, { ...session, isSessionSwitching: false });
    else {
      const isUserEnrollable = !course.sessions.some(({ isEnrolled }) => isEnrolled);
      navigation.navigate(Screen.ILT_SESSION_DETAIL, { ...session, isUserEnrollable });
    }
  };

  /** A linked object waits until the learner may enter the course; each opens only once. */
  const followLink = () => {
    const { loId, sessionId } = link.current;
    const object = loId ? findLinkedObject(course, loId) : undefined;
    link.current = { loId: object ? undefined : loId, sessionId: undefined };
    if (sessionId && hasSessions(course)) openSession(sessionId);
    if (object) visit.objects.open(object);
  };

  const arrive = useEffectEvent((reads: number) => {
    const context = getNoticeContext(store.getState(), rules);
    if (reads > greetedReads.current) {
      greetedReads.current = reads;
      showNotices(getNotices(course, context));
      tellOfEnrolment();
    }
    if (reads === 0 || !getSignatureNotice(course, context)) followLink();
  });

  const isReady = useIsFocused() && !read.isLoading;
  useEffect(() => {
    if (isReady) arrive(read.reads);
  }, [isReady, read.reads]);
};
