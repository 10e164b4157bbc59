export interface ActivityOverview {
  courseEnrollments: { notStarted: number; inProgress: number; completed: number };
  /** Assets that colleagues have sent to the learner. */
  invitations: number;
  /** Of the last seven days. */
  newContributions: number;
}
