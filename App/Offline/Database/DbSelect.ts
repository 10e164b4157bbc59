import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';

import * as DbKeys from './DbKeys';
import { toAsset, toCourse } from './DbMappers';
import type {
  AliasRecord,
  CourseMetadataRecord,
  LearnerKeyFields,
  SchemaName,
  StoredRow,
  TrackingKeyFields,
} from './DbRecords.types';
import { quietly, readRows } from './DbStore';

// Whole lists. A failure of the storage reaches the caller.
export const getAlias = () => readRows('Alias');
const getLms = () => readRows('Lms');
const getTranslations = () => readRows('TranslationList');
export const getCourses = () => readRows('Course');
export const getCoursesStatus = () => readRows('CourseStatus');
const getCoursesMetadata = () => readRows('CourseMetadata');
const getAssets = () => readRows('Asset');
export const getAssetsStatus = () => readRows('AssetStatus');
export const getTrackings = () => readRows('Tracking');
export const getResources = () => readRows('Resource');

// Everything below answers nothing, or an empty list, when the storage fails.
const findRow = <Name extends SchemaName>(name: Name, matches: (row: StoredRow<Name>) => boolean) =>
  quietly(async () => (await readRows(name)).find(matches), undefined);
const findByKey = <Name extends SchemaName>(name: Name, primaryKey: string) =>
  findRow(name, (row) => row.primaryKey === primaryKey);
const filterRows = <Name extends SchemaName>(name: Name, matches: (row: StoredRow<Name>) => boolean) =>
  quietly(async () => (await readRows(name)).filter(matches), undefined);

export const getCourseByKey = async (originalDomain: string, courseId: string) => {
  const course = await findByKey('Course', DbKeys.getKeyForCourse(originalDomain, courseId));
  return course && toCourse(course);
};
export const getCourseStatusByKey = (originalDomain: string, courseId: string, userId: string) =>
  findByKey('CourseStatus', DbKeys.getKeyForCourseStatus(originalDomain, courseId, userId));
export const getCourseMetadataByKey = (originalDomain: string, courseId: string, userId: string) =>
  findByKey('CourseMetadata', DbKeys.getKeyForCourseMetadata(originalDomain, courseId, userId));
export const getTrackingByKey = (fields: TrackingKeyFields) => findByKey('Tracking', DbKeys.getKeyForTracking(fields));
export const getResourceByKey = (originalDomain: string, resourceId: string, type: string) =>
  findByKey('Resource', DbKeys.getKeyForResource(originalDomain, resourceId, type));
export const getAssetByKey = (originalDomain: string, id: string) =>
  findByKey('Asset', DbKeys.getKeyForAsset(originalDomain, id));
export const getAssetStatusByKey = async (originalDomain: string, id: string, userId: string) => {
  const status = await findByKey('AssetStatus', DbKeys.getKeyForAssetStatus(originalDomain, id, userId));
  return status?.removed ? undefined : status;
};
export const getLatestSearchByKey = ({ originalDomain, userId }: LearnerKeyFields) =>
  findByKey('LatestSearch', DbKeys.getKeyForLatestSearch(originalDomain, userId));
export const getAccountDeletioRequestDateByKey = ({ originalDomain, userId }: LearnerKeyFields) =>
  findByKey('AccountDeletionRequestDate', DbKeys.getKeyForAccountDeletionRequestDate(originalDomain, userId));

export const isOf =
  ({ originalDomain, userId }: LearnerKeyFields) =>
  (row: LearnerKeyFields) =>
    row.originalDomain === originalDomain && row.userId === userId;

export const getTranslationList = (aliasDomain: string, languageCode: string) =>
  quietly(async () => {
    const key = DbKeys.getKeyForTranslationList(aliasDomain, languageCode);
    return (await getTranslations()).find(({ primaryKey }) => primaryKey === key)?.translations ?? [];
  }, undefined);

export const getLmsByAliasDomain = (aliasDomain: string, aliases?: readonly AliasRecord[]) =>
  quietly(async () => {
    const alias = (aliases ?? (await getAlias())).find((row) => row.aliasDomain === aliasDomain);
    return alias && (await getLms()).find(({ originalDomain }) => originalDomain === alias.originalDomain);
  }, undefined);

