import { View } from 'react-native';
import Pdf from 'react-native-pdf';

import type { PdfViewerProps } from './types';
import { usePdfAddress } from './usePdfAddress';

export type { PdfViewerProps } from './types';

const fitPolicies = { width: 0, height: 1, both: 2 } as const;

export const PdfViewer = ({
  source,
  style,
  accessibilityLabel,
  fit = 'width',
  onLoad,
  onPageChange,
  onPressLink,
  onError,
}: PdfViewerProps) => {
  const address = usePdfAddress(source.uri, onError);
  if (!address) return <View style={style} />;
  return (
    <Pdf
      source={{ ...source, uri: address, cache: true }}
      style={style}
      aria-label={accessibilityLabel}
      fitPolicy={fitPolicies[fit]}
      trustAllCerts={false}
      onLoadComplete={(pageCount, path) => onLoad?.({ pageCount, localUri: `file://${path}` })}
      onPageChanged={onPageChange}
      onPressLink={onPressLink}
      onError={(error) => onError?.(error.message)}
    />
  );
};
