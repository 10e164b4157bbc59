import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { t } from 'App/I18n/i18n';
import { checkEnterStatus, EnterStatus } from 'App/Mappers/Course/statuses';
import { useRequest } from 'App/Requests/useRequest';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { unenrollToCourse } from 'App/Store/Course/actions';
import { useAppSelector } from 'App/Store/hooks';
import { ActionType } from 'App/Utils/Overlays/ActionType';
import type { ActionSheetItem } from 'App/Utils/Overlays/Overlays.types';

import { canPlay, getUnenrollable } from '../shared/courseFacts';
import type { CourseVisit } from '../shared/CourseVisit.types';
import { courseContainsDownloadableLos, getDownloadOffer } from '../shared/downloadRules';
import { isLetIn } from '../shared/objectRules';

interface MenuInput extends Pick<CourseVisit, 'course' | 'rules' | 'leave'> {
  getDownloadItem: () => ActionSheetItem;
}

/** The header's menu: download the course, or leave it for good. There is none with nothing in it. */
export const useCourseMenu = ({ course, rules, leave, getDownloadItem }: MenuInput) => {
  const { openActionSheet } = useActionSheetContext();
  const confirm = useConfirm();
  const [unenroll, isUnenrolling] = useRequest(unenrollToCourse);
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const downloadOffer = useAppSelector((state) => getDownloadOffer(state, course, rules));

  const askToUnenroll = () =>
    confirm({
      title: t('course.Unenrollment'),
      content: t('mobile.Are you sure you want to unenroll from the current course?'),
      cancelLabel: t('mobile.No, I do not want to unenroll'),
      label: t('webinar.Yes, I want to proceed'),
      isDestructive: true,
      action: () => unenroll(course.courseId, { onSuccess: leave }),
    });
  const getUnenrollItem = (): ActionSheetItem => ({
    id: 'action::unenroll',
    type: ActionType.SIMPLE_ACTION,
    icon: 'unenroll',
    title: t('standard.Unenroll'),
    onPress: askToUnenroll,
  });

  const items = [
    ...(courseContainsDownloadableLos(course, rules, downloadOffer) ? [getDownloadItem] : []),
    ...(getUnenrollable(course) ? [getUnenrollItem] : []),
  ];
  const isInside =
    (rules.menuNeedsPlay ? isLetIn(course) : canPlay(course)) ||
    (rules.menuOnWaitingList && checkEnterStatus(course, [EnterStatus.IN_WAITING_LIST_PLAY]));
  const headerActions: ToolbarAction[] =
    isInside && !isOfflineMode && items.length > 0
      ? [
          {
            type: ToolbarActionType.SIMPLE_ACTION,
            icon: 'more-vert',
            onPress: () => openActionSheet(items.map((getItem) => getItem())),
          },
        ]
      : [];

  return { headerActions, isUnenrolling };
};
