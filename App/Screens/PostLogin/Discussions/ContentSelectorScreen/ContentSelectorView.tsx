import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { ChipList } from 'App/Components/Buttons/Chip';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { SearchInput } from 'App/Components/Inputs/SearchInput';
import { DISMISS_ON_DRAG } from 'App/Components/Lists/dismissOnDrag';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countResults } from 'App/I18n/counts';
import { t, toCapitals } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

import { Section } from '../shared/Section';

interface SelectorItem {
  itemId: string;
  title: string;
  subTitle?: string;
}

interface ContentSelectorViewProps {
  items: readonly SelectorItem[];
  /** Of items that have to be fetched. */
  status?: LoadStatus;
  onTryAgain?: () => void;
  allTitle: string;
  chosenTitle: string;
  countLine: string;
  chosenId: string | undefined;
  onChoose: (itemId: string | undefined) => void;
  actionLabel: string;
  canConfirm: boolean;
  onConfirm: () => void;
  onBack: () => void;
}

const Heading = ({ children }: { children: string }) => (
  <TypographyText typography="title_04" role="heading" numberOfLines={1}>
    {children}
  </TypographyText>
);

const Choices = ({ items, allTitle, chosenTitle, countLine, chosenId, onChoose }: ContentSelectorViewProps) => {
  const [search, setSearch] = useState('');
  const found = items.filter(({ title }) => title.toLowerCase().includes(search.toLowerCase()));
  const chosen = items.find(({ itemId }) => itemId === chosenId);

  const heading = search ? (
    found.length > 0 && <Heading>{countResults(found.length, search)}</Heading>
  ) : (
    <View testID="suggestions_label">
      <Heading>{allTitle}</Heading>
      <TypographyText typography="subtitle" color="secondary">
        {countLine}
      </TypographyText>
    </View>
  );
  return (
    <>
      <View style={styles.head}>
        <SearchInput text={search} onChangeText={setSearch} placeholder={t('mobile.SEARCH_BY_NAME')} />
        {chosen && (
          <View style={styles.chosen}>
            <Heading>{chosenTitle}</Heading>
            <ChipList
              chips={[{ key: chosen.itemId, value: chosen.title, selected: true }]}
              onRemoveItem={() => onChoose(undefined)}
            />
          </View>
        )}
        {heading}
      </View>
      <FlatList
        data={found}
        keyExtractor={({ itemId }) => `item-${itemId}`}
        renderItem={({ item: { itemId, title, subTitle } }) => (
          <ListSimpleItem
            type="radio"
            title={title}
            description={subTitle}
            selected={itemId === chosenId}
            testID={`radio-nogroup-${title}-${itemId === chosenId ? 'selected' : 'unselected'}`}
            onPress={() => onChoose(itemId)}
          />
        )}
        ListEmptyComponent={
          <BlankSlate
            type="svg"
            svg="NoItemFound"
            title={t('marketplace.Whoops, no results found!')}
            subtitle={t('standard.Please try again using different search criteria')}
          />
        }
        initialNumToRender={14}
        keyboardDismissMode={DISMISS_ON_DRAG}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      />
    </>
  );
};

/** A list to search and to choose one item from. */
export const ContentSelectorView = (props: ContentSelectorViewProps) => {
  const { status = 'ready', onTryAgain = () => {} } = props;
  return (
    <Skeleton
      type="Navigation"
      offlineBannerType="Interactable"
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      title={t('mobile.Assign to Content')}
      homeIcon="arrow-left"
      onHomePress={props.onBack}
      actions={[
        {
          type: ToolbarActionType.SIMPLE_ACTION,
          label: toCapitals(props.actionLabel),
          disabled: !props.canConfirm || status === 'loading',
          onPress: props.onConfirm,
        },
      ]}
    >
      <Section fills>
        <LoadState
          status={status}
          isEmpty={status !== 'ready'}
          outline={<ListLoader rowHeight={56} />}
          onTryAgain={onTryAgain}
        >
          <Choices {...props} />
        </LoadState>
      </Section>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  head: { padding: Spacing.md, paddingBottom: Spacing.xs, gap: Spacing.md },
  chosen: { gap: Spacing.xs },
});
