import { call, put, race, take, type SagaGenerator } from 'typed-redux-saga';

import * as AssetApi from 'App/Api/AssetApi';
import { getAssetFileUrl } from 'App/Api/DownloadApi';
import { t } from 'App/I18n/i18n';
import type { AssetDetail } from 'App/Mappers/Asset/records';
import { buildAssetLocalPath, insertAssetRecords, removeAsset } from 'App/Offline/Downloads/assets';
import { addAssetThumbnail } from 'App/Offline/Downloads/thumbnails';

import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformStep, platformTask } from '../core/platformTask';
import { report } from '../core/report';
import type { SensitiveInfo } from '../core/sessionHelpers';
import { download } from '../core/transfer';
import * as Actions from './actions';

const PROGRESS_MS = 500;

type Request = ActionOf<typeof Actions.downloadAssetRequest>;
type Stop = ActionOf<typeof Actions.stopDownloadAssetRequest>;

function* fetchAsset({ payload: { assetId }, callbacks }: Request, session: SensitiveInfo): SagaGenerator<AssetDetail> {
  const asset = yield* call(AssetApi.getAsset, session, { id: assetId, cdn: yield* getCdnAccess(session) });
  yield* report(callbacks?.onSuccess, { message: t('mobile.Download is starting') });
  yield* download({
    url: getAssetFileUrl(session, { assetId }),
    uri: buildAssetLocalPath(session.originalDomain, asset),
    accessToken: session.accessToken,
    onProgress: ({ transferred, total }) => Actions.downloadAssetProgress(assetId, transferred, total),
    progressMs: PROGRESS_MS,
  });
  return asset;
}

/** `onSuccess` hears of the start and of the end; a stop calls nothing. */
export const downloadAssetSagas = platformStep<Request>({
  *run(action, session) {
    const { assetId } = action.payload;
    const isStop = (other: { type: string }) =>
      other.type === Actions.STOP_ASSET_DOWNLOAD_REQUEST && (other as Stop).payload.assetId === assetId;
    const { asset } = yield* race({ stop: take(isStop), asset: call(fetchAsset, action, session) });
    if (!asset) {
      yield* put(Actions.downloadAssetFailure(assetId));
      return;
    }

    yield* call(insertAssetRecords, session, asset);
    yield* put(Actions.downloadAssetSuccess(assetId));
    yield* report(action.callbacks?.onSuccess, {
      message: t('mobile.{{item}} has been downloaded successfully', { item: asset.title }),
    });
    void addAssetThumbnail(session.originalDomain, asset);
  },
  failure: ({ payload }) => Actions.downloadAssetFailure(payload.assetId),
  skipNetworkError: true,
});

export const removeInformalContentSagas = platformTask<ActionOf<typeof Actions.removeInformalContent>>({
  *run({ payload: { assetId, title } }, session) {
    yield* call(removeAsset, session, assetId);
    yield* put(Actions.removeInformalContentSuccess(assetId));
    return { message: t('mobile.{{item}} has been removed from the Offline Content area', { item: title }) };
  },
});
