import { put, select, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';

import * as Actions from './actions';
import { DownloadReducerSelectors } from './selectors';

/** The text of every failure that has none of its own. */
export const getFailureMessage = () => t('mobile.The server could not provide the file download URL');

export const selectEntries = (courseId: string) => select(DownloadReducerSelectors.getLosStatus, courseId);

export function* markFailed(
  courseId: string,
  loIds: readonly string[],
  message = getFailureMessage(),
): SagaGenerator<void> {
  if (!loIds.length) return;
  const failed = Object.fromEntries(loIds.map((loId) => [loId, Actions.toFailedStatus(message)]));
  yield* put(Actions.updateCourseLosStatus(courseId, { ...(yield* selectEntries(courseId)), ...failed }));
}

/** Gives up a request; the course's other downloads go on. */
export function* dropPreparing(courseId: string, loIds: readonly string[]): SagaGenerator<void> {
  const entries = Object.entries(yield* selectEntries(courseId));
  const others = entries.filter(([loId, { preparing }]) => !(preparing && loIds.includes(loId)));
  yield* put(Actions.updateCourseLosStatus(courseId, Object.fromEntries(others)));
}
