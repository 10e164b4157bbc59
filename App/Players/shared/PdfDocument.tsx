import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import { PdfViewer } from 'App/Platform/PdfViewer';
import type { PdfViewerProps } from 'App/Platform/PdfViewer/types';
import { ShareSheet } from 'App/Platform/ShareSheet';
import { toSafeName } from 'App/Utils/Device/FileNames';

import { PlayerFailure, PlayerLoading, PlayerNotice } from './PlayerNotice';

type Progress = { status: 'loading' | 'failed' } | { status: 'ready'; localUri: string };

interface PdfDocumentProps {
  uri: string;
  title: string;
  progress: Progress;
  onProgress: (progress: Progress) => void;
}

/** What a toolbar and a document have in common: give it `shareAction`, and draw `<PdfDocument {...document} />`. */
export const usePdfDocument = (uri: string, title: string) => {
  const [progress, onProgress] = useState<Progress>({ status: 'loading' });
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const share = () => {
    if (progress.status !== 'ready') return;
    const name = toSafeName(`${title.replace(/\.pdf$/i, '').replaceAll('/', '-')}.pdf`);
    ShareSheet.shareFile(progress.localUri, { name, mimeType: 'application/pdf' }).catch(() =>
      showGenericErrorSnackbar(),
    );
  };
  const shareAction: ToolbarAction = {
    type: ToolbarActionType.SIMPLE_ACTION,
    label: t('standard.Share'),
    disabled: progress.status !== 'ready',
    onPress: share,
  };
  const document: PdfDocumentProps = { uri, title, progress, onProgress };
  return { document, shareAction };
};

/** Where a browser cannot show the document, it can still be shared. */
export const PdfPages = (viewer: PdfViewerProps & { accessibilityLabel: string }) => (
  <PdfViewer {...viewer}>
    <PlayerNotice>
      <BlankSlate
        type="svg"
        svg="Denied"
        subtitle={t(
          'mobile.You cannot open {{itemname}} as its format is not supported on the mobile app, Please download the file, then open it outside of the app',
          { itemname: viewer.accessibilityLabel },
        )}
      />
    </PlayerNotice>
  </PdfViewer>
);

export const PdfDocument = ({ uri, title, progress, onProgress }: PdfDocumentProps) => {
  if (progress.status === 'failed') return <PlayerFailure onTryAgain={() => onProgress({ status: 'loading' })} />;
  return (
    <>
      <PdfPages
        source={{ uri }}
        accessibilityLabel={title}
        style={styles.viewer}
        onLoad={({ localUri }) => onProgress({ status: 'ready', localUri })}
        onError={() => onProgress({ status: 'failed' })}
      />
      {progress.status === 'loading' && <PlayerLoading />}
    </>
  );
};

const styles = StyleSheet.create({ viewer: { flex: 1 } });
