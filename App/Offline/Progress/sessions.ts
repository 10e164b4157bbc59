import { getTimestamp } from 'App/I18n/DateHelper';
import { Locks } from 'App/Platform/Locks';
import { extractLoId, generateUUID } from 'App/Utils/Basics/TextHelpers';

import type { StudySession } from '../Database/DbRecords.types';
import { updateRecord } from '../Database/DbStore';
import { type CourseKey, toStatusKey, withProgress } from './courseRows';

/** The sessions of this process's open players. Other tabs know them by their locks, which end with the process. */
const running = new Set<string | undefined>();

const toLockName = (id: string | undefined) => `session ${id}`;

export const isRunning = ({ id }: StudySession): Promise<boolean> => Locks.isHeld(toLockName(id));

/** A report moves the end of its object's running session, so that little is lost when the process ends. */
export const extendRunning = (sessions: StudySession[], loId: string, endAt: string): StudySession[] =>
  sessions.map((session) =>
    running.has(session.id) && extractLoId(session.loId) === extractLoId(loId) ? { ...session, endAt } : session,
  );

/** Notes that an object is open from now until `closed` settles. */
export const keepSession = async (course: CourseKey, loId: string, closed: Promise<unknown>): Promise<void> => {
  const id = generateUUID();
  const startAt = getTimestamp();
  const end = closed.then(getTimestamp);
  const change = (edit: (sessions: StudySession[]) => StudySession[]) =>
    withProgress(() =>
      updateRecord('CourseStatus', toStatusKey(course), (row) => ({ ...row, sessions: edit(row.sessions) })),
    );

  const release = await Locks.acquire(toLockName(id));
  running.add(id);
  try {
    await change((sessions) => [...sessions, { id, loId, startAt, endAt: startAt }]);
    const endAt = await end;
    await change((sessions) => sessions.map((session) => (session.id === id ? { ...session, endAt } : session)));
  } finally {
    running.delete(id);
    release();
  }
};
