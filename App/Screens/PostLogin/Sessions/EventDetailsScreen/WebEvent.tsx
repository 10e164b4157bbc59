import { useNavigation } from '@react-navigation/native';

import { useNow } from 'App/Components/hooks/useNow';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import type { ClassroomSession, ClassroomSessionDate } from 'App/Mappers/Course/sessionRecords';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';

import { getStartNotice } from '../shared/countdown';
import { getEventTimeBegin, isEventExpired, isEventJoinable } from '../shared/eventTimes';
import { PanelSection, StartNotice } from '../shared/parts';
import { useRecording } from './useRecording';

interface WebEventProps {
  courseId: string;
  session: ClassroomSession;
  event: ClassroomSessionDate;
  isInstructor: boolean;
}

/** The online side of an event, as it is now: announced, to be joined, or over with or without a recording. */
export const WebEvent = ({ courseId, session, event, isInstructor }: WebEventProps) => {
  const navigation = useNavigation<ScreenNavigation>();
  const now = useNow();
  const isOver = isEventExpired(now, event);
  const offersRecording = session.isEnrolled && isOver && event.hasRecording;
  const watchRecording = useRecording(event, offersRecording);
  if (isOver && !session.isEnrolled) return null;

  const join = () => {
    const inputs = { courseId, sessionId: session.id, eventId: event.id };
    // Not `now`, which may be some seconds old.
    if (isEventJoinable(dayjs(), event, isInstructor))
      navigation.navigate(Screen.ILT_WEBINAR_TOOL, { ...inputs, transition: MODAL_TRANSITION });
    else navigation.navigate(Screen.ILT_EVENT_NOT_YET_STARTED, inputs);
  };

  const drawRow = () => {
    if (!session.isEnrolled) {
      return (
        <ListSimpleItem
          leftIcon="videocam"
          title={t('mobile.This event will be also virtual')}
          description={t('mobile.You will be able to join via {{tool}}', { tool: event.tool ?? '' })}
        />
      );
    }
    if (offersRecording) {
      const title = t('mobile.Watch Webinar Recording');
      return <ListSimpleItem type="custom" leftIcon="videocam" title={title} onPress={watchRecording} />;
    }
    return (
      <ListSimpleItem
        type={isOver ? 'badge' : 'custom-with-badge'}
        leftIcon="videocam"
        title={t('standard.join the webinar')}
        badge={event.userStatus}
        disabled={isOver}
        onPress={join}
      />
    );
  };

  const isOn = session.isEnrolled && !isOver && isEventJoinable(now, event, isInstructor);
  return (
    <PanelSection title={t('mobile.Web Event')}>
      {isOn && <StartNotice text={getStartNotice(getEventTimeBegin(event), now)} />}
      {drawRow()}
    </PanelSection>
  );
};
