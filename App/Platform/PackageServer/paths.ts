import { createSecret } from '../shared/createSecret';

/** Below a visit's address. */
export const FOLDER_PATH = 'package/';

/** The first name of every path. Other apps, and packages in other tabs, can reach the server but don't know it. */
export const createVisitName = (): string => createSecret(16);
