import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { t } from 'App/I18n/i18n';
import type { CommentItem } from 'App/Mappers/Comments/records';
import { COMMENT_SORTING_ASCENDING, COMMENT_SORTING_DESCENDING } from 'App/Utils/Constants/filters';
import { ActionType } from 'App/Utils/Overlays/ActionType';
import type { ActionSheetItem } from 'App/Utils/Overlays/Overlays.types';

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
  const { openActionSheet } = useActionSheetContext();
  const toItem = (offered: string): ActionSheetItem => ({
    id: `action::${offered === COMMENT_SORTING_DESCENDING ? 'newest' : 'oldest'}`,
    type: ActionType.FULL_ACTION,
    title: getLabel(offered),
    selected: offered === order,
    onPress: () => onChange(offered),
  });
  return {
    label: getLabel(order),
    theme: 'secondary' as const,
    onPress: () => openActionSheet([COMMENT_SORTING_DESCENDING, COMMENT_SORTING_ASCENDING].map(toItem)),
  };
};
