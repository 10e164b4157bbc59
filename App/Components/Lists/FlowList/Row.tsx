import { memo } from 'react';
import { Platform, View } from 'react-native';

import type { FlowListProps } from './types';

type RowProps<Item> = Pick<FlowListProps<Item>, 'renderItem'> & { item: Item; index: number };

// A browser then lays out the rows that are new, and not those beside them.
const onItsOwn: object = Platform.select({ web: { contain: 'layout style' }, default: {} });

const DrawnRow = <Item,>({ item, index, renderItem }: RowProps<Item>) => (
  <View style={onItsOwn}>{renderItem(item, index)}</View>
);

/** Stays as it is while other rows come and go. The cast: `memo` forgets that a component is generic. */
export const Row = memo(DrawnRow) as typeof DrawnRow;
