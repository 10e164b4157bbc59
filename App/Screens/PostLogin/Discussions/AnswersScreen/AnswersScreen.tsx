import { useEffect, useMemo, useState } from 'react';

import { t } from 'App/I18n/i18n';
import type { RelatedInternalLink } from 'App/Mappers/Comments/records';
import type { MentionAudience } from 'App/Mappers/Questions/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useTextLinks } from 'App/Pages/Links/useTextLinks';
import { useLoad } from 'App/Requests/useLoad';
import { changeAnswers, getAnswers, getAnswersCancel } from 'App/Store/Answers/actions';
import { AnswersReducerSelectors } from 'App/Store/Answers/selectors';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { applyChanges } from 'App/Store/Comments/changes';
import { none } from 'App/Store/core/none';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ANSWERS_SORTING_NEW_TO_OLD } from 'App/Utils/Constants/filters';

import type { Target } from '../Thread/composer';
import { DiscussionView, type DiscussionModel } from '../Thread/DiscussionView';
import type { UsageTable } from '../Thread/usage';
import { useDiscussion } from '../Thread/useDiscussion';
import { sortByAge, useSortSheet } from '../Thread/useSortSheet';
import { QuestionHead } from './QuestionHead';

const usage: UsageTable = { reply: ['ANSWER_CREATED'], delete: ['INFORMAL_ANSWER_DELETED'] };

/** Answers take mentions only where an asset or a channel says who can be mentioned. */
const toAudience = (link: RelatedInternalLink | undefined): MentionAudience | undefined => {
  if (link?.type === 'ASSET') return { assetId: String(link.id) };
  return link?.type === 'CHANNEL' ? { channelId: String(link.id) } : undefined;
};

/** One question with all its answers. */
export const AnswersScreen = ({ route, navigation }: ScreenProps<typeof Screen.ANSWERS>) => {
  const { question, withKeyboard } = route.params;
  const screenKey = route.key;
  const dispatch = useAppDispatch();
  const entry = useAppSelector((state) => AnswersReducerSelectors.getEntry(state, screenKey));
  const mentionsEnabled = useAppSelector(SessionReducerSelectors.areMentionsEnabled);
  const isAllowed = useAppSelector(AppConfigReducerSelectors.isInformalQuestionsAndCommentsEnabled);
  const { onLinkPress, onPressRelated } = useTextLinks();

  const [sorting, setSorting] = useState(ANSWERS_SORTING_NEW_TO_OLD);
  const [fetchAnswers, fetchStatus] = useLoad(getAnswers);
  const load = () => fetchAnswers({ screenKey, questionId: question.id, sorting });
  useEffect(() => () => void dispatch(getAnswersCancel(screenKey)), [dispatch, screenKey]);

  const threads = useMemo(
    () => applyChanges([{ ...question, subItems: entry?.answers ?? question.subItems }], entry?.changes ?? none),
    [question, entry],
  );
  const items = useMemo(() => sortByAge(threads[0]?.subItems ?? none, sorting), [threads, sorting]);

  const canAnswer = isAllowed && question.canReply;
  // The question stands above the bar, so no line has to name its author.
  const answering: Target = { kind: 'reply', target: { id: question.id, type: question.type, ownerName: '' } };
  const discussion = useDiscussion({
    threads,
    toRequest: (change, callbacks) => changeAnswers(screenKey, change, callbacks),
    reload: load,
    reloadsAfterRefusal: true,
    usage,
    audience: mentionsEnabled ? toAudience(question.relatedLink) : undefined,
    restingTarget: canAnswer ? answering : undefined,
    firstTarget: canAnswer && withKeyboard ? answering : undefined,
  });
  const hasList = entry?.answers !== undefined || (fetchStatus === 'failed' && question.subItems.length > 0);

  const model: DiscussionModel = {
    title: t('standard.Answers'),
    discussion,
    head: useMemo(
      () => <QuestionHead question={question} onLinkPress={onLinkPress} onPressRelated={onPressRelated} />,
      [question, onLinkPress, onPressRelated],
    ),
    status: hasList ? 'ready' : fetchStatus,
    items,
    parentOwner: question.owner,
    emptyTitle: t('app5813.No answers yet'),
    listButton: useSortSheet(sorting, setSorting),
    inputTestID: 'answers-text_input',
    onLinkPress,
    onLoad: load,
    onBack: () => navigation.goBack(),
  };
  return <DiscussionView model={model} />;
};
