import type { Connectivity as Contract } from './Connectivity.types';
import { reach } from './reach';

export const Connectivity: Contract = { canReach: (url, timeoutMs) => reach(url, timeoutMs) };
