import type { CommentItem } from 'App/Mappers/Comments/records';
import { toPlainText } from 'App/Utils/Basics/Html/toPlainText';
import { getErrorStatus, isPassing } from 'App/Utils/Errors/ErrorHelpers';

import type { Session } from './HttpClient';

// When a connection or a gateway fails, the platform may have done what it was asked for, and only its answer is missing.

/** By so much the clocks of the device and the platform may differ. */
const CLOCK_TOLERANCE_MS = 60_000;

/**
 * For what the platform refuses the second time. `send` gets the time of the first try, if that went unanswered. `toKey` tells
 * by what another try is known.
 */
export const afterLostAnswer = <Input extends object, Result>(
  toKey: (input: Input) => unknown,
  send: (session: Session, input: Input, lostAt: number | undefined) => Promise<Result>,
) => {
  const unanswered = new Map<string, number>();

  return async (session: Session, input: Input): Promise<Result> => {
    const key = JSON.stringify([session.baseUrl, session.userId, toKey(input)]);
    const lostAt = unanswered.get(key);
    const startedAt = Date.now();
    try {
      const result = await send(session, input, lostAt);
      unanswered.delete(key);
      return result;
    } catch (error) {
      if (isPassing(getErrorStatus(error))) unanswered.set(key, lostAt ?? startedAt);
      throw error;
    }
  };
};

/** Something that the platform has, and that an earlier try may have made. */
interface Found<Made> {
  made: Made;
  /** Its name, or all that it says. */
  text: string;
  /** In milliseconds. Only asked of what has the right text. */
  getDate: () => number | Promise<number>;
}

interface Creation<Input, Made> {
  make: (session: Session, input: Input) => Promise<Made>;
  /** The name of what is made, or all that it says. */
  toText: (input: Input) => string;
  /** What tells it from others with the same text, such as where it is written. */
  toPlace: (input: Input) => unknown;
  find: (session: Session, input: Input) => Promise<readonly Found<Made>[]>;
}

/** Blanks, lines and entities may change on the way. */
const toWords = (text: string) => toPlainText(text).replace(/\s+/g, ' ');

/** For what would stand there twice: another try first looks for what the unanswered one has made. */
export const makeOnce = <Input extends object, Made>({ make, toText, toPlace, find }: Creation<Input, Made>) => {
  const findMade = async (session: Session, input: Input, since: number) => {
    const words = toWords(toText(input));
    for (const { made, text, getDate } of await find(session, input))
      if (toWords(text) === words && (await getDate()) > since) return { made };
    return undefined;
  };
  return afterLostAnswer<Input, Made>(
    (input) => [toPlace(input), toWords(toText(input))],
    async (session, input, lostAt) => {
      if (lostAt === undefined) return make(session, input);
      const found = await findMade(session, input, lostAt - CLOCK_TOLERANCE_MS).catch((error: unknown) => {
        const status = getErrorStatus(error);
        if (isPassing(status) || status >= 500) throw error;
        // Whoever may not look, or cannot read the answer, would never get it made.
      });
      return found ? found.made : make(session, input);
    },
  );
};

interface Writing<Input> extends Pick<Creation<Input, void>, 'toPlace'> {
  write: (session: Session, input: Input) => Promise<void>;
  /** What stands in the same place. */
  fetchItems: (session: Session, input: Input) => Promise<readonly CommentItem[]>;
}

/** The same for a text in a discussion. */
export const writeOnce = <Input extends { text: string }>({ write, toPlace, fetchItems }: Writing<Input>) =>
  makeOnce<Input, void>({
    make: write,
    toText: ({ text }) => text,
    toPlace,
    find: async (session, input) =>
      (await fetchItems(session, input))
        .filter(({ owner }) => owner.id === session.userId)
        .map(({ text, createdAtTimestamp }) => ({
          made: undefined,
          text,
          getDate: () => Number(createdAtTimestamp) * 1000,
        })),
  });
