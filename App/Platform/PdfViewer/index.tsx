import { View } from 'react-native';
import Pdf from 'react-native-pdf';

import type { PdfViewerProps } from './types';
import { usePdfAddress } from './usePdfAddress';

const FIT_TO_WIDTH = 0;

export const PdfViewer = ({ source, style, accessibilityLabel, onLoad, onError }: PdfViewerProps) => {
  const address = usePdfAddress(source.uri, onError);
  if (!address) return <View style={style} />;
  return (
    <Pdf
      // The package's own cache never asks whether a document has been replaced.
      source={{ uri: address }}
      style={style}
      aria-label={accessibilityLabel}
      fitPolicy={FIT_TO_WIDTH}
      trustAllCerts={false}
      onLoadComplete={(_pageCount, path) =>
        onLoad?.({ localUri: address.startsWith('file:') ? address : `file://${path}` })
      }
      onError={(error) => onError?.(error.message)}
    />
  );
};
