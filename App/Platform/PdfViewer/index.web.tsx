import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openBlob } from '../shared/webFolders';
import { resolveBundledDocument } from './bundledDocuments';
import type { PdfViewerProps } from './types';

const FILL = { position: 'absolute', width: '100%', height: '100%' } as const;
const PDF_TYPE = 'application/pdf';

/** Left to itself the element would show an error page as a document, and run a web page as the client. */
const readDocument = async (uri: string) => {
  const content = await openBlob(await resolveBundledDocument(uri));
  if (!(await content.slice(0, 1024).text()).includes('%PDF-')) throw new Error('The file is no PDF document');
  return new Blob([content], { type: PDF_TYPE });
};

/** Most browsers on phones have none. Older ones don't tell. */
const hasViewer = () => (navigator as Partial<Navigator>).pdfViewerEnabled !== false;

/** The browser's own viewer, which tells the page nothing about the document. */
export const PdfViewer = ({
  source: { uri },
  style,
  accessibilityLabel,
  onLoad,
  onError,
  children,
}: PdfViewerProps) => {
  const [address, setAddress] = useState<string>();
  const reportLoad = useEffectEvent((localUri: string) => onLoad?.({ localUri }));
  const reportError = useEffectEvent((error: unknown) => onError?.(String(error)));

  useEffect(() => {
    let isCurrent = true;
    let localUri = '';
    const show = (content: Blob) => {
      localUri = URL.createObjectURL(content);
      setAddress(localUri);
      reportLoad(localUri);
    };
    readDocument(uri).then(
      (content) => isCurrent && show(content),
      (error: unknown) => isCurrent && reportError(error),
    );
    return () => {
      isCurrent = false;
      URL.revokeObjectURL(localUri);
    };
  }, [uri]);

  return (
    <View style={[styles.container, style]}>
      {address && !hasViewer() && children}
      {address && hasViewer() && (
        <object type={PDF_TYPE} aria-label={accessibilityLabel} data={`${address}#toolbar=0&view=FitH`} style={FILL} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ container: { flex: 1 } });
