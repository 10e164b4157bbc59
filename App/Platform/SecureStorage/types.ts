export interface SecureItemOptions {
  /** Readable only while the device has a passcode, and never carried to another device. */
  needsPasscode?: boolean;
  /** What was kept under the name can no longer be read from the copies that a browser makes of a tab. */
  endsCopies?: boolean;
}

/** Secrets, encrypted by the device. In the browser they live as long as the tab. */
export interface SecureStorage {
  getItem: (name: string) => Promise<string | null>;
  setItem: (name: string, secret: string, options?: SecureItemOptions) => Promise<void>;
  getAllNames: () => Promise<string[]>;
}
