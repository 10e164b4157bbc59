import { call } from 'typed-redux-saga';

import { getReadUrl } from 'App/Api/UploadApi';
import { getVideoDimensions } from 'App/Api/VideoServicesApi';
import { getUriWithCdnQs } from 'App/Utils/Urls/UrlHelpers';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { report } from '../core/report';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

const getPresignedImageUrlSagas = platformTask<ActionOf<typeof Actions.getImage | typeof Actions.getBackgroundImage>>({
  *run({ payload: { filename } }, session) {
    const cdn = yield* getCdnAccess(session);
    // The platform wants a type, and takes this one for every picture.
    const { url } = yield* call(getReadUrl, session, { collection: 'uploads', filename, mime: 'image/png' } as const);
    return getUriWithCdnQs({ uri: url, ...cdn });
  },
});

/** Outside the usual frame: a video service's refusal or silence says nothing about the session or the connection. */
function* getVideoDimensionsSagas({ payload, callbacks }: ActionOf<typeof Actions.getDimensions>) {
  const size = yield* call(() => getVideoDimensions(payload).catch(() => ({ width: 0, height: 0 })));
  yield* report(callbacks?.onSuccess, size);
}

export const contentWidgetsTaskRows = [
  taskRow({ on: Actions.FETCH_IMAGE_FROM_IMAGE_WIDGET_REQUEST, run: getPresignedImageUrlSagas, mode: 'every' }),
  taskRow({
    on: Actions.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_REQUEST,
    run: getPresignedImageUrlSagas,
    mode: 'every',
    needsCdn: true,
  }),
  taskRow({
    on: Actions.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_REQUEST,
    run: getVideoDimensionsSagas,
    mode: 'every',
  }),
];
