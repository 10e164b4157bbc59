import type { VideoDimensions } from 'App/Api/VideoServicesApi';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import type { VideoService } from 'App/Utils/Urls/VideoServices';

import { requestAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

// No slice keeps these answers: each belongs to the one widget that has asked.

/** The address of an uploaded picture. */
export const getImage = (filename: string, callbacks?: ActionCallbacks<string>) =>
  requestAction(Types.FETCH_IMAGE_FROM_IMAGE_WIDGET_REQUEST, { filename }, callbacks);
/** The same for a content box, after the access to the content servers has been renewed. */
export const getBackgroundImage = (filename: string, callbacks?: ActionCallbacks<string>) =>
  requestAction(Types.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_REQUEST, { filename }, callbacks);

export const getDimensions = (
  video: { videoType: VideoService; idVideo: string },
  callbacks?: ActionCallbacks<VideoDimensions>,
) => requestAction(Types.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_REQUEST, video, callbacks);
