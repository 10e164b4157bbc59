import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { FormScroll } from 'App/Components/Frames/FormScroll';
import { t } from 'App/I18n/i18n';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { ScreenMetrics, Spacing } from 'App/Theme/Metrics';

import { ContributeSpinner } from './ContributeSpinner';

export const PREVIEW_HEIGHT = 218;

interface ContributeLayoutProps {
  title: string;
  isNextEnabled: boolean;
  isLastStep: boolean;
  isLoading: boolean;
  progress?: number | undefined;
  onClose: () => void;
  onNext: () => void;
}

/** The frame of a contribution's first screen. */
export const ContributeLayout = (props: PropsWithChildren<ContributeLayoutProps>) => (
  <ContributeSpinner isVisible={props.isLoading} progress={props.progress}>
    <Skeleton
      type="Navigation"
      title={props.title}
      homeIcon="close"
      onHomePress={props.onClose}
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      actions={[
        {
          type: ToolbarActionType.SIMPLE_ACTION,
          label: t(props.isLastStep ? 'standard.Save' : 'standard.Next'),
          testID: props.isLastStep ? 'navigation_button_save' : 'navigation_button_next',
          disabled: !props.isNextEnabled || props.isLoading,
          onPress: props.onNext,
        },
      ]}
    >
      <FormScroll contentStyle={contributeStyles.column}>{props.children}</FormScroll>
    </Skeleton>
  </ContributeSpinner>
);

export const contributeStyles = StyleSheet.create({
  /** Without margins: pictures, tabs and rows reach its edges. */
  column: {
    flexGrow: 1,
    width: '100%',
    maxWidth: ScreenMetrics.TABLET_LAYOUT_WIDTH,
    alignSelf: 'center',
    paddingBottom: Spacing.lg,
  },
});
