import type { Permissions as Contract, PermissionStatus } from './types';

/** The browser asks by itself when the learner opens its own picker, and nothing else needs these. */
const getStatus = async (): Promise<PermissionStatus> => 'granted';

export const Permissions: Contract = { check: getStatus, request: getStatus };
