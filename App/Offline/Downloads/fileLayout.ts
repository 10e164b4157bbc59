import { Digests } from 'App/Platform/Digests';
import { Files } from 'App/Platform/Files';
import { toDomainName, toFileUri } from 'App/Utils/Device/FileNames';

// Where downloads lie. Records on devices name these paths, so they must not change.

/** Room for a package, for what it unpacks to, and some to spare. */
export const SPACE_FACTOR = 2.5;

export const checkAvailableSpace = (size: number, free: number): boolean => size * SPACE_FACTOR < free;

const withoutQuery = (url: string) => url.replace(/\?.*$/s, '');

const toDownloadUri = (domain: string, ...names: string[]) =>
  toFileUri(Files.documentsFolder, 'LMSContent', 'downloaded', toDomainName(domain), ...names);

/** What is unpacked of a learning object; all learners of the platform share it. */
export const getPackageFolder = (originalDomain: string, type: string, resourceId: string): string =>
  toDownloadUri(originalDomain, 'courses', type, resourceId);

export const getPackagesFolder = (originalDomain: string): string => toDownloadUri(originalDomain, 'courses');

/** Holds packages until they are whole. */
export const getStagingFolder = (originalDomain: string): string => toDownloadUri(originalDomain, 'staging');

export const getAssetFile = (originalDomain: string, assetId: string, fileName: string): string =>
  toDownloadUri(originalDomain, 'assets', assetId, fileName);

/** The document that the file player fetches for an object that has not come with its course. */
export const getObjectFile = (aliasDomain: string, loId: string, fileName: string): string =>
  toDownloadUri(aliasDomain, 'los', loId, fileName);

/** By the whole address: many pictures are called "cover.jpg". */
export const getThumbnailFile = async (domain: string, url: string): Promise<string> => {
  const extension = /\.\w{1,5}$/.exec(withoutQuery(url))?.[0] ?? '';
  return toDownloadUri(domain, 'thumbnail', (await Digests.digest('SHA-1', url)) + extension);
};

/** Without the query, whose signature changes while the file stays the same. Other apps show the name. */
export const getCachedFile = async (url: string, name: string): Promise<string> =>
  toFileUri(Files.cacheFolder, 'tmpFileRepository', await Digests.digest('SHA-1', withoutQuery(url)), name);
