import { getTimestamp } from 'App/I18n/DateHelper';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import { Locks } from 'App/Platform/Locks';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import { exclusively } from 'App/Utils/Device/exclusively';

import type { StudySession } from '../Database/DbRecords.types';
import { readRecord, updateRecord } from '../Database/DbStore';
import { type CourseKey, toStatusKey, withProgress } from './courseRows';

/** An open player holds its session's lock: other tabs see that, and it ends with the process. */
const toLockName = (id: string | undefined) => `session ${id}`;

export const isRunning = ({ id }: StudySession): Promise<boolean> => Locks.isHeld(toLockName(id));

/** The session of an object's open player. It is the object's last one, if there is any. */
export const findRunning = async (course: CourseKey, loId: string): Promise<string | undefined> => {
  const { sessions = [] } = (await readRecord('CourseStatus', toStatusKey(course))) ?? {};
  const last = sessions.findLast((session) => extractLoId(session.loId) === extractLoId(loId));
  return last && (await isRunning(last)) ? last.id : undefined;
};

export const endSession = (sessions: StudySession[], id: string | undefined, endAt: string): StudySession[] =>
  sessions.map((session) => (id && session.id === id ? { ...session, endAt } : session));

/** Notes that an object is open from now until `closed` settles. */
export const keepSession = async (course: CourseKey, loId: string, closed: Promise<unknown>): Promise<void> => {
  const id = generateUUID();
  const startAt = getTimestamp();
  const end = closed.then(getTimestamp);
  const change = (edit: (sessions: StudySession[]) => StudySession[]) =>
    withProgress(() =>
      updateRecord('CourseStatus', toStatusKey(course), (row) => ({ ...row, sessions: edit(row.sessions) })),
    );

  await exclusively(toLockName(id), async () => {
    await change((sessions) => [...sessions, { id, loId, startAt, endAt: startAt }]);
    const endAt = await end;
    await change((sessions) => endSession(sessions, id, endAt));
  });
};
