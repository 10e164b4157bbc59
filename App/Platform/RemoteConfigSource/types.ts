/** Where the remote-configuration values come from, as texts by key. */
export interface RemoteConfigSource {
  /** The values that the last successful `fetchValues` brought, also in an earlier run. */
  getStoredValues: () => Record<string, string>;
  /** Rejects when the service cannot be reached. */
  fetchValues: () => Promise<Record<string, string>>;
}
