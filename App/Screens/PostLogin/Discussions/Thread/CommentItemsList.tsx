import { memo, useCallback, useMemo, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { FlowList } from 'App/Components/Lists/FlowList';
import { t } from 'App/I18n/i18n';
import type { CommentItem } from 'App/Mappers/Comments/records';
import { Spacing } from 'App/Theme/Metrics';
import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';

import { CommentItemView, REPLY_INDENT, type CommentItemViewProps } from '../shared/CommentItemView';
import { toThreadRows, withNewGroups, type CollapsedGroups, type ThreadRow } from './threadRows';

type ItemProps = Omit<CommentItemViewProps, 'comment'>;

const ESTIMATED_ROW_HEIGHT = 130;

const getKey = ({ key }: ThreadRow) => key;

/** A fetch brings every item anew; only those that differ are drawn again. */
const Item = memo(CommentItemView, (before, after) => isDeepEqual(before, after));

const ShowMore = ({ row, onPress }: { row: ThreadRow & { kind: 'more' }; onPress: () => void }) => (
  <Button.Text
    label={
      row.hiddenCount === 1
        ? t('mobile.Show one more reply')
        : t('mobile.Show {{count}} more replies', { count: row.hiddenCount })
    }
    testID={`comment-${row.headId}-show-more`}
    onPress={onPress}
  />
);

/** Threads with their replies, within something that scrolls. Of several replies only the last shows at first. */
export const CommentItemsList = ({
  items,
  parentOwner,
  ...itemProps
}: ItemProps & { items: readonly CommentItem[] }) => {
  const [known, setKnown] = useState<CollapsedGroups>(() => new Map());
  const collapsed = useMemo(() => withNewGroups(known, items), [known, items]);
  if (collapsed !== known) setKnown(collapsed);
  const rows = useMemo(() => toThreadRows(items, collapsed, parentOwner), [items, collapsed, parentOwner]);

  const expand = useCallback((groupKey: string) => {
    LayoutAnimation.easeInEaseOut();
    setKnown((groups) => new Map(groups).set(groupKey, false));
  }, []);

  const renderRow = (row: ThreadRow) => (
    <View style={[styles.row, { marginStart: row.depth * REPLY_INDENT }]}>
      {row.kind === 'item' ? (
        <Item {...itemProps} comment={row.item} parentOwner={row.parentOwner} />
      ) : (
        <ShowMore row={row} onPress={() => expand(row.groupKey)} />
      )}
    </View>
  );
  return (
    <FlowList data={rows} keyExtractor={getKey} renderItem={renderRow} estimatedRowHeight={ESTIMATED_ROW_HEIGHT} />
  );
};

const styles = StyleSheet.create({ row: { paddingHorizontal: Spacing.md, paddingBottom: Spacing.xs } });
