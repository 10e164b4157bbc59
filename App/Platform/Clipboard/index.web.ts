import { FacilityUnavailableError } from '../shared/PlatformErrors';
import type { Clipboard as Contract } from './types';

// Browsers offer it to pages from https or from this machine only.
const getClipboard = () => {
  if (typeof navigator === 'undefined' || !navigator.clipboard) throw new FacilityUnavailableError('Clipboard');
  return navigator.clipboard;
};

export const Clipboard: Contract = {
  getText: async () => getClipboard().readText(),
  setText: async (text) => getClipboard().writeText(text),
};
