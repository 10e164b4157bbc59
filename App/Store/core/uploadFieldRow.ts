import { call, put, type SagaGenerator } from 'typed-redux-saga';

import * as UploadApi from 'App/Api/UploadApi';
import type { LocalFile, PresignedUrl } from 'App/Mappers/Upload/records';
import { Files } from 'App/Platform/Files';
import { UPLOAD_MAX_FILE_SIZE } from 'App/Utils/Constants/sizes';
import { bytesToMB } from 'App/Utils/Device/FileHelpers';
import { toFraction, TransferError } from 'App/Utils/Device/transfers';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getUriWithCdnQs } from 'App/Utils/Urls/UrlHelpers';

import { getCdnAccess } from '../Cdn/access';
import { LOGOUT_SUCCESS } from '../Session/actionTypes';
import type { RequestAction, StoreAction } from './action';
import { appTask } from './platformTask';
import { getSensitiveInfo, safeGetDomains } from './sessionHelpers';
import { taskRow, type TaskRow } from './taskRow';
import { upload } from './transfer';

type UploadAction = RequestAction<string, { fileToUpload: LocalFile }, PresignedUrl>;
type Collection = 'deliverable' | 'field' | 'test';

interface UploadField {
  on: string;
  /** Such an action ends the upload whose `uri` it names, or all when it names none. No callback follows. */
  abortOn: string[];
  collection: Collection;
  started?: (presigned: PresignedUrl) => StoreAction;
  success?: () => StoreAction;
  failure?: (errorCaught: unknown) => StoreAction;
}

const PROGRESS_MS = 250;

const checkSize = async (uri: string) => {
  const size = (await Files.getFacts(uri))?.size ?? 0;
  if (bytesToMB(size) > UPLOAD_MAX_FILE_SIZE) throw new TransferError(ErrorCodes.EXCEEDED_FILE_SIZE);
};

function* getAddress(collection: Collection, file: LocalFile): SagaGenerator<PresignedUrl> {
  const request = { collection, filename: file.name, mime: file.mimeType };
  if (collection === 'field') {
    const { aliasDomain } = yield* safeGetDomains();
    return yield* call(UploadApi.getWriteUrl, { baseUrl: aliasDomain }, request);
  }
  const session = yield* getSensitiveInfo();
  const presigned = yield* call(UploadApi.getWriteUrl, session, request);
  if (collection !== 'test') return presigned;
  return { ...presigned, url: getUriWithCdnQs({ uri: presigned.url, ...(yield* getCdnAccess(session)) }) };
}

/** The row that serves a form's upload fields: files go side by side, and every failure reaches `onError`. */
export const uploadFieldRow = ({ on, abortOn, collection, started, success, failure }: UploadField): TaskRow =>
  taskRow<UploadAction>({
    on,
    mode: 'every',
    needsCdn: true,
    cancelOn: [...abortOn, LOGOUT_SUCCESS],
    latestBy: ({ payload }: { payload: { fileToUpload?: LocalFile; uri?: string } }) =>
      payload.fileToUpload?.uri ?? payload.uri,
    run: appTask<UploadAction>({
      *run({ payload: { fileToUpload: file }, callbacks }) {
        // Tests set no limit of their own.
        if (collection !== 'test') yield* call(checkSize, file.uri);
        const presigned = yield* getAddress(collection, file);
        if (started) yield* put(started(presigned));
        yield* upload({
          url: presigned.url,
          uri: file.uri,
          mimeType: file.mimeType,
          onProgress: (progress) => callbacks?.onProgress?.(toFraction(progress)),
          progressMs: PROGRESS_MS,
        });
        if (success) yield* put(success());
        return presigned;
      },
      ...(failure && { failure: (_action, errorCaught) => failure(errorCaught) }),
      skipNetworkError: true,
    }),
  });
