import { useMemo, useState } from 'react';
import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import type { FlatListProps } from 'react-native';

export interface TreeNode {
  key: string;
  data: { title: string; /** There is more below it, perhaps not loaded yet. */ hasChild?: boolean };
  children: readonly TreeNode[];
}

interface TreeRow {
  node: TreeNode;
  /** 0 for the root. */
  level: number;
}

interface TreeListProps extends Pick<FlatListProps<TreeRow>, 'contentContainerStyle' | 'style' | 'testID'> {
  data: TreeNode;
  /** Marked first; the mark follows the presses. */
  selected: string;
  renderNode: (row: TreeRow & { isSelected: boolean; onPress: () => void }) => ReactElement;
  renderSeparator: () => ReactElement;
  onNodePress: (key: string) => void;
}

const toRows = (node: TreeNode, level = 0): TreeRow[] => [
  { node, level },
  ...node.children.flatMap((child) => toRows(child, level + 1)),
];
const getKey = ({ node }: TreeRow) => node.key;

/** All nodes of a tree, each below its parent. */
export const TreeList = ({ data, selected, renderNode, renderSeparator, onNodePress, ...list }: TreeListProps) => {
  const [marked, setMarked] = useState(selected);
  const rows = useMemo(() => toRows(data), [data]);
  const press = (key: string) => {
    setMarked(key);
    onNodePress(key);
  };
  return (
    <FlatList
      {...list}
      data={rows}
      extraData={marked}
      keyExtractor={getKey}
      keyboardShouldPersistTaps="handled"
      ItemSeparatorComponent={renderSeparator}
      renderItem={({ item }) =>
        renderNode({ ...item, isSelected: item.node.key === marked, onPress: () => press(item.node.key) })
      }
    />
  );
};
