import { StyleSheet, View } from 'react-native';

import { ChipList } from 'App/Components/Buttons/Chip';
import { BlankSlate } from 'App/Components/Feedback/BlankSlate';
import { ListSimpleItem } from 'App/Components/Lists/ListSimpleItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countResults } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import type { Skill } from 'App/Mappers/Skills/mappers';
import { Spacing } from 'App/Theme/Metrics';

import { SearchedList } from './SearchedList';
import type { ListSearch } from './useListSearch';

interface SkillChoiceProps {
  search: ListSearch<Skill>;
  placeholder: string;
  /** Of a list that nobody searched for. */
  openingTitle?: string;
  /** In the order of choice. */
  selected: readonly Skill[];
  onChangeSelected: (skills: Skill[]) => void;
  /** How many the learner may choose. The list lets her choose more, and shows that they are too many. */
  allowance?: number;
}

const Selected = ({
  selected,
  onRemove,
  allowance,
}: Pick<SkillChoiceProps, 'selected' | 'allowance'> & { onRemove: (code: string) => void }) => (
  <>
    <TypographyText typography="title_04" role="heading" testID="selected_skills">
      {t('standard.Selected Skills')}
    </TypographyText>
    <View style={styles.selected}>
      <View style={styles.chips}>
        <ChipList
          enableAutoScrollToEnd
          chips={selected.map(({ code, name }) => ({ key: code, value: name }))}
          onRemoveItem={onRemove}
          testID="skills-chips-list"
        />
      </View>
      {allowance ? (
        <TypographyText
          color={selected.length > allowance ? 'error' : 'secondary'}
        >{`${selected.length}/${allowance}`}</TypographyText>
      ) : null}
    </View>
  </>
);

/** A search of the platform's skills, with a chip for each one that is ticked. */
export const SkillChoice = ({
  search,
  placeholder,
  openingTitle,
  selected,
  onChangeSelected,
  allowance,
}: SkillChoiceProps) => {
  const { items, textSearched } = search;
  const isSelected = (skill: Skill) => selected.some(({ code }) => code === skill.code);
  const remove = (removed: string) => onChangeSelected(selected.filter(({ code }) => code !== removed));

  return (
    <SearchedList
      search={search}
      placeholder={placeholder}
      head={
        <>
          {selected.length > 0 && <Selected selected={selected} onRemove={remove} allowance={allowance} />}
          {items.length > 0 && textSearched !== '' && (
            <TypographyText color="secondary">{countResults(items.length, textSearched)}</TypographyText>
          )}
        </>
      }
      listHead={
        openingTitle && textSearched === '' ? (
          <TypographyText typography="title_04" role="heading" numberOfLines={1} style={styles.title}>
            {openingTitle}
          </TypographyText>
        ) : undefined
      }
      empty={
        <BlankSlate
          type="svg"
          svg="NoItemFound"
          title={t('marketplace.Whoops, no results found!')}
          subtitle={t('standard.Please try again using different search criteria')}
        />
      }
      extraData={selected}
      renderItem={(skill) => (
        <ListSimpleItem
          type="select"
          title={skill.name}
          selected={isSelected(skill)}
          onPress={() => (isSelected(skill) ? remove(skill.code) : onChangeSelected([...selected, skill]))}
          testID={`checkbox-noGroup-${skill.name}`}
        />
      )}
    />
  );
};

const styles = StyleSheet.create({
  selected: { flexDirection: 'row', alignItems: 'center', gap: Spacing.sm },
  chips: { flex: 1 },
  title: { paddingHorizontal: Spacing.md, paddingVertical: Spacing.xs },
});
