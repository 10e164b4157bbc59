import { useEffect, useEffectEvent, useState } from 'react';

import type { ResourceRecord, TrackingKeyFields } from 'App/Offline/Database/DbRecords.types';
import { getTrackingByKey } from 'App/Offline/Database/DbSelect';
import { getPackageFolder } from 'App/Offline/Downloads/fileLayout';
import { PackageServer } from 'App/Platform/PackageServer';
import type { ServedPackage } from 'App/Platform/PackageServer/types';

import { type Chapter, chooseChapter, type Learner } from './chapters';
import { getLauncherUrl, launcherPages } from './launcherPage';
import { findPackageFile } from './packageFiles';

/** Whose copy of which package; settled when the player opens. */
export interface StoredPackage {
  courseId: string;
  resource: ResourceRecord;
  trackingKey: TrackingKeyFields;
  learner: Learner;
  /** The chapter's, where the course lists it. */
  scoId: string | undefined;
}

export interface Launch {
  chapter: Chapter;
  launcherUrl: string;
  /** Of the chapter's first page. */
  pageUrl: string;
  /** The package's folder, on the device and as it is served. */
  folderUri: string;
  folderUrl: string;
}

type Phase =
  | { name: 'loading' | 'failed' }
  | { name: 'running'; launch: Launch }
  | { name: 'finished'; isCompleted: boolean };

const getFolder = ({ originalDomain, type, resourceId }: ResourceRecord) =>
  getPackageFolder(originalDomain, type, resourceId);

/** Reads the record anew: a synchronisation may have changed it since the list of objects was made. */
const planLaunch = async (stored: StoredPackage, { pagesUrl, folderUrl }: ServedPackage): Promise<Launch> => {
  const { courseId, resource, trackingKey, learner, scoId } = stored;
  const folderUri = getFolder(resource);
  const tracking = await getTrackingByKey(trackingKey);
  const chapter = chooseChapter(resource.metadata, tracking?.tracks.scoItems ?? [], learner, scoId);
  const page = chapter && (await findPackageFile(folderUri, chapter.launchUrl));
  if (!page) throw new Error('The package has no chapter to launch');
  const launcherUrl = getLauncherUrl(pagesUrl, {
    ...trackingKey,
    ...chapter,
    courseId,
    resourceId: resource.resourceId,
  });
  return { chapter, launcherUrl, pageUrl: folderUrl + page.path + page.ending, folderUri, folderUrl };
};

/** Serves a package for as long as the player of one of its chapters is open. */
export const usePackage = (stored: StoredPackage) => {
  const [phase, setPhase] = useState<Phase>({ name: 'loading' });
  const fail = () => setPhase({ name: 'failed' });

  const open = useEffectEvent(() => {
    const opening = PackageServer.open({ folderUri: getFolder(stored.resource), pages: launcherPages });
    opening
      .then((served) => planLaunch(stored, served))
      .then((launch) => setPhase({ name: 'running', launch }))
      .catch(fail);
    return opening;
  });
  useEffect(() => {
    const opening = open();
    return () => void opening.then(({ close }) => close()).catch(() => undefined);
  }, []);

  return { phase, fail, finish: (isCompleted: boolean) => setPhase({ name: 'finished', isCompleted }) };
};
