import Pdf from 'react-native-pdf';

import type { PdfViewerProps } from './PdfViewer.types';

export type { PdfViewerProps } from './PdfViewer.types';

const fitPolicies = { width: 0, height: 1, both: 2 } as const;

export const PdfViewer = ({ source, style, accessibilityLabel, fit = 'width', onLoad, onPageChange, onPressLink, onError }: PdfViewerProps) => (
  <Pdf
    source={{ ...source, cache: true }}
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
