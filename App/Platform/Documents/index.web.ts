/*
 * Hands the MIME types to the shared web file picker as one comma-separated `accept` text.
 */
import { pickFile } from '../shared/webFilePicker';
import type { Documents as Contract } from './types';

export const Documents: Contract = {
  pick: ({ types = [] } = {}) => pickFile({ accept: types.join(',') }),
};
