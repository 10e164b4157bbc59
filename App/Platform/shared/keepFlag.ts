import { CrashReports } from '../CrashReports';
import { KeyValueStorage } from '../KeyValueStorage';

/** For what is good to know next time, but no reason to stop now when the device's storage is full. */
export const keepFlag = (key: string, value: string | boolean): void => {
  try {
    KeyValueStorage.setItem(key, String(value));
  } catch (error) {
    CrashReports.recordError(error);
  }
};
