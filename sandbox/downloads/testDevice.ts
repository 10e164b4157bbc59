import { onTestFinished, vi } from 'vitest';

import type { CourseExtended } from 'App/Mappers/Course/records';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import type { OfflineReport } from 'App/Offline/Progress/reports';
import { Connectivity } from 'App/Platform/Connectivity';
import { Files } from 'App/Platform/Files';
import { getSyncing, putSyncingData, setOfflineMode } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import type { StoreAction } from 'App/Store/core/action';
import { getCourse } from 'App/Store/Course/actions';
import { courseActionRows } from 'App/Store/Course/actionSagas';
import { courseFetchRows } from 'App/Store/Course/fetchSagas';
import { CourseReducerSelectors } from 'App/Store/Course/selectors';
import * as Downloads from 'App/Store/Download/actions';
import { downloadTaskRows } from 'App/Store/Download/sagas';
import { DownloadReducerSelectors } from 'App/Store/Download/selectors';
import { offlineTrackingLo, setLoItems } from 'App/Store/LearningObject/actions';
import { learningObjectTaskRows } from 'App/Store/LearningObject/sagas';
import { LOReducerSelectors } from 'App/Store/LearningObject/selectors';
import { offlineContentTaskRows } from 'App/Store/OfflineContent/sagas';
import { logout, logoutSuccess } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { createTestStore } from 'App/Store/testStore';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import type { DefaultDialogParams, ModalDialogParams } from 'App/Utils/Overlays/Overlays.types';
import type { DialogFunctions } from 'App/Utils/Overlays/showNotice';

import { getCourseIdOf } from '../courses/objects';
import type { Sandbox } from '../server';
import { signInAt, startForTest, supportingRows } from '../signedInStore';
import { downloadsData } from './data';

export const MARA = 'mara.lindqvist';
export const AIKO = 'aiko.tanabe';
/** Holds one object of every kind that plays offline. */
export const ROAD = '18';
export const [VIDEO, PAGE, SLIDES, FILE, SCORM_12, SCORM_2004, LAST_PAGE] = [
  '18001',
  '18002',
  '18003',
  '18004',
  '18005',
  '18006',
  '18007',
] as const;

export const PATIENCE = { timeout: 20_000, interval: 2 };

const rows = [
  ...supportingRows,
  ...courseFetchRows,
  ...courseActionRows,
  ...learningObjectTaskRows,
  ...downloadTaskRows,
  ...offlineContentTaskRows,
];

