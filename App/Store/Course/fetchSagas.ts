/*
 * Reads courses from the platform in three depths: in full for the course's screen, again after
 * progress, and plainly for a learning plan. The full read adds either the enrolment fields or the
 * plan's restrictions and the signature, writes the stored copy, and only then puts the course
 * into the store and asks for its sessions. The read after progress fetches the course alone and
 * takes those additions over from the one in the store. The enrolment saga uses the full read too,
 * through readCourse.
 */
import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as CourseApi from 'App/Api/CourseApi';
import * as LearningPlanApi from 'App/Api/LearningPlanApi';
import { t } from 'App/I18n/i18n';
import { hasSessions } from 'App/Mappers/Course/mappers';
import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';
import { checkEnterStatus, EnterStatus, LOStatus } from 'App/Mappers/Course/statuses';
import { TYPE_E_SIGNATURE } from 'App/Utils/Constants/content';
import type { CdnAccess } from 'App/Utils/Urls/CdnAccess';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { getCdnAccess } from '../Cdn/access';
import type { ActionOf } from '../core/action';
import { lastingTask } from '../core/lastingTask';
import { platformTask } from '../core/platformTask';
import type { SensitiveInfo } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { updateLoItems } from '../LearningObject/actions';
import * as Actions from './actions';
import { CourseReducerSelectors } from './selectors';
import { orStoredCopy, updateCourseOnDB } from './storedCopy';

/**
 * Returns the fields besides putting them, for the callbacks of a request; readCourse ignores the
 * result and relies on the store.
 */
const getAdditionalEnrollmentFieldsSagas = platformTask<ActionOf<typeof Actions.getAdditionalEnrollmentFields>>({
  *run({ payload: { courseId } }, session) {
    const fields = yield* call(CourseApi.getCourseAdditionalEnrollmentFields, session, { courseId });
    yield* put(Actions.getAdditionalEnrollmentFieldsSuccess(fields, courseId));
    return fields;
  },
});

/** In a learning plan, the plan alone says what keeps the learner out of the course. */
function* withFirstPlan(course: CourseExtended, session: SensitiveInfo, cdn: CdnAccess): SagaGenerator<CourseExtended> {
  // Only the first plan counts: for a course in plans 7 and 9, plan 7 alone is read and decides. A
  // course in no plan is returned as it came.
  const [learningPlanId] = course.learningPlans;
  if (learningPlanId === undefined) return course;
  const plan = yield* call(LearningPlanApi.getLearningPlan, session, { learningPlanId, cdn });
  // If the plan doesn't list the course, the reason becomes undefined; the one that came with the
  // course is not kept.
  const entry = plan.courses.find(({ courseId }) => courseId === course.courseId);
  return { ...course, canEnterReason: entry?.canEnterReason, lpEnterStatus: plan.enterStatus };
}

/**
 * Translates the signature's status into that of a learning object: 'signed' gives the completed
 * status, so the tree shows it like any finished object. Other values have no entry here, and the
 * node then gets an empty status.
 */
const signatureStatuses: Record<string, string | undefined> = { signed: LOStatus.COMPLETED, locked: 'locked' };

/** The platform's tree doesn't hold the signature; the learner meets it as the last object. */
const toSignatureNode = (course: CourseExtended): CourseTreeNode => ({
  loId: TYPE_E_SIGNATURE,
  resourceId: TYPE_E_SIGNATURE,
  type: TYPE_E_SIGNATURE,
  name: course.esignatureTitle ?? t('esignature.E-Signature'),
  description: '',
  shortDescription: course.esignatureDescription ?? t('course.User Authentication via OTP'),
  status: signatureStatuses[course.esignatureStatus ?? ''] ?? '',
  isFolder: false,
  isEndObject: false,
  locked: !course.esignatureStatus,
  playable: true,
  children: [],
});

/**
 * Both the course and the platform's settings must have the signature enabled. Settings that are
 * not loaded yet count as disabled, and the course then goes on without the node.
 */
function* withSignature(course: CourseExtended): SagaGenerator<CourseExtended> {
  const bootstrap = yield* select(AppConfigReducerSelectors.getBootstrap);
  if (!course.hasESignatureEnabled || !bootstrap?.settings.eSignature?.enabled) return course;
  return { ...course, tree: [...course.tree, toSignatureNode(course)] };
}

/**
 * Fits the payload of an enrolment as well as that of a read, so enrollCourseSagas can hand its
 * own over. That one has no provider, and the course is then read without it.
 */
interface CourseToRead {
  courseId: string;
  virtualProvider?: string | undefined;
}

