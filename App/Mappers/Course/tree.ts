interface Branch<Node> {
  isFolder: boolean;
  children: readonly Node[];
}

/** Depth first, without the folders. A SCORM package stands before its chapters, and counts like each of them. */
const flattenChildren = <Node extends Branch<Node>>(nodes: readonly Node[]): Node[] =>
  nodes.flatMap((node) => (node.isFolder ? flattenChildren(node.children) : [node, ...flattenChildren(node.children)]));

/** The learning objects of a course, in the order in which they are played. */
export const flattenCourseTree = <Node extends Branch<Node>>(course: { tree: readonly Node[] } | undefined): Node[] =>
  flattenChildren(course?.tree ?? []);
