import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { CatalogCategory } from 'App/Mappers/Catalogs/records';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

import { TreeList, type TreeNode } from './TreeList';

interface CatalogCategoriesProps {
  categories?: { items: CatalogCategory[] };
  /** Nothing: all categories. */
  selected?: string;
  onChoose: (categoryId: string | undefined) => void;
}

const ROOT_KEY = 'all_categories';
const INDENT = 16;

const toNode = ({ id, title, hasChild, subCategories }: CatalogCategory): TreeNode => ({
  key: id,
  data: { title, hasChild },
  children: subCategories.map(toNode),
});

const toTree = (items: readonly CatalogCategory[]): TreeNode => ({
  key: ROOT_KEY,
  data: { title: items.find(({ isRoot }) => isRoot)?.title || t('standard.All') },
  children: items.filter(({ isRoot }) => !isRoot).map(toNode),
});

const toCategoryId = (key: string) => (key === ROOT_KEY ? undefined : key);

const none: readonly CatalogCategory[] = [];

const Separator = () => (
  <View style={[styles.separator, { backgroundColor: ColorsHelper.get('color_border_neutral') }]} />
);
const renderSeparator = () => <Separator />;

/** The categories of a catalogue; a press on one narrows the catalogue to it. */
export const CatalogCategories = ({ categories, selected = ROOT_KEY, onChoose }: CatalogCategoriesProps) => {
  const { bottom } = useSafeAreaInsets();
  const items = categories?.items ?? none;
  const tree = useMemo(() => toTree(items), [items]);
  return (
    <TreeList
      data={tree}
      selected={selected}
      onNodePress={(key) => onChoose(toCategoryId(key))}
      renderSeparator={renderSeparator}
      renderNode={({ node, level, isSelected, onPress }) => (
        <RippleTouchable
          testID={`tree-${node.data.title}`}
          accessibilityLabel={node.data.title}
          aria-selected={isSelected}
          onPress={onPress}
          style={[styles.row, { paddingStart: Spacing.md + INDENT * level }]}
        >
          <TypographyText typography={isSelected ? 'title_05' : 'body'} numberOfLines={2} style={styles.title}>
            {node.data.title}
          </TypographyText>
          {!isSelected && node.data.hasChild && node.children.length === 0 && (
            <FontIcon name="chevron-down" size={20} />
          )}
          {isSelected && <FontIcon name="check" size={20} color={ColorsHelper.get('color_accent_primary')} />}
        </RippleTouchable>
      )}
      style={styles.list}
      contentContainerStyle={{ paddingBottom: Spacing.md + bottom }}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xs,
    minHeight: TOUCH_TARGET,
    paddingVertical: Spacing.sm,
    paddingEnd: Spacing.md,
  },
  title: { flex: 1 },
  separator: { height: StyleSheet.hairlineWidth },
});
