import { useCallback, useMemo } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { useSteady } from 'App/Components/hooks/useSteady';
import { ListContentItem } from 'App/Components/Lists/ListContentItem';
import { SortableList, type SortableTouch } from 'App/Components/Lists/SortableList';
import { t } from 'App/I18n/i18n';
import type { PlaylistItem } from 'App/Mappers/Playlist/records';

import { ItemCount, toContentKey, toRowLook } from '../shared/contents';
import { Column } from '../shared/FormFrame';
import { type TabProps, withoutDeleted } from './draft';

const getTitle = ({ title }: PlaylistItem) => title;

export const ContentTab = ({ draft: { sortedItems, deletedContent }, onChange }: TabProps) => {
  const items = useMemo(() => withoutDeleted(sortedItems, deletedContent), [sortedItems, deletedContent]);
  const remove = useSteady(({ id, type }: PlaylistItem) =>
    onChange({ deletedContent: [...deletedContent, { id, type }] }),
  );
  const renderItem = useCallback(
    (item: PlaylistItem, touch: SortableTouch) => (
      <ListContentItem
        {...toRowLook(item)}
        {...touch}
        type="action"
        hasSmallPicture
        rightIcon="cancel"
        rightIconLabel={t('skill.Remove')}
        onPressRightIcon={() => remove(item)}
        testID={`content-${item.title}`}
      />
    ),
    [remove],
  );

  return (
    <LoadState status="ready" isEmpty={items.length === 0} onTryAgain={undefined}>
      <Column>
        <ItemCount count={items.length} />
        <SortableList
          data={items}
          keyExtractor={toContentKey}
          getName={getTitle}
          renderItem={renderItem}
          onSorted={(sorted) => onChange({ sortedItems: sorted, isSortingUpdated: true })}
        />
      </Column>
    </LoadState>
  );
};
