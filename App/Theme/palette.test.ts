import { describe, expect, it } from 'vitest';

import { getBrandColors } from './BrandColors';
import { contrast, toRgb, type Rgb } from './colorMath';
import { ColorsHelper, type ColorToken } from './ColorsHelper';
import { builtInBrand, type BrandColors } from './palette';

type ShortToken = ColorToken extends `color_${infer Name}` ? Name : never;

const brands: Record<string, BrandColors> = {
  'built-in': builtInBrand,
  dark: getBrandColors({
    background_nav: '#101014', icons_nav: '#ffb300', title_nav: '#ffffff', background_button: '#ffb300', text_button: '#101014',
    accent: '#ffb300', unselected: '#8a8a93', main_text: '#f2f2f2', secondary_text: '#a0a0a8', border_lines: '#2c2c33', background: '#18181d',
  }),
  pale: getBrandColors({
    background_nav: '#fdf1f4', icons_nav: '#f3b6c6', title_nav: '#d9a3b1', background_button: '#f7cfd9', text_button: '#ffffff',
    accent: '#f3b6c6', unselected: '#e5d5d9', main_text: '#c9b3b9', secondary_text: '#dccdd1', border_lines: '#f7e6ea', background: '#fffafb',
  }),
  garish: getBrandColors({
    background_nav: '#ff00aa', icons_nav: '#00ff00', title_nav: '#ffee00', background_button: '#00ff00', text_button: '#ffee00',
    accent: '#ff6600', unselected: '#00ccff', main_text: '#0000ff', secondary_text: '#ff0000', border_lines: '#00ff00', background: '#ffee00',
  }),
};

const screenGrounds: ShortToken[] = [
  'layout_background', 'layout_surface', 'dialog_background_light', 'layout_subtle', 'interaction_hover_dark', 'avatar_background_light',
  'avatar_background_superlight', 'accent_soft', 'semantic_success_soft', 'semantic_error_soft', 'semantic_alert_soft',
];
const darkGrounds: ShortToken[] = [
  'dialog_background_dark', 'layout_overlay_dark', 'layout_contrast', 'avatar_background_accent', 'avatar_background_dark',
  'border_accent_secondary', 'semantic_error_default', 'semantic_success',
];

/** Contrast, what is drawn, what it lies on. */
const pairs: [number, ShortToken[], ShortToken[]][] = [
  [4.5, [
    'typography_primary', 'typography_secondary', 'typography_accent', 'typography_error', 'typography_success', 'typography_alert',
    'accent_primary', 'accent_secondary', 'accent_tertiary', 'button_label_accent_secondary', 'icon_success', 'icon_error',
  ], screenGrounds],
  [3, ['icon_neutral', 'icon_accent_secondary', 'icon_alert', 'icon_rating', 'border_control', 'choice_knob_active', 'loading_accent'], screenGrounds],
  [4.5, ['typography_negative', 'icon_negative', 'button_label_negative'], darkGrounds],
  [4.5, ['typography_accent_negative'], ['dialog_background_dark']],
  [4.5, ['header_title', 'header_accent', 'header_typography_default', 'header_typography_muted'], ['header_background_default']],
  [3, ['header_icon', 'header_badge'], ['header_background_default']],
  [4.5, ['button_label_primary'], ['button_background_primary']],
  [4.5, ['choice_mark'], ['accent_primary']],
  [4.5, ['icon_dark'], ['semantic_alert']],
];

const color = (token: ShortToken): Rgb => toRgb(ColorsHelper.get(`color_${token}`)) ?? [0, 0, 0];

describe.each(Object.entries(brands))('texts and icons on their grounds, %s brand', (_, brand) => {
  it('reads', () => {
    ColorsHelper.build(brand);
    const unreadable = pairs.flatMap(([ratio, tokens, grounds]) =>
      tokens.flatMap((token) =>
        grounds
          .filter((ground) => contrast(color(token), color(ground)) < ratio)
          .map((ground) => `${token} on ${ground}: ${contrast(color(token), color(ground)).toFixed(2)} of ${ratio}`),
      ),
    );
    expect(unreadable).toEqual([]);
  });
});

it('takes the built-in colour for a missing or unreadable one', () => {
  ColorsHelper.build(getBrandColors({ accent: 'no colour', background: '', background_nav: 'rebeccapurple' }));
  expect(color('header_background_default')).toEqual([102, 51, 153]);
  expect(color('accent_primary')).toEqual(toRgb(builtInBrand.accent));
  expect(color('layout_background')).toEqual(toRgb(builtInBrand.background));
  expect(getBrandColors(null)).toEqual(builtInBrand);
});
