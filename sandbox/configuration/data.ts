import type { RawAppVersion, RawDomainFilter, RawWebinarTools } from 'App/Mappers/ConfigurationService/mappers';
import type { RawCustomSettings } from 'App/Mappers/CustomSettings/mappers';

import { defineData } from '../data';

/** The service that the app's maker runs for all platforms. */
export const configurationData = defineData(({ host }) => {
  const customSettings: RawCustomSettings[] = [
    {
      domain: host,
      original_domain: host,
      max_filter_option: 5,
      background_header_color: 'auto',
      demo_mode_enabled: true,
      demo_user: 'mara.lindqvist',
      demo_password: 'mara-learns',
    },
  ];
  const filters: (RawDomainFilter & { url_domain: string })[] = [
    {
      url_domain: host,
      init_data: '2022-03-01 09:00:00',
      unwanted_filters: ['external_training'],
      active: true,
      create_at: '2022-03-01 09:00:00',
    },
  ];
  const webinarTools: Record<string, RawWebinarTools> = {
    zoom: {
      android_url: 'https://play.google.com/store/apps/details?id=us.zoom.videomeetings',
      apple_url: 'https://apps.apple.com/app/id546505307',
    },
    teams: {
      android_url: 'https://play.google.com/store/apps/details?id=com.microsoft.teams',
      apple_url: 'https://apps.apple.com/app/id1113153706',
    },
  };
  const appVersion: RawAppVersion = {
    should_update: false,
    mandatory: false,
    store_version: '1.0.0',
    store_link: 'https://apps.tidewell.example/learning',
    enable_check_app_version: true,
  };
  return {
    customSettings,
    filters,
    webinarTools,
    appVersion,
    /** What the app's remote configuration holds, by key; empty means the defaults of the edition. */
    remoteConfig: {} as Record<string, string | boolean | object>,
    countryCode: 'IT',
  };
});

/** The service's development host, where nobody has made a filter yet. */
export const developmentConfigurationData: typeof configurationData = defineData((platform) => ({
  ...configurationData.create(platform),
  filters: [],
}));
