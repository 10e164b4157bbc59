import { useMemo } from 'react';

import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { countItems } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import { checkEnterStatus, EnterStatus } from 'App/Mappers/Course/statuses';
import { EdgeToEdge, Sections } from 'App/Pages/Layouts/Parallax/sections';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { useAppSelector } from 'App/Store/hooks';

import { Certificate } from '../shared/Certificate';
import { CourseContent } from '../shared/CourseContent';
import { canPlay, getProgressData, isCompleted } from '../shared/courseFacts';
import type { MainButton } from '../shared/CourseFooter';
import { CourseFrame } from '../shared/CourseFrame';
import { CourseRating } from '../shared/CourseRating';
import type { CourseBodyProps, CourseVisit } from '../shared/CourseVisit.types';
import { ProgressLine } from '../shared/ProgressLine';
import { ClosedNotice, Description, Fact, Instructors, Tags } from '../shared/sections';
import { type CourseWidgets, useCourseWidgets } from '../shared/useCourseWidgets';
import { Discussion, FileRepository, VirtualLab } from '../shared/widgetSections';

const CONTENT_TAB = 1;

const getMainButton = ({ course, rules, isAnEnrolledPowerUser, play, enroll }: CourseVisit): MainButton | undefined => {
  if (isAnEnrolledPowerUser || checkEnterStatus(course, [EnterStatus.PLAY])) {
    const label = isCompleted(course) ? t('mobile.Play Again') : t('standard.Start Learning Now');
    return course.tree.length > 0 ? { label, onPress: play } : undefined;
  }
  const canEnroll =
    checkEnterStatus(course, [EnterStatus.ENROLL]) ||
    (rules.design === 'current' && checkEnterStatus(course, [EnterStatus.IN_WAITING_LIST_ENROLL]));
  return canEnroll ? { label: t('catalog.Enroll'), onPress: enroll } : undefined;
};

/** The rows of the other tab show each object's own progress. */
const RunningDownload = ({ visit }: CourseBodyProps) => {
  const count = useAppSelector((state) => DownloadReducerSelectors.countDownloading(state, visit.course.courseId));
  return (
    count > 0 && (
      <EdgeToEdge>
        <ListSimpleItem
          type="custom"
          leftIcon="in-progress"
          title={t('mobile.download in progress')}
          description={countItems(count)}
          onPress={() => visit.onChangeTab(CONTENT_TAB)}
        />
      </EdgeToEdge>
    )
  );
};

const Overview = ({ visit, widgets }: CourseBodyProps & { widgets: CourseWidgets }) => {
  const { course } = visit;
  return (
    <Sections>
      <ClosedNotice course={course} />
      <RunningDownload visit={visit} />
      <Certificate visit={visit} />
      <CourseRating course={course} />
      <Description visit={visit} testID="Course_Description" />
      <Fact title={t('mobile.ID Number')} value={course.marketplaceId} testID="Course_ID" />
      <Fact title={t('standard.Language')} value={course.language} testID="Course_Language" />
      <Instructors course={course} />
      <Tags course={course} />
      <FileRepository widgets={widgets} />
      <Discussion widgets={widgets} />
      <VirtualLab widgets={widgets} />
    </Sections>
  );
};

const Content = ({ visit }: CourseBodyProps) => {
  const { course } = visit;
  const showsProgress = useAppSelector(AppConfigReducerSelectors.isLoNavigationAndCompletionEnabled);
  const progress = useMemo(() => getProgressData(course), [course]);
  return (
    <>
      {showsProgress && canPlay(course) && course.tree.length > 0 && <ProgressLine {...progress} idPrefix="course" />}
      <CourseContent visit={visit} count={progress.numberOfItems} />
    </>
  );
};

export const ELearningBody = ({ visit }: CourseBodyProps) => {
  const widgets = useCourseWidgets(visit);
  const tabs = [
    { title: t('app5813.Overview'), render: () => <Overview visit={visit} widgets={widgets} /> },
    { title: t('course.Content'), render: () => <Content visit={visit} /> },
  ];
  return <CourseFrame visit={visit} tabs={tabs} widgets={widgets} button={getMainButton(visit)} />;
};
