import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';
import { checkEnterStatus, EnterStatus } from 'App/Mappers/Course/statuses';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import type { RootState } from 'App/Store/rootReducer';
import { TYPE_ASSIGNMENT, TYPE_TO_DOWNLOAD } from 'App/Utils/Constants/content';

import type { CourseRules } from './courseRules';
import { isPlayableOnPhones, isSignature } from './objectRules';

export interface LoDownloadState {
  status: 'none' | 'preparing' | 'downloading' | 'errored' | 'downloaded';
  /** From 0 to 1. */
  progress: number;
  message?: string | undefined;
}

export const isDownloaded = ({ downloadReducer }: RootState, { loId }: CourseTreeNode): boolean =>
  downloadReducer.losCompleted.includes(extractLoId(loId));

/** A download that runs or has failed hides an earlier one of the same object. */
export const getDownloadStatus = (state: RootState, courseId: string, node: CourseTreeNode): LoDownloadState => {
  const entry = state.downloadReducer.courseLosStatus[courseId]?.[extractLoId(node.loId)];
  if (entry?.preparing) return { status: 'preparing', progress: 0 };
  if (entry?.error) return { status: 'errored', progress: 0, message: entry.message };
  if (entry) return { status: 'downloading', progress: entry.progress };
  return { status: isDownloaded(state, node) ? 'downloaded' : 'none', progress: 0 };
};

export const getCourseDownloadStatus = ({ downloadReducer }: RootState, courseId: string) => {
  const running = Object.values(downloadReducer.courseLosStatus[courseId] ?? {}).filter(({ error }) => !error);
  if (running.length === 0) return 'none';
  return running.every(({ preparing }) => preparing) ? 'preparing' : 'downloading';
};

/** Which objects of this course the learner may download now. */
export const getDownloadOffer = (
  state: RootState,
  course: CourseExtended,
  rules: CourseRules,
): 'nothing' | 'usualTypes' | 'everyType' => {
  const isAllowed =
    rules.downloads !== 'none' &&
    AppConfigReducerSelectors.isOfflineEnabled(state) &&
    !AppConfigReducerSelectors.isOfflineMode(state) &&
    !checkEnterStatus(course, [EnterStatus.IN_WAITING_LIST_PLAY]);
  if (!isAllowed) return 'nothing';
  return AppConfigReducerSelectors.getBootstrap(state)?.settings.enableExternalTincan ? 'everyType' : 'usualTypes';
};

export type DownloadOffer = ReturnType<typeof getDownloadOffer>;

export const canDownloadLo = (node: CourseTreeNode, offer: DownloadOffer): boolean =>
  (offer === 'everyType' && !isSignature(node)) || (offer === 'usualTypes' && TYPE_TO_DOWNLOAD.includes(node.type));

export const courseContainsDownloadableLos = (course: CourseExtended, rules: CourseRules, offer: DownloadOffer) =>
  (rules.downloads === 'topLevel' ? course.tree : flattenCourseTree(course)).some((node) => canDownloadLo(node, offer));

/** What the download of the whole course asks for; a package once for all its chapters. */
export const getIdsToDownload = (course: CourseExtended): string[] => {
  const objects = flattenCourseTree(course).filter(
    (node) => isPlayableOnPhones(node) && node.type !== TYPE_ASSIGNMENT && !isSignature(node),
  );
  return [...new Set(objects.map(({ loId }) => extractLoId(loId)))];
};
