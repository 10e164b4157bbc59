import { describe, expect, it } from 'vitest';

import { getBrandColors } from './BrandColors';
import { contrast, toRgb, type Rgb } from './colorMath';
import { ColorsHelper, type ColorToken } from './ColorsHelper';
import { builtInBrand } from './palette';
import { sampleBrands } from './sampleBrands';

type ShortToken = ColorToken extends `color_${infer Name}` ? Name : never;

const screenGrounds: ShortToken[] = [
  'layout_background',
  'layout_surface',
  'dialog_background_light',
  'layout_subtle',
  'interaction_hover_dark',
  'avatar_background_light',
  'avatar_background_superlight',
  'accent_soft',
  'semantic_success_soft',
  'semantic_error_soft',
  'semantic_alert_soft',
];
const darkGrounds: ShortToken[] = [
  'dialog_background_dark',
  'layout_overlay_dark',
  'layout_contrast',
  'avatar_background_accent',
  'avatar_background_dark',
  'border_accent_secondary',
  'semantic_error_default',
  'semantic_success',
];

/** Contrast, what is drawn, what it lies on. */
const pairs: [number, ShortToken[], ShortToken[]][] = [
  [
    4.5,
    [
      'typography_primary',
      'typography_secondary',
      'typography_accent',
      'typography_error',
      'typography_success',
      'typography_alert',
      'accent_primary',
      'accent_secondary',
      'accent_tertiary',
      'button_label_accent_secondary',
      'icon_success',
      'icon_error',
    ],
    screenGrounds,
  ],
  [
    3,
    [
      'icon_neutral',
      'icon_accent_secondary',
      'icon_alert',
      'icon_rating',
      'border_control',
      'choice_knob_active',
      'loading_accent',
    ],
    screenGrounds,
  ],
  [4.5, ['typography_negative', 'icon_negative', 'button_label_negative'], darkGrounds],
  [4.5, ['typography_accent_negative'], ['dialog_background_dark']],
  [4.5, ['header_title', 'header_accent', 'header_typography_muted'], ['header_background_default']],
  [3, ['header_icon', 'header_badge'], ['header_background_default']],
  [4.5, ['button_label_primary'], ['button_background_primary']],
  [4.5, ['choice_mark'], ['accent_primary']],
  [4.5, ['icon_dark'], ['semantic_alert']],
];

const color = (token: ShortToken): Rgb => toRgb(ColorsHelper.get(`color_${token}`)) ?? [0, 0, 0];

describe.each(Object.entries(sampleBrands))('texts and icons on their grounds, %s brand', (_, brand) => {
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
