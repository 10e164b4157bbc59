import { StorageError } from '../shared/PlatformErrors';
import type { RecordStorage } from './types';

// A list may hold megabytes, of which a report changes one row. So it is handled in pieces, each the JSON of some rows
// without the brackets around them, and only a piece that has changed is parsed or written out.

const ROWS_PER_PIECE = 25;
/** JSON never holds a line break of its own. */
const JOINT = ',\n';

/** What a device offers to keep the lists in. */
export interface ListStore {
  get: (name: string) => Promise<readonly string[] | null>;
  set: (name: string, pieces: readonly string[]) => Promise<void>;
  getAllNames: () => Promise<string[]>;
  clear: () => Promise<void>;
}

/** The whole list as one JSON text. */
export const joinPieces = (pieces: readonly string[]): string => `[${pieces.join(JOINT)}]`;

export const splitPieces = (text: string): string[] => {
  if (!text.startsWith('[') || !text.endsWith(']')) throw new Error('The text is no list');
  return text.slice(1, -1).split(JOINT);
};

interface Piece {
  text: string;
  rows: readonly object[];
}

const parse = (text: string): Piece => ({ text, rows: JSON.parse(`[${text}]`) });

/** New rows are parsed again, so that they are kept as a reader would get them, and apart from the writer's own. */
const toPiece = (rows: readonly object[], last: Piece | undefined): Piece =>
  last?.rows.length === rows.length && rows.every((row, index) => row === last.rows[index])
    ? last
    : parse(JSON.stringify(rows).slice(1, -1));

export const createRecordStorage = (store: ListStore): RecordStorage => {
  const lastSeen = new Map<string, Piece[]>();
  return {
    async read<Row>(name: string) {
      try {
        const texts = await store.get(name);
        if (texts === null) return null;
        const last = lastSeen.get(name) ?? [];
        const pieces = texts.map((text, index) => (last[index]?.text === text ? last[index] : parse(text)));
        lastSeen.set(name, pieces);
        return pieces.flatMap(({ rows }) => rows) as Row[];
      } catch (cause) {
        // An unreadable list is no empty list: whoever took it for one would overwrite it.
        throw new StorageError('read', name, cause);
      }
    },
    async write(name, rows) {
      try {
        const pieces = Array.from({ length: Math.ceil(rows.length / ROWS_PER_PIECE) }, (_, index) =>
          toPiece(rows.slice(index * ROWS_PER_PIECE, (index + 1) * ROWS_PER_PIECE), lastSeen.get(name)?.[index]),
        );
        lastSeen.set(name, pieces);
        await store.set(
          name,
          pieces.map(({ text }) => text),
        );
      } catch (cause) {
        throw new StorageError('write', name, cause);
      }
    },
    getAllNames: () => store.getAllNames(),
    clear: () => store.clear(),
  };
};
