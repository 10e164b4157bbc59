import type { CommentItem } from 'App/Mappers/Comments/records';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorStatus } from 'App/Utils/Errors/ErrorHelpers';

import type { Session } from './HttpClient';

/** By so much the clocks of the device and the platform may differ. */
const CLOCK_TOLERANCE_MS = 60_000;

/**
 * A call that makes something new. When a connection is lost, the platform may have done it, and only its answer is missing.
 * Whoever sends the same again then makes no second one: first `find` looks for what may have been made since the first try.
 */
export const makeOnce = <Input extends object, Result>(
  make: (session: Session, input: Input) => Promise<Result>,
  find: (session: Session, input: Input, since: number) => Promise<Result | undefined>,
  toKey: (input: Input) => string = JSON.stringify,
) => {
  let unanswered: { key: string; since: number } | undefined;

  return async (session: Session, input: Input): Promise<Result> => {
    const key = toKey(input);
    const lastTry = unanswered?.key === key ? unanswered : undefined;
    const { since } = lastTry ?? { since: Date.now() };
    try {
      const made = (lastTry && (await find(session, input, since))) ?? (await make(session, input));
      unanswered = undefined;
      return made;
    } catch (error) {
      unanswered = getErrorStatus(error) === ErrorCodes.CONNECTION_ERROR ? { key, since } : undefined;
      throw error;
    }
  };
};

/** The same for a text in a discussion, which is searched for among the newest. */
export const writeOnce = <Input extends { text: string }>(
  write: (session: Session, input: Input) => Promise<void>,
  fetchNewest: (session: Session, input: Input) => Promise<readonly CommentItem[]>,
) => {
  const writeText = makeOnce<Input, true>(
    async (session, input) => {
      await write(session, input);
      return true;
    },
    async (session, input, since) => {
      const isIn = (items: readonly CommentItem[]): boolean =>
        items.some(({ owner, text, createdAtTimestamp, subItems }) => {
          const isNew = Number(createdAtTimestamp) * 1000 > since - CLOCK_TOLERANCE_MS;
          return (isNew && owner.id === session.userId && text === input.text) || isIn(subItems);
        });
      return isIn(await fetchNewest(session, input)) || undefined;
    },
    ({ text }) => text,
  );
  return async (session: Session, input: Input): Promise<void> => {
    await writeText(session, input);
  };
};
