import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Files } from './Files';
import type { PdfViewerProps } from './PdfViewer.types';

export type { PdfViewerProps } from './PdfViewer.types';

const FILL = { width: '100%', height: '100%' } as const;

const fitWords = { width: 'FitH', height: 'FitV', both: 'Fit' };

/** Documents that ship with the client lie beside its page. */
const toAddress = (uri: string) => Files.getViewableUri(uri.replace(/^bundle-assets:\/\//, '/documents/'));

/** The browser's own viewer, which tells the page nothing about the document. */
export const PdfViewer = ({ source: { uri }, style, accessibilityLabel, fit = 'width', onLoad, onError }: PdfViewerProps) => {
  const [address, setAddress] = useState<string>();
  const reportError = useEffectEvent((error: unknown) => onError?.(String(error)));

  useEffect(() => {
    let isCurrent = true;
    toAddress(uri).then((found) => isCurrent && setAddress(found), reportError);
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return (
    <View style={[styles.container, style]}>
      {address && (
        <object
          type="application/pdf"
          aria-label={accessibilityLabel}
          data={`${address}#view=${fitWords[fit]}`}
          style={FILL}
          onLoad={() => onLoad?.({ pageCount: 0, localUri: address })}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ container: { flex: 1 } });
