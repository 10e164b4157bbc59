import { memo } from 'react';
import { View } from 'react-native';

import type { FlowListProps } from './types';

type RowProps<Item> = Pick<FlowListProps<Item>, 'renderItem'> & { item: Item; index: number };

const DrawnRow = <Item,>({ item, index, renderItem }: RowProps<Item>) => <View>{renderItem(item, index)}</View>;

/** Stays as it is while other rows come and go. The cast: `memo` forgets that a component is generic. */
export const Row = memo(DrawnRow) as typeof DrawnRow;
