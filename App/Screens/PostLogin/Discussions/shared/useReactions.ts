import { useSteady } from 'App/Components/hooks/useSteady';
import type { CommentItemType } from 'App/Mappers/Comments/records';
import { useSend } from 'App/Requests/useSend';
import { dislikeComment, likeComment } from 'App/Store/Comments/actions';

import { useErrorAboveInput } from './useErrorAboveInput';

/** The handlers of likes and dislikes for an item's view. `onCounted` is the moment to fetch the votes again. */
export const useReactions = (onCounted: () => void) => {
  const send = useSend();
  const showError = useErrorAboveInput();
  const onSuccess = useSteady(onCounted);
  const react =
    (create: typeof likeComment | typeof dislikeComment) => (id: string, type: CommentItemType, takeBack: () => void) =>
      send(create({ id, type }, { onSuccess }), {
        onOutcome: (hasSucceeded) => hasSucceeded || takeBack(),
        onUnheardError: showError,
      });
  return { onPressLike: useSteady(react(likeComment)), onPressDislike: useSteady(react(dislikeComment)) };
};
