import type { ComponentType } from 'react';

import { OfflineAuthoringPlayer } from 'App/Players/Document/OfflineAuthoringPlayer';
import { AssetEmbeddedVideo } from 'App/Players/EmbeddedVideo/AssetEmbeddedVideo';
import { LinkPlayer } from 'App/Players/Link/LinkPlayer';
import type { AssetPlayerProps } from 'App/Players/shared/AssetPlayer';
import { AssetSlides } from 'App/Players/Slides/AssetSlides';
import { AssetVideo } from 'App/Players/Video/AssetVideo';
import { getOwn } from 'App/Utils/Basics/getOwn';
import type { UsageEvent } from 'App/Utils/Usage/UsageEvents.types';

interface AssetKind {
  /** Without one the learner reads "Coming soon". */
  Player?: ComponentType<AssetPlayerProps>;
  /** For the downloaded file, where it needs another. */
  LocalPlayer?: ComponentType<AssetPlayerProps>;
  event?: UsageEvent;
}

const slides: AssetKind = { Player: AssetSlides, event: 'BF_8_1_Slides_player' };
const embeddedVideo: AssetKind = { Player: AssetEmbeddedVideo };

/** By the word for the asset's type. */
const assetKinds: Record<string, AssetKind> = {
  images: { ...slides, event: 'BF_8_0_Image_player' },
  ppt: slides,
  document: slides,
  authoring: slides,
  pdf: { ...slides, LocalPlayer: OfflineAuthoringPlayer },
  excel: { ...slides, LocalPlayer: OfflineAuthoringPlayer },

  video: { Player: AssetVideo, event: 'BF_8_3_Video_player' },
  audio: { Player: AssetVideo, event: 'BF_8_8_Audio_player' },
  youtube: { ...embeddedVideo, event: 'BF_8_4_Youtube_video_player' },
  wistia: { ...embeddedVideo, event: 'BF_8_5_Wistia_video_player' },
  vimeo: { ...embeddedVideo, event: 'BF_8_6_Vimeo_video_player' },

  link: { Player: LinkPlayer, event: 'BF_8_2_Link_player' },
  vellum: { Player: LinkPlayer },
};

export const getAssetKind = (type: string): AssetKind => getOwn(assetKinds, type) ?? {};
