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
import { afterLostAnswer } from './lostAnswers';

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

/** The platform may say no with the status 200, also to what it has done unheard. Then `hasArrived` tells from the checklist. */
const postOnce = <Input extends { checklistId: string }>(
  name: string,
  toBody: (input: Input) => object,
  hasArrived: (checklist: ChecklistDetail, input: Input) => boolean,
) =>
  afterLostAnswer<Input, void>(
    (input) => [input.checklistId, toBody(input)],
    async (session, input, lostAt) => {
      const path = `${toPath(input.checklistId)}/${name}`;
      const { data } = await getHttpClient(session).post<{ data?: { success?: Flag } } | undefined>(
        path,
        toBody(input),
      );
      if (toOptionalFlag(data?.data?.success) !== false) return;
      if (lostAt === undefined || !hasArrived(await getSingleChecklist(session, input), input))
        throw new RefusedError();
    },
  );

export const saveSingleChecklist = postOnce<ChecklistAnswers>(
  'answers',
  toRawChecklistAnswers,
  ({ status }, { isADraft }) => !isADraft && (status === 'to_approve' || status === 'completed'),
);

const toDecision = ({ isApproveMode }: ChecklistDecision) => (isApproveMode ? 'approved' : 'rejected');

export const approveRejectSingleChecklist = postOnce<ChecklistDecision>(
  'approval',
  (decision) => ({ status: toDecision(decision), comment: decision.message }),
  ({ approval }, decision) => approval?.attempts[0]?.status === toDecision(decision),
);
