import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { Skeleton } from 'App/Skeleton/Skeleton';
import type { SkeletonProps } from 'App/Skeleton/Skeleton.types';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics } from 'App/Theme/Metrics';

export interface FormAction {
  label: string;
  disabled: boolean;
  onPress: () => void;
}

interface FormFrameProps extends Pick<
  SkeletonProps,
  'title' | 'homeIcon' | 'onHomePress' | 'disableHomePress' | 'onLoading' | 'children'
> {
  action: FormAction;
}

/** The frame of every screen that changes a playlist: a way out, and one action. */
export const FormFrame = ({ action, homeIcon = 'close', ...props }: FormFrameProps) => (
  <Skeleton
    {...props}
    type="Navigation"
    homeIcon={homeIcon}
    actions={[{ type: ToolbarActionType.SIMPLE_ACTION, ...action }]}
    backgroundColor={ColorsHelper.get('color_layout_surface')}
    offlineBannerType="Interactable"
  />
);

/** Keeps a list as narrow on a tablet as the forms are. */
export const Column = ({ children }: PropsWithChildren) => <View style={styles.column}>{children}</View>;

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH, alignSelf: 'center' },
});
