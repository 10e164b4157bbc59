import { useNavigation } from '@react-navigation/native';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { t } from 'App/I18n/i18n';
import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { useRequest } from 'App/Requests/useRequest';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppStore } from 'App/Store/hooks';
import { setLoItems } from 'App/Store/LearningObject/actions';
import { showCourseIsLockedAlert } from 'App/Utils/Overlays/Alerts';
import { showNotice } from 'App/Utils/Overlays/showNotice';

import type { CourseVisit } from '../shared/CourseVisit.types';
import { isDownloaded } from '../shared/downloadRules';
import { getObjectToPlay, isPlayableOnPhones, isSignature, isSigned } from '../shared/objectRules';
import { notices } from './notices';
import { useNotices } from './useNotices';

/** Opens the player on an object of the course, or says why it can't. */
export const usePlayer = (course: CourseExtended, { tell, leave }: Pick<CourseVisit, 'tell' | 'leave'>) => {
  const navigation = useNavigation<ScreenNavigation>();
  const store = useAppStore();
  const dialogs = useModalDialogContext();
  const showNotices = useNotices(leave);
  const [listItems] = useRequest(setLoItems);
  const isOfflineMode = () => AppConfigReducerSelectors.isOfflineMode(store.getState());

  const tellNotPlayable = useSteady(() =>
    showNotice(dialogs, {
      content: t('mobile.This content cannot be played on mobile, but you can view it on your desktop platform'),
    }),
  );

  const openAt = (initialItemIndex: number) => {
    // At any other place of the list, another object would open and be tracked.
    if (initialItemIndex < 0) tellNotPlayable();
    else
      navigation.navigate(Screen.FORMAL_CONTENT_PLAYER, {
        transition: MODAL_TRANSITION,
        initialItemIndex,
        showToast: tell,
        statusCourse: course.status,
      });
  };

  const open = useSteady((node: CourseTreeNode) => {
    if (isSignature(node) && isOfflineMode() && !isSigned(course)) showNotices([notices.signOnline]);
    else if (node.locked) tell(t('standard.locked'));
    else if (!isPlayableOnPhones(node)) tellNotPlayable();
    else listItems(course.courseId, { onSuccess: ({ indexes }) => openAt(indexes.indexOf(node.loId)) });
  });

  const play = () => {
    const objects = flattenCourseTree(course).filter(
      (node) => !isOfflineMode() || isDownloaded(store.getState(), node),
    );
    const next = getObjectToPlay(objects);
    if (next) open(next);
    else if (objects.length > 0) showCourseIsLockedAlert({ ...dialogs, content: t('mobile.The Course Is Now Locked') });
    else tell(t('mobile.Looks like there is nothing for you to do in this area right now'));
  };

  return { open, play, tellNotPlayable };
};
