import { type Badge, toBadge } from 'App/Mappers/Course/badges';
import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';
import { checkEnterStatus, EnterStatus, LOStatus } from 'App/Mappers/Course/statuses';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import { ITEMS_DISABLED, TYPE_E_SIGNATURE } from 'App/Utils/Constants/content';

import { canPlay, isCompleted } from './courseFacts';

export const isSignature = ({ type }: CourseTreeNode): boolean => type === TYPE_E_SIGNATURE;

/** The signature waits for the other objects, and says so by its status alone. */
const isLocked = (node: CourseTreeNode): boolean => node.locked || (isSignature(node) && node.status === 'locked');

export const isSigned = (course: CourseExtended): boolean => course.esignatureStatus === 'signed';

export const isPlayableOnPhones = ({ playable, type }: CourseTreeNode): boolean =>
  playable && !ITEMS_DISABLED.includes(type);

/** The platform's own word, without the grace of a soft deadline. */
export const isLetIn = (course: CourseExtended): boolean =>
  checkEnterStatus(course, [EnterStatus.PLAY]) && !course.canEnterReason;

/** Completed without a signature, or signed before the rest was done: either way none is asked for now. */
const isSignatureNotRequired = (course: CourseExtended) => isCompleted(course) !== isSigned(course);

export interface RowContext {
  course: CourseExtended;
  isOfflineMode: boolean;
  /** An enrolled power user, where the rules let them. */
  opensAnyRow: boolean;
}

const canOpen = (node: CourseTreeNode, { course, isOfflineMode, opensAnyRow }: RowContext): boolean => {
  if (opensAnyRow) return true;
  if (isSignature(node)) {
    if (isOfflineMode ? !isSigned(course) : isSignatureNotRequired(course)) return true;
    if (node.status === LOStatus.COMPLETED || node.status === 'locked') return false;
  }
  return isPlayableOnPhones(node) && (isLetIn(course) || course.inSoftDeadline);
};

const getBadge = (node: CourseTreeNode, { course, isOfflineMode }: RowContext): Badge | undefined => {
  if (!isSignature(node)) return toBadge(node);
  if (isOfflineMode) return isSigned(course) ? 'completed' : 'alert';
  return toBadge(node.status === 'locked' && isSignatureNotRequired(course) ? { locked: node.locked } : node);
};

/** What the row of a learning object shows and allows. */
export const getObjectState = (node: CourseTreeNode, context: RowContext, isDownloaded: boolean) => {
  const isMissing = context.isOfflineMode && !isDownloaded && !isSignature(node);
  return {
    badge: getBadge(node, context),
    canOpen: canOpen(node, context),
    isDisabled: !context.opensAnyRow && (!canPlay(context.course) || isMissing),
  };
};

export interface TreeRow {
  node: CourseTreeNode;
  depth: number;
  isOpen: boolean;
}

/** The tree as a list: what a folder holds follows it while it is open. */
export const getVisibleRows = (nodes: readonly CourseTreeNode[], openIds: ReadonlySet<string>, depth = 0): TreeRow[] =>
  nodes.flatMap((node) => {
    const isOpen = node.isFolder && openIds.has(node.loId);
    return [{ node, depth, isOpen }, ...(isOpen ? getVisibleRows(node.children, openIds, depth + 1) : [])];
  });

/** A folder that closes takes the folders inside it along. */
export const toggleFolder = (openIds: ReadonlySet<string>, folder: CourseTreeNode): Set<string> => {
  if (!openIds.has(folder.loId)) return new Set(openIds).add(folder.loId);
  const closed = new Set(getVisibleRows([folder], openIds).map(({ node }) => node.loId));
  return new Set([...openIds].filter((id) => !closed.has(id)));
};

/** With which of these objects to go on; nothing when all are locked. What phones can't play comes last. */
export const getObjectToPlay = (objects: readonly CourseTreeNode[]): CourseTreeNode | undefined => {
  const unlocked = objects.filter((node) => !isLocked(node));
  const playable = unlocked.filter(isPlayableOnPhones);
  const find = (wanted: string) => playable.find(({ status }) => status === wanted);
  return find(LOStatus.IN_PROGRESS) ?? find(LOStatus.NOT_STARTED) ?? playable[0] ?? unlocked[0];
};

/** The object that a link names: "12" is the object 12 or the first of its chapters, and never 112. */
export const findLinkedObject = (course: CourseExtended, loId: string): CourseTreeNode | undefined =>
  isLetIn(course)
    ? flattenCourseTree(course).find(
        (node) =>
          (node.loId === loId || extractLoId(node.loId) === loId) && !(isSignature(node) && node.status === 'locked'),
      )
    : undefined;
