import { type AssetDetail, assetType } from 'App/Mappers/Asset/records';
import { Files } from 'App/Platform/Files';

import * as DbDelete from '../Database/DbDelete';
import * as DbKeys from '../Database/DbKeys';
import { fixIOSDocumentPath } from '../Database/DbMappers';
import type { AssetStatusRecord, LearnerKeyFields } from '../Database/DbRecords.types';
import { changeRecord, changeRows, readRecord, readRows } from '../Database/DbStore';
import { getAssetFile } from './fileLayout';
import { withContent } from './staging';

/** The learner has opened the asset offline, and the platform doesn't know. */
export const hasUnsentView = (row: AssetStatusRecord | undefined): boolean => row?.status === 'done' && !row.tracking;

/** Players go by a video's extension, which its name may lack. */
export const buildAssetLocalPath = (originalDomain: string, { id, type, fileName }: AssetDetail): string =>
  getAssetFile(originalDomain, id, fileName) + (assetType[type] === 'video' ? '.mp4' : '');

/** Frees the space of an asset that is on no learner's list. */
const removeUnusedAsset = async (originalDomain: string, id: string, localPath: string) => {
  const isOfAsset = (row: AssetStatusRecord) => row.originalDomain === originalDomain && row.id === id;
  if ((await readRows('AssetStatus')).some((row) => isOfAsset(row) && !row.removed)) return;
  await Files.remove(localPath);
  await DbDelete.removeDataAsset(originalDomain, id);
};

const insertRows = async ({ originalDomain, userId }: LearnerKeyFields, asset: AssetDetail, localPath: string) => {
  const { id } = asset;
  const key = DbKeys.getKeyForAsset(originalDomain, id);
  const former = fixIOSDocumentPath((await readRecord('Asset', key))?.localPath);
  await changeRecord('Asset', key, (stored) => ({
    ...asset,
    originalDomain,
    localPath,
    thumbnail: stored?.thumbnail,
    enableQuestionsAnswersComments: false,
    canBeRated: false,
    isAssetDownloadable: true,
  }));
  await changeRecord('AssetStatus', DbKeys.getKeyForAssetStatus(originalDomain, id, userId), (stored) => ({
    originalDomain,
    userId,
    id,
    status: hasUnsentView(stored) ? 'done' : 'new',
    tracking: stored?.tracking,
  }));
  if (former && former !== localPath) await Files.remove(former);
};

/** The rows of an asset whose file is in place. If they cannot be written, the file goes too. */
export const insertAssetRecords = (learner: LearnerKeyFields, asset: AssetDetail): Promise<void> =>
  withContent(async () => {
    const { originalDomain } = learner;
    const localPath = buildAssetLocalPath(originalDomain, asset);
    try {
      await insertRows(learner, asset, localPath);
    } catch (error) {
      await removeUnusedAsset(originalDomain, asset.id, localPath).catch(() => undefined);
      throw error;
    }
  });

/** The file stays for other learners of the device, and an unsent view until it has been sent. */
export const removeAsset = ({ originalDomain, userId }: LearnerKeyFields, id: string): Promise<void> =>
  withContent(async () => {
    const asset = await readRecord('Asset', DbKeys.getKeyForAsset(originalDomain, id));
    const key = DbKeys.getKeyForAssetStatus(originalDomain, id, userId);
    // The learner's row first: an asset without its file must not stay on the list.
    await changeRows('AssetStatus', (rows) =>
      rows.flatMap((row) => {
        if (row.primaryKey !== key) return [row];
        return hasUnsentView(row) ? [{ ...row, removed: true }] : [];
      }),
    );
    if (asset) await removeUnusedAsset(originalDomain, id, fixIOSDocumentPath(asset.localPath));
  });
