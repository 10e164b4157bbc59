import { Asset } from 'expo-asset';

const SCHEME = 'bundle-assets://';

/** Documents that ship with the app, by the name that callers know them by. */
const documents: Partial<Record<string, () => number>> = {
  'china-privacy-policy.pdf': () => require('App/Assets/documents/china-privacy-policy.pdf'),
  'china-user-agreement.pdf': () => require('App/Assets/documents/china-user-agreement.pdf'),
};

/** The address of a document of the app's own; any other address as it is. */
export const resolveBundledDocument = async (uri: string) => {
  if (!uri.startsWith(SCHEME)) return uri;
  const document = documents[uri.slice(SCHEME.length)];
  if (!document) throw new Error(`No document ${uri} ships with the app`);
  const asset = await Asset.fromModule(document()).downloadAsync();
  return asset.localUri ?? asset.uri;
};
