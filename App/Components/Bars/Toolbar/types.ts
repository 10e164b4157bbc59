import type { ReactNode } from 'react';

import type { GlyphName } from 'App/Theme/Icons';

import type { ToolbarActionType } from './ToolbarActionType';

export interface SimpleToolbarAction {
  type: typeof ToolbarActionType.SIMPLE_ACTION;
  label?: string;
  icon?: GlyphName;
  disabled?: boolean;
  onPress?: () => void;
  /** A dot on the icon. */
  showBadge?: boolean;
  testID?: string;
  /** What screen readers call an icon without a label; the usual glyphs have a name of their own. */
  accessibilityLabel?: string;
}

export interface CustomToolbarAction {
  type: typeof ToolbarActionType.CUSTOM_ACTION;
  actionId: string;
  icon?: GlyphName;
  label: string;
  hasRightIcon?: boolean;
  hidden?: boolean;
  disabled?: boolean;
  onPress: (actionId: string) => void;
}

export interface DownloadToolbarAction {
  type: typeof ToolbarActionType.DOWNLOAD_ACTION;
  /** From 0 to 1. */
  progress?: number;
  disabled?: boolean;
  theme?: string;
  onPress?: () => void;
}

export interface DownloadedToolbarAction {
  type: typeof ToolbarActionType.DOWNLOADED_ACTION;
  icon: GlyphName;
}

export type ToolbarAction = SimpleToolbarAction | CustomToolbarAction | DownloadToolbarAction | DownloadedToolbarAction;

/** "transparent" lies on a light screen, "transparent-reverse" on a dark one. */
export type ToolbarTheme = 'color' | 'transparent' | 'transparent-reverse' | 'side-sheet';

/** The toolbar itself turns the arrow round where the client is read from right to left. */
export type HomeIcon = 'menu' | 'arrow-left' | 'close';

export interface ToolbarBaseProps {
  theme?: ToolbarTheme;
  enableShadow?: boolean;
  title?: string;
  actions?: readonly ToolbarAction[];
  /** No button without it. */
  homeIcon?: HomeIcon;
  onHomePress?: () => void;
  isLoading?: boolean;
}

export interface ToolbarFrameProps extends Pick<ToolbarBaseProps, 'theme' | 'enableShadow' | 'isLoading'> {
  progress?: number;
  children: ReactNode;
}
