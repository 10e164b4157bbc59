export interface InstallAttribution {
  /** Tells the attribution service which campaign the installation came from. */
  start: (appKey: string) => void;
}
