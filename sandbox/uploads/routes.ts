import { randomBytes } from 'node:crypto';
import { extname } from 'node:path';

import { Refusal, Reply } from '../answers';
import { anyone, signedIn } from '../routing';
import { uploadData } from './data';

/** Files go to an address that the platform signs for one upload. The address itself asks for no token. */
export const uploadRoutes = [
  signedIn.get('/manage/v1/upload/presigned_url', ({ data, platform, query }) => {
    const name = query.get('filename') ?? 'file';
    const hashedName = randomBytes(16).toString('hex') + extname(name);
    const contentType = query.get('mime') ?? 'application/octet-stream';
    data(uploadData).uploads.set(hashedName, {
      name,
      collection: query.get('collection') ?? '',
      contentType,
      bytes: new Uint8Array(),
    });
    return { data: { url: `${platform.address}/uploads/${hashedName}`, fileName: name, filename_hashed: hashedName } };
  }),

  anyone.put('/uploads/:name', ({ bytes, data, headers, params }) => {
    const upload = data(uploadData).uploads.get(params.name ?? '');
    if (!upload) throw new Refusal(403, 'Nobody signed this address');
    if (headers['content-type'] !== upload.contentType)
      throw new Refusal(403, `This address was signed for ${upload.contentType}`);
    upload.bytes = bytes;
  }),

  anyone.get('/uploads/:name', ({ data, params }) => {
    const upload = data(uploadData).uploads.get(params.name ?? '');
    if (!upload?.bytes.length) throw new Refusal(404, 'No such file');
    return new Reply(upload.bytes, upload.contentType);
  }),
];
