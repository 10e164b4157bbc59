import { CrashReports } from 'App/Platform/CrashReports';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';

/** A start doesn't end because the device's storage is full. */
export const keepFlag = (key: string, value: boolean): void => {
  try {
    KeyValueStorage.setItem(key, String(value));
  } catch (error) {
    CrashReports.recordError(error);
  }
};
