import type { OfflineReport } from 'App/Offline/Progress/reports';
import { getTimeElements, readDuration } from 'App/Offline/Progress/scormTime';

import type { Chapter } from './chapters';
import type { Cmi } from './messages';
import { getChapterStatus, getRules, toTrackStatus } from './rules';

/** Turns what a running chapter sends into reports. The content never hears what the rules have made of its values. */
export const createChapterSession = ({ scoId, version, masteryScore, cmi }: Chapter, packageId: string) => {
  const rules = getRules(version);
  const { session: sessionTime, zero } = getTimeElements(version);
  /** The last record as the content has sent it, and as it was stored. */
  let sent = cmi;
  let stored = cmi;
  let countedMs = 0;
  let lostMs = 0;

  /** What a rule has rewritten stays so, until the content changes its mind. */
  const keepRewritten = (record: Cmi): Cmi =>
    Object.fromEntries(
      Object.entries(record).map(([name, value]) => [name, value === sent[name] ? (stored[name] ?? value) : value]),
    );

  return {
    /** The record for a launch. Content can load the launcher anew, and then goes on from its last commit. */
    start(): Cmi {
      countedMs = 0;
      sent = { ...stored, [sessionTime]: zero };
      stored = sent;
      return sent;
    },

    /** Nothing for a version without rules. */
    toReport(request: 'Commit' | 'Finish', record: Cmi): OfflineReport | undefined {
      if (!rules) return undefined;
      const kept = keepRewritten(record);
      stored = request === 'Commit' ? rules.commit(kept, stored, masteryScore) : rules.finish(kept, stored);
      sent = record;
      const newMs = Math.max(readDuration(record[sessionTime]) - countedMs, 0);
      const addedMs = newMs + lostMs;
      countedMs += newMs;
      lostMs = 0;
      return {
        trackStatus: toTrackStatus(getChapterStatus(stored, version)),
        scoId: `${packageId}:${scoId}`,
        cmis: { [scoId]: stored },
        addedMs,
      };
    },

    /** The time of a report that could not be stored goes with the next one. */
    takeBack({ addedMs = 0 }: OfflineReport) {
      lostMs += addedMs;
    },
  };
};
