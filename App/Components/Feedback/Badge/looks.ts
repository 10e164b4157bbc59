import type { ColorToken } from 'App/Theme/ColorsHelper';
import { getOwn } from 'App/Utils/Basics/getOwn';

interface BadgeLook {
  ground: ColorToken;
  ink: ColorToken;
  /** Ground of the round icon badge, which has to stand out at 20 points. */
  strong: ColorToken;
}

const badgeLooks = {
  alert: { ground: 'color_semantic_alert_soft', ink: 'color_typography_alert', strong: 'color_semantic_alert' },
  success: { ground: 'color_semantic_success_soft', ink: 'color_typography_success', strong: 'color_semantic_success' },
  light: { ground: 'color_accent_soft', ink: 'color_typography_accent', strong: 'color_avatar_background_accent' },
  dark: {
    ground: 'color_avatar_background_dark',
    ink: 'color_typography_negative',
    strong: 'color_avatar_background_dark',
  },
  error: { ground: 'color_semantic_error_soft', ink: 'color_typography_error', strong: 'color_semantic_error_default' },
} as const satisfies Record<string, BadgeLook>;

export type BadgeTheme = keyof typeof badgeLooks;

export const getBadgeLook = (theme: string): BadgeLook => getOwn<BadgeLook>(badgeLooks, theme) ?? badgeLooks.light;
