import { useNavigation } from '@react-navigation/native';
import type { Dayjs } from 'dayjs';

import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { useNow } from 'App/Components/hooks/useNow';
import { t } from 'App/I18n/i18n';
import { checkEnterStatus, EnterStatus } from 'App/Mappers/Course/statuses';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';

import { ClassroomSessionPanel } from '../../Sessions/shared/ClassroomSessionPanel';
import { getNearestILTEvent } from '../../Sessions/shared/eventTimes';
import { sessionRoutes } from '../../Sessions/shared/sessionRoutes';
import { OwnSessions } from '../../Sessions/shared/SessionRow';
import { getClassroomSessions, isSeatAvailable } from '../../Sessions/shared/sessionRules';
import { useIsInstructor } from '../../Sessions/shared/useCourse';
import { type SessionActions, useSessionActions } from '../../Sessions/shared/useSessionActions';
import { canPlay } from '../shared/courseFacts';
import { CourseFrame } from '../shared/CourseFrame';
import type { CourseBodyProps } from '../shared/CourseVisit.types';
import { useCourseWidgets } from '../shared/useCourseWidgets';
import { Discussion, FileRepository, VirtualLab } from '../shared/widgetSections';
import { getApprovalNotice, getClassroomButton, hasOpenSession } from './classroomRules';
import { Countdown, NoSessionChosen, NoSessions, toSessionTabs } from './sessionParts';

interface SessionTabProps extends CourseBodyProps {
  actions: SessionActions;
  now: Dayjs;
}

const SessionTab = ({ visit: { course }, actions, now }: SessionTabProps) => {
  const navigation = useNavigation<ScreenNavigation>();
  const { design } = actions;
  const own = getClassroomSessions(course).filter(({ isEnrolled }) => isEnrolled);
  const [session] = own;
  if (!session) return hasOpenSession({ course, design, now }) ? <NoSessionChosen /> : <NoSessions />;
  if (own.length > 1) {
    const open = (sessionId: string) =>
      navigation.navigate(sessionRoutes[design].details, { courseId: course.courseId, sessionId });
    return <OwnSessions sessions={own} design={design} onPress={open} />;
  }
  const isWaiting = checkEnterStatus(course, [EnterStatus.IN_WAITING_LIST_PLAY]) || !isSeatAvailable(course, session);
  return (
    <ClassroomSessionPanel
      course={course}
      session={session}
      actions={actions}
      notice={getApprovalNotice(course)}
      hidesUnenroll={design === 'current' && isWaiting}
    />
  );
};

export const ClassroomBody = ({ visit }: CourseBodyProps) => {
  const { course } = visit;
  const { courseId } = course;
  const { design } = visit.rules;
  const navigation = useNavigation<ScreenNavigation>();
  const now = useNow();
  const widgets = useCourseWidgets(visit);
  // Here and not in the tab: a request goes on when the learner turns to another one.
  const actions = useSessionActions({
    courseId,
    design,
    isBusy: visit.isBusy,
    onLeft: visit.reload,
    onShowPdf: visit.skipNextRefresh,
  });

  // The classic design knows nothing of web events, instructors' rights, approvals and widgets.
  const isCurrent = design === 'current';
  const isInstructor = useIsInstructor(course) && isCurrent;
  const sessions = getClassroomSessions(course);
  const nearest = isCurrent ? getNearestILTEvent(sessions, now, isInstructor) : undefined;
  const approval = isCurrent ? getApprovalNotice(course) : undefined;
  const hasSessionTab =
    canPlay(course) || isInstructor || (isCurrent && checkEnterStatus(course, [EnterStatus.IN_WAITING_LIST_PLAY]));

  const isStaff = isInstructor || visit.isAnEnrolledPowerUser;
  const button = getClassroomButton({ course, design, now, isStaff, canJoinEvent: nearest !== undefined });
  const presses = {
    enroll: visit.enroll,
    chooseSession: () => navigation.navigate(sessionRoutes[design].choose, { transition: MODAL_TRANSITION, courseId }),
    join: () =>
      nearest &&
      navigation.navigate(Screen.ILT_WEBINAR_TOOL, {
        transition: MODAL_TRANSITION,
        courseId,
        sessionId: nearest.sessionId,
        eventId: nearest.event.id,
      }),
  };

  const tabs = toSessionTabs(visit, {
    descriptionId: 'Classroom_Description',
    notice: approval && <InlineNotification type="alert" {...approval} />,
    widgets: isCurrent && (
      <>
        {sessions.some(({ isEnrolled }) => isEnrolled) && <FileRepository widgets={widgets} />}
        <Discussion widgets={widgets} />
        <VirtualLab widgets={widgets} />
      </>
    ),
    session: hasSessionTab && <SessionTab visit={visit} actions={actions} now={now} />,
  });
  return (
    <CourseFrame
      visit={visit}
      tabs={tabs}
      widgets={widgets}
      hidesPrice={isInstructor}
      note={nearest && <Countdown name={nearest.event.name} begin={nearest.begin} now={now} />}
      button={button && { label: t(button.label), onPress: presses[button.action] }}
    />
  );
};
