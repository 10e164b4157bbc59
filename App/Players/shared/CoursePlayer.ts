import type { Ref } from 'react';

import type { EmbeddableLo, LaunchParams, LoItem } from 'App/Mappers/LearningObject/records';
import type { OfflineReport } from 'App/Offline/Progress/reports';
import type { Report } from 'App/Store/LearningObject/actions';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import type { PlayerChrome } from './PlayerFrame';

/** How a player has a say in its own end. Most need none. */
export interface CoursePlayerHandle {
  /** Ends a package before close, previous and next; the host then gives it two seconds to send its last state. */
  unload?: () => void;
  /** Asks before the player is left, by a link too, and calls `leave` if the learner really wants to go. */
  confirmClose?: (leave: () => void) => void;
  /** Where the close control and the back key lead only one step back. */
  stepBack?: (() => void) | undefined;
}

/**
 * What the course player gives the player of a learning object. Each object gets a player of its own, mounted once its
 * data are there. Both report functions never change, speak for this object alone, and still work while it unmounts.
 */
export interface CoursePlayerProps extends PlayerChrome {
  ref?: Ref<CoursePlayerHandle>;
  /** Its status follows the course. Whether it plays from the device is settled when it opens. */
  item: LoItem;
  /** Whichever of the two the type's row fetches; neither for an object that plays from the device. */
  launchParams?: LaunchParams;
  embeddableLo?: EmbeddableLo;
  /** Reports to the platform; does nothing in offline mode. */
  trackLo: (report: Report, callbacks?: ActionCallbacks) => void;
  /** Reports to the records of a downloaded course, online too. The learner is told of a failure. */
  onTrackDB: (report: OfflineReport, callbacks?: ActionCallbacks) => void;
  /** Fetches the object's data again and mounts a new player, for addresses that have expired. */
  reload: () => void;
  /** Opens the next chapter of the same SCORM package; there only while that one is open and not done. */
  playNextChapter?: () => void;
  /** The course's status when the course player opened. */
  statusCourse?: string;
  /** Shows a message on the screen below. */
  showToast?: (label: string) => void;
}
