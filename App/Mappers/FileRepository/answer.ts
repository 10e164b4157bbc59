import type { Id } from '../answerFields';

export interface RawRepositoryItem {
  id: Id;
  title?: string | null;
  /** "pdf", "word" ...; empty for folders and links. */
  file_type?: string | null;
  /** Name of a glyph. */
  icon?: string | null;
}

export interface RawRepositoryFolder {
  data?: { items?: RawRepositoryItem[] | null } | null;
}

export interface RawCourseFile {
  Files: {
    /** What the storage calls the file; the address of a link. */
    path?: string | null;
    original_filename?: string | null;
    title?: string | null;
  };
}
