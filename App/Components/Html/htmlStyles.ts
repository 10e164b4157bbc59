import type { MixedStyleDeclaration, MixedStyleRecord } from '@native-html/render';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Typographies } from 'App/Theme/Typographies';
import type { TypographyName } from 'App/Theme/Typographies';

const toHtmlStyle = (typography: TypographyName): MixedStyleDeclaration => {
  const { fontFamily, fontSize, lineHeight, fontWeight } = Typographies[typography];
  return { fontFamily, fontSize, lineHeight, fontWeight };
};

export const getBaseStyle = (typography: TypographyName, color: string): MixedStyleDeclaration => ({ ...toHtmlStyle(typography), color });

const makeTagsStyles = (): MixedStyleRecord => ({
  h1: { ...toHtmlStyle('title_02'), marginTop: 16, marginBottom: 8 },
  h2: { ...toHtmlStyle('title_03'), marginTop: 16, marginBottom: 8 },
  h3: { ...toHtmlStyle('title_04'), marginTop: 12, marginBottom: 4 },
  h4: { ...toHtmlStyle('title_05'), marginTop: 12, marginBottom: 4 },
  h5: { ...toHtmlStyle('title_05'), marginTop: 12, marginBottom: 4 },
  h6: { ...toHtmlStyle('title_05'), marginTop: 12, marginBottom: 4 },
  p: { marginTop: 0, marginBottom: 8 },
  ul: { marginTop: 0, marginBottom: 8 },
  ol: { marginTop: 0, marginBottom: 8 },
  img: { borderRadius: 8 },
  a: { color: ColorsHelper.get('color_typography_accent'), textDecorationColor: ColorsHelper.get('color_typography_accent') },
  mention: { color: ColorsHelper.get('color_accent_secondary'), textDecorationLine: 'underline', fontWeight: '600' },
});

let revision = -1;
let tagsStyles: MixedStyleRecord;

/** Headings and paragraphs of pasted texts take the client's own type scale and rhythm. The same object until the colours change. */
export const getTagsStyles = (): MixedStyleRecord => {
  if (revision !== ColorsHelper.revision) {
    revision = ColorsHelper.revision;
    tagsStyles = makeTagsStyles();
  }
  return tagsStyles;
};
