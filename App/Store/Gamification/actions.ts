import type { GamificationData, GamificationSummary } from 'App/Mappers/Gamification/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import { widgetActions } from '../core/widgetActions';

/** Where the learner stands in the company's game. */
export interface Gamification extends GamificationData {
  summary: GamificationSummary;
}

export const gamificationActions = widgetActions<object, Gamification>('GET_GAMIFICATION_DATA');

export const GET_GAMIFICATION_BADGE_URL_REQUEST = 'GET_GAMIFICATION_BADGE_URL_REQUEST';
export const GET_GAMIFICATION_BADGE_URL_FAILURE = 'GET_GAMIFICATION_BADGE_URL_FAILURE';

/** Asks for a page that shows the badge to everybody. */
export const getGamificationBadgeUrl = (
  badgeId: string,
  issuedOn: string,
  callbacks?: ActionCallbacks<{ publicUrl: string }>,
) => requestAction(GET_GAMIFICATION_BADGE_URL_REQUEST, { badgeId, issuedOn }, callbacks);
export const getGamificationBadgeUrlFailure = () => storeAction(GET_GAMIFICATION_BADGE_URL_FAILURE);
