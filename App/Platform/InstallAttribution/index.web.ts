import type { InstallAttribution as Contract } from './types';

/** Nobody installs a web page. */
export const InstallAttribution: Contract = { start: async () => undefined };
