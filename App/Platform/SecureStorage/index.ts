import { getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';

import { StorageError } from '../shared/PlatformErrors';
import type { SecureItemOptions, SecureStorage as Contract } from './types';

/** The device cannot list its entries, so one of them holds the names of the others. */
const INDEX = 'index';
type Index = Record<string, SecureItemOptions>;

// Entry names may only hold letters, digits, ".", "-" and "_".
const toEntryName = (name: string) =>
  `item.${encodeURIComponent(name).replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.charCodeAt(0).toString(16)}`)}`;

const readIndex = async (): Promise<Index> => JSON.parse((await SecureStore.getItemAsync(INDEX)) ?? '{}');

const hasPasscode = async () => (await getEnrolledLevelAsync()) !== SecurityLevel.NONE;

// One change at a time, or two of them would each write the index without the other's name.
let lastChange: Promise<unknown> = Promise.resolve();
const inTurn = <Result>(change: () => Promise<Result>): Promise<Result> => {
  const result = lastChange.then(change);
  lastChange = result.catch(() => undefined);
  return result;
};

const remove = async (name: string) => {
  const { [name]: removed, ...others } = await readIndex();
  await SecureStore.deleteItemAsync(toEntryName(name));
  if (removed) await SecureStore.setItemAsync(INDEX, JSON.stringify(others));
};

export const SecureStorage: Contract = {
  async getItem(name) {
    try {
      const secret = await SecureStore.getItemAsync(toEntryName(name));
      if (secret === null) return null;
      const isReadable = !(await readIndex())[name]?.needsPasscode || (await hasPasscode());
      if (isReadable) return secret;
      // iOS drops such an entry by itself when the passcode goes; Android leaves that to us.
      await inTurn(() => remove(name));
      return null;
    } catch (cause) {
      throw new StorageError('read', 'secret', cause);
    }
  },
  setItem: (name, secret, options = {}) =>
    inTurn(async () => {
      try {
        if (options.needsPasscode && !(await hasPasscode())) throw new Error('The device has no passcode');
        await SecureStore.setItemAsync(INDEX, JSON.stringify({ ...(await readIndex()), [name]: options }));
        await SecureStore.setItemAsync(
          toEntryName(name),
          secret,
          options.needsPasscode ? { keychainAccessible: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY } : {},
        );
      } catch (cause) {
        throw new StorageError('write', 'secret', cause);
      }
    }),
  getAllNames: async () => Object.keys(await readIndex()),
};
