import { useNavigation } from '@react-navigation/native';
import { useEffect, useReducer, useRef, useState } from 'react';
import { LayoutAnimation, Platform } from 'react-native';

import { focusScreen } from 'App/Components/Accessibility/focusScreen';
import { useSteady } from 'App/Components/hooks/useSteady';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { CommentItemType, type CommentItem, type ReplyTarget, type ThreadType } from 'App/Mappers/Comments/records';
import type { MentionAudience } from 'App/Mappers/Questions/records';
import { getDeletedMessage, useOwnTextMenu } from 'App/Pages/Curation/useOwnTextMenu';
import { useSend } from 'App/Requests/useSend';
import { useUnsentWork } from 'App/Skeleton/useUnsentWork';
import { createChange, createUnconfirmedItem, type ThreadChange } from 'App/Store/Comments/changes';
import type { AnyRequest } from 'App/Store/core/action';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { ActionCallbacks, TaskFailure } from 'App/Utils/Errors/Failure';

import { useMention } from '../Mentions/useMention';
import { useReactions } from '../shared/useReactions';
import {
  composerReducer,
  createComposer,
  isUnsent,
  isUnchangedEdit,
  type Composer,
  type ComposerEvent,
  type Target,
} from './composer';
import { reportChange, type UsageTable } from './usage';

/** All in which the discussions of an asset, of a course and of one question differ. */
interface DiscussionSource {
  threads: readonly CommentItem[];
  toRequest: (change: ThreadChange, callbacks: ActionCallbacks) => AnyRequest;
  /** Fetches the discussion again, without a word when that fails. */
  reload: () => void;
  /** Also after a change that the platform has refused. */
  reloadsAfterRefusal?: boolean;
  usage: UsageTable;
  /** Who can be mentioned; mentions are off without it. */
  audience?: MentionAudience;
  isOldestFirst?: boolean;
  /** What a new question is about. */
  learningObjectId?: string;
  onThreadAdded?: () => void;
  /** What the bar writes to when nothing else is chosen. With it the bar never closes. */
  restingTarget?: Target;
  /** The screen opens with the keyboard, ready to write to this. */
  firstTarget?: Target;
}

/** Sends a change, which shows at once and is taken back when it fails. `onOutcome` is called also when the screen is gone. */
const useChanges = (source: DiscussionSource) => {
  const send = useSend();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const reload = useSteady(source.reload);
  const sendChange = (change: ThreadChange, onOutcome: (hasSucceeded: boolean) => void) => {
    const callbacks = {
      onSuccess: () => {
        reportChange(source.usage, change);
        reload();
      },
      onError: ({ code }: TaskFailure) => {
        showGenericErrorSnackbar();
        if (source.reloadsAfterRefusal && code !== ErrorCodes.CONNECTION_ERROR) reload();
      },
    };
    if (Platform.OS === 'ios') LayoutAnimation.easeInEaseOut();
    send(source.toRequest(change, callbacks), { onOutcome, onUnheardError: showGenericErrorSnackbar });
  };
  return { sendChange, reload };
};

type Changes = ReturnType<typeof useChanges>;

const useBestAnswer = (threads: readonly CommentItem[], { sendChange }: Changes) => {
  const [isLoadingTheBestAnswer, setIsLoading] = useState(false);
  const onPressBestAnswer = useSteady(({ id, parentId, isTheBest }: CommentItem) => {
    const question = threads.find((thread) => thread.id === parentId && thread.type === CommentItemType.QUESTION);
    const replacedId = isTheBest ? undefined : question?.subItems.find((answer) => answer.isTheBest)?.id;
    setIsLoading(true);
    sendChange(createChange({ kind: 'mark', answerId: id, isTheBest: !isTheBest, replacedId }), () =>
      setIsLoading(false),
    );
  });
  return { isLoadingTheBestAnswer, onPressBestAnswer };
};

/** The keyboard of a screen that has just been left may take this long to go. */
const RETURN_MS = 600;

