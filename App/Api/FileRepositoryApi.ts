import { toFileData, toFileRepositoryFolder } from 'App/Mappers/FileRepository/mappers';
import type { FileData, FileRepositoryItem } from 'App/Mappers/FileRepository/records';

import { getHttpClient, type Session } from './HttpClient';

const REPOSITORY = '/learn/v1/filerepo';
/** What lies beyond is not shown. */
const MAX_ENTRIES = 100;

interface Entry {
  courseId: string;
  nodeId: string;
}

export const getCourseFilesTree = async (
  session: Session,
  { courseId, nodeId }: Entry,
): Promise<FileRepositoryItem[]> => {
  const { data } = await getHttpClient(session).get(`${REPOSITORY}/getCourseFilesTree`, {
    params: { page: 1, page_size: MAX_ENTRIES, course_id: courseId, node_id: nodeId, user_id: session.userId },
  });
  return toFileRepositoryFolder(data);
};

/** Also of a link. */
export const getCourseFile = async (session: Session, { courseId, nodeId }: Entry): Promise<FileData> => {
  const { data } = await getHttpClient(session).get(`${REPOSITORY}/getCourseFile`, {
    params: { file_id: nodeId, course_id: courseId },
  });
  return toFileData(data.data);
};
