import { KeyValueStorage } from '../KeyValueStorage';
import { keepFlag } from '../shared/keepFlag';
import type { RemoteConfigSource } from './types';

const STORED_VALUES = 'remoteConfigValues';

const toTexts = (values: unknown): Record<string, string> => {
  if (typeof values !== 'object' || values === null || Array.isArray(values))
    throw new Error('The remote configuration is no record');
  return Object.fromEntries(
    Object.entries(values).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  );
};

/** Remote configuration from a JSON file: one record from key to value. */
export const createRemoteConfigFile = (url: string): RemoteConfigSource => ({
  getStoredValues() {
    try {
      return toTexts(JSON.parse(KeyValueStorage.getItem(STORED_VALUES) ?? '{}'));
    } catch {
      return {};
    }
  },
  async fetchValues() {
    if (!url) throw new Error('This edition has no remote configuration');
    const answer = await fetch(url, { headers: { Accept: 'application/json' } });
    if (!answer.ok) throw new Error(`The remote configuration answered ${answer.status}`);
    const texts = toTexts(await answer.json());
    keepFlag(STORED_VALUES, JSON.stringify(texts));
    return texts;
  },
});
