import { dislikeComment, likeComment } from 'App/Api/CommentItemApi';
import { useSteady } from 'App/Components/hooks/useSteady';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { CommentItemType } from 'App/Mappers/Comments/records';
import { useSend } from 'App/Requests/useSend';
import { platformCall } from 'App/Store/core/platformCall';

const like = platformCall(likeComment, { skipNetworkError: true });
const dislike = platformCall(dislikeComment, { skipNetworkError: true });

/** The handlers of likes and dislikes for an item's view. `onCounted` is the moment to fetch the votes again. */
export const useReactions = (onCounted: () => void) => {
  const send = useSend();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  const onSuccess = useSteady(onCounted);
  const react = (create: typeof like) => (id: string, type: CommentItemType, takeBack: () => void) =>
    send(create({ id, type }, { onSuccess }), {
      onOutcome: (hasSucceeded) => hasSucceeded || takeBack(),
      onUnheardError: showGenericErrorSnackbar,
    });
  return { onPressLike: useSteady(react(like)), onPressDislike: useSteady(react(dislike)) };
};
