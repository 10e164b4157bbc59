import { useCallback } from 'react';
import { View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { useSteady } from 'App/Components/hooks/useSteady';
import { FlowList } from 'App/Components/Lists/FlowList';
import { themedStyles } from 'App/Components/shared/themedStyles';
import type { MyChecklistItem } from 'App/Mappers/Checklist/records';
import { UserChecklistListItem } from 'App/Pages/Checklists/UserChecklistListItem';
import { LayoutColumn } from 'App/Pages/Layouts/LayoutColumn';
import type { ListedModel } from 'App/Pages/Layouts/LayoutModels.types';
import { LoadMoreFooter } from 'App/Pages/Layouts/LoadMoreFooter';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';

const ROW_HEIGHT = 130;

interface ChecklistLayoutProps extends ListedModel {
  listItems: readonly MyChecklistItem[];
  loggedUserId: string;
  onPressListItem: (checklistId: string) => void;
}

const getKey = ({ id }: MyChecklistItem) => id;

export const ChecklistLayout = ({ listItems, loggedUserId, loadMoreData, ...model }: ChecklistLayoutProps) => {
  const press = useSteady(model.onPressListItem);
  const renderItem = useCallback(
    (item: MyChecklistItem, index: number) => (
      <RippleTouchable testID={`checklist-${item.id}`} onPress={() => press(item.id)}>
        {index > 0 && <View style={getStyles().separator} />}
        <UserChecklistListItem checklistItem={item} loggedUserId={loggedUserId} />
      </RippleTouchable>
    ),
    [loggedUserId, press],
  );
  return (
    <LayoutColumn filterHeaderProps={model.filterHeaderProps} hasGround={listItems.length > 0}>
      {listItems.length > 0 ? (
        <FlowList
          data={listItems}
          keyExtractor={getKey}
          renderItem={renderItem}
          estimatedRowHeight={ROW_HEIGHT}
          onEndReached={model.onEndReached}
          footer={loadMoreData && <LoadMoreFooter {...loadMoreData} />}
        />
      ) : (
        model.renderEmptySlate()
      )}
    </LayoutColumn>
  );
};

const getStyles = themedStyles(() => ({
  separator: { height: 1, marginHorizontal: Spacing.md, backgroundColor: ColorsHelper.get('color_border_neutral') },
}));
