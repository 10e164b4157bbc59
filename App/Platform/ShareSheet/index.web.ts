import { Clipboard } from '../Clipboard';
import { openBlob, toTreePath } from '../shared/webFolders';
import type { ShareSheet as Contract } from './types';

const wasClosed = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

export const ShareSheet: Contract = {
  async shareText({ title, message, url }) {
    // Desktop browsers often have no sheet: the learner pastes the text where it belongs.
    if (!navigator.share) {
      await Clipboard.setText([message, url].filter(Boolean).join(' '));
      return true;
    }
    try {
      await navigator.share({ title, text: message, url });
    } catch (error) {
      if (!wasClosed(error)) throw error;
    }
    return false;
  },
  async shareFile(uri, { name } = {}) {
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await openBlob(uri));
    link.download = name ?? toTreePath(uri.slice(uri.lastIndexOf('/') + 1));
    link.click();
    // The browser reads the file after the click has returned.
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  },
};
