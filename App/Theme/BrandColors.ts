import { type RemoteColors, RemoteConfig } from 'App/Platform/RemoteConfig';

import { builtInBrand, type BrandColors } from './palette';

/** Brand colours as the platform and the editions write them. */
export type RawBrandColors = { [Name in keyof RemoteColors]: RemoteColors[Name] | null };

/** Missing colours take the built-in ones, not those of the platform shown before. */
export const getBrandColors = (colors?: RawBrandColors | null): BrandColors => ({
  backgroundNav: colors?.background_nav || builtInBrand.backgroundNav,
  iconsNav: colors?.icons_nav || builtInBrand.iconsNav,
  titleNav: colors?.title_nav || builtInBrand.titleNav,
  backgroundButton: colors?.background_button || builtInBrand.backgroundButton,
  textButton: colors?.text_button || builtInBrand.textButton,
  accent: colors?.accent || builtInBrand.accent,
  unselected: colors?.unselected || builtInBrand.unselected,
  mainText: colors?.main_text || builtInBrand.mainText,
  secondaryText: colors?.secondary_text || builtInBrand.secondaryText,
  borderLines: colors?.border_lines || builtInBrand.borderLines,
  background: colors?.background || builtInBrand.background,
});

/** The colours of a branded edition, until its platform answers. */
export const getDefaultBrandColors = (): BrandColors => getBrandColors(RemoteConfig.get('COLORS'));
