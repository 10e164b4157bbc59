export const REMOTE_SWITCHES = [
  'REBRANDED_PLATFORM',
  'OEM_ENABLED',
  'APP_IN_CHINA_ENABLED',
  'CHINESE_SUPPORT_ENABLED',
  'READER_MODE_ENABLED',
  'AUTOMATION_ENABLED',
  'TECHNICAL_INTEGRATION_ENABLED',
  'STORYBOOK_ENABLED',
  'DISABLE_FIREBASE',
  'DISABLE_GOOGLE',
  'CDN_COOKIES_ENABLED',
  'CUSTOM_PAGES_ENABLED',
  'VIRTUAL_ILT_ENABLED',
  'WCAG_MY_PROFILE',
  'SKILLS_ENABLED',
  'SKILLS_SUGGESTIONS_ENABLED',
  'VELLUM_ENABLED',
  'QA_MENTION_ENABLED',
  'FOLLOWED_CHANNELS_ENABLED',
  'NEW_COACH_PHASE_1',
  'HIDDEN_BUILD_NUMBER_ENABLED',
] as const;
export const REMOTE_TEXTS = ['API_URL', 'ORIGINAL_DOMAIN'] as const;

export type RemoteSwitchKey = (typeof REMOTE_SWITCHES)[number];
export type RemoteTextKey = (typeof REMOTE_TEXTS)[number];
export type RemoteConfigKey = RemoteSwitchKey | RemoteTextKey | 'COLORS';

/** Brand colours as the service holds them; an absent or empty one leaves the client's own. */
export type RemoteColors = Partial<
  Record<
    | 'background_nav'
    | 'icons_nav'
    | 'title_nav'
    | 'background_button'
    | 'text_button'
    | 'accent'
    | 'unselected'
    | 'main_text'
    | 'secondary_text'
    | 'border_lines'
    | 'background',
    string
  >
>;

/** "true" for each key that the current platform has switched on. */
export type FeatureToggleMap = Readonly<Partial<Record<string, string>>>;

export interface RemoteConfig {
  /** Fetches the values once at start; resolves in every case. */
  init: () => Promise<void>;
  get: {
    (key: RemoteSwitchKey, options?: { toggles: FeatureToggleMap }): boolean;
    (key: RemoteTextKey): string;
    (key: 'COLORS'): RemoteColors;
  };
  isBackgroundAudioEnabled: () => boolean;
  /** Background audio is a setting of the platform: whoever holds its settings says how to read it. */
  setBackgroundAudioReader: (read: () => boolean) => void;
}
