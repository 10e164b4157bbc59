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

/** Answers whether the platform has taken it. It may say no with the status 200, also to what it has done unheard. */
const post = async (session: Session, path: string, body: object): Promise<boolean> => {
  const { data } = await getHttpClient(session).post<{ data?: { success?: Flag } } | undefined>(path, body);
  return toOptionalFlag(data?.data?.success) !== false;
};

export const saveSingleChecklist = async (session: Session, answers: ChecklistAnswers): Promise<void> => {
  if (await post(session, `${toPath(answers.checklistId)}/answers`, toRawChecklistAnswers(answers))) return;
  const { status } = await getSingleChecklist(session, answers);
  const hasArrived = status === 'to_approve' || status === 'completed';
  if (answers.isADraft || !hasArrived) throw new RefusedError();
};

export const approveRejectSingleChecklist = async (
  session: Session,
  { checklistId, message, isApproveMode }: ChecklistDecision,
): Promise<void> => {
  const status = isApproveMode ? 'approved' : 'rejected';
  if (await post(session, `${toPath(checklistId)}/approval`, { status, comment: message })) return;
  const { approval } = await getSingleChecklist(session, { checklistId });
  if (approval?.attempts[0]?.status !== status) throw new RefusedError();
};
