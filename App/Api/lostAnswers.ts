import type { CommentItem } from 'App/Mappers/Comments/records';
import { getErrorStatus, isPassing } from 'App/Utils/Errors/ErrorHelpers';

import type { Session } from './HttpClient';

/** By so much the clocks of the device and the platform may differ. */
const CLOCK_TOLERANCE_MS = 60_000;

/**
 * For what the platform must not do twice. When a connection or a gateway fails, it may have done it, and only its answer is
 * missing. If the same is sent again, `send` gets the time of the first try.
 */
export const afterLostAnswer = <Input extends object, Result>(
  send: (session: Session, input: Input, lostAt: number | undefined) => Promise<Result>,
  toKey: (input: Input) => string = JSON.stringify,
) => {
  let lost: { key: string; at: number } | undefined;

  return async (session: Session, input: Input): Promise<Result> => {
    const key = `${session.userId} ${toKey(input)}`;
    const lostAt = lost?.key === key ? lost.at : undefined;
    const at = lostAt ?? Date.now();
    try {
      const result = await send(session, input, lostAt);
      lost = undefined;
      return result;
    } catch (error) {
      if (isPassing(getErrorStatus(error))) lost = { key, at };
      throw error;
    }
  };
};

/** A call that makes something new. If it is sent again, `find` first looks for what may have been made since the first try. */
export const makeOnce = <Input extends object, Result>(
  make: (session: Session, input: Input) => Promise<Result>,
  find: (session: Session, input: Input, since: number) => Promise<Result | undefined>,
  toKey?: (input: Input) => string,
) =>
  afterLostAnswer<Input, Result>(async (session, input, lostAt) => {
    const made = lostAt === undefined ? undefined : await find(session, input, lostAt);
    return made ?? (await make(session, input));
  }, toKey);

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
