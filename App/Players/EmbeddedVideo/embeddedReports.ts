import { LOStatus } from 'App/Mappers/Course/statuses';

import type { CoursePlayerProps } from '../shared/CoursePlayer';
import { isWatched } from '../shared/mediaRules';
import type { PageMessage } from './VideoPage';

/** Turns what a video's page says into reports to the platform. The page sets the pace. */
export const createEmbeddedReports = (trackLo: CoursePlayerProps['trackLo']) => {
  let untold: PageMessage | undefined;

  const send = (bookmark: number, complete: boolean) => {
    untold = undefined;
    trackLo({
      status: complete ? LOStatus.COMPLETED : LOStatus.IN_PROGRESS,
      payload: { track: { bookmark, complete } },
    });
  };
  const sendPlace = ({ seconds, duration }: PageMessage) => send(Math.trunc(seconds), isWatched(seconds, duration));

  return {
    onPlayback: (message: PageMessage) => {
      if (message.type === 'PLAYING' || message.type === 'PAUSED') sendPlace(message);
      else if (message.type === 'ENDED') send(0, true);
      else if (message.type === 'MOVED') untold = message;
    },
    onLeave: () => untold && sendPlace(untold),
  };
};
