import { useEffect, useEffectEvent, useState } from 'react';

import { Files } from '../Files';
import { resolveBundledDocument } from './bundledDocuments';

/** An address that a viewer can open; nothing until it is known. */
export const usePdfAddress = (uri: string, onError: ((description: string) => void) | undefined) => {
  const [address, setAddress] = useState<string>();
  const reportError = useEffectEvent((error: unknown) => onError?.(String(error)));

  useEffect(() => {
    let isCurrent = true;
    resolveBundledDocument(uri)
      .then(Files.getViewableUri)
      .then(
        (found) => isCurrent && setAddress(found),
        (error: unknown) => isCurrent && reportError(error),
      );
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return address;
};
