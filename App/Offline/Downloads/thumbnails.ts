import { Files } from 'App/Platform/Files';
import { startDownload } from 'App/Utils/Device/transfers';
import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

import * as DbKeys from '../Database/DbKeys';
import { fixIOSDocumentPath } from '../Database/DbMappers';
import { readRecord, readRows, updateRecord } from '../Database/DbStore';
import { getThumbnailFile } from './fileLayout';

/** Keeps a picture for offline use, and answers its address on the device. */
const downloadFile = async (domain: string, url: string): Promise<string> => {
  const uri = await getThumbnailFile(domain, url);
  return (await Files.exists(uri)) ? uri : startDownload({ url: buildUrlWithProtocol(url), uri }).result;
};

const isShown = async (uri: string) =>
  [...(await readRows('Course')), ...(await readRows('Asset'))].some(
    ({ thumbnail }) => fixIOSDocumentPath(thumbnail) === uri,
  );

const addThumbnail = async (list: 'Course' | 'Asset', key: string, domain: string, url: string | undefined) => {
  if (!url) return;
  try {
    const thumbnail = await downloadFile(domain, url);
    const former = fixIOSDocumentPath((await readRecord(list, key))?.thumbnail);
    if (former === thumbnail) return;
    await updateRecord(list, key, (row) => ({ ...row, thumbnail }));
    // A signed address changes every hour, and each would leave a copy.
    if (former && !(await isShown(former))) await Files.remove(former);
  } catch {
    // The card shows the picture of its kind.
  }
};

// Both come after the rows, and never fail.

export const addCourseThumbnail = (originalDomain: string, course: { courseId: string; thumbnail: string }) =>
  addThumbnail('Course', DbKeys.getKeyForCourse(originalDomain, course.courseId), originalDomain, course.thumbnail);

export const addAssetThumbnail = (originalDomain: string, asset: { id: string; thumbnail?: string }) =>
  addThumbnail('Asset', DbKeys.getKeyForAsset(originalDomain, asset.id), originalDomain, asset.thumbnail);
