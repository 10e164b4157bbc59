import { standInScript } from './standInScript';

export const WITHOUT_UNLOAD = { 'Permissions-Policy': 'unload=()' };

/** What must stay in front: a byte order mark, and the doctype with whatever may precede it. */
const PREAMBLE = /^(?:ï»¿)?(?:(?:\s|<\?[^>]*>|<!--(?:(?!-->)[^])*-->)*<!doctype[^>]*>)?/i;

/** Works on bytes, since pages come in any encoding; one in UTF-16 stays as it is. */
export const withStandIns = async (page: Blob): Promise<Blob> => {
  const start = String.fromCharCode(...new Uint8Array(await page.slice(0, 4096).arrayBuffer()));
  if (/^(?:ÿþ|þÿ)/.test(start)) return page;
  const place = PREAMBLE.exec(start)?.[0].length ?? 0;
  return new Blob([page.slice(0, place), `<script>${standInScript}</script>`, page.slice(place)]);
};
