export type PermissionName = 'camera' | 'photos';

/** `denied` can be asked again; `blocked` only changes in the device's settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  check: (name: PermissionName) => Promise<PermissionStatus>;
  request: (name: PermissionName) => Promise<PermissionStatus>;
}
