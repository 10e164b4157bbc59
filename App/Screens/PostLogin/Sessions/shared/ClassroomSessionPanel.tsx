import { View } from 'react-native';

import { InlineNotification } from 'App/Components/Feedback/InlineNotification';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { HtmlView } from 'App/Components/Text/HtmlView';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { toFullDate } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { CourseExtended } from 'App/Mappers/Course/records';
import type { ClassroomSession } from 'App/Mappers/Course/sessionRecords';

import { DateStrip } from './DateStrip';
import { PersonalPerformanceEvaluation } from './Evaluation';
import { EventRow } from './EventRow';
import { InstructorList } from './InstructorList';
import { Inset, Labelled, PanelHead, ShortDescription } from './parts';
import { SessionDate } from './SessionDate';
import { findLocation, isSeatAvailable, isWaiting } from './sessionRules';
import type { SessionActions } from './useSessionActions';

interface PanelNotice {
  title: string;
  subtitle: string;
}

interface PanelProps {
  course: CourseExtended;
  session: ClassroomSession;
  actions: SessionActions;
  /** Takes the place of the notice that the session is full. */
  notice?: PanelNotice;
  hidesUnenroll?: boolean;
}

const getQuotaNotice = ({ course, session }: PanelProps): PanelNotice | undefined => {
  if (session.isInstructor || isSeatAvailable(course, session)) return undefined;
  return {
    title: t('mobile.Session Maximum Enrollment Quota Reached'),
    subtitle: t(
      isWaiting(session)
        ? 'mobile.You have been placed on the session waiting list, In order to attend session events and view training material, your enrollment needs to be approved by the Administrator'
        : 'mobile.You can book on the waiting list, but you need to wait for Administrator approval to attend the session events',
    ),
  };
};

const OwnPlace = ({ course, session, actions, hidesUnenroll }: PanelProps) =>
  session.isEnrolled && (
    <>
      {course.canSessionChange && (
        <ListSimpleItem
          leftIcon="calendar-edit"
          title={t('standard.Change Session')}
          disabled={actions.isLeaving}
          onPress={() => actions.change(session.id)}
          testID="session_change"
        />
      )}
      {course.canSessionSelfUnenroll && !hidesUnenroll && (
        <ListSimpleItem
          leftIcon="calendar-close"
          title={t('standard.Unenroll from this session')}
          disabled={actions.isLeaving}
          onPress={() => actions.leave(session.id)}
          testID="session_unenroll"
        />
      )}
    </>
  );

/** A tile for each event, with its times and its venue right below. */
const ClassicPanel = (props: PanelProps) => {
  const { session, actions } = props;
  const { name, description, dates } = session;
  const deadline = session.isEnrolled ? '' : toFullDate(session.lastSubscriptionDate);
  const isOneEvent = dates.length === 1;
  const renderEvent = (index: number) => {
    const event = dates[index];
    const location = event && findLocation(session, event);
    return event && <SessionDate {...{ event, location }} showDate={isOneEvent} venueActions={actions.venue} />;
  };
  return (
    <View>
      <PanelHead title={name} testID={`session_title-${name}`}>
        {deadline ? (
          <Labelled label={t('classroom.Last subscription date')} testID="session_last_subscription_date">
            <TypographyText>{deadline}</TypographyText>
          </Labelled>
        ) : null}
        {description ? (
          <Labelled label={t('mobile.About this session')}>
            <ShortDescription>
              <HtmlView mayBeTyped source={description} onLinkPress={actions.onLinkPress} />
            </ShortDescription>
          </Labelled>
        ) : null}
      </PanelHead>
      <OwnPlace {...props} />
      <PersonalPerformanceEvaluation session={session} actions={actions} />
      <DateStrip days={dates.map(({ date }) => date)} hidesTiles={isOneEvent} renderDay={renderEvent} />
    </View>
  );
};

/** A tile for each day, above rows that lead to its events. */
const CurrentPanel = (props: PanelProps) => {
  const { session, actions, notice = getQuotaNotice(props) } = props;
  const { name, description, dates } = session;
  const days = [...new Set(dates.map(({ date }) => date))];
  const renderDay = (index: number) => (
    <Inset>
      {dates
        .filter(({ date }) => date === days[index])
        .map((event) => (
          <EventRow
            key={event.id}
            event={event}
            location={findLocation(session, event)}
            onPress={() => actions.showEvent(session.id, event.id)}
          />
        ))}
    </Inset>
  );
  return (
    <View>
      {notice && <InlineNotification type="alert" {...notice} />}
      <PanelHead title={name} testID={`session_title-${name}`}>
        {description ? (
          <ShortDescription>
            <HtmlView mayBeTyped source={description} onLinkPress={actions.onLinkPress} />
          </ShortDescription>
        ) : null}
      </PanelHead>
      <OwnPlace {...props} />
      <InstructorList instructors={session.instructors} onShowAll={actions.showInstructors} />
      <PersonalPerformanceEvaluation session={session} actions={actions} />
      <DateStrip days={days} renderDay={renderDay} />
    </View>
  );
};

export const ClassroomSessionPanel = (props: PanelProps) =>
  props.actions.design === 'classic' ? <ClassicPanel {...props} /> : <CurrentPanel {...props} />;
