import { Locales } from 'App/Platform/Locales';
import { getOwn } from 'App/Utils/Basics/getOwn';

import { glyphs } from './glyphs';

export type GlyphName = keyof typeof glyphs;

export const glyphNames = Object.keys(glyphs) as GlyphName[];

/** Kinds of learning objects and assets. */
export const LO_ITEMS_MAP: Readonly<Record<string, GlyphName>> = {
  elearning: 'e-learning',
  'e-learning': 'e-learning',
  learning_plan: 'learning-plan',
  classroom: 'classroom',
  webinar: 'webinar',
  '1': 'play-circle-outline',
  '2': 'html-page',
  '3': 'excel',
  '4': 'slideshow',
  '5': 'pdf',
  '6': 'html-page',
  '7': 'image',
  '8': 'flag',
  '9': 'flag',
  '10': 'document',
  '11': 'document',
  '12': 'play-circle-outline',
  '13': 'zip',
  '15': 'link',
  '16': 'google',
  '17': 'google',
  '18': 'google',
  '19': 'playlist',
  '20': 'youtube',
  '21': 'vimeo',
  '22': 'wistia',
  '23': 'video',
  scormorg: 'e-learning',
  tincan: 'e-learning',
  aicc: 'e-learning',
  elucidat: 'e-learning',
  lti: 'globe',
  test: 'assignment',
  poll: 'questions',
  survey: 'questions',
  otj: 'clipboard',
  deliverable: 'assignment',
  authoring: 'slideshow',
  html: 'html-page',
  htmlpage: 'html-page',
  file: 'file',
  video: 'video',
  images: 'image',
  ppt: 'slideshow',
  googledrive: 'google',
  youtube: 'youtube',
  vimeo: 'vimeo',
  wistia: 'wistia',
  'e-signature': 'edit',
};

export const ICONS_MAP = Object.fromEntries(glyphNames.map((name) => [name, name])) as Readonly<
  Record<GlyphName, GlyphName>
>;

const MIRRORED: Readonly<Record<string, GlyphName>> = {
  'arrow-left': 'arrow-right',
  'arrow-right': 'arrow-left',
  'chevron-left': 'chevron-right',
  'chevron-right': 'chevron-left',
};

const getUntyped = (name: string, fallback?: GlyphName): GlyphName => {
  const wanted = (Locales.isRightToLeft() && getOwn(MIRRORED, name)) || name;
  return getOwn(LO_ITEMS_MAP, wanted) ?? getOwn<GlyphName>(ICONS_MAP, wanted) ?? fallback ?? 'document';
};

export type IconName = GlyphName | 'elearning' | 'learning_plan';

export const Icons = {
  /** The glyph of an icon's name; arrows and chevrons point the other way in right-to-left layouts. */
  get: (name: IconName, fallback?: GlyphName): GlyphName => getUntyped(name, fallback),
  /** The same for names that come from data. */
  getUntyped,
};
