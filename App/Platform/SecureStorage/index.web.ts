import { createWebStore } from '../shared/webStore';
import type { SecureStorage as Contract } from './types';

// The browser has no place for secrets that outlives the tab and that other pages of the address cannot read. What the tab
// keeps is copied into the tabs that it opens, though, where a logout finds nothing. So it keeps the secrets encrypted; the
// key lies where the copies read it too, and without it they are worthless. One that a closed tab has left opens nothing.
const secrets = createWebStore('sessionStorage', 'zelmo-secret/');
const keys = createWebStore('localStorage', 'zelmo-secret-key/');

const CIPHER = 'AES-GCM';
const KEY_LENGTH = 32;
const NONCE_LENGTH = 12;

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
const getRandomText = (length: number) => toText(crypto.getRandomValues(new Uint8Array(length)));
const toCryptoKey = (key: string) =>
  crypto.subtle.importKey('raw', toBytes(key), CIPHER, false, ['encrypt', 'decrypt']);

const createKey = () => {
  const keyName = getRandomText(NONCE_LENGTH);
  keys.setItem(keyName, getRandomText(KEY_LENGTH));
  return keyName;
};

const encrypt = async (secret: string, keyName: string) => {
  const nonce = getRandomText(NONCE_LENGTH);
  const key = await toCryptoKey(keys.getItem(keyName) ?? '');
  const text = new TextEncoder().encode(secret);
  const encrypted = await crypto.subtle.encrypt({ name: CIPHER, iv: toBytes(nonce) }, key, text);
  return [keyName, nonce, toText(new Uint8Array(encrypted))].join(' ');
};

const decrypt = async (entry: string, key: string) => {
  const [, nonce = '', text = ''] = entry.split(' ');
  const settings = { name: CIPHER, iv: toBytes(nonce) };
  return new TextDecoder().decode(await crypto.subtle.decrypt(settings, await toCryptoKey(key), toBytes(text)));
};

/** Secrets are JSON. An earlier build left them as they are, and so does a browser without cipher or room for a key. */
const isPlain = (entry: string) => entry.startsWith('{');
const getKeyName = (entry: string) => (isPlain(entry) ? '' : (entry.split(' ')[0] ?? ''));

/** The secrets in use, each with the entry that it comes from: requests need not wait for the cipher. */
const opened = new Map<string, { entry: string; secret: string }>();

export const SecureStorage: Contract = {
  async getItem(name) {
    const entry = secrets.getItem(name);
    if (!entry || isPlain(entry)) return entry;
    const key = keys.getItem(getKeyName(entry));
    if (!key) return null;
    const known = opened.get(name);
    if (known?.entry === entry) return known.secret;
    const secret = await decrypt(entry, key);
    opened.set(name, { entry, secret });
    return secret;
  },
  async setItem(name, secret, { endsCopies } = {}) {
    const keyName = getKeyName(secrets.getItem(name) ?? '');
    if (endsCopies) keys.removeItem(keyName);
    let entry = secret;
    try {
      entry = await encrypt(secret, keys.getItem(keyName) ? keyName : createKey());
    } catch {
      // See `isPlain`.
    }
    secrets.setItem(name, entry);
    opened.set(name, { entry, secret });
  },
  getAllNames: async () => secrets.getAllKeys(),
};
