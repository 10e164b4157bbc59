/** For native modules that take paths, not addresses. */
export const toPath = (uri: string): string => decodeURIComponent(uri.replace(/^file:\/\//, ''));
