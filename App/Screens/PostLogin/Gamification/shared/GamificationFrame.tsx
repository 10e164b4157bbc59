import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

interface GamificationFrameProps {
  title: string;
  /** For cards, which stand out from their ground. */
  hasCards?: boolean;
}

export const GamificationFrame = ({ title, hasCards, children }: PropsWithChildren<GamificationFrameProps>) => {
  const navigation = useNavigation();
  return (
    <Skeleton
      type="Navigation"
      title={title}
      homeIcon="arrow-left"
      onHomePress={() => navigation.goBack()}
      offlineBannerType="None"
      enableShadow={hasCards}
      backgroundColor={ColorsHelper.get(hasCards ? 'color_layout_background' : 'color_layout_surface')}
    >
      {children}
    </Skeleton>
  );
};

export const gamificationStyles = StyleSheet.create({
  /** Of a list that fills the screen. */
  column: {
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    alignSelf: 'center',
    paddingBottom: Spacing.xxl,
  },
  /** Of rows or texts that begin at its top. */
  rows: { paddingTop: Spacing.xs },
  cards: { gap: Spacing.md, padding: Spacing.md },
  title: { paddingHorizontal: Spacing.md },
  heading: { paddingHorizontal: Spacing.md, paddingTop: Spacing.md, paddingBottom: Spacing.xs },
});
