import { ScrollView, StyleSheet } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import type { SelectOption } from 'App/Components/Inputs/InputSelect';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing, TOUCH_TARGET } from 'App/Theme/Metrics';

interface SuggestionsProps {
  suggestions: readonly SelectOption[];
  onPress: (domain: string) => void;
}

/** Floats above the address field, where the keyboard doesn't cover it. */
export const Suggestions = ({ suggestions, onPress }: SuggestionsProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    style={[
      styles.list,
      ElevationStyles.get(4),
      {
        backgroundColor: ColorsHelper.get('color_dialog_background_light'),
        borderColor: ColorsHelper.get('color_border_neutral'),
      },
    ]}
  >
    {suggestions.map(({ idOption, value }) => (
      <RippleTouchable
        key={idOption}
        testID={`prelogin-suggestion-${value}`}
        accessibilityLabel={value}
        onPress={() => onPress(value)}
        style={styles.row}
      >
        <TypographyText numberOfLines={1}>{value}</TypographyText>
      </RippleTouchable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    maxHeight: 160,
    marginBottom: Spacing.xxs,
    borderWidth: 1,
    borderRadius: Radius.radius_default,
  },
  row: { minHeight: TOUCH_TARGET, justifyContent: 'center', paddingHorizontal: Spacing.md },
});
