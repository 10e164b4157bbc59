import { useNavigation } from '@react-navigation/native';

import { useNow } from 'App/Components/hooks/useNow';
import { t } from 'App/I18n/i18n';
import type { WebinarSessionDate } from 'App/Mappers/Course/sessionRecords';
import { checkEnterStatus, EnterStatus } from 'App/Mappers/Course/statuses';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useRequest } from 'App/Requests/useRequest';
import { getWebinarTools } from 'App/Store/AppConfig/actions';

import { getJoinableWebinar } from '../../Sessions/shared/eventTimes';
import { OwnSessions } from '../../Sessions/shared/SessionRow';
import { getWebinarSessions } from '../../Sessions/shared/sessionRules';
import { getStoreLink, mayHaveApp } from '../../Sessions/shared/storeLinks';
import { useIsInstructor } from '../../Sessions/shared/useCourse';
import { WebinarSessionPanel } from '../../Sessions/shared/WebinarSessionPanel';
import { canPlay } from '../shared/courseFacts';
import { CourseFrame } from '../shared/CourseFrame';
import type { CourseBodyProps } from '../shared/CourseVisit.types';
import { Countdown, NoSessions, toSessionTabs } from './sessionParts';

const SessionTab = ({ visit: { course, rules } }: CourseBodyProps) => {
  const navigation = useNavigation<ScreenNavigation>();
  const own = getWebinarSessions(course).filter(({ isEnrolled }) => isEnrolled);
  const [session] = own;
  if (!session) return <NoSessions />;
  if (own.length === 1) return <WebinarSessionPanel session={session} />;
  const open = (sessionId: string) =>
    navigation.navigate(Screen.WEBINAR_SESSION_DETAIL, { courseId: course.courseId, sessionId });
  return <OwnSessions sessions={own} design={rules.design} onPress={open} />;
};

/** Looks for the app of the webinar's tool, and goes on to the tool's screen with or without it. */
const useJoin = (courseId: string) => {
  const navigation = useNavigation<ScreenNavigation>();
  const [findApp, isFinding] = useRequest(getWebinarTools);
  const join = (sessionId: string, sessionDate: WebinarSessionDate) => {
    const open = (downloadUrl?: string) => {
      const inputs = { transition: MODAL_TRANSITION, courseId, sessionId, sessionDate, downloadUrl } as const;
      if (navigation.isFocused()) navigation.navigate(Screen.WEBINAR_TOOL, inputs);
    };
    if (!mayHaveApp(sessionDate.webinarTool)) open();
    else findApp(sessionDate.webinarTool, { onSuccess: (links) => open(getStoreLink(links)), onError: () => open() });
  };
  return [join, isFinding] as const;
};

export const WebinarBody = ({ visit }: CourseBodyProps) => {
  const { course } = visit;
  const now = useNow();
  const webinar = getJoinableWebinar(getWebinarSessions(course), now, useIsInstructor(course));
  const [join, isLoading] = useJoin(course.courseId);
  const mayJoin = visit.isAnEnrolledPowerUser || checkEnterStatus(course, [EnterStatus.PLAY]);

  const tabs = toSessionTabs(visit, {
    descriptionId: 'Webinar_Description',
    session: canPlay(course) && <SessionTab visit={visit} />,
  });
  const button =
    webinar && mayJoin
      ? { label: t('standard.join the webinar'), isLoading, onPress: () => join(webinar.sessionId, webinar.event) }
      : undefined;
  return (
    <CourseFrame
      visit={visit}
      tabs={tabs}
      note={webinar && <Countdown name={webinar.event.name} begin={webinar.begin} now={now} />}
      button={button}
    />
  );
};
