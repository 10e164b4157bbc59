import { type ComponentType, useMemo, useState } from 'react';

import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { hasSessions } from 'App/Mappers/Course/mappers';
import type { CourseExtended } from 'App/Mappers/Course/records';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import type { CourseRules } from '../shared/courseRules';
import type { CourseBodyProps, CourseVisit } from '../shared/CourseVisit.types';
import { useDescriptionLinks } from '../shared/useDescriptionLinks';
import { useEnrolment } from '../shared/useEnrolment';
import { useArrival } from './useArrival';
import { useCourseMenu } from './useCourseMenu';
import type { CourseRead, CourseScreenProps } from './useCourseRead';
import { useDownloads } from './useDownloads';
import { usePlayer } from './usePlayer';

interface OpenCourseProps {
  screen: CourseScreenProps;
  read: CourseRead;
  course: CourseExtended;
  rules: CourseRules;
  Body: ComponentType<CourseBodyProps>;
  onImport: () => void;
}

/** All that courses of every kind can do, handed to the body of this one's kind. */
export const OpenCourse = ({ screen, read, course, rules, Body, onImport }: OpenCourseProps) => {
  const { leave, reload, skipNextRefresh } = read;
  const isImported = screen.route.params.isCourseImported !== false;
  const isPowerUser = useAppSelector(SessionReducerSelectors.isPowerUser);
  const [activeTab, onChangeTab] = useState(0);
  const tell = useTell();

  const { open, play, tellNotPlayable } = usePlayer(course, { tell, leave });
  const { getCourseItem, openMenu, pressDownload } = useDownloads(course);
  const { headerActions, isUnenrolling } = useCourseMenu({ course, rules, leave, getDownloadItem: getCourseItem });
  const [enroll, isEnrolling] = useEnrolment(course.courseId);
  const objects = useMemo(
    () => ({ open, openMenu, pressDownload, tellNotPlayable }),
    [open, openMenu, pressDownload, tellNotPlayable],
  );

  const visit: CourseVisit = {
    course,
    rules,
    isAnEnrolledPowerUser: isPowerUser && Boolean(course.enrolled),
    activeTab,
    onChangeTab,
    headerActions,
    objects,
    play,
    enroll: isImported ? () => enroll({ onSuccess: read.onRead }) : onImport,
    // Sessions change on other screens; until they are read again, the button may be that of the state before.
    isBusy: isEnrolling || isUnenrolling || (hasSessions(course) && read.isLoading),
    isImported,
    reload,
    skipNextRefresh,
    leave,
    tell,
    onLinkPress: useDescriptionLinks(rules),
  };
  useArrival(screen, read, visit);

  return <Body visit={visit} />;
};
