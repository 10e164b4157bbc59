// Phones put this into the platform's own player, since its packages ask for windows too.
import { takeOverLinks } from './links.web';

/** What the client writes in front of this script. */
declare const closeLabel: string;

const page = window as unknown as Record<'ReactNativeWebView', { postMessage: (text: string) => void }> & {
  hasPopups?: boolean;
};
if (!page.hasPopups) {
  page.hasPopups = true;
  takeOverLinks({
    closeLabel,
    // oxlint-disable-next-line unicorn/require-post-message-target-origin -- the web view's bridge is no window
    tell: (message) => page.ReactNativeWebView.postMessage(JSON.stringify(message)),
    handsOverDocuments: false,
  });
}
