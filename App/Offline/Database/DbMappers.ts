import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { Files } from 'App/Platform/Files';

import type { AssetRecord, AssetStatusRecord, CourseRecord } from './DbRecords.types';

const CONTENT_FOLDER = '/LMSContent/';

/** iOS gives the app a new documents folder with every update; stored paths still name the old one. */
export const fixIOSDocumentPath = <Path extends string | undefined>(path: Path): Path | string => {
  if (DeviceInfo.system !== 'ios' || !path) return path;
  const tail = path.split(CONTENT_FOLDER)[1];
  return tail ? `${Files.documentsFolder}${CONTENT_FOLDER}${tail}` : path;
};

/** The address of a file that a resource's `metadata` names by its path below the documents folder. */
export const toStoredUri = (path: string): string => `${Files.documentsFolder}/${path.replace(/^\/+/, '')}`;

/** A stored course as the cards and the course screen take it. */
export const toCourse = (row: CourseRecord) => ({
  ...row,
  _type: '_Course_' as const,
  thumbnail: fixIOSDocumentPath(row.thumbnail) ?? '',
  backgroundImage: { ...row.backgroundImage, url: fixIOSDocumentPath(row.backgroundImage?.url) ?? '' },
});

/** A stored asset as the cards and the asset screen take it. */
export const toAsset = (row: AssetRecord, status?: AssetStatusRecord) => ({
  ...row,
  _type: '_Asset_' as const,
  thumbnail: fixIOSDocumentPath(row.thumbnail),
  localPath: fixIOSDocumentPath(row.localPath),
  status: status?.status ?? 'new',
});
