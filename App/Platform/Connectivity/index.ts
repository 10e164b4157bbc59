import { reach } from './reach';
import type { Connectivity as Contract } from './types';

export const Connectivity: Contract = { canReach: (url, timeoutMs) => reach(url, timeoutMs) };
