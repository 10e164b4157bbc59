import type { Dayjs } from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { ParallaxTab } from 'App/Pages/Layouts/Parallax';
import { Sections } from 'App/Pages/Layouts/Parallax/sections';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { Spacing } from 'App/Theme/Metrics';

import { toWebinarCountdownText } from '../../Sessions/shared/countdown';
import { getMinutesTo } from '../../Sessions/shared/eventTimes';
import { Certificate } from '../shared/Certificate';
import { CourseContent } from '../shared/CourseContent';
import { CourseRating } from '../shared/CourseRating';
import type { CourseBodyProps, CourseVisit } from '../shared/CourseVisit.types';
import { AdditionalFields, ClosedNotice, Description, Instructors } from '../shared/sections';
import { notices } from './notices';

// What classroom and webinar courses have in common.

interface SessionTabs {
  descriptionId: string;
  /** Takes the place of the notice that the course is closed. */
  notice?: ReactNode;
  /** At the end of the first tab. */
  widgets?: ReactNode;
  /** Without it the tab is hidden. */
  session: ReactNode;
}

const DetailsFailure = ({ visit: { course, reload, isBusy } }: CourseBodyProps) => {
  const hasFailed = useAppSelector((state) => CourseReducerSelectors.lacksSessionDetails(state, course));
  return hasFailed && !isBusy && <LoadFailure isCompact onTryAgain={reload} />;
};

export const toSessionTabs = (visit: CourseVisit, parts: SessionTabs): ParallaxTab[] => {
  const { course } = visit;
  const renderAbout = () => (
    <Sections>
      {parts.notice ?? <ClosedNotice course={course} />}
      <Certificate visit={visit} />
      <CourseRating course={course} />
      <Description visit={visit} testID={parts.descriptionId} />
      <Instructors course={course} />
      <AdditionalFields course={course} />
      {parts.widgets}
    </Sections>
  );
  const renderSession = () => (
    <View style={styles.session}>
      <DetailsFailure visit={visit} />
      {parts.session}
    </View>
  );
  return [
    { title: t('mobile.about'), render: renderAbout },
    { title: t('classroom.Session'), hidden: !parts.session, render: renderSession },
    { title: t('course.Content'), render: () => <CourseContent visit={visit} /> },
  ];
};

export const NoSessions = () => (
  <View style={styles.empty}>
    <BlankSlate
      type="svg"
      svg="DateNotAvailable"
      title={t(notices.noSessions.title)}
      subtitle={t(notices.noSessions.text)}
    />
  </View>
);

export const NoSessionChosen = () => (
  <View style={styles.empty}>
    <BlankSlate
      type="svg"
      svg="Calendar"
      title={t('mobile.You have not selected a session yet')}
      subtitle={t('mobile.Please select one, and click Enroll into this session')}
    />
  </View>
);

/** Above the button that joins the event. */
export const Countdown = ({ name, begin, now }: { name: string; begin: Dayjs; now: Dayjs }) => (
  <View style={styles.countdown}>
    <TypographyText typography="title_05" numberOfLines={2}>
      {name}
    </TypographyText>
    <TypographyText typography="subtitle" color="secondary" numberOfLines={1}>
      {toWebinarCountdownText(getMinutesTo(begin, now))}
    </TypographyText>
  </View>
);

const styles = StyleSheet.create({
  session: { paddingBottom: Spacing.md },
  empty: { paddingVertical: Spacing.lg },
  countdown: { paddingVertical: Spacing.xxs },
});
