import { useState } from 'react';

import { useLinkPreview } from 'App/Requests/useLinkPreview';
import { getErrorCode } from 'App/Utils/Errors/ErrorHelpers';

const TYPING_PAUSE_MS = 300;
/** The platform's code for a link that it can't read. */
const INVALID_LINK = 1009;

/** Asks the platform about an address when the typing pauses. A refusal holds until the next answer. */
export const useLinkLookup = (url: string) => {
  const [refusal, setRefusal] = useState<'shown' | 'hidden'>();
  const preview = useLinkPreview(url, {
    pauseMs: TYPING_PAUSE_MS,
    onSuccess: () => setRefusal(undefined),
    onError: ({ errorCaught }) => setRefusal(Number(getErrorCode(errorCaught)) === INVALID_LINK ? 'shown' : undefined),
  });
  return {
    preview,
    isRefused: refusal !== undefined,
    showsRefusal: refusal === 'shown',
    hideRefusal: () => setRefusal((last) => last && 'hidden'),
  };
};
