import { useEffect, useState } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import { CommentItemType } from 'App/Mappers/Comments/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { WritingButtons } from 'App/Pages/Cards/WritingButtons';
import { useTextLinks } from 'App/Pages/Links/useTextLinks';
import { useLoad } from 'App/Requests/useLoad';
import { useRefusal } from 'App/Requests/useRefusal';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { changeComments, getAsset, getComments, resetAssetDataFromReducer } from 'App/Store/Asset/actions';
import { AssetReducerSelectors } from 'App/Store/Asset/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { COMMENT_SORTING_ASCENDING } from 'App/Utils/Constants/filters';
import type { ActionCallbacks, TaskFailure } from 'App/Utils/Errors/Failure';

import { toAssetRefusal } from '../../Assets/shared/toAssetRefusal';
import { DiscussionView, type DiscussionModel } from '../Thread/DiscussionView';
import type { UsageTable } from '../Thread/usage';
import { useDiscussion } from '../Thread/useDiscussion';
import { firstViewOptions, showKind, useViewOptions, type ViewOptions } from '../Thread/useViewOptions';

const usage: UsageTable = {
  'add question': ['QUESTION_CREATED'],
  'add comments': ['INFORMAL_COMMENT_CREATED', 'CREATE'],
  reply: ['INFORMAL_COMMENT_REPLIED', 'RESPONSE'],
  edit: ['INFORMAL_QUESTION_UPDATED'],
  'edit comments': ['INFORMAL_COMMENT_UPDATED', 'EDIT'],
  'delete question': ['INFORMAL_QUESTION_DELETED'],
  'delete answers': ['INFORMAL_ANSWER_DELETED'],
  'delete comments': ['INFORMAL_COMMENT_DELETED', 'DELETE'],
};

/** The platform filters and orders an asset's threads, so every choice is a new fetch. */
const useAssetThreads = (assetId: string, leave: () => void) => {
  const hasAsset = useAppSelector((state) => AssetReducerSelectors.getAsset(state, assetId) !== undefined);
  const [loadAsset, assetStatus] = useLoad(getAsset);
  const [loadComments, commentsStatus] = useLoad(getComments);
  const [options, setOptions] = useState(firstViewOptions);
  // The slice may hold the two threads of the asset's own page, which are not the discussion.
  const [hasList, setHasList] = useState(false);
  const [isPulled, setIsPulled] = useState(false);
  const refuse = useRefusal(leave, toAssetRefusal);
  const [isRefused, setIsRefused] = useState(false);
  const { showGenericErrorSnackbar } = useSnackbarContext();

  const onError = (reason: TaskFailure, keepsList = hasList) => {
    const isFinal = refuse(reason);
    setIsRefused(isFinal);
    if (keepsList && !isFinal) showGenericErrorSnackbar();
  };
  const load = (changes: Partial<ViewOptions>, callbacks?: Pick<ActionCallbacks, 'onError'>) => {
    setOptions({ ...options, ...changes });
    setIsPulled(false);
    // Only the asset tells whether it allows comments at all.
    if (!hasAsset) loadAsset(assetId);
    loadComments({ assetId, ...options, ...changes, callbacks: { onSuccess: () => setHasList(true), ...callbacks } });
  };
  const hasFailed = commentsStatus === 'failed' || (!hasAsset && assetStatus === 'failed');
  const failure = isRefused ? 'refused' : 'failed';
  const status: DiscussionModel['status'] = hasList && hasAsset ? 'ready' : hasFailed ? failure : 'loading';
  return {
    options,
    status,
    isRefreshing: isPulled && commentsStatus === 'loading',
    onLoad: () => load({ type: firstViewOptions.type }, { onError }),
    onTryAgain: () => load({}, { onError }),
    onChoose: (changes: Partial<ViewOptions>) =>
      load(changes, {
        onError: (reason) => {
          // What was listed before does not answer the new choice.
          setHasList(false);
          onError(reason, false);
        },
      }),
    onRefresh: () => {
      load({}, { onError });
      setIsPulled(true);
    },
    reload: () => load({}),
  };
};

/** All comments and questions on an asset. */
export const AssetCommentScreen = ({ route, navigation }: ScreenProps<typeof Screen.ASSET_COMMENTS>) => {
  const { assetId, withKeyboard, isQuestion, openedByActivityStream } = route.params;
  const dispatch = useAppDispatch();
  const threads = useAppSelector((state) => AssetReducerSelectors.getComments(state, assetId));
  const mentionsEnabled = useAppSelector(SessionReducerSelectors.areMentionsEnabled);
  const isOffline = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const onBack = () => navigation.goBack();
  const { options, status, onChoose, reload, ...loading } = useAssetThreads(assetId, onBack);
  const discussion = useDiscussion({
    threads,
    toRequest: (change, callbacks) => changeComments(assetId, change, callbacks),
    reload,
    usage,
    audience: mentionsEnabled ? { assetId } : undefined,
    isOldestFirst: options.sortDirection === COMMENT_SORTING_ASCENDING,
    firstTarget: withKeyboard
      ? { kind: 'add', type: isQuestion ? CommentItemType.QUESTION : CommentItemType.COMMENT }
      : undefined,
  });

  // No page of the asset lies below that would still need its entry.
  useEffect(
    () => (openedByActivityStream ? () => void dispatch(resetAssetDataFromReducer(assetId)) : undefined),
    [dispatch, assetId, openedByActivityStream],
  );

  const model: DiscussionModel = {
    ...loading,
    title: t('mobile.Comments and Questions'),
    discussion,
    status: isOffline ? 'offline' : status,
    items: threads,
    emptyTitle: t('mobile.No comments yet'),
    listButton: useViewOptions(options, onChoose),
    footer: (
      <WritingButtons
        hasComments
        hasQuestions
        disabled={isOffline || status !== 'ready'}
        onPress={(type) => {
          showKind(type, options, onChoose);
          discussion.writeThread(type);
        }}
      />
    ),
    onLinkPress: useTextLinks().onLinkPress,
    onBack,
  };
  return <DiscussionView model={model} />;
};
