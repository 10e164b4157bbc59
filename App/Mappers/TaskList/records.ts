import type { TaskKind } from 'App/Utils/Constants/taskList';

export interface TaskList {
  taskItems: { count: number; type: TaskKind }[];
  /** There is work that only the desktop version shows. */
  showWarning: boolean;
}

/** An assignment in a course. */
export interface TaskAssignment {
  id: string;
  name: string;
  courseId: string;
  courseName: string;
  loId: string;
}

/** A course or a learning plan; its `type` tells it from an assignment. */
export interface TaskCourse {
  id: string;
  name: string;
  type: string;
  status: string;
  imageUrl: string | undefined;
  rating: number | undefined;
  langCode: string;
  /** "2026-12-24 18:00:00", by the device's clock. */
  endDate: string | undefined;
}

export type TaskListDetailsItem = TaskAssignment | TaskCourse;

export const getTaskKey = (item: TaskListDetailsItem): string =>
  'loId' in item ? `${item.id}_${item.loId}` : `${item.type}_${item.id}`;

/** The tasks of one kind: a page of them, and how many there are. */
export interface TaskListDetails {
  items: TaskListDetailsItem[];
  totalCount: number;
}
