import { FlatList, StyleSheet } from 'react-native';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { ListAvatarItem, type ListAvatarItemProps, minHeightListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countItems } from 'App/I18n/counts';
import type { FileRepositoryItem } from 'App/Mappers/FileRepository/records';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Icons } from 'App/Theme/Icons';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

interface FileRepositoryViewProps {
  title: string;
  items: readonly FileRepositoryItem[];
  status: LoadStatus;
  /** Id of the document that is being fetched; no other can be asked for meanwhile. */
  itemInDownload: string | undefined;
  /** From 0 to 1. */
  progress: number;
  onTryAgain: () => void;
  onPressItem: (item: FileRepositoryItem) => void;
  onPressDownload: (item: FileRepositoryItem) => void;
  onPressStop: () => void;
  onBackPress: () => void;
}

/** Where the glyph has another name than the type. */
const glyphNames: Partial<Record<string, string>> = { powerpoint: 'slideshow', archive: 'zip', text: 'html-page' };

const getRowEnd = (item: FileRepositoryItem, props: FileRepositoryViewProps): ListAvatarItemProps => {
  const { itemInDownload, progress, onPressItem, onPressDownload, onPressStop } = props;
  if (item.kind === 'folder')
    return { rightIcon: Icons.get('chevron-right'), onPressRightIcon: () => onPressItem(item) };
  if (item.kind === 'link') return {};
  if (item.id === itemInDownload) return { showProgress: true, progress, onStop: onPressStop };
  return {
    leftIcon: 'download',
    onPressLeftIcon: () => onPressDownload(item),
    disabled: itemInDownload !== undefined,
  };
};

export const FileRepositoryView = (props: FileRepositoryViewProps) => {
  const { title, items, status, onPressItem, onTryAgain, onBackPress } = props;
  return (
    <Skeleton
      type="Navigation"
      title={title}
      homeIcon="arrow-left"
      onHomePress={onBackPress}
      backgroundColor={ColorsHelper.get('color_layout_surface')}
    >
      <LoadState
        status={status}
        isEmpty={items.length === 0}
        outline={<ListLoader rowHeight={minHeightListAvatarItem()} />}
        onTryAgain={onTryAgain}
      >
        <FlatList
          data={items}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <ListAvatarItem
              type="action"
              title={item.title}
              avatarIcon={Icons.getUntyped(item.kind === 'document' ? (glyphNames[item.type] ?? item.type) : item.icon)}
              onPressMain={() => onPressItem(item)}
              {...getRowEnd(item, props)}
            />
          )}
          ListHeaderComponent={
            <TypographyText typography="subtitle" color="secondary" style={styles.count}>
              {countItems(items.length)}
            </TypographyText>
          }
          contentContainerStyle={styles.column}
        />
      </LoadState>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH, alignSelf: 'center', paddingVertical: Spacing.sm },
  count: { paddingHorizontal: Spacing.md, paddingBottom: Spacing.xxs },
});
