import { formatDateTZ, getLastWeekDate } from 'App/I18n/DateHelper';
import { toData, toInvitationsChannelStatus } from 'App/Mappers/ActivityOverview/mappers';
import type { ActivityOverview } from 'App/Mappers/ActivityOverview/records';
import { INVITATIONS_CHANNEL_ID } from 'App/Utils/Constants/sizes';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { hasErrorCode } from 'App/Utils/Errors/ErrorHelpers';

import { getHttpClient, type Session, toPathSegment } from './HttpClient';

/** Of the last seven days. */
export const getActivityOverviewFromWidget = async (
  session: Session,
  { social }: { social: boolean },
): Promise<ActivityOverview> => {
  // As `params` the brackets would be encoded, and the platform wants them as they stand.
  const interval = `interval[from]=${formatDateTZ(getLastWeekDate())}&interval[to]=${formatDateTZ(new Date())}`;
  const path = `/zeph/widget/v1/activity_overview/${toPathSegment(session.userId)}`;
  const { data } = await getHttpClient(session).get(`${path}?social=${social ? 1 : 0}&${interval}`);
  return toData(data);
};

/** Whether the learner can open the channel of what colleagues have sent; a platform may have none. */
export const getInvitationsChannelStatus = async (session: Session): Promise<boolean> => {
  try {
    const { data } = await getHttpClient(session).get(`/learn/v1/channels/${INVITATIONS_CHANNEL_ID}/assets`, {
      params: { page: 1, page_size: 1 },
    });
    return toInvitationsChannelStatus(data);
  } catch (error) {
    if (hasErrorCode(error, ErrorCodes.CHANNEL_NOT_FOUND_ERROR_CODE)) return false;
    throw error;
  }
};
