import type { RawAcknowledge, RawLaunchParams } from 'App/Mappers/LearningObject/answer';
import type { RawQuizAcknowledge, RawQuizLaunchParams } from 'App/Mappers/Quiz/answer';

import type { openObject } from '../courses/progress';
import { defineData } from '../data';
import type { SignedInCall } from '../routing';

export const playersData = defineData(() => ({
  /** Laid over an object's launch parameters, by its id: for broken addresses and odd values. */
  overrides: new Map<string, RawLaunchParams>(),
  bookmarks: new Map<string, number>(),
}));

/** A learner's request for an object that is open to them. */
export type Visit<Track = unknown> = SignedInCall<{ track?: Track }> & ReturnType<typeof openObject>;

/** How the platform plays one type of learning object. */
export interface ObjectKind<Track = unknown> {
  launch?: (visit: Visit) => RawLaunchParams | RawQuizLaunchParams | Promise<RawLaunchParams>;
  /** Takes a report, which is `visit.body.track`; one without it says that the object has been opened. */
  track?(visit: Visit<Track>): RawAcknowledge | RawQuizAcknowledge | void;
}

const toKey = ({ person, object }: Visit) => `${person.id}/${object.id}`;

export const getBookmark = (visit: Visit): number | null => visit.data(playersData).bookmarks.get(toKey(visit)) ?? null;

export const setBookmark = (visit: Visit, bookmark: number): void =>
  void visit.data(playersData).bookmarks.set(toKey(visit), bookmark);
