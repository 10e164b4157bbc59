import type { NativePreferences as Contract } from './types';

/** A page cannot keep the browser from being photographed. */
export const NativePreferences: Contract = { setItem: () => undefined, restore: () => undefined };
