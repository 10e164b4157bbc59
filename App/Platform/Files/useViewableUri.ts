/** An address that pictures and players can load, for a stored file too. On phones every `uri` is one. */
export const useViewableUri = (uri: string | undefined, _onError?: () => void): string | undefined => uri;
