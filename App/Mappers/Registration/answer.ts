import type { WireFlag } from '../Bootstrap/answer';
import type { RawLogin } from '../Session/answer';

export interface RawUserField {
  id: number | string;
  title?: string | null;
  /** A day is "YYYY-MM-DD", perhaps with a time behind it. */
  value?: string | number | null;
  type: string;
  mandatory?: WireFlag;
  invisible_to_user?: WireFlag;
  options?: readonly { id: number | string; label: string }[] | null;
}

/** From a branch's code to its names by language. */
export type RawBranchOptions = Record<string, Record<string, string> | null>;

export type RawFieldMessage = string | { field?: string | number | null; message?: string | null };

export interface RawRegistrationAnswer {
  data?: {
    params?: { step1?: { password?: string | null } };
    token_data?: RawLogin | null;
    confirmation_needed?: WireFlag;
  } | null;
  message?: RawFieldMessage | readonly RawFieldMessage[] | null;
}
