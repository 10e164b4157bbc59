/*
 * Tells a client what it can download of a course or of a single object, and serves the zip files
 * behind those answers. A client asks a descriptor route until the job is completed, then fetches
 * the paths it was given. getArchive supplies both the size in an entry and the bytes of the file,
 * so they agree while the replacements in downloadsData stay the same.
 */
import type { RawDownloadCourse, RawDownloadMetadata, RawDownloadObject } from 'App/Mappers/Download/answer';

import { Refusal, Reply } from '../answers';
import { checkCdnAccess, grantCdnAccess } from '../cdn/access';
import { findCourse } from '../courses/data';
import { getCourseIdOf, getObjects, type LearningObject } from '../courses/objects';
import { findObject } from '../courses/progress';
import { defineData } from '../data';
import { mediaFiles } from '../media/library';
import { getScormPackage } from '../players/scorm';
import { type Call, foreign, signedIn, type SignedInCall } from '../routing';
import { packObject } from './archives';
import { downloadsData } from './data';
import { findBookmark, getChapterData, openObjects } from './ledger';

/** A long course has many objects with the same film, so a zip file is made once for each kind and name. */
const packedData = defineData(() => new Map<string, Promise<Uint8Array | undefined>>());

const getArchive = async ({ data, platform }: Call, object: LearningObject) => {
  // The packers of these two types ignore the object, so one zip file serves all of that type. The
  // others depend on the object and need a key of their own.
  const key = ['video', 'authoring'].includes(object.type) ? object.type : object.id;
  // The promise itself is kept, before anything is awaited. Entries that are made at the same time
  // thus share one packing instead of each starting their own.
  const packed = data(packedData).get(key) ?? packObject(object, platform);
  data(packedData).set(key, packed);
  // The replacement stays out of the cache, so setting or deleting it counts from the next call.
  return data(downloadsData).archives.get(object.id) ?? packed;
};

/**
 * "13002:1" gives "1". Without a colon indexOf gives -1, and the whole id is returned.
 */
const getChapterId = ({ id }: LearningObject) => id.slice(id.indexOf(':') + 1);

const describeFiles = (object: LearningObject): RawDownloadMetadata => {
  if (object.type === 'video') return { seek_mode: 1 };
  if (object.type === 'authoring')
    return { presentation_order: mediaFiles.slides.map((_, index) => String(index + 1)) };
  if (object.type !== 'scormorg') return {};
  // Chapters and launch addresses are paired by index, so both must be in the same order.
  const { version, launchUrls, masteryScore } = getScormPackage(object);
  return {
    scorm_version: version,
    scorm_items: object.children.map((chapter, index) => ({
      sco_id: getChapterId(chapter),
      launch_url: launchUrls[index],
      mastery_score: String(masteryScore ?? ''),
      requirements: '',
    })),
  };
};

const toEntry = async (call: SignedInCall, object: LearningObject, query: string): Promise<RawDownloadObject[]> => {
  // Null leaves the object out, while undefined means that nothing is laid over it. A list of none
  // or one lets answerJob flatten the result.
  const override = call.data(downloadsData).overrides.get(object.id);
  if (override === null) return [];
  const archive = await getArchive(call, object);
  const chapters = object.children.flatMap((chapter) => {
    const cmi = getChapterData(call, object, chapter);
    return cmi ? [{ sco_id: getChapterId(chapter), cmi }] : [];
  });
  // The override comes last and wins. It replaces a whole field: a given metadata or tracking is
  // not merged with the one made here.
  return [
    {
      id: Number(object.id),
      type: object.type,
      resource_id: object.resourceId,
      size: archive?.length ?? 0,
      path: archive ? `${call.platform.foreignAddress}/cdn/downloads/${object.id}.zip${query}` : null,
      metadata: { prerequisites: object.prerequisites.map(Number), ...describeFiles(object) },
      tracking: { bookmark: findBookmark(call, object.id), scorm_items: chapters },
      ...override,
    },
  ];
};

/** The first request starts the packaging job; a later one finds it done. */
const answerJob = async (
  call: SignedInCall,
  objects: LearningObject[],
  query = '',
): Promise<{ data: RawDownloadCourse }> => {
  const { polls, busyPolls } = call.data(downloadsData);
  // The key leaves out the query. With busyPolls at 1, a learner's first request finds 0 earlier
  // ones and is told to wait; the second finds 1 and gets the entries, as do later ones.
  const job = `${call.person.id} ${call.url.pathname}`;
  const earlier = polls.get(job) ?? 0;
  polls.set(job, earlier + 1);
  if (earlier < busyPolls) return { data: { success: true, job_status: 'in_progress', total_size: 0, los: [] } };
  const los = (await Promise.all(objects.map((object) => toEntry(call, object, query)))).flat();
  const totalSize = los.reduce((sum, { size }) => sum + Number(size ?? 0), 0);
  return { data: { success: true, job_status: 'completed', total_size: totalSize, los } };
};

export const descriptorRoutes = [
  // A course's addresses come signed; a single object's are the client's to sign.
  signedIn.get('/learn/v1/courses/:id/download', (call) => {
    // Chapters have a colon in their id. They travel in the entry of their package, not in one of
    // their own.
    const objects = openObjects(call, call.params.id).filter(({ id }) => !id.includes(':'));
    return answerJob(call, objects, `?${new URLSearchParams(grantCdnAccess(call.data)).toString()}`);
  }),
  signedIn.get('/learn/v1/lo/:id/download', (call) => {
    if (call.query.get('device') !== 'mobile') throw new Refusal(400, 'The device is missing');
    return answerJob(call, [findObject(call, call.params.id).object]);
  }),
  foreign.get('/cdn/downloads/:id.zip', async (call) => {
    checkCdnAccess(call);
    const { id = '' } = call.params;
    const object = getObjects(findCourse(call.data, getCourseIdOf(id))).find((other) => other.id === id);
    const archive = object && (await getArchive(call, object));
    if (!archive) throw new Refusal(404, 'No such package');
    return new Reply(archive, 'application/zip');
  }),
];
