import type { ComponentType } from 'react';

import type { NamedType } from 'App/I18n/Labels';
import { Assignment } from 'App/Players/Assignment/Assignment';
import { PlayerChecklist } from 'App/Players/Checklist/PlayerChecklist';
import { EmbeddableLoPlayer } from 'App/Players/Embeddable/EmbeddableLoPlayer';
import { CourseEmbeddedVideo } from 'App/Players/EmbeddedVideo/CourseEmbeddedVideo';
import { ESignature } from 'App/Players/ESignature/ESignature';
import { PlayerFile } from 'App/Players/File/PlayerFile';
import { PlayerGoogleDrive } from 'App/Players/GoogleDrive/PlayerGoogleDrive';
import { PlayerHTML } from 'App/Players/Html/PlayerHTML';
import { PlayerLTI } from 'App/Players/Lti/PlayerLTI';
import { ScormOffline } from 'App/Players/OfflineScorm/ScormOffline';
import type { CoursePlayerProps } from 'App/Players/shared/CoursePlayer';
import { CourseSlides } from 'App/Players/Slides/CourseSlides';
import { PlayerSurvey } from 'App/Players/Survey/PlayerSurvey';
import { PlayerQuiz } from 'App/Players/Test/PlayerQuiz';
import { CourseVideo } from 'App/Players/Video/CourseVideo';
import type { AnyRequest } from 'App/Store/core/action';
import { fetchEmbeddableLo, fetchLaunchParams } from 'App/Store/LearningObject/actions';
import { quizPlay } from 'App/Store/Quiz/actions';
import { getOwn } from 'App/Utils/Basics/getOwn';
import type { UsageEvent } from 'App/Utils/Usage/UsageEvents.types';

interface PlayerKind {
  /** Without one the learner reads "Coming soon". */
  Player?: ComponentType<CoursePlayerProps>;
  /** What must have arrived before the player mounts. Not asked for an object that plays from the device. */
  fetch?: (loId: string) => AnyRequest;
  /** The copy on the device plays only in offline mode, and then with this player. */
  offlineOnly?: { Player?: ComponentType<CoursePlayerProps> };
  /** Phones keep it in portrait. */
  isUpright?: boolean;
  event?: UsageEvent;
  /** In offline mode, where it differs. */
  offlineEvent?: UsageEvent;
}

const fetchScorm = (loId: string) => fetchEmbeddableLo(loId, true);
const fetchEmbeddable = (loId: string) => fetchEmbeddableLo(loId, false);

const embeddable: PlayerKind = { Player: EmbeddableLoPlayer, fetch: fetchEmbeddable };
const slides: PlayerKind = {
  Player: CourseSlides,
  fetch: fetchLaunchParams,
  event: 'BF_4_6_Slides_player',
  offlineEvent: 'BF_5_2_Slides_player_and_synch',
};
const embeddedVideo: PlayerKind = { Player: CourseEmbeddedVideo, fetch: fetchLaunchParams };
const page: PlayerKind = {
  Player: PlayerHTML,
  fetch: fetchLaunchParams,
  event: 'BF_4_9_HTML_player',
  offlineEvent: 'BF_5_5_HTML_player_and_synch',
};
const survey: PlayerKind = {
  Player: PlayerSurvey,
  fetch: fetchLaunchParams,
  event: 'BF_4_15_Survey_player',
};

/** By the platform's word for the type of a learning object. */
const playerKinds: Readonly<Partial<Record<NamedType, PlayerKind>>> = {
  scormorg: {
    Player: EmbeddableLoPlayer,
    fetch: fetchScorm,
    offlineOnly: { Player: ScormOffline },
    event: 'BF_4_1_SCORM_player',
    offlineEvent: 'BF_5_0_SCORM_player_and_synch',
  },
  tincan: { ...embeddable, event: 'BF_4_2_Tincan_player', offlineEvent: 'BF_5_1_Tincan_player_and_synch' },
  aicc: { ...embeddable, event: 'BF_4_5_AICC_player' },
  elucidat: { ...embeddable, event: 'BF_4_3_Elucidat_player' },

  pdf: slides,
  images: slides,
  excel: slides,
  ppt: slides,
  authoring: slides,
  image: { ...slides, Player: undefined },

  video: {
    Player: CourseVideo,
    fetch: fetchLaunchParams,
    event: 'BF_4_7_Video_player',
    offlineEvent: 'BF_5_3_Video_player_and_synch',
  },
  youtube: { ...embeddedVideo, event: 'BF_4_11_Youtube_video_player' },
  wistia: { ...embeddedVideo, event: 'BF_4_12_Wistia_video_player' },
  vimeo: { ...embeddedVideo, event: 'BF_4_13_Vimeo_video_player' },

  html: page,
  htmlpage: page,
  file: {
    Player: PlayerFile,
    fetch: fetchEmbeddable,
    event: 'BF_4_8_File_player',
    offlineEvent: 'BF_5_4_File_player_and_synch',
  },
  lti: { Player: PlayerLTI, fetch: fetchLaunchParams, event: 'BF_4_4_LTI_player' },
  googledrive: { Player: PlayerGoogleDrive, fetch: fetchLaunchParams, event: 'BF_4_10_Google_Drive_player' },
  'e-signature': { Player: ESignature, isUpright: true, event: 'BF_4_17_E_signature' },

  test: { Player: PlayerQuiz, fetch: quizPlay, event: 'BF_4_14_Test_Quiz_player' },
  survey,
  poll: survey,

  deliverable: { ...slides, Player: Assignment, isUpright: true },
  otj: { Player: PlayerChecklist, fetch: fetchLaunchParams, isUpright: true },
};

export const getPlayerKind = (type = ''): PlayerKind => getOwn(playerKinds, type) ?? {};
