import { type PropsWithChildren, type ReactElement, useCallback } from 'react';
import { Animated, View } from 'react-native';
import DragList, { type DragListRenderItemInfo } from 'react-native-draglist';

import { announce } from 'App/Components/Accessibility/announce';
import { useSteady } from 'App/Components/hooks/useSteady';
import { useSwitch } from 'App/Components/hooks/useSwitch';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { Haptics } from 'App/Platform/Haptics';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';
import { ActionType } from 'App/Utils/Overlays/ActionType';

import { Handle } from './Handle';
import { getOfferedIndexes, keepWithin, moveItem, toPlaceText } from './places';

/** For the part of a row that is pressed; none where the row has nowhere to go. */
export interface SortableTouch {
  onPressMain?: () => void;
  onLongPress?: () => void;
  onPressOut?: () => void;
}

interface SortableListProps<Item> {
  /** Keep it and the functions steady: a new list ends a drag. */
  data: Item[];
  keyExtractor: (item: Item) => string;
  getName: (item: Item) => string;
  renderItem: (item: Item, touch: SortableTouch) => ReactElement;
  onSorted: (data: Item[]) => void;
}

/** A drag finds its place by the measures of all rows, and dies with its own row: so all are drawn, batch by batch. */
const ALL_SCREENS = 1001;

const LiftedRow = ({ isLifted, children }: PropsWithChildren<{ isLifted: boolean }>) => {
  const styles = getStyles();
  const scale = useSwitch(isLifted, 200).interpolate({ inputRange: [0, 1], outputRange: [1, 0.95] });
  return (
    <Animated.View style={[styles.row, isLifted && styles.lifted, { transform: [{ scale }] }]}>
      {children}
    </Animated.View>
  );
};

/** Rows that the learner puts in order: by dragging, by the handle's keys and screen reader actions, or from a menu. */
export const SortableList = <Item,>({ data, keyExtractor, getName, renderItem, onSorted }: SortableListProps<Item>) => {
  const { openActionSheet } = useActionSheetContext();
  const styles = getStyles();
  const count = data.length;

  const move = useSteady((from: number, to: number) => {
    const target = keepWithin(to, count);
    if (target !== from) onSorted(moveItem(data, from, target));
  });

  const offerPlaces = useSteady((index: number) =>
    openActionSheet(
      getOfferedIndexes(index, count).map((target) => ({
        id: `action::move_${target}`,
        type: ActionType.SIMPLE_ACTION,
        icon: target < index ? 'chevron-up' : 'chevron-down',
        title: toPlaceText(target, count),
        onPress: () => {
          move(index, target);
          announce(toPlaceText(target, count));
        },
      })),
    ),
  );

  const renderRow = useCallback(
    ({ item, index, isActive, onDragStart, onDragEnd }: DragListRenderItemInfo<Item>) => {
      if (count === 1) return renderItem(item, {});
      const lift = () => {
        Haptics.play('medium');
        onDragStart();
      };
      // A browser ends the press just before the list takes the gesture over; after that, the list ignores this.
      const letGo = () => void setTimeout(onDragEnd);
      return (
        <LiftedRow isLifted={isActive}>
          <Handle
            name={getName(item)}
            index={index}
            count={count}
            onDragStart={lift}
            onDragEnd={letGo}
            moveTo={(target) => move(index, target)}
          />
          <View style={styles.content}>
            {renderItem(item, { onPressMain: () => offerPlaces(index), onLongPress: lift, onPressOut: letGo })}
          </View>
        </LiftedRow>
      );
    },
    [count, getName, move, offerPlaces, renderItem, styles],
  );

  return (
    <DragList
      data={data}
      keyExtractor={keyExtractor}
      renderItem={renderRow}
      onReordered={move}
      windowSize={ALL_SCREENS}
      maxToRenderPerBatch={20}
      bounces={false}
      showsVerticalScrollIndicator={false}
      containerStyle={styles.list}
    />
  );
};

const getStyles = themedStyles(() => ({
  list: { flex: 1 },
  row: { flexDirection: 'row', userSelect: 'none', backgroundColor: ColorsHelper.get('color_layout_surface') },
  lifted: { borderRadius: Radius.radius_default, ...ElevationStyles.get(4) },
  // The handle has room of its own around it.
  content: { flex: 1, minWidth: 0, marginStart: -Spacing.sm },
}));
