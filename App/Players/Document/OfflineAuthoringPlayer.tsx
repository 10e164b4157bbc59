import { ShareHelper } from 'App/Utils/Device/SharingHelpers';

import type { AssetPlayerProps } from '../shared/AssetPlayer';
import { PdfDocument, usePdfDocument } from '../shared/PdfDocument';
import { PlayerFrame } from '../shared/PlayerFrame';
import { PlayerFailure } from '../shared/PlayerNotice';
import { useOnOpen } from '../shared/useOnOpen';

/** A downloaded PDF document. A downloaded spreadsheet goes to another app at once. */
export const OfflineAuthoringPlayer = ({ item, title, onClose }: AssetPlayerProps) => {
  const uri = item.sources?.[0]?.uri ?? '';
  const shareOnly = item.type === 'excel';
  const { document, shareAction } = usePdfDocument(uri, title);
  useOnOpen(() => {
    if (!shareOnly || !uri) return;
    onClose();
    void ShareHelper.openFile(uri);
  });

  if (!uri || shareOnly) {
    return (
      <PlayerFrame title={title} onClose={onClose}>
        {!uri && <PlayerFailure />}
      </PlayerFrame>
    );
  }
  return (
    <PlayerFrame title={title} onClose={onClose} headerActions={[shareAction]} toolbar="upright" ground="dark">
      <PdfDocument {...document} />
    </PlayerFrame>
  );
};
