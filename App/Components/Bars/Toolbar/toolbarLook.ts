import { ColorsHelper } from 'App/Theme/ColorsHelper';

import type { ToolbarTheme } from './types';

interface ToolbarLook {
  ground?: string;
  /** Behind each button, where a picture of any colour may lie. */
  buttonGround?: string;
  title: string;
  icon: string;
  accent: string;
  muted: string;
}

export const getToolbarLook = (theme: ToolbarTheme): ToolbarLook => {
  const get = ColorsHelper.get;
  if (theme === 'color') {
    return {
      ground: get('color_header_background_default'),
      title: get('color_header_title'),
      icon: get('color_header_icon'),
      accent: get('color_header_accent'),
      muted: get('color_header_typography_muted'),
    };
  }
  if (theme === 'transparent-reverse') {
    const light = get('color_typography_negative');
    return {
      buttonGround: ColorsHelper.withAlpha(get('color_layout_overlay_dark'), 0.6),
      title: light,
      icon: light,
      accent: light,
      muted: light,
    };
  }
  return {
    ground: theme === 'side-sheet' ? get('color_dialog_background_light') : undefined,
    title: get('color_typography_primary'),
    icon: get('color_icon_neutral'),
    accent: get('color_typography_accent'),
    muted: get('color_typography_secondary'),
  };
};
