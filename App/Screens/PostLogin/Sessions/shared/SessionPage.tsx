import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { NothingHere } from 'App/Components/Feedback/LoadState';
import { Skeleton } from 'App/Skeleton/Skeleton';
import type { SkeletonProps } from 'App/Skeleton/Skeleton.types';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

type FrameProps = Pick<SkeletonProps, 'title' | 'homeIcon' | 'onHomePress' | 'offlineBannerType' | 'enableShadow'>;

/** The bar and the ground of all screens about sessions. */
export const SessionFrame = (props: PropsWithChildren<FrameProps>) => {
  const navigation = useNavigation();
  return (
    <Skeleton
      type="Navigation"
      homeIcon="arrow-left"
      onHomePress={() => navigation.goBack()}
      offlineBannerType="Interactable"
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      {...props}
    />
  );
};

interface SessionPageProps extends FrameProps {
  isCentred?: boolean;
  footer?: ReactNode;
}

/** One column that scrolls. Without children it says that there is nothing, as for a session that the course lacks. */
export const SessionPage = ({ children, isCentred, footer, ...frame }: PropsWithChildren<SessionPageProps>) => (
  <SessionFrame {...frame}>
    <ScrollView
      bounces={false}
      tabIndex={0}
      contentContainerStyle={[pageStyles.column, (isCentred || !children) && pageStyles.centred]}
    >
      {children ?? <NothingHere />}
    </ScrollView>
    {footer}
  </SessionFrame>
);

export const pageStyles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH,
    alignSelf: 'center',
    paddingBottom: Spacing.xxl,
  },
  centred: { flexGrow: 1, justifyContent: 'center' },
});
