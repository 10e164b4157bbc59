import { createProcessLocks } from './processLocks';

export const Locks = createProcessLocks();
