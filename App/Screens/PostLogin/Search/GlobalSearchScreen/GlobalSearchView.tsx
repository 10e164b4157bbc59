import { type ReactElement, useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { announce } from 'App/Components/Accessibility/announce';
import { ChipList } from 'App/Components/Buttons/Chip';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadFailure, LoadState } from 'App/Components/Feedback/LoadState';
import { DISMISS_ON_DRAG } from 'App/Components/Lists/dismissOnDrag';
import { ListContentItem } from 'App/Components/Lists/ListContentItem';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countItems } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import type { SearchResultItem } from 'App/Mappers/Search/records';
import { Skeleton } from 'App/Skeleton/Skeleton';
import type { SearchState } from 'App/Store/Search/slice';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';
import { SEARCH_STATUS } from 'App/Utils/Constants/search';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

interface GlobalSearchViewProps extends SearchState {
  queryText: string;
  selectedGroup: number;
  /** Of whatever was asked for last. */
  loadStatus: LoadStatus;
  onTryAgain: () => void;
  onChangeQuery: (text: string) => void;
  onSubmit: (text: string) => void;
  onSelectGroup: (group: number) => void;
  onLoadMore: () => void;
  onPressResult: (item: SearchResultItem) => void;
  onPressSuggestion: (item: SearchResultItem) => void;
  onBackPress: () => void;
}

const ROW_HEIGHT = 88;

const Heading = ({ children }: { children: string }) => (
  <TypographyText typography="title_04" role="heading" style={styles.heading}>
    {children}
  </TypographyText>
);

interface RowsProps<Item> {
  items: readonly Item[];
  getKey: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  header?: ReactElement;
  footer?: ReactElement | undefined;
  onEndReached?: () => void;
}

const Rows = <Item,>({ items, getKey, renderItem, header, footer, onEndReached }: RowsProps<Item>) => (
  <FlatList
    testID="globalsearch-scroll-results"
    data={items}
    // The platform may send something again that has moved down meanwhile.
    keyExtractor={(item, index) => `${index}-${getKey(item)}`}
    renderItem={({ item }) => renderItem(item)}
    ListHeaderComponent={header}
    ListFooterComponent={footer}
    onEndReached={onEndReached}
    onEndReachedThreshold={0.5}
    keyboardDismissMode={DISMISS_ON_DRAG}
    keyboardShouldPersistTaps="handled"
    removeClippedSubviews
    contentContainerStyle={styles.column}
  />
);

/** A course and an asset may have the same id. */
const getResultKey = ({ type, id }: SearchResultItem) => `${type}-${id}`;

interface ResultRowProps {
  kind: 'result' | 'suggestion';
  item: SearchResultItem;
  onPress: (item: SearchResultItem) => void;
}

const ResultRow = ({ kind, item, onPress }: ResultRowProps) => (
  <ListContentItem
    id={item.id}
    title={item.title}
    description={item.typeLabels}
    imageUrl={item.imageUrl}
    contentType={item.typePlaceholder}
    onPressMain={() => onPress(item)}
    testID={`globalsearch-${kind}-${item.id}-${item.title}`}
  />
);

const NoSearchYet = () => (
  <BlankSlate
    type="svg"
    svg="NotFound"
    title={t('mobile.Type a few words in the search box')}
    subtitle={t('mobile.Find courses, content and more in your app')}
  />
);

const LatestSearches = ({ latestSearch, loadStatus, onTryAgain, onSubmit }: GlobalSearchViewProps) => (
  <LoadState
    // They are read again with each letter, and must not flicker.
    status={latestSearch ? 'ready' : loadStatus}
    isEmpty={!latestSearch?.length}
    outline={<View />}
    empty={<NoSearchYet />}
    onTryAgain={onTryAgain}
  >
    <Rows
      items={latestSearch ?? []}
      getKey={String}
      header={<Heading>{t('mobile.Recent')}</Heading>}
      renderItem={(text) => (
        <ListSimpleItem
          leftIcon="time-restore"
          title={text}
          onPress={() => onSubmit(text)}
          testID={`globalsearch-last-${text}`}
        />
      )}
    />
  </LoadState>
);

