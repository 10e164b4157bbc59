import { ActionType, useActionSheetContext } from 'App/Components/Overlays/ActionSheet';
import { t } from 'App/I18n/i18n';
import type { CommentItem } from 'App/Mappers/Comments/records';
import { COMMENT_SORTING_ASCENDING, COMMENT_SORTING_DESCENDING } from 'App/Utils/Constants/filters';

/** An item without a date counts as the oldest. */
export const sortByAge = (items: readonly CommentItem[], order: string): CommentItem[] => {
  const direction = order === COMMENT_SORTING_DESCENDING ? -1 : 1;
  return [...items].sort(
    (one, other) => direction * (Number(one.createdAtTimestamp) - Number(other.createdAtTimestamp)),
  );
};

const getLabel = (order: string) =>
  t(order === COMMENT_SORTING_DESCENDING ? 'standard.Newest to oldest' : 'standard.Oldest to newest');

/** The button above a list that names its order and offers the other one. */
export const useSortSheet = (order: string, onChange: (order: string) => void) => {
  const { openActionSheet, closeActionSheet } = useActionSheetContext();
  const toItem = (offered: string) => ({
    id: `action::${offered === COMMENT_SORTING_DESCENDING ? 'newest' : 'oldest'}`,
    type: ActionType.FULL_ACTION,
    title: getLabel(offered),
    selected: offered === order,
    onPress: () => {
      closeActionSheet();
      onChange(offered);
    },
  });
  return {
    label: getLabel(order),
    theme: 'secondary' as const,
    onPress: () => openActionSheet([COMMENT_SORTING_DESCENDING, COMMENT_SORTING_ASCENDING].map(toItem)),
  };
};
