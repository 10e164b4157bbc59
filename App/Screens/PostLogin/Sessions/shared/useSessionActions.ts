import { useNavigation } from '@react-navigation/native';

import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { CourseInstructor } from 'App/Mappers/Course/sessionRecords';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useRequest } from 'App/Requests/useRequest';
import { unenrollToClassroomSession } from 'App/Store/Course/actions';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { type CourseDesign, courseRules } from '../../Courses/shared/courseRules';
import { useAttachment } from '../../Courses/shared/useAttachment';
import { useDescriptionLinks } from '../../Courses/shared/useDescriptionLinks';
import { sessionRoutes } from './sessionRoutes';
import { useVenueActions } from './useVenueActions';

interface SessionHost {
  courseId: string;
  design: CourseDesign;
  /** Until the course has been read again, the session may be one that she has changed. */
  isBusy?: boolean;
  /** The learner has left the session, and the stored course doesn't know it yet. */
  onLeft: () => void;
  onShowPdf?: () => void;
}

/** What a classroom session's panel can do, on the course screen and on the session's own. */
export const useSessionActions = ({ courseId, design, isBusy = false, onLeft, onShowPdf }: SessionHost) => {
  const navigation = useNavigation<ScreenNavigation>();
  const confirm = useConfirm();
  const tell = useTell();
  const [unenroll, isLeaving] = useRequest(unenrollToClassroomSession);
  const [openAttachment, isFetchingAttachment] = useAttachment(courseId, onShowPdf);

  const onSuccess = () => {
    trackUserActivity('ILT_SESSION_UNENROLLED');
    onLeft();
    tell(t('mobile.You have been unenrolled from this session'));
  };

  return {
    design,
    user: useAppSelector(SessionReducerSelectors.getLoggedUser),
    venue: useVenueActions(),
    onLinkPress: useDescriptionLinks(courseRules[design].classroom),
    openAttachment,
    isFetchingAttachment,
    isLeaving: isLeaving || isBusy,
    leave: (sessionId: string) =>
      confirm({
        title: t('mobile.Are you sure you want to unenroll from the current session?'),
        content: t('standard.Please, confirm that you want to unsubscribe from the current session'),
        label: t('mobile.Yes, unenroll'),
        isDestructive: true,
        action: () => unenroll(courseId, sessionId, { onSuccess }),
      }),
    change: (oldSessionId: string) =>
      navigation.navigate(sessionRoutes[design].change, { transition: MODAL_TRANSITION, courseId, oldSessionId }),
    showEvent: (sessionId: string, eventId: string) =>
      navigation.navigate(Screen.ILT_EVENT_DETAILS, { courseId, sessionId, eventId }),
    showInstructors: (instructors: CourseInstructor[]) =>
      navigation.navigate(Screen.ILT_INSTRUCTORS_SCREEN, { instructors }),
  };
};

export type SessionActions = ReturnType<typeof useSessionActions>;
