import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

/** A leaderboard or a contest among others. */
export const GamificationCard = ({ id, children }: PropsWithChildren<{ id?: string }>) => (
  <View testID={id} style={getStyles().card}>
    {children}
  </View>
);

const getStyles = themedStyles(() => ({
  card: {
    paddingVertical: Spacing.md,
    borderRadius: Radius.radius_large,
    backgroundColor: ColorsHelper.get('color_layout_surface'),
    ...ElevationStyles.get(2),
  },
}));