/** Reads a course with all that its screen shows. */
export function* readCourse(
  { courseId, virtualProvider }: CourseToRead,
  session: SensitiveInfo,
): SagaGenerator<CourseExtended> {
  const cdn = yield* getCdnAccess(session);
  // Taken before the request, because the answer may not know of progress made while it was under
  // way.
  const askedAt = Date.now();
  let course = yield* call(CourseApi.getCourse, session, { courseId, virtualProvider, cdn });
  // A learner who can still enrol needs the fields of the form. For anyone else the plan's
  // restrictions and the signature matter, and no fields are asked for.
  if (checkEnterStatus(course, [EnterStatus.ENROLL, EnterStatus.IN_WAITING_LIST_ENROLL])) {
    // A failure stays with this step: the course shows all the same, and the enrolment asks again.
    yield* getAdditionalEnrollmentFieldsSagas(Actions.getAdditionalEnrollmentFields(courseId));
  } else {
    // The plan is applied first and the signature is then added to its result. Unlike the
    // enrolment fields, a failed read of the plan is not held back here: it fails the whole read.
    course = yield* withSignature(yield* withFirstPlan(course, session, cdn));
  }
  // Before the screen shows the course: its player takes statuses and locks from the copy.
  yield* updateCourseOnDB({ learner: session, course, askedAt });
  yield* put(Actions.getCourseSuccess(course, courseId, hasSessions(course)));
  // Must follow the success above, which announces the sessions. They are asked for but not
  // awaited, so the course returned below doesn't have them from this request.
  if (hasSessions(course)) yield* put(Actions.getSessionsDetails(course.courseId, course.type));
  return course;
}

const getCourseSagas = platformTask<ActionOf<typeof Actions.getCourse>>({
  run: ({ payload }, session) => readCourse(payload, session),
  failure: ({ payload }) => Actions.getCourseFailure(payload.courseId),
});

/** What only the full read adds to a course. */
const keepAdditions = (fresh: CourseExtended, previous: CourseExtended): CourseExtended => ({
  ...fresh,
  tree: [...fresh.tree, ...previous.tree.filter(({ type }) => type === TYPE_E_SIGNATURE)],
  sessions: previous.sessions,
  lpEnterStatus: previous.lpEnterStatus,
  canEnterReason: previous.canEnterReason ?? fresh.canEnterReason,
});

/** Reads an open course again after one of its objects has progressed. */
const updateCourseSagas = lastingTask<ActionOf<typeof Actions.updateCourse>>({
  *run({ payload: { courseId } }, session) {
    const askedAt = Date.now();
    const fresh = yield* call(CourseApi.getCourse, session, { courseId, cdn: yield* getCdnAccess(session) });
    // Selected after the call and not before it, so that sessions which reached the store during
    // the request are kept.
    const previous = yield* select(CourseReducerSelectors.getCourse, { courseId });
    // With a fresh tree [a, b] and a previous one [a, b, signature], the result is [a, b,
    // signature]. The signature node is carried over and not built anew, so it keeps its earlier
    // status. With no previous course in the store, the fresh one is used as it came.
    const course = previous ? keepAdditions(fresh, previous) : fresh;
    yield* put(Actions.updateCourseSuccess(course, courseId));
    yield* updateCourseOnDB({ learner: session, course, askedAt });
    // Comes last, when both the store and the stored copy have been given the fresh course.
    yield* put(updateLoItems(courseId));
  },
});

/** For the presentation of a course in its learning plan. */
const getCourseLPSagas = platformTask<ActionOf<typeof Actions.getCourseLP>>({
  *run({ payload: { courseId } }, session) {
    const course = yield* call(CourseApi.getCourse, session, { courseId, cdn: yield* getCdnAccess(session) });
    // No stored copy is written here: this course lacks the plan's restrictions and the signature,
    // which a copy from the full read contains.
    yield* put(Actions.getCourseLPSuccess(course, courseId));
    return course;
  },
  failure: ({ payload }) => Actions.getCourseFailure(payload.courseId),
});

const byCourse = ({ payload }: { payload: { courseId: string } }) => payload.courseId;

/**
 * The three reads of a course are wrapped in orStoredCopy, while the enrolment fields are asked
 * for without it. A reset of the course cancels the full read and the update, but not the read for
 * a learning plan, which has no cancelOn.
 */
export const courseFetchRows = [
  taskRow<ActionOf<typeof Actions.getCourse>>({
    on: Actions.FETCH_COURSE_REQUEST,
    run: orStoredCopy(getCourseSagas),
    latestBy: byCourse,
    cancelOn: Actions.RESET_COURSE_REDUCER,
    needsCdn: true,
  }),
  taskRow<ActionOf<typeof Actions.updateCourse>>({
    on: Actions.UPDATE_LOS_COURSE_REQUEST,
    run: orStoredCopy(updateCourseSagas),
    latestBy: byCourse,
    cancelOn: Actions.RESET_COURSE_REDUCER,
  }),
  taskRow<ActionOf<typeof Actions.getCourseLP>>({
    on: Actions.FETCH_COURSE_LP_REQUEST,
    run: orStoredCopy(getCourseLPSagas),
    latestBy: byCourse,
  }),
  taskRow({
    on: Actions.FETCH_ADDITIONAL_ENROLLMENT_FIELDS_REQUEST,
    run: getAdditionalEnrollmentFieldsSagas,
    latestBy: byCourse,
  }),
];
