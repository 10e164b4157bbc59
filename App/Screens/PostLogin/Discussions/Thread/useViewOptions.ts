import { useSteady } from 'App/Components/hooks/useSteady';
import { useSideSheetContext } from 'App/Components/Overlays/SideSheetContext';
import { t } from 'App/I18n/i18n';
import { CommentItemFilterType, CommentItemType, type ThreadType } from 'App/Mappers/Comments/records';
import { COMMENT_SORTING_DESCENDING } from 'App/Utils/Constants/filters';

export interface ViewOptions {
  type: CommentItemFilterType;
  sortDirection: string;
}

export const firstViewOptions: ViewOptions = {
  type: CommentItemFilterType.COMMENT_AND_QUESTIONS,
  sortDirection: COMMENT_SORTING_DESCENDING,
};

const hiddenTypes: Partial<Record<CommentItemFilterType, ThreadType>> = {
  [CommentItemFilterType.COMMENT]: CommentItemType.QUESTION,
  [CommentItemFilterType.QUESTION]: CommentItemType.COMMENT,
};

export const isHidden = ({ type }: ViewOptions, thread: { type: string }): boolean => hiddenTypes[type] === thread.type;

/** What a learner is about to write has to show among the others afterwards. */
export const showKind = (type: ThreadType, options: ViewOptions, onChange: (changes: Partial<ViewOptions>) => void) => {
  if (isHidden(options, { type })) onChange({ type: firstViewOptions.type });
};

/** The button above a list of comments and questions that opens the sheet of kinds and orders. */
export const useViewOptions = (options: ViewOptions, onChange: (changes: Partial<ViewOptions>) => void) => {
  const { openCommentAndQuestionsFilter } = useSideSheetContext();
  // The sheet stays open for several choices.
  const change = useSteady(onChange);
  const label = t('report.View options');
  return {
    label,
    onPress: () =>
      openCommentAndQuestionsFilter({
        title: label,
        selectedType: options.type,
        selectedSort: options.sortDirection,
        onSelectType: (value) =>
          change({ type: Object.values(CommentItemFilterType).find((type) => type === value) ?? options.type }),
        onSelectSort: (sortDirection) => change({ sortDirection }),
      }),
  };
};
