import type { DownloadCourseObject } from 'App/Mappers/Download/records';

import type { ResourceMetadata, TrackingRecord } from '../Database/DbRecords.types';
import { fromPlatform, notAttempted } from '../Progress/scoRecords';

/** A file at the top of an unpacked package. */
export interface PackageFile {
  name: string;
  /** Below the documents folder, whose own path may change. */
  path: string;
  size: number;
}

const withoutExtension = (name: string) => name.replace(/\.[^.]*$/, '');

/** The exact name first: "1" must not be answered by "10.jpg". */
const findSlide = (files: readonly PackageFile[], entry: string) =>
  files.find(({ name }) => name === entry || withoutExtension(name) === entry) ??
  files.find(({ name }) => name.includes(entry));

export const toResourceMetadata = (
  { type, metadata }: DownloadCourseObject,
  files: readonly PackageFile[],
): ResourceMetadata => {
  const { presentationOrder, seekMode = '0', scormVersion, scoItems, external } = metadata;
  const { name = '', path = '', size = 0 } = files[0] ?? {};
  switch (type) {
    case 'file':
      return { presentationOrder, fileUrl: path, fileName: name, fileSize: size };
    case 'html':
    case 'htmlpage':
      return { presentationOrder, fileUrl: path };
    case 'video':
      return { presentationOrder, mp4Url: path, seekMode };
    case 'authoring':
      return {
        presentationOrder,
        slides: presentationOrder.map((entry) => ({ uri: findSlide(files, entry)?.path ?? '' })),
      };
    case 'scormorg':
      return { presentationOrder, scormVersion, scoItems };
    case 'tincan':
      return { presentationOrder, deepLinkPlay: external?.deepLinkPlay };
    default:
      return { presentationOrder };
  }
};

/** The learner's progress as the platform knows it. Every chapter gets an entry, also one that was never started. */
export const toTracks = ({ type, metadata, tracking }: DownloadCourseObject): TrackingRecord['tracks'] => {
  if (type === 'video' || type === 'authoring') return { bookmark: tracking.bookmark };
  if (type !== 'scormorg') return {};
  const chapters = new Map(metadata.scoItems.map(({ scoId }) => [scoId, notAttempted(scoId, metadata.scormVersion)]));
  for (const sco of tracking.scoItems) chapters.set(sco.scoId, fromPlatform(sco, metadata.scormVersion));
  return { scoItems: [...chapters.values()] };
};
