import { View } from 'react-native';

import { ListCalendarItem } from 'App/Components/Lists/ListCalendarItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { toShortDate } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { CourseSession } from 'App/Mappers/Course/sessionRecords';
import { Icons } from 'App/Theme/Icons';

import type { CourseDesign } from '../../Courses/shared/courseRules';
import { PanelHead } from './parts';
import { isWaiting } from './sessionRules';

interface SessionRowProps {
  session: CourseSession;
  design: CourseDesign;
  showsPlace?: boolean;
  /** It is full, and has no waiting list. */
  isLocked?: boolean;
  onPress?: (sessionId: string) => void;
}

const getPlace = ({ locations }: CourseSession) =>
  locations.length > 1 ? t('classroom.Multiple locations') : locations[0]?.name;

export const SessionRow = ({ session, design, showsPlace, isLocked, onPress }: SessionRowProps) => {
  const hasOwnDays = design === 'current' && session.type === 'classroom';
  const [first, last] = hasOwnDays ? [session.beginDay, session.endDay] : [session.startDate, session.endDate];
  const days = first && last && [t('standard.From'), toShortDate(first), t('standard.to'), toShortDate(last)].join(' ');
  const press = onPress && (() => onPress(session.id));
  return (
    <ListCalendarItem
      type="action"
      date={first ?? ''}
      title={session.name}
      description={[days, showsPlace && getPlace(session)].filter(Boolean).join(' | ')}
      badge={hasOwnDays && isWaiting(session) ? 'waiting' : undefined}
      warning={isLocked ? t('mobile.Maximum Enrollment Quota Reached') : undefined}
      disabled={isLocked}
      rightIcon={isLocked ? 'lock' : Icons.get('chevron-right')}
      rightIconLabel={isLocked ? undefined : t('standard.Details')}
      onPressMain={press}
      onPressRightIcon={press}
    />
  );
};

interface OwnSessionsProps extends Pick<SessionRowProps, 'design' | 'onPress'> {
  sessions: readonly CourseSession[];
}

/** For a learner who is in more than one session of a course. */
export const OwnSessions = ({ sessions, ...row }: OwnSessionsProps) => (
  <View>
    <PanelHead title={t('mobile.Multiple Sessions Enrollment')}>
      <TypographyText>
        {t('mobile.You are enrolled in {{count}} different sessions for this course', { count: sessions.length })}
      </TypographyText>
    </PanelHead>
    {sessions.map((session) => (
      <SessionRow key={session.id} session={session} {...row} />
    ))}
  </View>
);
