import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { CheckboxGroup } from 'App/Components/Inputs/CheckboxGroup';
import { RadioMark } from 'App/Components/Inputs/Choice/marks';
import { RadioButton } from 'App/Components/Inputs/RadioButton';
import { GoldStar } from 'App/Components/Media/GoldIcons';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';
import type { OptionalFilter, OptionalFilterItem, StarsLabel } from 'App/Utils/Filters/Filters.types';

import { isRadioFilter } from './filterChoices';

interface FilterGroupProps {
  filter: OptionalFilter;
  /** More checkboxes than this wait behind a button. */
  maxElements: number;
  /** Gets the group's code and the item's place in it. */
  onChoose: (code: string, place: number) => void;
}

const CheckboxFilter = ({ filter: { code, items }, maxElements, onChoose }: FilterGroupProps) => {
  // Once opened by a choice it stays open: rows don't vanish under the finger that takes the choice back.
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen && items.some(({ checked }) => checked)) setIsOpen(true);
  return (
    <CheckboxGroup
      checkboxList={items.map(({ name = '', checked, value }, place) => ({
        id: value,
        label: name,
        checked,
        onPress: () => onChoose(code, place),
      }))}
      maxElements={maxElements}
      forceOpen={isOpen}
      disableRipple
    />
  );
};

const STAR_SIZE = 20;

const getStarsText = ({ starsSelected, totalStars }: StarsLabel['params']) =>
  `${starsSelected}${starsSelected < totalStars ? ' +' : ''}`;

/** A choice whose label is a row of stars: that many or more. */
const StarsRadioButton = ({
  stars,
  selected,
  onPress,
}: {
  stars: StarsLabel['params'];
  selected: boolean;
  onPress: () => void;
}) => (
  <RippleTouchable
    role="radio"
    aria-checked={selected}
    accessibilityLabel={`${getStarsText(stars)} / ${stars.totalStars}`}
    rippleOpacity={0}
    onPress={onPress}
    style={styles.starsRow}
  >
    <RadioMark on={selected} />
    <View style={styles.stars}>
      {Array.from({ length: stars.totalStars }, (_, index) => (
        <GoldStar key={index} part={index < stars.starsSelected ? 1 : 0} size={STAR_SIZE} />
      ))}
    </View>
    <TypographyText>{getStarsText(stars)}</TypographyText>
  </RippleTouchable>
);

const RadioFilterItem = ({ item, onPress }: { item: OptionalFilterItem; onPress: () => void }) => {
  const { name, customComponentLabelParams, value, checked } = item;
  if (customComponentLabelParams)
    return <StarsRadioButton stars={customComponentLabelParams.params} selected={checked} onPress={onPress} />;
  return <RadioButton value={value} label={name} selected={checked} disableRipple onPressRadio={onPress} />;
};

const RadioFilter = ({ filter: { title, code, items }, onChoose }: FilterGroupProps) => (
  <RadioButton.Group>
    {items.map((item, place) => {
      const label = item.name ?? item.customComponentLabelParams?.params.starsSelected ?? '';
      return (
        <View
          key={`${item.value} ${label}`}
          testID={`radio-${title}-${label}-${item.checked ? 'selected' : 'unselected'}`}
        >
          <RadioFilterItem item={item} onPress={() => onChoose(code, place)} />
        </View>
      );
    })}
  </RadioButton.Group>
);

/** Drawn again when one of its own choices has changed. */
export const FilterGroup = memo((props: FilterGroupProps) =>
  isRadioFilter(props.filter) ? <RadioFilter {...props} /> : <CheckboxFilter {...props} />,
);
FilterGroup.displayName = 'FilterGroup';

const styles = StyleSheet.create({
  starsRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.sm,
    minHeight: TOUCH_TARGET,
    borderRadius: Radius.radius_default,
  },
  stars: { flexDirection: 'row' },
});
