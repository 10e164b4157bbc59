import { createSecret } from './createSecret';
import { createWebStore } from './webStore';

// A window gets a copy of what the tab keeps that opens it. So the two share a name that no other page knows, be it a
// stranger's or the client in a second tab.
const names = createWebStore('sessionStorage', 'zelmo-sign-in-return/');
const NAME = 'channel';

/** On this channel the next sign-in window says where it has come back to. */
export const openReturnChannel = (): BroadcastChannel => {
  const name = createSecret(16);
  names.setItem(NAME, name);
  return new BroadcastChannel(name);
};

/**
 * The client that has opened the window looks into it, and closes it. Some providers cut the tie between the two by the header
 * `Cross-Origin-Opener-Policy`; then the window tells the client, and closes by itself.
 */
export const tellReturn = (): void => {
  const name = names.getItem(NAME);
  if (window.opener || !name) return;
  // oxlint-disable-next-line unicorn/require-post-message-target-origin -- only pages of this address hear a channel
  new BroadcastChannel(name).postMessage(window.location.href);
  setTimeout(() => window.close(), 300);
};
