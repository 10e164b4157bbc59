import { mimes } from 'mrmime';

import { FOLDER_PATH } from './paths';

const quote = (text: string) => `"${text.replaceAll('"', '\\"')}"`;
const toList = (pairs: [string, string][]) =>
  `( ${pairs.map(([key, value]) => `${quote(key)} => ${quote(value)}`).join(', ')} )`;

/** For lighttpd, the phones' server. Its root stays empty: only these two aliases lead to files. */
export const getServerConfig = (visit: string, pagesPath: string, folderPath: string): string => `
server.modules += ( "mod_alias" )
alias.url = ${toList([
  [`/${visit}/${FOLDER_PATH}`, `${folderPath}/`],
  [`/${visit}/`, `${pagesPath}/`],
])}
mimetype.assign = ${toList(Object.entries(mimes).map(([extension, type]) => [`.${extension}`, type]))}
`;
