import { call, put, select } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import type { DownloadedAsset, DownloadedCourse } from 'App/Mappers/Download/records';
import type { LearnerKeyFields } from 'App/Offline/Database/DbRecords.types';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { removeCourse } from 'App/Offline/Downloads/removal';

import type { ActionOf } from '../core/action';
import { appTask, platformTask } from '../core/platformTask';
import { safeGetDomains, safeGetUser } from '../core/sessionHelpers';
import * as Actions from '../Session/actions';
import { mapLosDownloaded } from '../Session/offlineCopies';
import { SessionReducerSelectors } from '../Session/selectors';

// The lists are saved with the session, so they hold only what a card shows.

const readCourses = async (learner: LearnerKeyFields): Promise<DownloadedCourse[]> => {
  const courses = await DbSelect.getCoursesDownloadedByUser(learner.originalDomain, learner.userId);
  const statuses = (await DbSelect.getCoursesStatus()).filter(DbSelect.isOf(learner));
  return courses.map(({ _type, courseId, name, thumbnail, type, language, currentRating }) => {
    const status = statuses.find((row) => row.courseId === courseId)?.status ?? '';
    return { _type, courseId, name, thumbnail, type, status, language, currentRating };
  });
};

const readAssets = async ({ originalDomain, userId }: LearnerKeyFields): Promise<DownloadedAsset[]> => {
  const assets = await DbSelect.getAssetsDownloadedByUserId(originalDomain, userId);
  return assets.map(({ _type, id, title, thumbnail, type, owner, rating, viewsCounter }) => ({
    _type,
    id,
    title,
    thumbnail,
    type,
    owner,
    rating,
    viewsCounter,
  }));
};

export const getOfflineContentSagas = platformTask<ActionOf<typeof Actions.getOfflineContent>>({
  *run(_action, session) {
    yield* put(Actions.getOfflineContentSuccess(yield* call(readCourses, session)));
  },
  failure: Actions.getOfflineContentFailure,
});

export const getOfflineInformalContentSagas = platformTask<ActionOf<typeof Actions.getOfflineInformalContent>>({
  *run(_action, session) {
    yield* put(Actions.getOfflineInformalContentSuccess(yield* call(readAssets, session)));
  },
  failure: Actions.getOfflineInformalContentFailure,
});

/** Runs to its end, whatever happens meanwhile. `onSuccess` gets a message when the course was on the list. */
export const removeOfflineContentSagas = appTask<ActionOf<typeof Actions.removeOfflineContent>>({
  *run({ payload: { courseId, unsent } }) {
    const { originalDomain } = yield* safeGetDomains();
    const { userId } = yield* safeGetUser();
    const listed = yield* select(SessionReducerSelectors.getOfflineContent);
    const course = listed.find((other) => other.courseId === courseId);
    yield* put(Actions.getOfflineContentSuccess(listed.filter((other) => other !== course)));

    try {
      yield* call(removeCourse, { originalDomain, userId, courseId }, unsent);
    } finally {
      if ((yield* select(SessionReducerSelectors.getLoggedUserId)) === userId) yield* mapLosDownloaded(userId);
    }
    return {
      message: course && t('mobile.{{item}} has been removed from the Offline Content area', { item: course.name }),
    };
  },
});
