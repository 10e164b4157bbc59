import { FlatList, Platform, StyleSheet, View } from 'react-native';

import { ChipList } from 'App/Components/Buttons/Chip';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { KeyboardAvoidingContainer } from 'App/Components/Frames/KeyboardAvoidingContainer';
import { SearchInput } from 'App/Components/Inputs/SearchInput';
import { ListLoader } from 'App/Components/Lists/ListLoader';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t } from 'App/I18n/i18n';
import type { Skill } from 'App/Mappers/Skills/mappers';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

interface SkillChoiceProps {
  searchText: string;
  searchPlaceholder: string;
  onChangeText: (text: string) => void;
  status: LoadStatus;
  onTryAgain: () => void;
  items: readonly Skill[];
  /** What `items` are the results of; empty for a list that nobody searched for. */
  textSearched: string;
  /** In the order of choice. */
  selectedItems: readonly Skill[];
  onChangeSelected: (skills: Skill[]) => void;
}

/** A search of the platform's skills, with a chip for each one that is ticked. */
export const SkillChoice = (props: SkillChoiceProps) => {
  const { status, items, textSearched, selectedItems, onChangeSelected } = props;
  const isSelected = (skill: Skill) => selectedItems.some(({ code }) => code === skill.code);
  const remove = (removed: string) => onChangeSelected(selectedItems.filter(({ code }) => code !== removed));
  const hasList = status === 'ready' && items.length > 0;

  return (
    <KeyboardAvoidingContainer>
      <View style={styles.column}>
        <View style={styles.head}>
          <SearchInput
            text={props.searchText}
            placeholder={props.searchPlaceholder}
            onChangeText={props.onChangeText}
          />
          {selectedItems.length > 0 && (
            <>
              <TypographyText typography="title_04" role="heading">
                {t('standard.Selected Skills')}
              </TypographyText>
              <ChipList
                enableAutoScrollToEnd
                chips={selectedItems.map(({ code, name }) => ({ key: code, value: name }))}
                onRemoveItem={remove}
                accessibilityLabel="skills-chips-list"
              />
            </>
          )}
          {hasList && textSearched !== '' && (
            <TypographyText color="secondary">{`${items.length} ${t('standard.results for')} ${textSearched}`}</TypographyText>
          )}
        </View>
        <LoadState
          status={status}
          isEmpty={!hasList}
          onTryAgain={props.onTryAgain}
          outline={<ListLoader />}
          empty={
            <BlankSlate
              type="svg"
              svg="NoItemFound"
              title={t('marketplace.Whoops, no results found!')}
              subtitle={t('standard.Please try again using different search criteria')}
            />
          }
        >
          <FlatList
            data={items}
            extraData={selectedItems}
            keyExtractor={({ code }) => code}
            renderItem={({ item }) => (
              <ListSimpleItem
                type="select"
                title={item.name}
                selected={isSelected(item)}
                onPress={() => (isSelected(item) ? remove(item.code) : onChangeSelected([...selectedItems, item]))}
                accessibilityLabel={`checkbox-noGroup-${item.name}`}
              />
            )}
            initialNumToRender={15}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
          />
        </LoadState>
      </View>
    </KeyboardAvoidingContainer>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH, alignSelf: 'center' },
  head: { gap: Spacing.sm, padding: Spacing.md, paddingBottom: Spacing.xs },
});
