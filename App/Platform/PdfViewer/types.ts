import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PdfViewerProps {
  /** A web address, a stored file, or "bundle-assets://name.pdf" for a document that ships with the app. */
  source: { uri: string };
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** `localUri` is the copy on the device that is shown. */
  onLoad?: (document: { localUri: string }) => void;
  onError?: (description: string) => void;
  /** Shows in a browser that has no viewer for such documents. */
  children?: ReactNode;
}
