import type { TaskRow } from '../taskRow';

export const networkTaskRows: TaskRow[] = [];
