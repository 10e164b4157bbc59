import { StyleSheet } from 'react-native';

import type { ListContentItemProps } from 'App/Components/Lists/ListContentItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { PlaylistContent, PlaylistItem } from 'App/Mappers/Playlist/records';
import { Spacing } from 'App/Theme/Metrics';
import { TYPE_ASSET, TYPE_PLAYLIST } from 'App/Utils/Constants/content';

export const toContentKey = ({ type, id }: PlaylistContent): string => `${type}-${id}`;

/** What the row of a content shows. */
export const toRowLook = (item: PlaylistItem): ListContentItemProps => ({
  title: item.title,
  imageUrl: item.imageUrl,
  contentType: item.type === TYPE_PLAYLIST ? TYPE_PLAYLIST : item.typeAsset,
  ...(item.type === TYPE_ASSET
    ? { description: item.owner, isAuthorDescription: true, rating: item.rating.value }
    : { description: [item.language, item.typeLabel].filter(Boolean).join(' | ') }),
});

/** Stands above a list. */
export const CountLine = ({ count, unit, testID }: { count: number; unit: string; testID?: string }) => (
  <TypographyText typography="subtitle" color="secondary" numberOfLines={1} testID={testID} style={styles.count}>
    {`${count} ${unit}`}
  </TypographyText>
);

export const ItemCount = ({ count }: { count: number }) => (
  <CountLine
    count={count}
    unit={t(count === 1 ? 'standard.item' : 'standard.items')}
    testID={`playlist_content_counter_${count}`}
  />
);

const styles = StyleSheet.create({
  count: { paddingHorizontal: Spacing.md, paddingTop: Spacing.md, paddingBottom: Spacing.xs },
});
