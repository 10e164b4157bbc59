import type { RawPresignedUrl } from 'App/Mappers/Upload/answer';

import { Refusal, Reply } from '../answers';
import { checkCdnAccess } from '../cdn/access';
import { readFileBelow } from '../files';
import { MEDIA_FOLDER, withoutScheme } from '../media/library';
import { anyone, foreign, type Call } from '../routing';
import { hasExpired, sign, toExpiry } from '../signatures';
import { checkAccess } from '../site/data';
import { findUpload, storeFile, toKey, uploadData } from './data';

type Verb = 'GET' | 'PUT';

const MAX_ANSWER_BYTES = 40 * 1024 * 1024;

/** The platform hands out addresses of these files that nobody signs. */
const openCollections = new Set(['avatar', 'app5813']);

const presign = ({ data, platform }: Call, verb: Verb, key: string): string => {
  const expires = toExpiry(data(uploadData).seconds);
  const query = new URLSearchParams({ 'X-Expires': expires, 'X-Signature': sign(data, verb, key, expires) });
  const path = key.split('/').map(encodeURIComponent).join('/');
  return `${platform.foreignAddress}/storage/${path}?${query.toString()}`;
};

const checkSignature = ({ data, headers, params, query }: Call, verb: Verb): void => {
  if (headers.authorization) throw new Refusal(400, 'A presigned request takes no other authorisation');
  const expires = query.get('X-Expires') ?? '';
  if (query.get('X-Signature') !== sign(data, verb, params.rest ?? '', expires) || hasExpired(expires))
    throw new Refusal(403, 'This address is not signed, or has expired');
};

const findByKey = ({ data, params }: Call) => data(uploadData).files.find((file) => toKey(file) === params.rest);

/** Every collection also holds the sample media, by their names: "pictures/beans.jpg". */
const answerFile = async (call: Call): Promise<Reply> => {
  const file = findByKey(call);
  if (file?.bytes) return new Reply(file.bytes, file.contentType);
  const sample = await readFileBelow(MEDIA_FOLDER, call.params.rest?.replace(/^[^/]*/, '') ?? '');
  if (!sample) throw new Refusal(404, 'No such file');
  return sample;
};

export const uploadRoutes = [
  anyone.get('/manage/v1/upload/presigned_url', (call): { data: RawPresignedUrl } => {
    const { data, person, query } = call;
    const { operation = 'write', filename: name, mime, collection, subfolder } = Object.fromEntries(query);
    checkAccess(data);
    // Visitors upload the files of user fields while they register.
    if (!person && !(collection === 'field' && operation === 'write'))
      throw new Refusal(401, 'Your request was made with invalid credentials');
    if (!name || !mime || !collection) throw new Refusal(400, 'filename, mime and collection are required');

    if (operation === 'read') {
      const file = findUpload(data, collection, name);
      const url = presign(call, 'GET', file ? toKey(file) : `${collection}/${name}`);
      return { data: { url: withoutScheme(url), fileName: file?.name ?? name } };
    }
    const file = storeFile(data, { collection, subfolder, name, contentType: mime });
    return { data: { url: presign(call, 'PUT', toKey(file)), fileName: name, filename_hashed: file.hashedName } };
  }),

  foreign.put('/storage/*', (call) => {
    checkSignature(call, 'PUT');
    const file = findByKey(call);
    if (!file || call.headers['content-type'] !== file.contentType)
      throw new Refusal(403, `This address was signed for ${file?.contentType}`);
    if (file.collection === 'test' && call.bytes.length > MAX_ANSWER_BYTES)
      throw new Refusal(413, 'The file is too large');
    file.bytes = call.bytes;
  }),

  foreign.get('/storage/*', (call) => {
    if (!openCollections.has(findByKey(call)?.collection ?? '')) checkSignature(call, 'GET');
    return answerFile(call);
  }),

  foreign.get('/cdn/storage/*', (call) => {
    checkCdnAccess(call);
    return answerFile(call);
  }),
];
