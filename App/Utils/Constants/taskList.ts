/** The kinds of task that the client lists, in the platform's words. All others are done at a desk. */
export const TaskListTypes = {
  UPCOMING_ILT_WEBINARS: 'upcoming_ilt_webinars',
  UPCOMING_DEADLINE: 'upcoming_deadline',
  ASSIGNMENT_TO_CHECK: 'assignments_to_check',
  NOT_STARTED: 'not_started',
  IN_PROGRESS: 'in_progress',
  CHECKLIST_REQUIRING_ACTION: 'checklist_requiring_action',
} as const;

export type TaskKind = (typeof TaskListTypes)[keyof typeof TaskListTypes];
