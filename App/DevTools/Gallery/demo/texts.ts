import type { GlyphName } from 'App/Theme/Icons';
import { Icons } from 'App/Theme/Icons';

const words =
  'lorem ipsum dolor sit amet consectetur adipiscing elit sed do eiusmod tempor incididunt ut labore et dolore magna aliqua enim ad minim veniam quis nostrud exercitation ullamco laboris nisi aliquip ex ea commodo consequat'.split(
    ' ',
  );

/** So many words without a meaning; another `turn` brings others. */
export const placeholderText = (count: number, turn = 0): string =>
  Array.from({ length: count }, (_, index) => words[(turn * 7 + index) % words.length]).join(' ');

export const PLACEHOLDER_PARAGRAPH = [
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit.',
  'Sed posuere, nibh at tempor vehicula, arcu justo laoreet dui, vitae egestas lectus nisl nec erat.',
  'Praesent in augue vel nulla tincidunt mattis.',
  'Donec id sapien ut magna convallis porta non a quam.',
  'Vivamus lacinia, mi eget feugiat commodo, orci ligula dictum sem, at faucibus urna lorem eu velit.',
  'Nam sit amet turpis nec lacus rhoncus pretium.',
  'Integer vitae est at risus luctus egestas.',
  'Fusce quis elit in neque ornare blandit a non nisi.',
  'Mauris ac leo eu felis varius dapibus.',
  'Aenean sodales, tortor et gravida semper, purus enim aliquet odio, id viverra nunc ex in metus.',
  'Curabitur hendrerit massa non lorem cursus.',
  'Quisque eget diam vitae ante',
].join(' ');

/** The glyph of a typed name; an empty name stands for none. */
export const toGlyph = (name: string): GlyphName | undefined => (name ? Icons.getUntyped(name) : undefined);
