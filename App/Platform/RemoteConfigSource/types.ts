export interface RemoteConfigSource {
  /** All remote-configuration values by key; none where the edition has no service. Rejects when it cannot be reached. */
  fetchValues: () => Promise<Record<string, unknown>>;
}
