import type { Figure, Flag, Id } from '../answerFields';
import type { RawLogin } from '../Session/answer';

export interface RawUserField {
  id: Id;
  title?: string | null;
  /** A day is "YYYY-MM-DD", perhaps with a time behind it. */
  value?: Figure;
  type: string;
  mandatory?: Flag;
  invisible_to_user?: Flag;
  options?: readonly { id: Id; label: string }[] | null;
}

/** From a branch's code to its names by language. */
export type RawBranchOptions = Record<string, Record<string, string> | null>;

export type RawFieldMessage = string | { field?: Id | null; message?: string | null };

export interface RawRegistrationAnswer {
  data?: {
    params?: { step1?: { password?: string | null } };
    token_data?: RawLogin | null;
    confirmation_needed?: Flag;
  } | null;
  message?: RawFieldMessage | readonly RawFieldMessage[] | null;
}
