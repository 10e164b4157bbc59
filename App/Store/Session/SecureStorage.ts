import { Digests } from 'App/Platform/Digests';
import { SecureStorage as DeviceSecrets } from 'App/Platform/SecureStorage';
import type { SecureItemOptions } from 'App/Platform/SecureStorage/types';
import { removeUrlScheme } from 'App/Utils/Urls/UrlHelpers';

/** What is kept secret of one learner on one platform. */
interface UserSecretData {
  accessToken?: string | undefined;
  refreshToken?: string | undefined;
  /** Its digest, for the sign-in without a connection. */
  password?: string | undefined;
  /** Query parameters that open the content servers. */
  cdnUrls?: Record<string, string> | undefined;
}

/** What the biometric sign-in replays. */
interface BiometricData {
  username?: string | undefined;
  password?: string | undefined;
}

const biometricOptions: SecureItemOptions = { needsPasscode: true };

const toUserEntryName = (domain: string, username: string) => `${removeUrlScheme(domain)}/${username}`.toLowerCase();
const BIOMETRIC_ENTRIES = 'biometricData/';
const toBiometricEntryName = (domain: string) => `${BIOMETRIC_ENTRIES}${removeUrlScheme(domain)}`;

const read = async <Content extends object>(name: string): Promise<Content | Record<string, never>> =>
  JSON.parse((await DeviceSecrets.getItem(name)) ?? '{}');
const readUser = (domain: string, username: string) =>
  read<UserSecretData>(toUserEntryName(domain, username)) as Promise<UserSecretData>;

/** Each update reads the entry and writes it back, so updates of one entry wait for one another. */
const lastUpdates = new Map<string, Promise<unknown>>();
const updateUser = (
  domain: string,
  username: string,
  change: UserSecretData,
  options?: SecureItemOptions,
): Promise<boolean> => {
  const name = toUserEntryName(domain, username);
  const update = async () => {
    await DeviceSecrets.setItem(name, JSON.stringify({ ...(await read<UserSecretData>(name)), ...change }), options);
    return true;
  };
  const updated = (lastUpdates.get(name) ?? Promise.resolve()).then(update, update);
  lastUpdates.set(name, updated);
  return updated;
};

const toFalse = () => false;

/** Tokens, password digests and biometric credentials. `domain` is the session's `originalDomain`, with or without scheme. */
export const SecureStorage = {
  getAccessToken: async (domain: string, username: string) => (await readUser(domain, username)).accessToken,
  getRefreshToken: async (domain: string, username: string) => (await readUser(domain, username)).refreshToken,
  getHashedPassword: async (domain: string, username: string) => (await readUser(domain, username)).password,
  getCdnUrls: async (domain: string, username: string) => (await readUser(domain, username)).cdnUrls,
  /** `toggle`: whether the platform's content servers ask for the parameters at all. */
  getQueryStringCdn: async ({
    originalDomain,
    username,
    toggle,
  }: {
    originalDomain: string;
    username: string;
    toggle: boolean;
  }) => (toggle ? (await readUser(originalDomain, username)).cdnUrls : {}),

  updateAccessToken: (domain: string, username: string, accessToken: string | undefined) =>
    updateUser(domain, username, { accessToken }),
  updateRefreshToken: (domain: string, username: string, refreshToken: string | undefined) =>
    updateUser(domain, username, { refreshToken }),
  hashPassword: (domain: string, username: string, password: string) =>
    Digests.digestPassword(password, toUserEntryName(domain, username)),
  /** `password` is the digest. */
  updateHashedPassword: (domain: string, username: string, password: string | undefined) =>
    updateUser(domain, username, { password }),
  updateCdnUrls: (domain: string, username: string, cdnUrls: Record<string, string> | undefined) =>
    updateUser(domain, username, { cdnUrls }),
  /** Forgets the tokens. The digest stays, so that the learner can still sign in without a connection. */
  clear: (domain: string, username: string, options: SecureItemOptions = { endsCopies: true }) =>
    updateUser(
      domain,
      username,
      { accessToken: undefined, refreshToken: undefined, cdnUrls: undefined },
      options,
    ).catch(toFalse),

  getBiometricData: (domain: string): Promise<BiometricData> => read<BiometricData>(toBiometricEntryName(domain)),
  updateBiometricData: async (domain: string, { username, password }: Required<BiometricData>) => {
    await DeviceSecrets.setItem(toBiometricEntryName(domain), JSON.stringify({ username, password }), biometricOptions);
    return true;
  },
  clearBiometricData: (domain: string) =>
    DeviceSecrets.setItem(toBiometricEntryName(domain), '{}', { ...biometricOptions, endsCopies: true }).then(
      () => true,
      toFalse,
    ),

  /** Names of the entries whose learners can sign in without a connection. */
  getAllDataWithPassword: async (): Promise<string[]> => {
    const names = (await DeviceSecrets.getAllNames()).filter((name) => !name.startsWith(BIOMETRIC_ENTRIES));
    const entries = await Promise.all(names.map((name) => read<UserSecretData>(name)));
    return names.filter((_, index) => entries[index]?.password);
  },
};
