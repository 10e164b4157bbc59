import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Outline } from 'App/Components/Accessibility/Outline';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { CourseExtended } from 'App/Mappers/Course/records';
import { ParallaxLayout } from 'App/Pages/Layouts/Parallax';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { useRequest } from 'App/Requests/useRequest';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { importCourse } from 'App/Store/Course/actions';
import { useAppSelector } from 'App/Store/hooks';
import type { RootState } from 'App/Store/rootReducer';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { TYPE_CLASSROOM, TYPE_ELEARNING, TYPE_WEBINAR } from 'App/Utils/Constants/content';

import { type CourseDesign, courseRules } from '../shared/courseRules';
import type { CourseBodyProps } from '../shared/CourseVisit.types';
import { useRefusalAlert } from '../shared/useEnrolment';
import { ClassroomBody } from './ClassroomBody';
import { ELearningBody } from './ELearningBody';
import { notices } from './notices';
import { OpenCourse } from './OpenCourse';
import { type CourseScreenProps, useCourseRead } from './useCourseRead';
import { useNotices } from './useNotices';
import { WebinarBody } from './WebinarBody';

/** What is drawn for each kind of course. */
const bodies: Record<string, ComponentType<CourseBodyProps>> = {
  [TYPE_ELEARNING]: ELearningBody,
  [TYPE_CLASSROOM]: ClassroomBody,
  [TYPE_WEBINAR]: WebinarBody,
};

const TOP_EDGE = ['top'] as const;
const ROW_HEIGHT = 72;

const getDesign = (state: RootState): CourseDesign => {
  const toggles = AppConfigReducerSelectors.getFeatureToggles(state);
  const hasVirtualSessions =
    AppConfigReducerSelectors.isILTEnabled(state) && RemoteConfig.get('VIRTUAL_ILT_ENABLED', { toggles });
  return hasVirtualSessions ? 'current' : 'classic';
};

const Importing = () => (
  <View style={styles.middle}>
    <Spinner relative />
    <TypographyText role="status">{t('mobile.Importing the course')}</TypographyText>
  </View>
);

const Arriving = ({ route, leave }: Pick<CourseScreenProps, 'route'> & { leave: () => void }) => {
  const { courseTitle = '', courseType = '', courseImage } = route.params;
  return (
    <Outline>
      <ParallaxLayout
        title={courseTitle}
        type={courseType}
        typeLabel={courseType}
        imageUrl={courseImage}
        onBackPress={leave}
        tabs={[{ title: '', render: () => <ListLoader rows={4} rowHeight={ROW_HEIGHT} /> }]}
        activeTab={0}
        onChangeTab={() => undefined}
      />
    </Outline>
  );
};

const UnknownKind = ({ leave }: { leave: () => void }) => {
  const showNotices = useNotices(leave);
  const explain = useEffectEvent(() => showNotices([notices.unknownKind]));
  useEffect(() => explain(), []);
  return (
    <View style={styles.middle}>
      <BlankSlate type="svg" svg="Denied" subtitle={t(notices.unknownKind.text)} />
    </View>
  );
};

/** The platform makes a course of its own out of the marketplace's, and the screen goes on with that one. */
const useImport = ({ navigation, route }: CourseScreenProps) => {
  const [send, isImporting] = useRequest(importCourse);
  const onError = useRefusalAlert();
  const start = (course: CourseExtended) =>
    send({
      courseId: course.courseId,
      courseTitle: course.name,
      courseDescription: course.descriptionHTML,
      courseThumbnail: course.thumbnail,
      virtualProvider: route.params.virtualProvider,
      uidWidget: route.params.uidWidget,
      callbacks: { onSuccess: (courseId) => navigation.setParams({ courseId, isCourseImported: true }), onError },
    });
  return [start, isImporting] as const;
};

const Course = (screen: CourseScreenProps) => {
  const design = useAppSelector(getDesign);
  const read = useCourseRead(screen, design);
  const [startImport, isImporting] = useImport(screen);
  const { course } = read;
  const rules = course && getOwn(courseRules[design], course.type);
  const Body = course && getOwn(bodies, course.type);
  const isOpen = course && rules && Body && !isImporting;

  // It has come from a card, whose picture and title stand where those of the course will be.
  const isArriving = !course && !isImporting && read.pageStatus === 'loading' && !!screen.route.params.courseType;
  const hasPicture = isOpen || isArriving;

  const drawPlaceholder = () => {
    if (isArriving) return <Arriving route={screen.route} leave={read.leave} />;
    if (isImporting) return <Importing />;
    if (course) return <UnknownKind leave={read.leave} />;
    return <LoadState isEmpty status={read.pageStatus} onTryAgain={read.reload} />;
  };

  return (
    <Skeleton
      // An open course has a bar of its own, over its picture.
      type={hasPicture ? 'Hidden' : 'Navigation'}
      title={course?.name ?? screen.route.params.courseTitle}
      homeIcon="arrow-left"
      isTransparent
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      safeAreaDisabledEdges={hasPicture ? TOP_EDGE : undefined}
      offlineBannerType="Interactable"
      onWillFocus={read.onWillFocus}
      onHomePress={read.leave}
    >
      {isOpen ? (
        <OpenCourse
          screen={screen}
          read={read}
          course={course}
          rules={rules}
          Body={Body}
          onImport={() => startImport(course)}
        />
      ) : (
        drawPlaceholder()
      )}
    </Skeleton>
  );
};

/** A course of any kind. Another id, as after an import, is another visit. */
export const CourseScreen = (screen: CourseScreenProps) => <Course key={screen.route.params.courseId} {...screen} />;

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.md, padding: Spacing.md },
});
