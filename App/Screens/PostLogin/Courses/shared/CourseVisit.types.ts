import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';

import type { CourseRules } from './courseRules';

/** What the rows of the content can do. The record and its functions stay the same while the screen is open. */
export interface ObjectActions {
  open: (node: CourseTreeNode) => void;
  /** Stops a download, or tells why it failed. */
  pressDownload: (node: CourseTreeNode) => void;
  openMenu: (node: CourseTreeNode) => void;
  tellNotPlayable: () => void;
}

/** What the course screen hands to the body of a kind of course. */
export interface CourseVisit {
  /** Stays as it was while it is read again, and changes only when its sessions have come too. */
  course: CourseExtended;
  rules: CourseRules;
  isAnEnrolledPowerUser: boolean;
  /** Counts the tabs that are not hidden. */
  activeTab: number;
  onChangeTab: (index: number) => void;
  headerActions: readonly ToolbarAction[];
  objects: ObjectActions;
  /** Opens the object with which the learner should go on. */
  play: () => void;
  /** Enrols in the course without a session; a marketplace's course is imported first. */
  enroll: () => void;
  /** The main button has to wait, as for an enrolment that is under way. */
  isBusy: boolean;
  /** False for a marketplace's course that the platform doesn't have yet. */
  isImported: boolean;
  reload: () => void;
  /** Call it before opening a screen that changes nothing in the course, such as a document. */
  skipNextRefresh: () => void;
  leave: () => void;
  tell: (text: string) => void;
  onLinkPress: (url: string) => void;
}

export interface CourseBodyProps {
  visit: CourseVisit;
}
