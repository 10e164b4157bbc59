import { t, type TranslationKey } from 'App/I18n/i18n';
import type { GlyphName } from 'App/Theme/Icons';

const meanings: Partial<Record<GlyphName, TranslationKey>> = {
  'add-playlist': 'standard.Add to playlist',
  camera: 'mobile.Take a photo',
  cancel: 'standard.Cancel',
  check: 'standard.Confirm',
  close: 'standard.Close',
  delete: 'standard.Delete',
  download: 'standard._DOWNLOAD',
  edit: 'standard.Edit',
  eye: 'standard.Show',
  'eye-off': 'standard.Hide',
  'filter-list': 'standard.Filters',
  folder: 'standard.Folder',
  gallery: 'mobile.Gallery',
  info: 'standard.Details',
  lock: 'standard.locked',
  'more-vert': 'admin.Options',
  play: 'standard.START',
  plus: 'app5813.Add',
  search: 'standard.Search',
  send: 'standard.Submit',
  share: 'standard.Share',
  stop: 'standard.Cancel',
};

/** What screen readers call a button that shows this glyph alone, where the glyph always means the same. */
export const getGlyphName = (glyph: GlyphName): string | undefined => {
  const key = meanings[glyph];
  return key && t(key);
};
