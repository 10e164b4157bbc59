export interface InstallAttribution {
  /** Tells the attribution service which campaign the installation came from. Nothing in the browser. */
  start: (appKey: string) => Promise<void>;
}
