import { StyleSheet, View } from 'react-native';

import type { PdfViewerProps } from './types';
import { usePdfAddress } from './usePdfAddress';

export type { PdfViewerProps } from './types';

const FILL = { width: '100%', height: '100%' } as const;

const fitWords = { width: 'FitH', height: 'FitV', both: 'Fit' };

/** The browser's own viewer, which tells the page nothing about the document. */
export const PdfViewer = ({
  source: { uri },
  style,
  accessibilityLabel,
  fit = 'width',
  onLoad,
  onError,
}: PdfViewerProps) => {
  const address = usePdfAddress(uri, onError);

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
