import type { RawDownloadObject } from 'App/Mappers/Download/answer';

import { defineData, type ReadData } from '../data';

export const downloadsData = defineData(() => ({
  /** How often a packaging job answers that it is still at work. */
  busyPolls: 1,
  /** The answers given so far, by job. */
  polls: new Map<string, number>(),
  /** Laid over an object's entry in the descriptor, by its id; `null` leaves the object out. */
  overrides: new Map<string, Partial<RawDownloadObject> | null>(),
  /** Served in place of an object's own zip file, by its id. */
  archives: new Map<string, Uint8Array>(),
  /** Ids of objects and chapters whose progress is refused, and with it the batch that it comes in. */
  refused: new Set<string>(),
}));

/** What devices have reported of one learner's work on one object or chapter. */
export interface LedgerEntry {
  /** The SCORM session times, added up. */
  scormMs: number;
  /** The times for which the object was open, as "start end"; one that comes twice counts once. */
  sessions: Set<string>;
}

const ledgerData = defineData(() => new Map<string, LedgerEntry>());

export const getLedgerEntry = (data: ReadData, personId: number, loId: string): LedgerEntry => {
  const key = `${personId}/${loId}`;
  const entry = data(ledgerData).get(key) ?? { scormMs: 0, sessions: new Set() };
  data(ledgerData).set(key, entry);
  return entry;
};
