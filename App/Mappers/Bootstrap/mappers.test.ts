/*
 * Pins down how `toBootstrap` treats absent, odd and unsound input, and which toggles
 * `toFeatureToggles` lets through. The platforms given to `toBootstrap` are `bare`, or `bare` with
 * some fields replaced by a spread, so a case shows just what differs. Mapped records are compared
 * by `toMatchObject`, which ignores fields that are not listed, so a new field in the record
 * breaks none of these cases.
 */
import { expect, test } from 'vitest';

import { builtInBrand } from 'App/Theme/palette';

import type { RawBootstrap, RawSettings } from './answer';
import { toBootstrap, toFeatureToggles } from './mappers';

/**
 * The nested records must exist even when empty, since the mapping demands them.
 */
const settings: RawSettings = {
  registration_settings: { options: {}, registration_code_usage: {} },
  currency_settings: {},
};

/**
 * The smallest answer that the mapping accepts: without any one of these fields it throws.
 */
const bare: RawBootstrap = {
  original_domain: 'acme.example',
  branding_elements: { colors: {}, signin: {} },
  settings,
  catalog_settings: {},
  sso_providers: [],
  active_languages: {},
  active_plugins: {},
};

test('what a platform leaves out takes the safe value', () => {
  expect(toBootstrap(bare)).toMatchObject({
    multiDomainId: undefined,
    termsAndConditionsId: undefined,
    isMaintenanceModeEnabled: false,
    isIpAccessAllowed: true,
    activeTheme: '',
    coachAndShare: { playlistVisibility: true },
    brandingElements: { signin: { show_sso: true, show_redirect_button: false } },
    catalogSettings: { catalogSorting: { attribute: 'item_name', direction: 'asc' } },
    settings: {
      allowPasswordChange: true,
      registrationSettings: { codeUsage: { type: 'none' } },
      passwordSettings: { minChars: undefined, shouldHaveMinChars: false },
      customSettings: { offlineEnabled: true, flagSecure: false, maxFilterOption: 5, catalogFilters: ['filter_all'] },
    },
  });
});

// Falsy values matter most here: `tc_id: 0` must survive as `'0'`, a null `show_sso` turns it off
// although absence turns it on, and an empty translated title gives way to `title`.
test('odd values of the wire', () => {
  const mapped = toBootstrap({
    ...bare,
    multidomain_id: 42,
    tc_id: 0,
    pass_min_char: '8 characters',
    user_pwd_history_length: '0',
    is_ip_access_allowed: null,
    branding_elements: {
      colors: { accent: 112233 as never },
      signin: { show_sso: null, logo: '//cdn.example/logo.png' },
    },
    catalog_settings: { catalog_sorting: 'not JSON' },
    settings: { ...settings, allow_password_change: 'never', offline_enabled: false, mclp_filters: 'status' as never },
    sso_providers: [
      { id: 'oktasso', redirect_url: 'https://acme.example/okta?a=1', title: 'Okta', title_translated: '' },
      {
        id: 'Googlesso',
        redirect_url: 'https://acme.example/google',
        response_type: ['code', 'id_token'],
        scope: 'openid email',
      },
    ],
  });
  expect(mapped).toMatchObject({
    multiDomainId: '42',
    termsAndConditionsId: '0',
    isIpAccessAllowed: true,
    brandingElements: {
      colors: { accent: builtInBrand.accent },
      signin: { show_sso: false, logo: { remote: 'https://cdn.example/logo.png' } },
    },
    catalogSettings: { catalogSorting: { attribute: 'item_name', direction: 'asc' } },
    settings: {
      allowPasswordChange: false,
      passwordSettings: {
        minChars: 8,
        shouldHaveMinChars: true,
        numberOfLastPasswords: 0,
        shouldNotBeLastPassword: false,
      },
      customSettings: { offlineEnabled: false, mclpFilters: ['filter_all'] },
    },
    ssoProviders: [
      { redirectUrl: 'https://acme.example/okta?a=1&device=mobile', title: 'Okta' },
      { redirectUrl: 'https://acme.example/google', responseType: 'code id_token', scope: 'openid email' },
    ],
  });
});

// A spread copies an explicit `undefined` too, so the third row really takes `active_plugins`
// away. The `1` in `sso_providers.1` is the position of the bad entry, counted from zero.
test.each<[string, object]>([
  ['original_domain', { original_domain: null }],
  ['sso_providers.1', { sso_providers: [{ id: 'Googlesso' }, null] }],
  ['active_plugins', { active_plugins: undefined }],
  ['settings.registration_settings', { settings: { currency_settings: {} } }],
])('a platform without a sound "%s" is refused by that name', (field, changes) => {
  // A string given to `toThrow` is matched as a part of the message.
  expect(() => toBootstrap({ ...bare, ...changes })).toThrow(`"${field}" should be`);
});

test('only known feature toggles count', () => {
  // `toString` is a name that plain objects inherit, so it would pass a lookup that does not ask
  // for own keys.
  const toggles = ['toggle/2020-05-13/mobile-pages', 'release/7.8/mobile-pages', 'toString', 'release/unknown'];
  expect(toFeatureToggles({ enabled_feature_toggles: toggles })).toEqual({ CUSTOM_PAGES_ENABLED: 'true' });
  // The list may also come as a record with numeric keys; its values count.
  expect(toFeatureToggles({ enabled_feature_toggles: { 3: toggles[1] } as never })).toEqual({
    CUSTOM_PAGES_ENABLED: 'true',
  });
  expect(toFeatureToggles({})).toEqual({});
});
