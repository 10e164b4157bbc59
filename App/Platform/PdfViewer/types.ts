import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewerProps {
  /** A web address, a stored file, or "bundle-assets://name.pdf" for a document that ships with the app. */
  source: { uri: string; headers?: Record<string, string> };
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  fit?: 'width' | 'height' | 'both';
  /** `localUri` is the copy on the device that is shown. The browser counts no pages and answers 0. */
  onLoad?: (document: { pageCount: number; localUri: string }) => void;
  onPageChange?: (page: number) => void;
  onPressLink?: (url: string) => void;
  onError?: (description: string) => void;
}

export type PdfViewer = (props: PdfViewerProps) => ReactElement;
