import { useSteady } from 'App/Components/hooks/useSteady';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { CardType } from 'App/Utils/Constants/CardType';
import { showCourseIsLockedAlert } from 'App/Utils/Overlays/Alerts';
import { showNotice } from 'App/Utils/Overlays/showNotice';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import type { CardItem, CourseAndLPCardItem, ExternalContentCardItem } from '../Cards/CardItem.types';
import { CardItemHelper } from '../Cards/CardItemHelper';

export type CardNavigation = Pick<ScreenProps<typeof Screen.PAGE_SCREEN>['navigation'], 'push' | 'navigate'>;

const getObstacle = ({ showWaiting, canEnter, reason }: CourseAndLPCardItem) => {
  if (showWaiting) return t('standard.Waiting for admin approval');
  return canEnter ? undefined : reason;
};

/** Opens what a channel's card stands for, or says why it can't. */
export const useCardPress = (navigation: CardNavigation) => {
  const dialogs = useModalDialogContext();
  const comingSoon = () => showNotice(dialogs, { content: t('mobile.Coming soon') });

  const openArticle = (item: ExternalContentCardItem) => {
    const { uri } = item;
    if (!uri) return comingSoon();
    // Any other scheme could run a script or read a file in the web view.
    if (!/^https?:\/\//i.test(uri))
      return showNotice(dialogs, {
        content: t('mobile.This link is not supported by the mobile application'),
        button: t('standard.OK'),
      });
    trackUserActivity('BF_8_12_Varnex_Discover');
    trackUserActivity('VARNEX_CONTENT_OPENED');
    navigation.navigate(Screen.WEB_VIEW_PLUS, { item: { ...item, uri }, enableFooter: true });
  };

  const openCourse = (item: CourseAndLPCardItem) => {
    const obstacle = getObstacle(item);
    if (obstacle) showCourseIsLockedAlert({ ...dialogs, content: obstacle });
    else if (CardItemHelper.isPlaylist(item)) navigation.push(Screen.PLAYLIST, { playlistId: item.id });
    else if (CardItemHelper.isLearningPlan(item)) navigation.push(Screen.LEARNING_PLAN, { learningPlanId: item.id });
    else if (CardItemHelper.isCourse(item)) navigation.push(Screen.COURSE_SCREEN, CardItemHelper.toCourseRoute(item));
    else comingSoon();
  };

  return useSteady((item: CardItem) => {
    if (item._type === CardType.EXTERNAL_CONTENT) openArticle(item);
    else if (item._type === CardType.COURSE_AND_LP) openCourse(item);
    else if (item._type !== CardType.MY_ASSET) comingSoon();
    else if (CardItemHelper.isPlaylist(item)) navigation.push(Screen.PLAYLIST, { playlistId: item.id });
    else navigation.push(Screen.ASSET, { assetId: item.id });
  });
};
