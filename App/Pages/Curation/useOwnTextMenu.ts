import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { t, type TranslationKey } from 'App/I18n/i18n';
import type { CommentItemType } from 'App/Mappers/Comments/records';
import { ActionType } from 'App/Utils/Overlays/ActionType';
import type { ActionSheetItem } from 'App/Utils/Overlays/Overlays.types';

const deleteTexts: Record<CommentItemType, Record<'title' | 'question' | 'done', TranslationKey>> = {
  question: {
    title: 'test.Delete question',
    question: 'standard.Are you sure you want to delete this question?',
    done: 'mobile.Your question has been deleted successfully',
  },
  comments: {
    title: 'standard.Delete Comment',
    question: 'standard.Are you sure that you want to delete this comment?',
    done: 'mobile.Your comment has been deleted successfully',
  },
  answers: {
    title: 'test.Delete answer',
    question: 'mobile.If you delete this answer, no one will be able to read it, Do you want to proceed?',
    done: 'standard.This answer has been deleted successfully',
  },
};

export const getDeletedMessage = (type: CommentItemType): string => t(deleteTexts[type].done);

/** An entry in the menu of something that the learner has made. */
export const toOwnersEntry = (icon: 'edit' | 'delete', title: string, onPress: () => void): ActionSheetItem => ({
  id: `action::${icon}`,
  type: ActionType.SIMPLE_ACTION,
  icon,
  title,
  onPress,
});

/** Offers to edit or delete the learner's own comment, question or answer, and asks before it is deleted. */
export const useOwnTextMenu = () => {
  const { openActionSheet } = useActionSheetContext();
  const confirm = useConfirm();
  return (type: CommentItemType, { onEdit, onDelete }: { onEdit: () => void; onDelete: () => void }) =>
    openActionSheet([
      toOwnersEntry('edit', t('standard.Edit'), onEdit),
      toOwnersEntry('delete', t('standard.Delete'), () =>
        confirm({
          title: t(deleteTexts[type].title),
          content: t(deleteTexts[type].question),
          label: t('standard.Confirm'),
          isDestructive: true,
          action: onDelete,
        }),
      ),
    ]);
};
