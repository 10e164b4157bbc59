import { Rating } from 'App/Components/Inputs/Rating';
import type { CourseExtended } from 'App/Mappers/Course/records';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { useRequest } from 'App/Requests/useRequest';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { ratingCourse } from 'App/Store/Course/actions';
import { useAppSelector } from 'App/Store/hooks';

import { getRateable } from './courseFacts';

export const CourseRating = ({ course }: { course: CourseExtended }) => {
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const [rate, isSending] = useRequest(ratingCourse);
  if (isOfflineMode || course.currentRating === undefined || !getRateable(course)) return null;
  return (
    <Rating
      size={DeviceInfo.isTablet ? 'md' : 'sm'}
      selectedStars={course.currentRating}
      enableRating={!course.isRating && !isSending}
      onRatingSubmit={(stars, close) => {
        rate(course.courseId, stars);
        close();
      }}
    />
  );
};
