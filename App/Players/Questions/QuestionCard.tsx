import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

/** One question with its answer, on the screen's background colour. */
export const QuestionCard = ({ hasError, children }: PropsWithChildren<{ hasError?: boolean }>) => {
  const styles = getStyles();
  return <View style={[styles.card, hasError && styles.faulty]}>{children}</View>;
};

const getStyles = themedStyles(() => ({
  card: {
    gap: Spacing.sm,
    padding: Spacing.md,
    borderWidth: 1,
    borderRadius: Radius.radius_large,
    borderColor: ColorsHelper.get('color_border_neutral'),
    backgroundColor: ColorsHelper.get('color_layout_surface'),
  },
  faulty: { borderColor: ColorsHelper.get('color_typography_error') },
}));
