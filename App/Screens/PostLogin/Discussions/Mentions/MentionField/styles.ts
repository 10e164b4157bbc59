import { StyleSheet } from 'react-native';

import { FIELD_START } from 'App/Components/Text/textSides';
import { Spacing } from 'App/Theme/Metrics';
import { Typographies } from 'App/Theme/Typographies';

/** About five lines. */
const MAX_HEIGHT = 134;

export const fieldStyles = StyleSheet.create({
  text: {
    ...Typographies.body,
    textAlign: FIELD_START,
    paddingHorizontal: Spacing.md,
    paddingTop: Spacing.sm,
    paddingBottom: Spacing.sm,
  },
  growing: { flex: 1, minWidth: 0, maxHeight: MAX_HEIGHT },
  filling: { flex: 1, minHeight: 72 },
});
