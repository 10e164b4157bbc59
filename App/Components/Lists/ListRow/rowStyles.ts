import { StyleSheet } from 'react-native';

import { Spacing } from 'App/Theme/Metrics';

/** Of rows whose main part is pressed as one, beside buttons of their own. */
export const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  disabled: { opacity: 0.8 },
  main: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.md,
    paddingHorizontal: Spacing.md,
    paddingVertical: Spacing.xs,
  },
  // The buttons have room of their own around them.
  beforeActions: { paddingEnd: Spacing.xs },
});
