import { call, delay, put, select } from 'typed-redux-saga';

import * as ContributeApi from 'App/Api/ContributeApi';
import * as UploadApi from 'App/Api/UploadApi';
import { Labels } from 'App/I18n/Labels';
import { toMediaType } from 'App/Mappers/Contribute/mappers';
import type { ContributeDetails, ContributeResponse, ContributionType } from 'App/Mappers/Contribute/records';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { CardType } from 'App/Utils/Constants/CardType';
import { toFraction } from 'App/Utils/Device/transfers';
import { VELLUM_REGEX } from 'App/Utils/Urls/Regexes';
import { findVideoService } from 'App/Utils/Urls/VideoServices';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { upload } from '../core/transfer';
import * as Actions from './actions';
import { runContribution } from './runContribution';

/** A link has nothing to upload; its card stands empty for so long, and as long full. */
const LINK_STEP_MS = 1000;
const PROGRESS_MS = 2000;

const subfolders = { image: 'images', video: 'video' };

const showCard = (key: string, type: ContributionType, contributeRequestData: ContributeDetails) =>
  Actions.addAssetToUpload({
    _type: CardType.ASSET_IN_UPLOADING,
    key,
    typeAsset: type === 'link' ? 'link' : 'media',
    typeLabel: Labels.get('itemTypes', type),
    progress: 0,
    error: false,
    contributeRequestData,
  });

const toConvertingCard = ({ id, title }: ContributeResponse, type: ContributionType, thumbnailUrl?: string) => ({
  _type: CardType.ASSET_IN_CONVERTING,
  id,
  title,
  thumbnailUrl,
  assetType: type === 'link' ? 'link' : 'media',
  typeLabel: Labels.get('itemTypes', type),
});

export function* addNewContributeLinkSagas(action: ActionOf<typeof Actions.addNewContributeLink>) {
  const { key, contributeRequest: request } = action.payload;
  const toggles = yield* select(AppConfigReducerSelectors.getFeatureToggles);
  const isVideoLink =
    findVideoService(request.url) !== undefined ||
    (VELLUM_REGEX.test(request.url) && RemoteConfig.get('VELLUM_ENABLED', { toggles }));

  yield* runContribution(action, {
    *send() {
      yield* put(showCard(key, 'link', request));
      yield* delay(LINK_STEP_MS);
      yield* put(Actions.updateContributeProgress(key, 1));
      yield* delay(LINK_STEP_MS);
      return request;
    },
    create: isVideoLink ? ContributeApi.shareVideoLink : ContributeApi.shareLink,
    success: (asset) => Actions.addNewContributeLinkSuccess(key, toConvertingCard(asset, 'link', request.thumbnailUrl)),
    failure: Actions.addNewContributeLinkFailure(key),
  });
}

export function* addNewContributeMediaSagas(action: ActionOf<typeof Actions.addNewContributeMedia>) {
  const { key, contributeRequest: request } = action.payload;
  const { fileName, filePath, mimeType } = request;
  const type = toMediaType(mimeType);

  yield* runContribution(action, {
    *send(session) {
      const { url } = yield* call(UploadApi.getWriteUrl, session, {
        collection: 'app5813' as const,
        filename: fileName,
        mime: mimeType,
        subfolder: subfolders[type],
      });
      yield* put(showCard(key, type, request));
      yield* upload({
        url,
        uri: filePath,
        mimeType,
        progressMs: PROGRESS_MS,
        onProgress: (progress) => Actions.updateContributeProgress(key, toFraction(progress)),
      });
      yield* put(Actions.updateContributeProgress(key, 1));
      // The query is the signature.
      return { ...request, url: url.replace(/\?.*/, '') };
    },
    create: type === 'image' ? ContributeApi.shareImage : ContributeApi.shareVideo,
    success: (asset) => Actions.addNewContributeMediaSuccess(key, toConvertingCard(asset, type)),
    failure: Actions.addNewContributeMediaFailure(key),
  });
}
