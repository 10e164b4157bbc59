import { AppLinks } from 'App/Platform/AppLinks';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ShareSheet } from 'App/Platform/ShareSheet';

/** Opens an address, a telephone number or a mail in the app that the system has for it. */
export const openExternalLink = async (
  url: string,
  { onError }: { onError?: (error: unknown) => void } = {},
): Promise<void> => {
  try {
    // The answer is not to be relied on: some systems deny apps that they then open.
    await AppLinks.canOpen(url);
    await AppLinks.open(url);
  } catch (error) {
    onError?.(error);
  }
};

export const ShareHelper = {
  /** Hands a stored file to an outside app; nothing is reported. */
  openFile: async (path: string): Promise<void> => {
    const target = path.replace('file://', '');
    if (!target) return;
    try {
      await ShareSheet.shareFile(/^[a-z]+:/i.test(target) ? target : `file://${target}`);
    } catch {
      // The learner sees that nothing opened.
    }
  },
  /** Answers true where the address was copied instead, which the learner has to be told. */
  shareUrl: async ({ url }: { url: string }): Promise<boolean> => {
    try {
      return await ShareSheet.shareText(DeviceInfo.system === 'ios' ? { url } : { message: url });
    } catch {
      // As above.
      return false;
    }
  },
};
