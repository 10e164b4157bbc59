import { memo } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { ListContentItem } from 'App/Components/Lists/ListContentItem';
import type { RelatedItem } from 'App/Mappers/Asset/records';
import { AssetReducerSelectors } from 'App/Store/Asset/selectors';
import { useAppSelector } from 'App/Store/hooks';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

interface RelatedContentProps {
  assetId: string;
  status: LoadStatus;
  reload: () => void;
  onPress: (item: RelatedItem) => void;
}

/** The second tab, with seven rows at most. */
export const RelatedContent = memo(({ assetId, status, reload, onPress }: RelatedContentProps) => {
  const items = useAppSelector((state) => AssetReducerSelectors.getRelated(state, assetId));
  return (
    <LoadState status={status} isEmpty={items.length === 0} isInline onTryAgain={reload}>
      {items.map((item, index) => (
        <ListContentItem
          key={`${item.type}-${item.id}`}
          type="text"
          title={item.title}
          description={item.ownerName}
          isAuthorDescription
          imageUrl={item.imageUrl}
          contentType={item.contentType}
          rating={item.rating}
          showDivider={index < items.length - 1}
          onPressMain={() => onPress(item)}
        />
      ))}
    </LoadState>
  );
});
