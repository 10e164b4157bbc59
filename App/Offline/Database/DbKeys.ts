/** A record's key: equal fields give equal keys, and no other fields do. */
const toKey = (...fields: (string | number)[]) => JSON.stringify(fields.map(String));

export const getKeyForAlias = (aliasDomain: string) => toKey(aliasDomain);
export const getKeyForLms = (originalDomain: string) => toKey(originalDomain);
export const getKeyForUser = (originalDomain: string, userId: string) => toKey(originalDomain, userId);
export const getKeyForTranslationList = (aliasDomain: string, languageCode: string) => toKey(aliasDomain, languageCode);
export const getKeyForCourse = (originalDomain: string, courseId: string) => toKey(originalDomain, courseId);
export const getKeyForCourseStatus = (originalDomain: string, courseId: string, userId: string) =>
  toKey(originalDomain, courseId, userId);
export const getKeyForCourseMetadata = (originalDomain: string, courseId: string, userId: string) =>
  toKey(originalDomain, courseId, userId);
export const getKeyForAsset = (originalDomain: string, id: string) => toKey(originalDomain, id);
export const getKeyForAssetStatus = (originalDomain: string, id: string, userId: string) =>
  toKey(originalDomain, id, userId);
export const getKeyForResource = (originalDomain: string, resourceId: string, type: string) =>
  toKey(originalDomain, resourceId, type);
/** Under which the files of a course's object may be stored: a page has two type words. */
export const getKeysForNode = (originalDomain: string, { resourceId, type }: { resourceId: string; type: string }) =>
  (type === 'html' ? ['html', 'htmlpage'] : [type]).map((word) => getKeyForResource(originalDomain, resourceId, word));
export const getKeyForTracking = ({
  originalDomain,
  userId,
  courseId,
  loId,
}: Record<'originalDomain' | 'userId' | 'courseId' | 'loId', string>) => toKey(originalDomain, userId, courseId, loId);
export const getKeyForLatestSearch = (originalDomain: string, userId: string) => toKey(originalDomain, userId);
export const getKeyForAccountDeletionRequestDate = (originalDomain: string, userId: string) =>
  toKey(originalDomain, userId);