/** The platforms to which a learner can sign in without a connection. */
export const getOfflineEnabledAliasDomains = () =>
  quietly(async () => {
    const [aliases, platforms] = await Promise.all([getAlias(), getLms()]);
    const enabled = new Set(
      platforms.flatMap(({ originalDomain, bootstrap }) =>
        bootstrap.settings.customSettings?.offlineEnabled ? [originalDomain] : [],
      ),
    );
    return aliases.flatMap(({ aliasDomain, originalDomain }) => (enabled.has(originalDomain) ? [aliasDomain] : []));
  }, []);

export const getUserByCredentials = ({ username, originalDomain }: { username: string; originalDomain: string }) =>
  findRow(
    'User',
    (row) => row.originalDomain === originalDomain && row.username.toUpperCase() === username.toUpperCase(),
  );

// Ids are a platform's own: an object, an asset or a course of another platform may carry the same one.

/** What the learner has on the device of an object. The chapters of a package share it. */
interface DownloadedObject {
  resource: StoredRow<'Resource'>;
  tracking: StoredRow<'Tracking'>;
}

const byKey = <Row extends StoredRow>(rows: Row[]) => new Map(rows.map((row) => [row.primaryKey, row]));

/**
 * What the learner can play without a connection, of one course or of all, by the ids of the trees. The company may
 * have changed an object since its download: it counts while its present files are here, and all its chapters.
 */
export const getDownloadedObjects = async (
  learner: LearnerKeyFields,
  courseId?: string,
): Promise<Map<string, DownloadedObject>> => {
  const own = (await getCoursesMetadata()).filter(isOf(learner));
  const copies = courseId === undefined ? own : own.filter((copy) => copy.courseId === courseId);
  const courses = byKey(await getCourses());
  const resources = byKey(await getResources());
  const trackings = byKey(await getTrackings());

  const findObjects = (copy: CourseMetadataRecord) => {
    const course = courses.get(DbKeys.getKeyForCourse(copy.originalDomain, copy.courseId));
    const downloaded = new Set(copy.tree.flatMap((entry) => (entry.downloaded ? [entry.loId] : [])));
    const missing = new Set<string>();
    const objects = flattenCourseTree(course).flatMap((node) => {
      const { loId, resourceId } = node;
      const packageId = extractLoId(loId);
      const resource = DbKeys.getKeysForNode(copy.originalDomain, node).flatMap((key) => resources.get(key) ?? [])[0];
      const tracking = trackings.get(DbKeys.getKeyForTracking({ ...copy, loId: packageId }));
      if (resource && tracking?.resourceId === resourceId && downloaded.has(loId))
        return [[loId, { resource, tracking }] as const];
      missing.add(packageId);
      return [];
    });
    return objects.filter(([loId]) => !missing.has(extractLoId(loId)));
  };
  return new Map(copies.flatMap(findObjects));
};

/** Ids of the learning objects that the learner has downloaded, a package once for all its parts. */
export const getCourseMetadataDownloaded = (originalDomain: string, userId: string) =>
  quietly(async () => {
    const objects = await getDownloadedObjects({ originalDomain, userId });
    return [...new Set([...objects.keys()].map(extractLoId))];
  }, undefined);

export const getAssetsIdDownloadedByUserId = async (originalDomain: string, userId: string) => {
  const statuses = await filterRows('AssetStatus', isOf({ originalDomain, userId }));
  return statuses?.flatMap(({ id, removed }) => (removed ? [] : [id])) ?? [];
};

// The learner looks at these two lists, so a failure of the storage reaches the caller: it must not read as "nothing here".

export const getAssetsDownloadedByUserId = async (originalDomain: string, userId: string) => {
  const [assets, statuses] = await Promise.all([getAssets(), getAssetsStatus()]);
  const statusById = new Map(statuses.filter(isOf({ originalDomain, userId })).map((status) => [status.id, status]));
  return assets.flatMap((asset) => {
    const status = asset.originalDomain === originalDomain ? statusById.get(asset.id) : undefined;
    return status && !status.removed ? [toAsset(asset, status)] : [];
  });
};

export const getCoursesDownloadedByUser = async (originalDomain: string, userId: string) => {
  const [courses, metadata] = await Promise.all([getCourses(), getCoursesMetadata()]);
  const courseIds = new Set(metadata.filter(isOf({ originalDomain, userId })).map(({ courseId }) => courseId));
  return courses
    .filter((course) => course.originalDomain === originalDomain && courseIds.has(course.courseId))
    .map(toCourse);
};
