import type { GamificationData, GamificationSummary } from 'App/Mappers/Gamification/records';

import { widgetActions } from '../core/widgetActions';

/** Where the learner stands in the company's game. */
export interface Gamification extends GamificationData {
  summary: GamificationSummary;
}

export const gamificationActions = widgetActions<object, Gamification>('GET_GAMIFICATION_DATA');
