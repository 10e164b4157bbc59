import { getBrandColors } from './BrandColors';

/** Platforms choose their colours freely; these are as far apart as they get. For the gallery and for tests. */
export const sampleBrands = {
  'Built-in': getBrandColors(),
  Dark: getBrandColors({
    background_nav: '#101014',
    icons_nav: '#ffb300',
    title_nav: '#ffffff',
    background_button: '#ffb300',
    text_button: '#101014',
    accent: '#ffb300',
    unselected: '#8a8a93',
    main_text: '#f2f2f2',
    secondary_text: '#a0a0a8',
    border_lines: '#2c2c33',
    background: '#18181d',
  }),
  Pale: getBrandColors({
    background_nav: '#fdf1f4',
    icons_nav: '#f3b6c6',
    title_nav: '#d9a3b1',
    background_button: '#f7cfd9',
    text_button: '#ffffff',
    accent: '#f3b6c6',
    unselected: '#e5d5d9',
    main_text: '#c9b3b9',
    secondary_text: '#dccdd1',
    border_lines: '#f7e6ea',
    background: '#fffafb',
  }),
  Garish: getBrandColors({
    background_nav: '#ff00aa',
    icons_nav: '#00ff00',
    title_nav: '#ffee00',
    background_button: '#00ff00',
    text_button: '#ffee00',
    accent: '#ff6600',
    unselected: '#00ccff',
    main_text: '#0000ff',
    secondary_text: '#ff0000',
    border_lines: '#00ff00',
    background: '#ffee00',
  }),
};

export type SampleBrand = keyof typeof sampleBrands;
