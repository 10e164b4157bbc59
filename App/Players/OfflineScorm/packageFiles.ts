import { Files } from 'App/Platform/Files';
import { decodeText } from 'App/Utils/Urls/UrlHelpers';

/** Percent-encoded; nothing when it leads out of the folder. */
const resolvePath = (path: string) => {
  const names: string[] = [];
  for (const name of path.split(/[/\\]/)) {
    if (name === '..') {
      if (names.pop() === undefined) return undefined;
    } else if (name && name !== '.') names.push(encodeURIComponent(name));
  }
  return names.join('/');
};

/**
 * The file that an address relative to a package's folder means, as an encoded path, with the address's query and
 * fragment. Authoring tools write such addresses encoded or not, so "%20" may also stand for itself.
 */
export const findPackageFile = async (folderUri: string, address: string) => {
  const [written = ''] = address.split(/[?#]/, 1);
  for (const spelling of [decodeText(written), written]) {
    const path = resolvePath(spelling);
    const file = path ? await Files.getFacts(`${folderUri}/${path}`) : null;
    if (path && file && !file.isFolder) return { path, ending: address.slice(written.length) };
  }
  return undefined;
};
