import type { SplashScreen as Contract } from './types';

/** The browser draws nothing of its own before the page. */
export const SplashScreen: Contract = { keep: () => undefined, hide: () => undefined };
