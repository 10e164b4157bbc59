/** What `app.config.ts` fixed when this edition was built. */
export interface AppManifest {
  version: string;
  appId: string;
  buildSettings: Record<string, string>;
  remoteConfigDefaults: Record<string, string>;
}
