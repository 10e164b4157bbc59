import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { LoadState } from 'App/Components/Feedback/LoadState';
import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { SearchInput } from 'App/Components/Inputs/SearchInput';
import { DISMISS_ON_DRAG } from 'App/Components/Lists/dismissOnDrag';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

import type { ListSearch } from './useListSearch';

interface SearchedListProps<Item> {
  search: ListSearch<Item>;
  placeholder: string;
  /** Stands between the field and the list, and stays while the list loads. */
  head?: ReactNode;
  /** The first row, which scrolls with the others. */
  listHead?: ReactElement | undefined;
  empty: ReactNode;
  renderItem: (item: Item) => ReactElement;
  /** What else the rows are drawn from. */
  extraData: unknown;
}

/** A search field over the list of what it finds. */
export const SearchedList = <Item extends { code: string }>({
  search,
  placeholder,
  head,
  listHead,
  empty,
  renderItem,
  extraData,
}: SearchedListProps<Item>) => (
  <KeyboardAvoidingContainer>
    <View style={styles.column}>
      <View style={styles.head}>
        <SearchInput text={search.searchText} placeholder={placeholder} onChangeText={search.onChangeText} />
        {head}
      </View>
      <LoadState
        status={search.status}
        isEmpty={search.items.length === 0}
        onTryAgain={search.onTryAgain}
        outline={<ListLoader />}
        empty={empty}
      >
        <FlatList
          data={search.items}
          extraData={extraData}
          keyExtractor={({ code }) => code}
          renderItem={({ item }) => renderItem(item)}
          ListHeaderComponent={listHead}
          initialNumToRender={15}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={DISMISS_ON_DRAG}
        />
      </LoadState>
    </View>
  </KeyboardAvoidingContainer>
);

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH, alignSelf: 'center' },
  head: { gap: Spacing.sm, padding: Spacing.md, paddingBottom: Spacing.xs },
});
