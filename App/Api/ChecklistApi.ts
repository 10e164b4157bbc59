import { type Flag, toOptionalFlag } from 'App/Mappers/answerFields';
import { toChecklistDetail, toMyChecklists, toRawChecklistAnswers } from 'App/Mappers/Checklist/mappers';
import type {
  ChecklistAnswers,
  ChecklistDecision,
  ChecklistDetail,
  ChecklistFilters,
  MyChecklists,
} from 'App/Mappers/Checklist/records';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { getHttpClient, type Session, toPathSegment } from './HttpClient';

export const PAGE_SIZE = 10;

const toPath = (checklistId: string) => `/otj/v1/assignments/${toPathSegment(checklistId)}`;

/** The platform may say no with the status 200. */
const post = async (session: Session, path: string, body: object): Promise<void> => {
  const { data } = await getHttpClient(session).post<{ data?: { success?: Flag } } | undefined>(path, body);
  if (toOptionalFlag(data?.data?.success) === false) throw new RefusedError();
};

export const getMyChecklistsFromWidget = async (
  session: Session,
  { page, filters }: { page: number; filters: ChecklistFilters },
): Promise<MyChecklists> => {
  const { data } = await getHttpClient(session).get(`/otj/v1/users/${toPathSegment(session.userId)}/assignments`, {
    // An empty list writes nothing into the query.
    params: {
      show_only_action_required: filters.view || undefined,
      page,
      page_size: PAGE_SIZE,
      evaluation_type: filters.type,
      status: filters.status,
      based_on_course: filters.option || undefined,
    },
  });
  return toMyChecklists(data?.data);
};

export const getSingleChecklist = async (
  session: Session,
  { checklistId }: { checklistId: string },
): Promise<ChecklistDetail> => {
  const { data } = await getHttpClient(session).get(toPath(checklistId));
  return toChecklistDetail(data?.data?.item);
};

export const saveSingleChecklist = (session: Session, answers: ChecklistAnswers): Promise<void> =>
  post(session, `${toPath(answers.checklistId)}/answers`, toRawChecklistAnswers(answers));

export const approveRejectSingleChecklist = (
  session: Session,
  { checklistId, message, isApproveMode }: ChecklistDecision,
): Promise<void> =>
  post(session, `${toPath(checklistId)}/approval`, {
    status: isApproveMode ? 'approved' : 'rejected',
    comment: message,
  });
