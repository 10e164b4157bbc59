import { getDocumentAsync } from 'expo-document-picker';

import type { Documents as Contract } from './types';

export const Documents: Contract = {
  async pick({ types = ['*/*'], isMultiple = false } = {}) {
    const { assets } = await getDocumentAsync({ type: types, multiple: isMultiple, copyToCacheDirectory: true });
    return (assets ?? []).map(({ uri, name, mimeType, size }) => ({
      uri,
      name,
      mimeType: mimeType ?? '',
      size: size ?? 0,
    }));
  },
};
