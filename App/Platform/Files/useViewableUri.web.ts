import { useEffect, useEffectEvent, useState } from 'react';

import { Files } from './index';

/** Nothing until a stored file has been opened. Its address is given back when nobody shows it any more. */
export const useViewableUri = (uri: string | undefined, onError?: () => void): string | undefined => {
  const [opened, setOpened] = useState<{ uri: string; address: string }>();
  const storedUri = uri?.startsWith('file:') ? uri : undefined;
  const fail = useEffectEvent(() => onError?.());

  useEffect(() => {
    if (!storedUri) return undefined;
    let isCurrent = true;
    const opening = Files.getViewableUri(storedUri);
    opening.then(
      (address) => isCurrent && setOpened({ uri: storedUri, address }),
      () => isCurrent && fail(),
    );
    return () => {
      isCurrent = false;
      opening.then(
        (address) => URL.revokeObjectURL(address),
        () => undefined,
      );
    };
  }, [storedUri]);

  if (!storedUri) return uri;
  return opened?.uri === storedUri ? opened.address : undefined;
};
