import { pickFiles, toPickedFile } from '../shared/webFilePicker';
import type { Documents as Contract } from './types';

export const Documents: Contract = {
  pick: async ({ types = [], isMultiple } = {}) =>
    (await pickFiles({ accept: types.join(','), isMultiple })).map(toPickedFile),
};
