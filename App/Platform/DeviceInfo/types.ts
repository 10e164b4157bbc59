/** Facts that hold while the app runs; read them where they are needed, not at module load. */
export interface DeviceInfo {
  readonly system: 'android' | 'ios' | 'web';
  readonly systemVersion: string;
  /** Android only. */
  readonly apiLevel: number | null;
  /** The maker's brand name, such as "google". */
  readonly brand: string | null;
  readonly isTablet: boolean;
  readonly hasNotch: boolean;
  readonly appId: string;
  readonly appVersion: string;
  readonly buildNumber: string;
}
