import type { ReactNode } from 'react';

import type { GlyphName } from 'App/Theme/Icons';

export interface SimpleToolbarAction {
  type: 'simpleAction';
  label?: string;
  icon?: GlyphName;
  disabled?: boolean;
  onPress?: () => void;
  /** A dot on the icon. */
  showBadge?: boolean;
  accessibilityLabel?: string;
  /** What screen readers call an icon without a label; the usual glyphs have a name of their own. */
  spokenLabel?: string;
}

export interface CustomToolbarAction {
  type: 'customAction';
  actionId: string;
  icon?: GlyphName;
  label: string;
  hasRightIcon?: boolean;
  hidden?: boolean;
  disabled?: boolean;
  onPress: (actionId: string) => void;
}

export interface DownloadToolbarAction {
  type: 'downloadAction';
  /** From 0 to 1. */
  progress?: number;
  disabled?: boolean;
  theme?: string;
  onPress?: () => void;
}

export interface DownloadedToolbarAction {
  type: 'downloadedAction';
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
