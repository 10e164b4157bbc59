import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ChipList } from 'App/Components/Buttons/Chip';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { SearchInput } from 'App/Components/Inputs/SearchInput';
import { DISMISS_ON_DRAG } from 'App/Components/Lists/dismissOnDrag';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { t } from 'App/I18n/i18n';
import type { Choice } from 'App/Mappers/Playlist/records';
import { Spacing } from 'App/Theme/Metrics';

import { Column } from './FormFrame';

export interface SelectableItem extends Choice {
  description?: string;
  selected: boolean;
}

interface ItemSearchProps {
  items: readonly SelectableItem[];
  /** Gets the whole list, whatever the search hides. */
  onChangeSelectedItems: (items: SelectableItem[]) => void;
  disabled?: boolean;
}

export const getSelectedKeys = (items: readonly SelectableItem[]): string[] =>
  items.filter(({ selected }) => selected).map(({ key }) => key);

const NoResults = () => (
  <View style={styles.slate}>
    <BlankSlate
      type="svg"
      svg="NoItemFound"
      title={t('app5813.No results found')}
      subtitle={`${t('standard.Looks like the inputs you provided didn’t return any results')} ${t('mobile.PLEASE_TRY_AGAIN')}`}
    />
  </View>
);

/** A list to tick several entries of, with a search field and a chip for each one that is ticked. */
export const ItemSearch = ({ items, onChangeSelectedItems, disabled }: ItemSearchProps) => {
  const [searchText, setSearchText] = useState('');
  const wanted = searchText.trim().toUpperCase();
  const chips = items.filter(({ selected }) => selected).map(({ key, value }) => ({ key, value }));
  const setSelected = (key: string, selected: boolean) =>
    onChangeSelectedItems(items.map((item) => (item.key === key ? { ...item, selected } : item)));

  return (
    <KeyboardAvoidingContainer>
      <Column>
        <View style={styles.head}>
          <SearchInput
            text={searchText}
            onChangeText={setSearchText}
            placeholder={t('mobile.SEARCH_BY_NAME')}
            disabled={disabled}
          />
          {chips.length > 0 && (
            <ChipList chips={chips} disableAll={disabled} onRemoveItem={(key) => setSelected(key, false)} />
          )}
        </View>
        <FlatList
          data={items.filter(({ value }) => value.toUpperCase().includes(wanted))}
          renderItem={({ item }) => (
            <ListSimpleItem
              type="select"
              title={item.value}
              description={item.description}
              selected={item.selected}
              disabled={disabled}
              onPress={() => setSelected(item.key, !item.selected)}
              testID={`item-${item.value}`}
            />
          )}
          ListEmptyComponent={NoResults}
          initialNumToRender={15}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={DISMISS_ON_DRAG}
          contentContainerStyle={styles.rows}
        />
      </Column>
    </KeyboardAvoidingContainer>
  );
};

const styles = StyleSheet.create({
  head: { gap: Spacing.sm, padding: Spacing.md, paddingBottom: Spacing.xs },
  rows: { flexGrow: 1 },
  slate: { flex: 1, justifyContent: 'center', alignItems: 'center' },
});
