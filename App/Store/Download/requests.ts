import { call, delay, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as DownloadApi from 'App/Api/DownloadApi';
import { t } from 'App/I18n/i18n';
import type { CourseExtended } from 'App/Mappers/Course/records';
import type { DownloadCourse } from 'App/Mappers/Download/records';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import { checkAvailableSpace } from 'App/Offline/Downloads/fileLayout';
import { Files } from 'App/Platform/Files';
import { bytesToSize } from 'App/Utils/Basics/SizeFormat';
import { TINCAN_TYPE } from 'App/Utils/Constants/content';
import type { DialogFunctions } from 'App/Utils/Overlays/showNotice';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { platformStep } from '../core/platformTask';
import * as Actions from './actions';
import { askLearner, tellOfFullDevice } from './dialogs';
import { dropPreparing, getFailureMessage, selectEntries } from './entries';
import { outlastingOutages } from './outlastingOutages';

const POLL_MS = 5000;
/** Half an hour. */
const MAX_POLLS = 360;

interface Request extends DialogFunctions {
  courseId: string;
  loIds: readonly string[];
}

/** Waits for the platform's packaging job. Answers nothing when the learner has stopped, or the device has no room. */
function* prepare(request: Request, ask: () => Promise<DownloadCourse>): SagaGenerator<Actions.Descriptor | undefined> {
  const askedAt = Date.now();
  for (let polls = 0; polls <= MAX_POLLS; polls += 1) {
    // The learner has long turned to something else when the platform has packed a large course.
    const descriptor = yield* polls ? outlastingOutages(() => call(ask)) : call(ask);
    const freeSpace = yield* call(Files.getFreeSpace);
    const entries = yield* selectEntries(request.courseId);
    if (!request.loIds.some((loId) => entries[loId]?.preparing)) return undefined;
    if (descriptor.jobStatus !== 'completed') {
      yield* delay(POLL_MS);
      continue;
    }
    if (checkAvailableSpace(descriptor.totalSize, freeSpace)) return { ...descriptor, askedAt };
    yield* tellOfFullDevice(request);
    return undefined;
  }
  throw new Error('The platform has not finished packing the download');
}

function* confirm(dialogs: DialogFunctions, course: CourseExtended, totalSize: number): SagaGenerator<boolean> {
  if (course.tree.some(({ type }) => type === TINCAN_TYPE)) {
    yield* askLearner(dialogs, t('mobile.COURSE_CONTAINS_NOT_DOWNLOADABLE_LEARNING_OBJECT'));
    return (yield* select(AppConfigReducerSelectors.getBootstrap))?.settings.enableExternalTincan ?? false;
  }
  const goOn = t('standard._CONTINUE');
  const question = `${t('mobile.You are about to download the entire course')} (${bytesToSize(totalSize)}).\n${goOn}? `;
  return yield* askLearner(dialogs, question, [t('standard._CANCEL'), goOn]);
}

export const downloadCourseSagas = platformStep<ActionOf<typeof Actions.downloadCourseRequest>>({
  *run({ payload, callbacks }, session) {
    const { courseId, loIds, course } = payload;
    const downloadCourse = yield* prepare(payload, () => DownloadApi.downloadCourse(session, { courseId }));
    if (downloadCourse && (yield* confirm(payload, course, downloadCourse.totalSize)))
      yield* put(Actions.downloadCourseSuccess({ downloadCourse, course, downloadableIds: loIds }, callbacks));
    else yield* dropPreparing(courseId, loIds);
  },
  failure: ({ payload }) => Actions.downloadCourseFailure(payload.courseId, payload.loIds, getFailureMessage()),
  isRepeatable: true,
});

export const downloadLearningObjectSagas = platformStep<ActionOf<typeof Actions.downloadLearningObjectRequest>>({
  *run({ payload, callbacks }, session) {
    const { courseId, course } = payload;
    const loId = extractLoId(payload.loId);
    const cdn = yield* getCdnAccess(session);
    const downloadCourse = yield* prepare({ ...payload, loIds: [loId] }, () =>
      DownloadApi.downloadLo(session, { loId, cdn }),
    );
    if (!downloadCourse) return yield* dropPreparing(courseId, [loId]);
    const losStatus = { [loId]: Actions.toRunningStatus(0) };
    yield* put(Actions.downloadLearningObjectSuccess({ courseId, losStatus, downloadCourse, course }, callbacks));
  },
  failure: ({ payload }) =>
    Actions.downloadLearningObjectFailure(payload.courseId, [extractLoId(payload.loId)], getFailureMessage()),
  isRepeatable: true,
});
