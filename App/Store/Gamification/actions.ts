import type { GamificationData, GamificationSummary } from 'App/Mappers/Gamification/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WidgetRequest } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

type Refresh = WidgetRequest['refresh'];

/** Asks for the summary and for the data, side by side. */
export const getAllGamificationData = (uidPage: string, uidWidget: string, refresh: Refresh) =>
  storeAction(Types.GET_ALL_GAMIFICATION_DATA_REQUEST, { uidPage, uidWidget, refresh });
export const getAllGamificationDataCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.GET_ALL_GAMIFICATION_DATA_CANCEL, { uidPage, uidWidget });

export const getGamificationSummary = (uidPage: string, uidWidget: string, refresh: Refresh) =>
  storeAction(Types.GET_GAMIFICATION_SUMMARY_REQUEST, { uidPage, uidWidget, refresh });
export const getGamificationSummarySuccess = (
  uidPage: string,
  uidWidget: string,
  refresh: Refresh,
  summary: GamificationSummary,
) => storeAction(Types.GET_GAMIFICATION_SUMMARY_SUCCESS, { uidPage, uidWidget, refresh, summary });
export const getGamificationSummaryFailure = (uidPage: string, uidWidget: string, refresh: Refresh) =>
  storeAction(Types.GET_GAMIFICATION_SUMMARY_FAILURE, { uidPage, uidWidget, refresh });

export const getGamificationData = (uidPage: string, uidWidget: string, refresh: Refresh) =>
  storeAction(Types.GET_GAMIFICATION_DATA_REQUEST, { uidPage, uidWidget, refresh });
export const getGamificationDataSuccess = (
  uidPage: string,
  uidWidget: string,
  refresh: Refresh,
  data: GamificationData,
) => storeAction(Types.GET_GAMIFICATION_DATA_SUCCESS, { uidPage, uidWidget, refresh, data });
export const getGamificationDataFailure = (uidPage: string, uidWidget: string, refresh: Refresh) =>
  storeAction(Types.GET_GAMIFICATION_DATA_FAILURE, { uidPage, uidWidget, refresh });

export const getGamificationBadgeUrl = (
  badgeId: string,
  issuedOn: string,
  callbacks?: ActionCallbacks<{ publicUrl: string }>,
) => requestAction(Types.GET_GAMIFICATION_BADGE_URL_REQUEST, { badgeId, issuedOn }, callbacks);
export const getGamificationBadgeUrlFailure = () => storeAction(Types.GET_GAMIFICATION_BADGE_URL_FAILURE);
