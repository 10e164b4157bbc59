import { useSteady } from 'App/Components/hooks/useSteady';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t, type TranslationKey } from 'App/I18n/i18n';
import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import type { StoreAction } from 'App/Store/core/action';
import * as Downloads from 'App/Store/Download/actions';
import { useAppStore } from 'App/Store/hooks';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import { ActionType } from 'App/Utils/Overlays/ActionType';
import type { ActionSheetItem } from 'App/Utils/Overlays/Overlays.types';
import { showNotice } from 'App/Utils/Overlays/showNotice';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import {
  getCourseDownloadStatus,
  getDownloadStatus,
  getIdsToDownload,
  type LoDownloadState,
} from '../shared/downloadRules';

const objectTitles: Record<LoDownloadState['status'], TranslationKey> = {
  none: 'mobile.Download Item',
  errored: 'mobile.Download Item',
  preparing: 'mobile.Preparing your download',
  downloading: 'webapp.Downloading',
  downloaded: 'mobile.Already downloaded',
};

const courseTitles = {
  none: 'mobile.Download Course',
  preparing: 'mobile.Preparing your download',
  downloading: 'mobile.download in progress',
} as const;

/** The controls of a course's downloads. They read the store when they are pressed, so progress draws nothing here. */
export const useDownloads = (course: CourseExtended) => {
  const { courseId } = course;
  const store = useAppStore();
  const dialogs = useModalDialogContext();
  const { openActionSheet } = useActionSheetContext();
  const tell = useTell();

  const request = { courseId, course, ...dialogs };
  const start = (action: StoreAction) => {
    store.dispatch(action);
    trackUserActivity('BF_4_16_Download_course_or_LO');
  };
  /** By then the learner may be anywhere else. */
  const tellEnd = (item: string): ActionCallbacks<Downloads.DownloadEnd> => {
    const tellFailure = () => tell(`${item}\n${t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN')}`, { isError: true });
    return {
      onSuccess({ hasArrived, hasFailed, isPartial }) {
        if (hasFailed) return tellFailure();
        const news = [
          ...(hasArrived ? [t('mobile.{{item}} has been downloaded successfully', { item })] : []),
          ...(isPartial ? [t('mobile.COURSE_CONTAINS_NOT_DOWNLOADABLE_LEARNING_OBJECT')] : []),
        ];
        if (news.length > 0) tell(news.join('\n'));
      },
      onError: tellFailure,
    };
  };

  const getCourseItem = (): ActionSheetItem => {
    const status = getCourseDownloadStatus(store.getState(), courseId);
    return {
      id: 'action::offline',
      type: ActionType.SIMPLE_ACTION,
      icon: status === 'none' ? 'download' : 'in-progress',
      title: t(courseTitles[status]),
      disabled: status !== 'none',
      onPress() {
        const loIds = getIdsToDownload(course);
        start(Downloads.downloadCourseRequest({ ...request, loIds }, tellEnd(course.name)));
        // The platform packs it first, and only then comes the question of whether to go on.
        tell(t('mobile.Preparing your download'));
      },
    };
  };

  const openMenu = useSteady((node: CourseTreeNode) => {
    const { status } = getDownloadStatus(store.getState(), courseId, node);
    openActionSheet([
      {
        id: 'action::download_item',
        type: ActionType.SIMPLE_ACTION,
        icon: 'download',
        title: t(objectTitles[status]),
        disabled: status !== 'none' && status !== 'errored',
        onPress: () =>
          start(
            Downloads.downloadLearningObjectRequest({ ...request, loId: extractLoId(node.loId) }, tellEnd(node.name)),
          ),
      },
    ]);
  });

  const pressDownload = useSteady((node: CourseTreeNode) => {
    const { status, message } = getDownloadStatus(store.getState(), courseId, node);
    const loId = extractLoId(node.loId);
    if (status === 'downloading') store.dispatch(Downloads.stopDownloadLoRequest(loId));
    if (status !== 'errored') return;
    showNotice(dialogs, {
      content: message || t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'),
      onRead: () => store.dispatch(Downloads.removeErrorStatus(courseId, loId)),
    });
  });

  return { getCourseItem, openMenu, pressDownload };
};
