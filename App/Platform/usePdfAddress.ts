import { useEffect, useEffectEvent, useState } from 'react';

import { resolveBundledDocument } from './bundledDocuments';
import { Files } from './Files';

/** An address that a viewer can open; nothing until it is known. */
export const usePdfAddress = (uri: string, onError: ((description: string) => void) | undefined) => {
  const [address, setAddress] = useState<string>();
  const reportError = useEffectEvent((error: unknown) => onError?.(String(error)));

  useEffect(() => {
    let isCurrent = true;
    resolveBundledDocument(uri)
      .then(Files.getViewableUri)
      .then((found) => isCurrent && setAddress(found), reportError);
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return address;
};