/** One run of the client's process, as far as offline learning goes. Records and files outlive it. */
export const startProcess = (sandbox: Sandbox) => {
  const { store, actions, rootTask } = createTestStore(rows);
  const getLearner = () => ({
    originalDomain: AppConfigReducerSelectors.getOriginalDomain(store.getState()) ?? '',
    userId: SessionReducerSelectors.getLoggedUserId(store.getState()) ?? '',
  });
  const getEntries = (courseId = ROAD) => DownloadReducerSelectors.getLosStatus(store.getState(), courseId);

  /** Waits for the end of an action's tasks, and gives what `onSuccess` got. */
  const run = <Result = void>(toAction: (callbacks: ActionCallbacks<Result>) => StoreAction) =>
    new Promise<Result | undefined>((resolve) => {
      let result: Result | undefined;
      store.dispatch({ ...toAction({ onSuccess: (value) => (result = value) }), onEnd: () => resolve(result) });
    });

  const dialogs: DefaultDialogParams[] = [];
  /** The learner presses the last button, unless a test takes `showModalDialog` over. */
  const dialogFunctions = {
    hideModalDialog: () => undefined,
    showModalDialog(params: ModalDialogParams) {
      if (params.type !== 'default') return;
      dialogs.push(params);
      params.buttons.at(-1)?.action();
    },
  };
  const openCourse = (courseId = ROAD) => run<CourseExtended>((callbacks) => getCourse({ courseId, callbacks }));

  /** What the learner hears of her downloads. */
  const ends: Downloads.DownloadEnd[] = [];
  const hear = { onSuccess: (end: Downloads.DownloadEnd) => void ends.push(end) };
  /** Asks for a course, or for one of its objects. */
  const request = async (id = ROAD, overrides: Partial<DialogFunctions> = {}) => {
    const courseId = String(getCourseIdOf(id) || id);
    const course = await openCourse(courseId);
    if (!course) return courseId;
    const shared = { courseId, course, ...dialogFunctions, ...overrides };
    const loIds = [...new Set(flattenCourseTree(course).map(({ loId }) => extractLoId(loId)))];
    await run(() =>
      id === courseId
        ? Downloads.downloadCourseRequest({ ...shared, loIds }, hear)
        : Downloads.downloadLearningObjectRequest({ ...shared, loId: id }, hear),
    );
    return courseId;
  };
  const untilDownloaded = (courseId = ROAD) =>
    vi.waitUntil(
      () => !rootTask.isRunning() || !DownloadReducerSelectors.isDownloading(store.getState(), courseId),
      PATIENCE,
    );

  return {
    store,
    actions,
    dialogs,
    ends,
    dialogFunctions,
    run,
    getLearner,
    getEntries,
    getDownloaded: () => DownloadReducerSelectors.getSlice(store.getState()).losCompleted,
    openCourse,
    request,
    untilDownloaded,
    /** What a learner finds in a downloaded course without a connection. */
    async openOffline(courseId = ROAD) {
      store.dispatch(setOfflineMode());
      await openCourse(courseId);
      await run<{ indexes: string[] }>((callbacks) => setLoItems(courseId, callbacks));
      const getCourseInView = () => CourseReducerSelectors.getCourse(store.getState(), { courseId });
      return { getCourseInView, items: LOReducerSelectors.getItems(store.getState()) };
    },
    download: async (id = ROAD) => untilDownloaded(await request(id)),
    sync: () => run(putSyncingData),
    tick: () => run(getSyncing),
    /** Answers whether the report has been stored. */
    report(loId: string, report: OfflineReport) {
      const reporter = { ...getLearner(), id: loId, courseId: String(getCourseIdOf(loId)) };
      return new Promise<boolean>((resolve) => {
        store.dispatch({
          ...offlineTrackingLo(reporter, report, { onSuccess: () => resolve(true) }),
          onEnd: () => resolve(false),
        });
      });
    },
    getStatusRow: (courseId = ROAD) =>
      DbSelect.getCourseStatusByKey(getLearner().originalDomain, courseId, getLearner().userId),
    signIn: (username: string) => signInAt(sandbox, store, username),
    signOut() {
      store.dispatch(logout());
      store.dispatch(logoutSuccess());
    },
    end: () => rootTask.cancel(),
  };
};

/** Outside a browser there is no disk to ask, and no page whose address tells of the connection. */
export const standInForDevice = () => {
  vi.spyOn(Files, 'getFreeSpace').mockResolvedValue(1e10);
  vi.spyOn(Connectivity, 'canReach').mockResolvedValue(true);
  onTestFinished(() => void vi.restoreAllMocks());
};

/** A device on which Mara is signed in, at a platform of this test's own that packs without delay. */
export const openDevice = async () => {
  standInForDevice();
  const sandbox = await startForTest();
  sandbox.data(downloadsData).busyPolls = 0;
  const device = startProcess(sandbox);
  onTestFinished(device.end);
  return { ...device, sandbox, person: await device.signIn(MARA) };
};

/** The paths of all files below a folder. */
export const listFilesBelow = async (folderUri: string): Promise<string[]> => {
  const entries = (await Files.exists(folderUri)) ? await Files.list(folderUri) : [];
  const paths = await Promise.all(
    entries.map(async ({ uri, name, isFolder }) =>
      isFolder ? (await listFilesBelow(uri)).map((path) => `${name}/${path}`) : name,
    ),
  );
  return paths.flat().sort();
};
