import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { BottomAction } from 'App/Components/Buttons/BottomAction';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { ScreenNavigation, ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { changeToClassroomSession } from 'App/Store/Course/actions';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { useEnrolment, useRefusalAlert } from '../../Courses/shared/useEnrolment';
import { ClassroomSessionPanel } from '../shared/ClassroomSessionPanel';
import { SessionPage } from '../shared/SessionPage';
import { useClassroomSession } from '../shared/useCourse';
import { useSessionActions } from '../shared/useSessionActions';
import { getFooterLabel, getWarning, isForSale, type Offer } from './offer';

type SessionDetailsProps = Pick<
  ScreenProps<typeof Screen.CLASSROOM_SESSION_DETAIL | typeof Screen.ILT_SESSION_DETAIL>,
  'route'
>;

/** Takes a place in the session: a first one, or one in exchange for another. */
const useBooking = ({ route }: SessionDetailsProps, onBooked: () => void) => {
  const { courseId, sessionId, isSessionSwitching, oldSessionId = '' } = route.params;
  const tell = useTell();
  const onError = useRefusalAlert();
  const [enroll, isEnrolling] = useEnrolment(courseId);
  const [change, isChanging] = useRequest(changeToClassroomSession);

  const onChanged = () => {
    trackUserActivity('ILT_SESSION_CHANGED');
    onBooked();
    tell(t('mobile.The session has been changed successfully'));
  };
  const book = () =>
    isSessionSwitching
      ? change({ courseId, newSessionId: sessionId, oldSessionId }, { onSuccess: onChanged, onError })
      : enroll({ sessionId, onSuccess: onBooked });
  return [book, isEnrolling || isChanging] as const;
};

/** One session of a classroom course, where the learner enrols in it, changes to it or leaves it. */
export const SessionDetailsScreen = ({ route }: SessionDetailsProps) => {
  const navigation = useNavigation<ScreenNavigation>();
  const { showSnackbar, hideSnackbar } = useSnackbarContext();
  const { courseId, isSessionSwitching = false, isUserEnrollable = true } = route.params;
  const design = route.name === Screen.ILT_SESSION_DETAIL ? 'current' : 'classic';
  const { course, session } = useClassroomSession(route.params);

  // It reads the course again as it comes into view.
  const returnToCourse = () => navigation.dispatch(StackActions.popTo(Screen.COURSE_SCREEN, {}, { merge: true }));
  const actions = useSessionActions({ courseId, design, onLeft: returnToCourse });
  const [book, isBooking] = useBooking({ route }, returnToCourse);

  const offer: Offer | undefined = course && session && { course, session, design, isSessionSwitching };
  const label = offer && isUserEnrollable ? getFooterLabel(offer) : undefined;
  const warning = offer && getWarning(offer);
  useEffect(() => {
    if (warning) showSnackbar({ label: warning, mode: 'EVENT', duration: 'LONG', actionType: 'NONE' });
  }, [warning, showSnackbar]);

  const goBack = () => {
    if (isForSale(course)) hideSnackbar();
    if (!actions.isFetchingAttachment) navigation.goBack();
  };

  return (
    <SessionPage
      title={t('statistic._VIEW_SESSION_DETAILS')}
      onHomePress={goBack}
      footer={
        label ? <BottomAction.Single label={label} isLoading={isBooking} onPress={book} testID="enroll-button" /> : null
      }
    >
      {offer && <ClassroomSessionPanel course={offer.course} session={offer.session} actions={actions} />}
    </SessionPage>
  );
};
