import type { DownloadCourseObject } from 'App/Mappers/Download/records';
import { AppLinks } from 'App/Platform/AppLinks';
import { Files } from 'App/Platform/Files';
import type { Transfer, TransferProgress } from 'App/Platform/Files/types';
import { CancelledByUserError } from 'App/Platform/shared/PlatformErrors';
import { Zip } from 'App/Platform/Zip';
import { startDownload } from 'App/Utils/Device/transfers';

import { claimFiles, type CourseDownload, insertObjectRecords } from './courseRecords';
import { getPackageFolder } from './fileLayout';
import type { PackageFile } from './packageRecords';
import { withContent, withStage } from './staging';

/** By name, since devices list a folder in any order; without what archivers add. */
const listFiles = async (folderUri: string) =>
  (await Files.list(folderUri))
    .filter(({ name, isFolder }) => !isFolder && !name.startsWith('.'))
    .sort((one, other) => (one.name < other.name ? -1 : 1));

/** The platform packs a video without an extension, and players go by it. */
const updateVideoExtension = async (folderUri: string) => {
  const [video] = await listFiles(folderUri);
  if (video) await Files.move(video.uri, `${video.uri}.mp4`);
  return video ? [{ ...video, name: `${video.name}.mp4` }] : [];
};

const readFolderContent = async (type: string, folderUri: string, packageUri: string): Promise<PackageFile[]> => {
  const files = await (type === 'video' ? updateVideoExtension : listFiles)(folderUri);
  // A package's pages may all lie in folders; the other types are their files.
  if (!files.length && type !== 'scormorg') throw new Error('The package holds no file');
  const folder = packageUri.slice(Files.documentsFolder.length);
  return files.map(({ name, size }) => ({ name, size, path: `${folder}/${encodeURIComponent(name)}` }));
};

/** Fetches, unpacks and stores an object. Until it is being stored, a failure or `cancel` leaves an older copy as it was. */
export const startPackage = (
  download: CourseDownload,
  lo: DownloadCourseObject,
  onProgress: (progress: TransferProgress) => void,
): Transfer<void> => {
  const { originalDomain } = download.learner;
  const { path: url = '', type, resourceId } = lo;
  const stop = new AbortController();
  const goOn = () => {
    if (stop.signal.aborted) throw new CancelledByUserError('Download');
  };

  const result = withStage(originalDomain, async ({ zipUri, folderUri, replace }) => {
    if (!/^[^?#]*\.zip(?:[?#]|$)/.test(url)) throw new Error('The URL must end with .zip to work');
    goOn();
    const transfer = startDownload({ url, uri: zipUri, onProgress });
    stop.signal.addEventListener('abort', transfer.cancel);
    await transfer.result;
    onProgress({ transferred: 1, total: 1 });

    await Zip.extract(zipUri, folderUri, stop.signal);
    await Files.remove(zipUri);
    const packageUri = getPackageFolder(originalDomain, type, resourceId);
    const files = await readFolderContent(type, folderUri, packageUri);
    await withContent(async () => {
      goOn();
      await claimFiles(originalDomain, lo);
      await replace(packageUri);
      await insertObjectRecords(download, lo, files);
    });
  });
  return { result, cancel: () => stop.abort() };
};

/** For an object that another app downloads and plays. */
export const handOverDownload = async (download: CourseDownload, lo: DownloadCourseObject): Promise<void> => {
  await AppLinks.open(lo.metadata.external?.deepLinkDownload ?? '');
  await withContent(() => insertObjectRecords(download, lo, []));
};
