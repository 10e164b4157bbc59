import type { Cookies as Contract } from './types';

export const Cookies: Contract = { clear: () => undefined };
