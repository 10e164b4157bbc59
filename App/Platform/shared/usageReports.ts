import type { AnalyticsValue } from '../Analytics/types';
import { AppActivity } from '../AppActivity';
import { BuildSettings } from '../BuildSettings';
import { DeviceInfo } from '../DeviceInfo';
import { KeyValueStorage } from '../KeyValueStorage';

/**
 * Events, errors and traces on their way to the address that the edition names, in batches. Without an address
 * nothing is kept or sent.
 */
interface Report {
  kind: 'event' | 'error' | 'trace';
  name: string;
  at: string;
  details: Record<string, AnalyticsValue>;
}

const UNSENT = 'unsentReports';
const SEND_INTERVAL = 15_000;
const MAX_WAITING = 200;

export const isReporting = () => Boolean(BuildSettings.REPORTS_URL) && !BuildSettings.DISABLE_FIREBASE;

let waiting: Report[] | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

const readUnsent = (): Report[] => {
  try {
    const reports: unknown = JSON.parse(KeyValueStorage.getItem(UNSENT) ?? '[]');
    return Array.isArray(reports) ? reports : [];
  } catch {
    return [];
  }
};

const send = async () => {
  clearTimeout(timer);
  timer = undefined;
  const reports = waiting ?? [];
  waiting = [];
  if (reports.length === 0) return;
  const { system, systemVersion, appVersion } = DeviceInfo;
  try {
    const answer = await fetch(BuildSettings.REPORTS_URL, {
      method: 'POST',
      keepalive: true,
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ system, systemVersion, appVersion, reports }),
    });
    if (!answer.ok) throw new Error(`Reports were answered with ${answer.status}`);
    KeyValueStorage.removeItem(UNSENT);
  } catch {
    waiting = [...reports, ...waiting].slice(-MAX_WAITING);
  }
};

const start = () => {
  AppActivity.addListener((state) => state === 'background' && void send());
  return readUnsent();
};

export const report = (kind: Report['kind'], name: string, details: Report['details'] = {}) => {
  if (!isReporting()) return;
  waiting ??= start();
  waiting = [...waiting, { kind, name, at: new Date().toISOString(), details }].slice(-MAX_WAITING);
  timer ??= setTimeout(() => void send(), SEND_INTERVAL);
};

/** For the moment before the app ends: the next start sends them. */
export const keepUnsentReports = () => {
  if (!isReporting() || !waiting?.length) return;
  try {
    KeyValueStorage.setItem(UNSENT, JSON.stringify(waiting));
  } catch {
    // The device is full, which its owner has to settle first.
  }
};
