import { useState } from 'react';

import { t } from 'App/I18n/i18n';
import { CommentItemFilterType } from 'App/Mappers/Comments/records';
import { COMMENT_SORTING_ASCENDING, COMMENT_SORTING_DESCENDING } from 'App/Utils/Constants/filters';

import { RadioSection } from './RadioSection';
import { SheetFrame } from './SheetFrame';
import { SheetScroll } from './SheetSections';
import type { SheetProps } from './SideSheet.types';

/** Which of the comments and questions a list shows, and in which order. */
export const CommentAndQuestionsSheet = ({ params, onClose }: SheetProps<'COMMENT_AND_QUESTIONS_FILTER'>) => {
  const [type, setType] = useState(params.selectedType);
  const [sort, setSort] = useState(params.selectedSort);
  return (
    <SheetFrame title={params.title} onClose={onClose}>
      <SheetScroll>
        <RadioSection
          title={t('app5813.Show')}
          options={[
            { value: CommentItemFilterType.COMMENT_AND_QUESTIONS, label: t('mobile.Question & Answers and Comments') },
            { value: CommentItemFilterType.QUESTION, label: t('mobile.Question & Answers Only') },
            { value: CommentItemFilterType.COMMENT, label: t('mobile.Comments Only') },
          ]}
          selected={type}
          onSelect={(value) => {
            setType(value);
            params.onSelectType?.(value);
          }}
        />
        <RadioSection
          title={t('app5813.Sort by')}
          options={[
            { value: COMMENT_SORTING_DESCENDING, label: t('standard.Newest to oldest') },
            { value: COMMENT_SORTING_ASCENDING, label: t('standard.Oldest to newest') },
          ]}
          selected={sort}
          onSelect={(value) => {
            setSort(value);
            params.onSelectSort?.(value);
          }}
        />
      </SheetScroll>
    </SheetFrame>
  );
};
