import { StorageError } from '../shared/PlatformErrors';
import { createWebStore } from '../shared/webStore';
import type { SecureStorage as Contract } from './types';

// The browser has no place for secrets that outlives the tab and that other pages of the address cannot read. What the tab
// keeps is copied into the tabs that it opens, though, where a logout finds nothing. So it keeps the secrets encrypted; the
// keys lie where all tabs read them, and a new key makes every copy worthless.
const secrets = createWebStore('sessionStorage', 'zelmo-secret/');
const keys = createWebStore('localStorage', 'zelmo-secret-key/');

const CIPHER = 'AES-GCM';
const KEY_LENGTH = 32;
/** So many random bytes make each encryption differ, and stand before what they have encrypted. */
const NONCE_LENGTH = 12;

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
const toCryptoKey = (key: string) =>
  crypto.subtle.importKey('raw', toBytes(key), CIPHER, false, ['encrypt', 'decrypt']);

const encrypt = async (secret: string, key: string) => {
  const iv = crypto.getRandomValues(new Uint8Array(NONCE_LENGTH));
  const text = new TextEncoder().encode(secret);
  const encrypted = await crypto.subtle.encrypt({ name: CIPHER, iv }, await toCryptoKey(key), text);
  return toText(new Uint8Array([...iv, ...new Uint8Array(encrypted)]));
};

const decrypt = async (entry: string, key: string) => {
  const bytes = toBytes(entry);
  const settings = { name: CIPHER, iv: bytes.subarray(0, NONCE_LENGTH) };
  return new TextDecoder().decode(
    await crypto.subtle.decrypt(settings, await toCryptoKey(key), bytes.subarray(NONCE_LENGTH)),
  );
};

/** The secrets in use, each with the entry and the key that it comes from: requests need not wait for the cipher. */
const opened = new Map<string, { source: string; secret: string }>();
const remember = (name: string, entry: string, key: string, secret: string) =>
  opened.set(name, { source: key + entry, secret });

const getItem = async (name: string) => {
  const entry = secrets.getItem(name);
  const key = keys.getItem(name);
  if (!entry || !key) return null;
  const known = opened.get(name);
  if (known?.source === key + entry) return known.secret;
  try {
    const secret = await decrypt(entry, key);
    remember(name, entry, key, secret);
    return secret;
  } catch {
    return null; // Another tab has put a new key in place of this one's.
  }
};

export const SecureStorage: Contract = {
  getItem,
  async setItem(name, secret, { endsCopies } = {}) {
    try {
      // Who can't read the old entry any more has nothing to end: the key belongs to whoever has signed in since.
      const isSpent = endsCopies && (await getItem(name)) !== null;
      const current = isSpent ? null : keys.getItem(name);
      const key = current ?? toText(crypto.getRandomValues(new Uint8Array(KEY_LENGTH)));
      const entry = await encrypt(secret, key);
      if (!current) keys.setItem(name, key);
      secrets.setItem(name, entry);
      remember(name, entry, key, secret);
    } catch (cause) {
      throw new StorageError('write', 'secret', cause);
    }
  },
  getAllNames: async () => secrets.getAllKeys(),
};
