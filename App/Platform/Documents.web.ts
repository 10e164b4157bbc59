import type { Documents as Contract } from './Documents.types';
import { pickFiles, toPickedFile } from './webFilePicker';

export const Documents: Contract = {
  pick: async ({ types = [], isMultiple } = {}) =>
    (await pickFiles({ accept: types.join(','), isMultiple })).map(toPickedFile),
};
