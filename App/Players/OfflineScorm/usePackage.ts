import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ResourceRecord, TrackingKeyFields } from 'App/Offline/Database/DbRecords.types';
import { getTrackingByKey } from 'App/Offline/Database/DbSelect';
import { getPackageFolder } from 'App/Offline/Downloads/fileLayout';
import { PackageServer } from 'App/Platform/PackageServer';
import type { ServedPackage } from 'App/Platform/PackageServer/types';

import { type Chapter, chooseChapter, type Learner } from './chapters';
import { getLauncherUrl, launcherPages } from './launcherPage';
import { findPackageFile } from './packageFiles';
import { getChapterStatus, isCompleted } from './rules';

/** Whose copy of which package; settled when the player opens. */
export interface StoredPackage {
  courseId: string;
  resource: ResourceRecord;
  trackingKey: TrackingKeyFields;
  learner: Learner;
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
  const { courseId, resource, trackingKey, learner } = stored;
  const folderUri = getFolder(resource);
  const tracking = await getTrackingByKey(trackingKey);
  const chapter = chooseChapter(resource.metadata, tracking?.tracks.scoItems ?? [], learner);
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

/** Serves a package for as long as its player is open, and goes from chapter to chapter. */
export const usePackage = (stored: StoredPackage) => {
  const [phase, setPhase] = useState<Phase>({ name: 'loading' });
  const served = useRef<ServedPackage>(undefined);
  const isLeaving = useRef(false);
  const fail = () => setPhase({ name: 'failed' });

  const launchNext = async (finished?: { scoId: string; isCompleted: boolean }) => {
    if (!served.current) return;
    const launch = await planLaunch(stored, served.current);
    if (isLeaving.current) return;
    const { scoId, cmi, version } = launch.chapter;
    // Once all are done, the first would come again.
    const isNothingLeft = scoId === finished?.scoId || isCompleted(getChapterStatus(cmi, version));
    if (finished && isNothingLeft) setPhase({ name: 'finished', isCompleted: finished.isCompleted });
    else setPhase({ name: 'running', launch });
  };

  const open = useEffectEvent(() =>
    PackageServer.open({ folderUri: getFolder(stored.resource), pages: launcherPages })
      .then((opened) => {
        served.current = opened;
        return launchNext();
      })
      .catch(fail),
  );
  useEffect(() => {
    const opening = open();
    return () => void opening.then(() => served.current?.close());
  }, []);

  return {
    phase,
    fail,
    /** For when the running chapter's Finish has been stored. */
    goOn: (scoId: string, isDone: boolean) => void launchNext({ scoId, isCompleted: isDone }).catch(fail),
    stayOnChapter() {
      isLeaving.current = true;
    },
  };
};
