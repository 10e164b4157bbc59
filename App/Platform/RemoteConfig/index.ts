import { readAppManifest } from '../AppManifest';
import { BuildSettings } from '../BuildSettings';
import { KeyValueStorage } from '../KeyValueStorage';
import { RemoteConfigSource } from '../RemoteConfigSource';
import { keepFlag } from '../shared/keepFlag';
import { isSwitchedOn } from '../shared/switchValue';
import {
  REMOTE_SWITCHES,
  REMOTE_TEXTS,
  type FeatureToggleMap,
  type RemoteColors,
  type RemoteConfig as Contract,
  type RemoteConfigKey,
  type RemoteSwitchKey,
  type RemoteTextKey,
} from './types';

export type { FeatureToggleMap, RemoteColors } from './types';

/** The start waits no longer than this; later values hold from the next start on. */
const FETCH_TIMEOUT = 4000;

const STORED_VALUES = 'remoteConfigValues';

type Texts = Partial<Record<string, string>>;

const toColors = (text: string | undefined): RemoteColors => {
  try {
    const colors: unknown = JSON.parse(text || '{}');
    return typeof colors === 'object' && colors !== null ? colors : {};
  } catch {
    return {};
  }
};

/** Values held in memory: `get` runs inside renders. */
const toValues = (texts: Texts) => ({
  switches: new Map<string, boolean>(REMOTE_SWITCHES.map((key) => [key, isSwitchedOn(texts[key])])),
  texts: new Map<string, string>(REMOTE_TEXTS.map((key) => [key, texts[key] ?? ''])),
  colors: toColors(texts.COLORS),
});

const getDefaults = (): Texts => ({
  API_URL: BuildSettings.API_URL,
  APP_IN_CHINA_ENABLED: String(BuildSettings.APP_IN_CHINA_ENABLED),
  AUTOMATION_ENABLED: String(BuildSettings.AUTOMATION_ENABLED),
  DISABLE_FIREBASE: String(BuildSettings.DISABLE_FIREBASE),
  ...readAppManifest().remoteConfigDefaults,
});

const getStored = (): Texts => {
  try {
    return JSON.parse(KeyValueStorage.getItem(STORED_VALUES) ?? '{}');
  } catch {
    return {};
  }
};

const fetchTexts = async (): Promise<Texts> => {
  const fetched = Object.entries(await RemoteConfigSource.fetchValues());
  const texts = Object.fromEntries(
    fetched.map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]),
  );
  keepFlag(STORED_VALUES, JSON.stringify(texts));
  return texts;
};

let values = toValues({ ...getDefaults(), ...getStored() });
let readBackgroundAudio = () => false;

function get(key: RemoteSwitchKey, options?: { toggles: FeatureToggleMap }): boolean;
function get(key: RemoteTextKey): string;
function get(key: 'COLORS'): RemoteColors;
function get(key: RemoteConfigKey, options?: { toggles: FeatureToggleMap }): boolean | string | RemoteColors {
  if (key === 'COLORS') return values.colors;
  return values.texts.get(key) ?? (options?.toggles[key] === 'true' || values.switches.get(key) === true);
}

export const RemoteConfig: Contract = {
  async init() {
    const tooLate = new Promise<null>((resolve) => {
      setTimeout(resolve, FETCH_TIMEOUT, null);
    });
    const fetched = await Promise.race([fetchTexts().catch(() => null), tooLate]);
    if (fetched) values = toValues({ ...getDefaults(), ...fetched });
  },
  get,
  isBackgroundAudioEnabled: () => readBackgroundAudio(),
  setBackgroundAudioReader(read) {
    readBackgroundAudio = read;
  },
};
