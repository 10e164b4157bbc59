import { Dimensions } from 'react-native';

import { DeviceInfo } from 'App/Platform/DeviceInfo';

const portraitWidth = (): number => {
  const { width, height } = Dimensions.get('window');
  return Math.min(width, height);
};

/** Measures of the device are worked out when they are read: they follow the window, and nothing has to be prepared. */
export const ScreenMetrics = {
  TABLET_LAYOUT_WIDTH: 720,
  /** Of the few fields that a learner fills in before the sign-in. */
  FORM_WIDTH: 492,
  /** Without the safe-area inset above it. */
  NAVIGATION_BAR_HEIGHT: 56,
  EMPTY_SLATE_HEIGHT: 300,
  /** The window's shorter side. */
  get screenWidth(): number {
    return portraitWidth();
  },
  get drawerWidth(): number {
    return DeviceInfo.isTablet ? 330 : Math.ceil(portraitWidth() * 0.72);
  },
  get sideSheetWidth(): number {
    return DeviceInfo.isTablet ? 320 : portraitWidth() - 112;
  },
};

export const LayoutMetrics = {
  MARGIN_HORIZONTAL: 16,
  MARGIN_BOTTOM: 32,
  MAX_FLUID_LAYOUT_WIDTH: 720,
  BOX_LAYOUT_WIDTH: 720,
  CARD_MIN_WIDTH: 136,
  CARD_BODY_HEIGHT: 172,
  CARD_BOTTOM_PADDING: 12,
  CARD_ELEVATION: 2,
  CARD_ELEVATION_ACTIVITY_LAYOUT: 4,
  SEPARATOR_HORIZONTAL: 16,
  SEPARATOR_VERTICAL: 12,
  SEPARATOR_SHORT_HORIZONTAL: 8,
} as const;

/** The 4-point grid. Gaps inside a control are `xs` and `sm`, the edge of a screen is `md`, sections stand `lg` apart. */
export const Spacing = { xxs: 4, xs: 8, sm: 12, md: 16, lg: 24, xl: 32, xxl: 48 } as const;

export const Radius = {
  /** Fields, buttons, pictures. */
  radius_default: 8,
  /** Cards, dialogs, the top of sheets. */
  radius_large: 16,
  radius_pill: 999,
} as const;

export const Borders = { size_border_sm: 1, size_border_md: 2 } as const;

/** The least height and width of anything that is pressed. */
export const TOUCH_TARGET = 44;

/** Soft, wide shadows: 1 resting, 1.5 pictures, 2 cards, 4 floating, 6 above everything. */
export const Elevations = {
  1: { shadowRadius: 2, shadowOpacity: 0.08, shadowOffset: { width: 0, height: 1 }, elevation: 1 },
  1.5: { shadowRadius: 4, shadowOpacity: 0.08, shadowOffset: { width: 0, height: 1 }, elevation: 1.5 },
  2: { shadowRadius: 8, shadowOpacity: 0.08, shadowOffset: { width: 0, height: 2 }, elevation: 2 },
  4: { shadowRadius: 16, shadowOpacity: 0.12, shadowOffset: { width: 0, height: 4 }, elevation: 4 },
  6: { shadowRadius: 28, shadowOpacity: 0.18, shadowOffset: { width: 0, height: 8 }, elevation: 6 },
} as const;
