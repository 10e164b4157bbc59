import { useEffect, useEffectEvent, useState } from 'react';

import * as ContributeApi from 'App/Api/ContributeApi';
import type { OpenGraphTag } from 'App/Mappers/Contribute/records';
import { platformLoad } from 'App/Store/core/platformCall';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { useLoad } from './useLoad';

interface Options extends Pick<ActionCallbacks<OpenGraphTag>, 'onSuccess' | 'onError'> {
  /** For an address that is being typed. */
  pauseMs?: number;
}

/** What the platform reads behind an address, if there is one; never what it has read behind the address before. */
export const useLinkPreview = (url: string, { pauseMs = 0, ...callbacks }: Options = {}) => {
  const [answer, setAnswer] = useState<{ url: string; preview: OpenGraphTag }>();
  const [send] = useLoad(platformLoad(ContributeApi.getOpenGraphTags));
  const lookUp = useEffectEvent(() =>
    send(
      { url },
      {
        ...callbacks,
        onSuccess(preview) {
          setAnswer({ url, preview });
          callbacks.onSuccess?.(preview);
        },
      },
    ),
  );
  useEffect(() => {
    if (!url) return undefined;
    const timer = setTimeout(lookUp, pauseMs);
    return () => clearTimeout(timer);
  }, [url, pauseMs]);
  return answer?.url === url ? answer.preview : undefined;
};
