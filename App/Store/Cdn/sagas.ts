import type { TaskRow } from '../taskRow';

export const cdnTaskRows: TaskRow[] = [];
