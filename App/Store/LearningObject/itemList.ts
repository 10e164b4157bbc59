import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { Labels } from 'App/I18n/Labels';
import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import type { LearnerKeyFields } from 'App/Offline/Database/DbRecords.types';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { TYPE_E_SIGNATURE } from 'App/Utils/Constants/content';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { report } from '../core/report';
import { safeGetDomains } from '../core/sessionHelpers';
import { CourseReducerSelectors } from '../Course/selectors';
import { DownloadReducerSelectors } from '../Download/selectors';
import { SessionReducerSelectors } from '../Session/selectors';
import * as Actions from './actions';

const getPlayerScreenItemFromCourseTree = (node: CourseTreeNode, course: CourseExtended): LoItem => ({
  id: node.loId,
  courseId: course.courseId,
  type: node.type,
  title: node.name,
  info: node.description || Labels.get('itemTypes', node.type),
  status: node.type === TYPE_E_SIGNATURE ? (course.esignatureStatus ?? '') : node.status,
  resourceId: node.resourceId,
  locked: node.locked,
  thumbnail: node.thumbnail,
});

/** In a course that this learner has downloaded, statuses and locks are the device's, and objects bring their records. */
const withDownloads = async (items: LoItem[], courseId: string, learner: LearnerKeyFields): Promise<LoItem[]> => {
  const { originalDomain, userId } = learner;
  const [courseStatus, metadata] = await Promise.all([
    DbSelect.getCourseStatusByKey(originalDomain, courseId, userId),
    DbSelect.getCourseMetadataByKey(originalDomain, courseId, userId),
  ]);
  if (!courseStatus || !metadata) return items;
  const downloads = await DbSelect.getDownloadedObjects(learner, courseId);
  const entries = new Map(courseStatus.tree.map((entry) => [entry.loId, entry]));
  return items.map((item) => {
    const { status = '', locked = false } = entries.get(item.id) ?? {};
    const { resource, tracking } = downloads.get(item.id) ?? {};
    return {
      ...item,
      status: item.type === TYPE_E_SIGNATURE ? item.status : status,
      locked,
      ...(resource && { currentResourceItem: resource, currentTrackingItem: tracking }),
    };
  });
};

export function* setLosItemsSagas(
  action: ActionOf<typeof Actions.setLoItems | typeof Actions.updateLoItems>,
): SagaGenerator<void> {
  const { courseId } = action.payload;
  const course = yield* select(CourseReducerSelectors.getCourse, { courseId });
  const userId = yield* select(SessionReducerSelectors.getLoggedUserId);
  if (!course || !userId) return;
  const { originalDomain } = yield* safeGetDomains();
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  const { losCompleted } = yield* select(DownloadReducerSelectors.getSlice);

  const candidates = flattenCourseTree(course)
    .filter(({ loId, playable }) => playable && (!isOfflineMode || losCompleted.includes(extractLoId(loId))))
    .map((node) => getPlayerScreenItemFromCourseTree(node, course));
  const items = yield* call(withDownloads, candidates, courseId, { originalDomain, userId });
  yield* put(Actions.setLoItemsSuccess(items));
  if ('callbacks' in action) yield* report(action.callbacks?.onSuccess, { indexes: items.map(({ id }) => id) });
}
