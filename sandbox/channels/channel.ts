export interface Channel {
  id: number;
  name: string;
  /** HTML */
  description: string;
  icon: { font: string; color: string; background: string };
  /** Who may share assets in it: everybody, everybody after an expert's review, or the experts alone. */
  uploadPermission: 'everyone' | 'everyone_with_pr' | 'experts';
  /** Beside what was put into it, it holds everything whose title matches. */
  topic?: RegExp;
  /** The platform fills it, for each learner in another way; it can't be followed. */
  predefined?: 'invitations' | 'areasOfImprovement';
  /** The order of its items when none is asked for. */
  sort: { sort_attr: string; sort_dir: string };
  /** No learner of the sandbox may see it. */
  isClosed?: boolean;
}
