import { memo } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { toTimeAgo } from 'App/I18n/DateHelper';
import { t } from 'App/I18n/i18n';
import type { CommentItem } from 'App/Mappers/Comments/records';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { toAskerRow } from 'App/Pages/Cards/QuestionText';
import { getDeletedMessage, useOwnTextMenu } from 'App/Pages/Curation/useOwnTextMenu';
import { generateActivityLayoutFromQAndAWidget } from 'App/Pages/Layouts/activityModels';
import { useTextLinks } from 'App/Pages/Links/useTextLinks';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import type { WidgetReference } from 'App/Store/core/widgetActions';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import * as Actions from 'App/Store/QuestionsAndAnswers/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { QuestionCard } from './QuestionCard';

interface QuestionRowProps extends WidgetReference {
  question: CommentItem;
  /** UTC; a feed's own date for the entry, in place of the question's. */
  when?: string;
  navigation: Pick<ScreenNavigation, 'navigate'>;
}

/** The card of one question, and what its controls do. */
export const QuestionRow = memo(({ question, when, uidPage, uidWidget, navigation }: QuestionRowProps) => {
  const dispatch = useAppDispatch();
  const tell = useTell();
  const { showGenericErrorSnackbar: onError } = useSnackbarContext();
  const openMenu = useOwnTextMenu();
  const { onLinkPress, onPressRelated } = useTextLinks();
  const isOwn = useAppSelector(SessionReducerSelectors.getLoggedUserId) === question.owner.id;
  const mayAnswer = useAppSelector(AppConfigReducerSelectors.isInformalQuestionsAndCommentsEnabled);
  const { id, type, followed = false, totalSubItems = 0 } = question;

  // These are heard also when the card is gone, as it is while its question is being deleted.
  const onFollowed = () => tell(t('mobile.You are following this discussion'));
  const onDeleted = () => {
    tell(getDeletedMessage(type));
    trackUserActivity('QA_QUESTION_DELETED');
  };
  const openOptions = () =>
    openMenu(type, {
      onEdit: () =>
        navigation.navigate(Screen.ASK_THE_EXPERT, { transition: MODAL_TRANSITION, isEditMode: true, question }),
      onDelete: () => dispatch(Actions.deleteQuestionFromWidget(uidWidget, id, { onSuccess: onDeleted, onError })),
    });

  const model = generateActivityLayoutFromQAndAWidget({
    id,
    avatar: {
      ...toAskerRow(question),
      ...(when && { description: toTimeAgo(when) }),
      ...(isOwn && ({ type: 'action', rightIcon: 'more-vert', onPressRightIcon: openOptions } as const)),
    },
    item: { ...question, followed, totalSubItems },
    canBeFollowed: !isOwn,
    canAnswerEnabled: mayAnswer && question.canReply,
    onLinkPress,
    onPressRelated: () => onPressRelated(question),
    onPressFollow: () =>
      dispatch(
        followed
          ? Actions.unfollowQuestionFromWidget(uidPage, uidWidget, id, { onError })
          : Actions.followQuestionFromWidget(uidPage, uidWidget, id, { onSuccess: onFollowed, onError }),
      ),
    onPressFooter: () => {
      trackUserActivity('QA_VIEW_ANSWERS_BTN');
      navigation.navigate(Screen.ANSWERS, { question, withKeyboard: false });
    },
    onPressButton: () => navigation.navigate(Screen.ANSWERS, { question, withKeyboard: true }),
  });
  return <QuestionCard model={model} />;
});
