import type { PropsWithChildren } from 'react';
import type { ImageSourcePropType, LayoutChangeEvent } from 'react-native';

import type { DefaultToolbarProps, SearchToolbarProps } from 'App/Components/Bars/Toolbar';
import type { SafeAreaEdge } from 'App/Components/Frames/SafeArea';

export interface BackgroundImage {
  /** An address, or a picture of the app when `fromAssets`. */
  uri: string | ImageSourcePropType;
  fromAssets?: boolean;
  width?: number;
  height?: number;
  /** Darkens the picture. */
  overlay?: boolean;
  /** Fades the picture into the surface colour, for text on it. */
  layoutGradient?: boolean;
  /** Fills the screen and settles with a slow zoom. */
  isAnimatable?: boolean;
}

type HeaderProps = Pick<
  DefaultToolbarProps,
  | 'title'
  | 'subTitle'
  | 'titleIcon'
  | 'actions'
  | 'homeIcon'
  | 'onHomePress'
  | 'disableHomePress'
  | 'enableShadow'
  | 'hasProgressBar'
  | 'progressBarValue'
> &
  Partial<
    Pick<SearchToolbarProps, 'initValue' | 'focusInit' | 'placeholder' | 'onChangeQuery' | 'onReset' | 'onSubmit'>
  >;

export interface SkeletonProps extends PropsWithChildren<HeaderProps> {
  /** The kind of header; none when absent. */
  type?: 'Navigation' | 'Search' | 'Hidden';
  /** The header shows that something loads. */
  onLoading?: boolean;
  backgroundColor?: string;
  /** Also the ground of the status bar. */
  safeAreaBackgroundColor?: string;
  /** The content reaches under the status bar and the header has no ground of its own. */
  isTransparent?: boolean;
  isReverseTheme?: boolean;
  hasSideSheetTheme?: boolean;
  safeAreaDisable?: boolean;
  safeAreaDisabledEdges?: readonly SafeAreaEdge[];
  safeAreaEnabledEdges?: readonly SafeAreaEdge[];
  backgroundImageProp?: BackgroundImage;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** Wins over every other rule for the status bar's ground. */
  statusBarBackgroundColorForced?: string;
  isStatusBarBehaviourAndroidDisabled?: boolean;
  /** Phones may turn this screen; tablets always may. */
  disableLockOrientation?: boolean;
  disableAndroidBackAction?: boolean;
  onWillFocus?: () => void;
  onDidFocus?: () => void;
  onWillBlur?: () => void;
  /** How the screen tells that the connection is lost: a strip below, a snackbar that offers offline mode, or not at all. */
  offlineBannerType?: 'BottomBanner' | 'Interactable' | 'None';
}