/** Turning away closes the bar, but what is written outlives the choice of a mention, and a visit to another screen. */
const useTypingEnd = ({ target, editor }: Composer, dispatch: (event: ComposerEvent) => void) => {
  const navigation = useNavigation();
  const resumedAt = useRef(0);
  const keep = () => {
    resumedAt.current = Date.now();
  };
  return {
    keep,
    endTyping: () => {
      const isSettled = navigation.isFocused() && Date.now() - resumedAt.current > RETURN_MS;
      if (isSettled && editor.panel !== 'items') dispatch({ type: 'closed' });
    },
    resumeTyping: () => {
      if (!target) return;
      keep();
      dispatch({ type: 'resumed' });
    },
  };
};

/** Everything that a learner can do in a discussion. */
export const useDiscussion = (source: DiscussionSource) => {
  const user = useAppSelector(SessionReducerSelectors.getCommentUser);
  const tell = useTell();
  const { hideSnackbar } = useSnackbarContext();
  const openMenu = useOwnTextMenu();
  const changes = useChanges(source);
  const { sendChange, reload } = changes;
  const [composer, dispatch] = useReducer(composerReducer, createComposer(source.restingTarget, source.firstTarget));
  const hasDraft = isUnsent(composer);
  const navigation = useNavigation();
  // A swipe would take the screen away unasked.
  useEffect(() => navigation.setOptions({ gestureEnabled: !hasDraft }), [navigation, hasDraft]);
  const { editor } = composer;
  const target = composer.target ?? composer.resting;
  const input = useMention(editor, dispatch, source.audience);

  const open = useSteady((next: Target) =>
    dispatch({ type: 'opened', target: next, mentionsEnabled: input.isEnabled }),
  );
  const { keep, ...typing } = useTypingEnd(composer, dispatch);
  const lastTarget = useRef<Target>(undefined);
  useEffect(() => {
    if (composer.target) lastTarget.current = composer.target;
  }, [composer.target]);
  const askFirst = useUnsentWork(hasDraft || composer.sent !== undefined, {
    isSending: !hasDraft,
    // The question has closed the bar.
    onStay: () => {
      if (!lastTarget.current || !navigation.isFocused()) return;
      keep();
      open(lastTarget.current);
    },
  });
  // The keyboard was in the bar that has just gone.
  const isOpen = target !== undefined;
  useEffect(() => (isOpen ? undefined : focusScreen()), [isOpen]);

  const toChange = (to: Target): ThreadChange => {
    const written = { text: editor.text, mentions: editor.mentions };
    if (to.kind === 'edit') return createChange({ kind: 'edit', target: to.item, written });
    if (to.kind === 'reply')
      return createChange({ ...to, item: createUnconfirmedItem(CommentItemType.ANSWER, written, user) });
    const { isOldestFirst: isLast = false, learningObjectId } = source;
    return createChange({ kind: 'add', item: createUnconfirmedItem(to.type, written, user), isLast, learningObjectId });
  };

  const send = () => {
    if (!target) return;
    if (isUnchangedEdit(target, editor)) return dispatch({ type: 'closed' });
    const draft = { target: composer.target, editor };
    // It may still tell of the last try.
    hideSnackbar();
    dispatch({ type: 'sent', draft });
    sendChange(toChange(target), (hasSucceeded) => {
      dispatch({ type: hasSucceeded ? 'accepted' : 'refused', draft });
      if (hasSucceeded && target.kind === 'add') source.onThreadAdded?.();
    });
  };

  const remove = (item: CommentItem) =>
    sendChange(
      createChange({ kind: 'delete', target: item }),
      (hasSucceeded) => hasSucceeded && tell(getDeletedMessage(item.type)),
    );

  return {
    target,
    input,
    isSending: composer.sent !== undefined,
    send,
    askFirst,
    writeThread: (type: ThreadType) => open({ kind: 'add', type }),
    ...typing,
    /** For the list; the functions among them stay the same. */
    itemProps: {
      user,
      ...useReactions(reload),
      ...useBestAnswer(source.threads, changes),
      onPressReply: useSteady((replied: ReplyTarget) => open({ kind: 'reply', target: replied })),
      onPressOwnItem: useSteady((item: CommentItem) =>
        openMenu(item.type, { onEdit: () => open({ kind: 'edit', item }), onDelete: () => remove(item) }),
      ),
    },
  };
};

export type Discussion = ReturnType<typeof useDiscussion>;
