import { getDocumentAsync } from 'expo-document-picker';

import type { Documents as Contract } from './types';

export const Documents: Contract = {
  async pick({ types = ['*/*'] } = {}) {
    const { assets } = await getDocumentAsync({ type: types, copyToCacheDirectory: true });
    const picked = assets?.[0];
    return picked && { uri: picked.uri, name: picked.name, mimeType: picked.mimeType ?? '' };
  },
};
