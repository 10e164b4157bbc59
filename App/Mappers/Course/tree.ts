import type { CourseTreeNode } from './records';

/** Depth first, without the folders. A SCORM package stands before its chapters, and counts like each of them. */
const flattenChildren = (nodes: readonly CourseTreeNode[]): CourseTreeNode[] =>
  nodes.flatMap((node) => (node.isFolder ? flattenChildren(node.children) : [node, ...flattenChildren(node.children)]));

/** The learning objects of a course, in the order in which they are played. */
export const flattenCourseTree = (course: { tree: readonly CourseTreeNode[] } | undefined): CourseTreeNode[] =>
  flattenChildren(course?.tree ?? []);
