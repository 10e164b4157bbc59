import type { RawPresignedUrl } from 'App/Mappers/Upload/answer';
import { toPresignedUrl } from 'App/Mappers/Upload/mappers';
import type { PresignedUrl } from 'App/Mappers/Upload/records';

import { getHttpClient, type Host, type Session } from './HttpClient';

interface WriteRequest {
  /** What the file is for: a picture of the learner, an assignment, a user field, a test's answer, a contribution. */
  collection: 'avatar' | 'deliverable' | 'field' | 'test' | 'app5813';
  filename: string;
  mime: string;
  /** Of contributions only. */
  subfolder?: string;
}

interface ReadRequest {
  /** Pictures of widgets, or the files of courses. */
  collection: 'uploads' | 'coursedocs';
  filename: string;
  mime?: string;
}

const getPresignedUrl = async (caller: Host | Session, params: object): Promise<PresignedUrl> => {
  const { data: body } = await getHttpClient(caller).get<{ data: RawPresignedUrl }>('/manage/v1/upload/presigned_url', {
    params,
  });
  return toPresignedUrl(body.data);
};

/** Where to put one file. Only "field" needs no session: visitors fill it in when they register. */
export const getWriteUrl = (caller: Host | Session, { collection, filename, mime, subfolder }: WriteRequest) =>
  getPresignedUrl(caller, {
    ...(collection !== 'app5813' && { operation: 'write' }),
    filename,
    mime,
    collection,
    subfolder,
    ...(collection === 'test' && { keep_original_filename: true }),
  });

export const getReadUrl = (session: Session, { collection, filename, mime = 'noMime' }: ReadRequest) =>
  getPresignedUrl(session, { operation: 'read', filename, mime, collection, keep_original_filename: true });
