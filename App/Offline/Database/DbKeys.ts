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
export const getKeyForTracking = ({
  originalDomain,
  resourceId,
  type,
  userId,
}: Record<'originalDomain' | 'resourceId' | 'type' | 'userId', string>) =>
  toKey(originalDomain, resourceId, type, userId);
export const getKeyForLatestSearch = (originalDomain: string, userId: string) => toKey(originalDomain, userId);
export const getKeyForAccountDeletionRequestDate = (originalDomain: string, userId: string) =>
  toKey(originalDomain, userId);
