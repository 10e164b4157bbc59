import { LOStatus } from 'App/Mappers/Course/statuses';
import type { VideoProgress } from 'App/Platform/VideoPlayer';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { isWatched } from '../shared/mediaRules';

const REPORT_MS = 10_000;

/** Tells platform and device how far a video has been seen: at its start, every ten seconds, at its end. */
export const createVideoReports = ({ trackLo, onTrackDB }: Pick<CoursePlayerProps, 'trackLo' | 'onTrackDB'>) => {
  let hasLoaded = false;
  let period: ReturnType<typeof setTimeout> | undefined;
  let waiting: VideoProgress | undefined;

  const send = (position: number, complete: boolean, status: string) => {
    const bookmark = Math.round(position);
    onTrackDB({ trackStatus: complete ? LOStatus.COMPLETED : LOStatus.IN_PROGRESS, bookmark });
    trackLo({ status, payload: { track: { bookmark, complete } } });
  };
  const endPeriod = () => {
    const last = waiting;
    clearTimeout(period);
    period = waiting = undefined;
    return last;
  };
  const onProgress = (progress: VideoProgress) => {
    if (period) {
      waiting = progress;
      return;
    }
    send(progress.currentPosition, isWatched(progress.currentPosition, progress.duration), LOStatus.IN_PROGRESS);
    period = setTimeout(() => {
      const last = endPeriod();
      if (last) onProgress(last);
    }, REPORT_MS);
  };

  return {
    onLoad({ currentPosition }: VideoProgress) {
      if (!hasLoaded && currentPosition === 0) send(0, false, LOStatus.IN_PROGRESS);
      hasLoaded = true;
    },
    onProgress,
    onEnd({ currentPosition }: VideoProgress) {
      endPeriod();
      send(currentPosition, true, LOStatus.COMPLETED);
    },
    /** Sends what still waits. No end will follow, so a video that counts as seen has the course read anew. */
    onLeave() {
      const last = endPeriod();
      if (!last) return;
      const complete = isWatched(last.currentPosition, last.duration);
      send(last.currentPosition, complete, complete ? LOStatus.COMPLETED : LOStatus.IN_PROGRESS);
    },
  };
};
