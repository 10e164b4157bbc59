import type { AcceptanceResult } from 'App/Mappers/Policy/records';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

/** A consent that the platform has not recorded is not given. */
export const requireAcceptance = ({ success, messages }: AcceptanceResult): void => {
  if (!success) throw new RefusedError(messages.join(' \n ') || undefined);
};