const Suggestions = ({ suggestionResult, loadStatus, onTryAgain, onPressSuggestion }: GlobalSearchViewProps) => {
  const title = t('app5813.Suggestions');
  const hasSuggestions = suggestionResult.length > 0;
  // For the last letter. Where there were none, the picture stays and doesn't flicker.
  const [hadSuggestions, setHadSuggestions] = useState(false);
  if (loadStatus === 'ready' && hadSuggestions !== hasSuggestions) setHadSuggestions(hasSuggestions);
  useEffect(() => {
    if (hasSuggestions) announce(title);
  }, [hasSuggestions, title]);
  return (
    <LoadState
      status={loadStatus === 'loading' && !hadSuggestions ? 'ready' : loadStatus}
      isEmpty={!hasSuggestions}
      outline={<ListLoader rows={4} rowHeight={ROW_HEIGHT} />}
      empty={<NoSearchYet />}
      onTryAgain={onTryAgain}
    >
      <Rows
        items={suggestionResult}
        getKey={getResultKey}
        header={<Heading>{title}</Heading>}
        renderItem={(item) => <ResultRow kind="suggestion" item={item} onPress={onPressSuggestion} />}
      />
    </LoadState>
  );
};

const NoResults = ({ queryText }: { queryText: string }) => {
  const title = `${t('app5813.No results found')}: ${queryText}`;
  useEffect(() => announce(title), [title]);
  return (
    <BlankSlate
      type="svg"
      svg="NoItemFound"
      title={title}
      subtitle={`${t('standard.Looks like the inputs you provided didn’t return any results')}\n${t('mobile.PLEASE_TRY_AGAIN')}`}
    />
  );
};

const Count = ({ count }: { count: number }) => {
  const text = countItems(count);
  useEffect(() => announce(text), [text]);
  return (
    <TypographyText typography="subtitle" color="secondary" testID={`count-${count}`} style={styles.count}>
      {text}
    </TypographyText>
  );
};

const Results = (props: GlobalSearchViewProps) => {
  const { searchResult, tabGlobalSearch, totalItems, selectedGroup, loadStatus, queryText, onTryAgain } = props;
  const footers = {
    ready: undefined,
    loading: <ListLoader rows={2} rowHeight={ROW_HEIGHT} />,
    failed: <LoadFailure isCompact onTryAgain={onTryAgain} />,
  };
  return (
    <>
      {tabGlobalSearch.length > 0 && (
        <View style={[styles.column, styles.chips]}>
          <ChipList
            chips={tabGlobalSearch.map(({ group, title }) => ({
              key: String(group),
              value: title,
              selected: group === selectedGroup,
            }))}
            onPressItem={(key) => props.onSelectGroup(Number(key))}
            testID="globalsearch-scroll-chips"
          />
        </View>
      )}
      <LoadState
        status={loadStatus}
        isEmpty={searchResult.length === 0}
        outline={<ListLoader rowHeight={ROW_HEIGHT} />}
        empty={<NoResults queryText={queryText} />}
        onTryAgain={onTryAgain}
      >
        <Rows
          items={searchResult}
          getKey={getResultKey}
          header={<Count count={totalItems} />}
          footer={footers[loadStatus]}
          renderItem={(item) => <ResultRow kind="result" item={item} onPress={props.onPressResult} />}
          onEndReached={props.onLoadMore}
        />
      </LoadState>
    </>
  );
};

const contents = {
  [SEARCH_STATUS.latest]: LatestSearches,
  [SEARCH_STATUS.suggestion]: Suggestions,
  [SEARCH_STATUS.search]: Results,
};

export const GlobalSearchView = (props: GlobalSearchViewProps) => {
  const Content = contents[props.status];
  return (
    <Skeleton
      type="Search"
      offlineBannerType="Interactable"
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      initValue={props.queryText}
      focusInit
      placeholder={t('mobile.Search courses, content and more')}
      onChangeQuery={props.onChangeQuery}
      onSubmit={props.onSubmit}
      onHomePress={props.onBackPress}
    >
      <Content {...props} />
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH, alignSelf: 'center' },
  heading: { paddingHorizontal: Spacing.md, paddingTop: Spacing.md, paddingBottom: Spacing.xs },
  // The row runs on to the edge of the screen.
  chips: { paddingStart: Spacing.md, paddingTop: Spacing.sm },
  count: { paddingHorizontal: Spacing.md, paddingTop: Spacing.sm },
});
