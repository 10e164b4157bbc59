import { buildUrlWithProtocol, getHost, getUriWithCdnQs, isSecureUrl } from './UrlHelpers';

/** What opens the platform's content servers to the learner. Tasks read it with `getCdnAccess`. */
export interface CdnAccess {
  /** The signed parameters, by name. */
  cdnQs: Record<string, string>;
  /** Whether the platform's content servers ask for them at all. */
  toggle: boolean;
  /** Who may see them: the platform's two domains, and the host that granted them. */
  hosts: readonly string[];
}

export const noCdnAccess: CdnAccess = { cdnQs: {}, toggle: false, hosts: [] };

export const mayReceiveCdnQs = (uri: string, { hosts }: Pick<CdnAccess, 'hosts'>): boolean =>
  isSecureUrl(buildUrlWithProtocol(uri)) && hosts.includes(getHost(uri));

/** For an address that may lead anywhere, such as an attachment or a recording: a stranger's stays as it is. */
export const signIfTrusted = (uri: string, cdn: CdnAccess): string =>
  mayReceiveCdnQs(uri, cdn) ? getUriWithCdnQs({ uri, ...cdn }) : uri;
