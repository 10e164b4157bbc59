import { toDownloadCourse } from 'App/Mappers/Download/mappers';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';

import { toCoursePath } from './CourseApi';
import { getHttpClient, type Session, toPathSegment } from './HttpClient';

// The first of these requests has the platform pack the files; it is repeated until the job is completed.

export const downloadCourse = async (session: Session, { courseId }: { courseId: string }) => {
  const { data } = await getHttpClient(session).get(`${toCoursePath(courseId)}/download`);
  return toDownloadCourse(data.data);
};

export const downloadLo = async (session: Session, { loId, cdn }: { loId: string; cdn: CdnAccess }) => {
  const { data } = await getHttpClient(session).get(`/learn/v1/lo/${toPathSegment(loId)}/download?device=mobile`);
  return toDownloadCourse(data.data, cdn);
};

/** Wants the learner's token. */
export const getAssetFileUrl = ({ baseUrl }: Session, { assetId }: { assetId: string }): string =>
  `${baseUrl}/share/v1/assets/${toPathSegment(assetId)}/download?check=false`;
