/** What a cover shows, drawn on a 64 by 64 field in white. */
const motifs = {
  cup: '<path d="M12 22h32v16a12 12 0 0 1-12 12h-8a12 12 0 0 1-12-12zM44 26h4a7 7 0 0 1 0 14h-5M22 8c-3 4 3 5 0 9M33 8c-3 4 3 5 0 9"/>',
  shield: '<path d="M32 8l20 7v14c0 14-9 23-20 27-11-4-20-13-20-27V15zM23 32l7 7 12-14"/>',
  people:
    '<circle cx="24" cy="22" r="8"/><circle cx="44" cy="25" r="6"/><path d="M8 50c0-11 7-17 16-17s16 6 16 17M43 35c8 0 13 5 13 14"/>',
  chart: '<path d="M10 10v44h44M20 44V32M31 44V22M42 44V14"/>',
  box: '<path d="M32 8l22 11v26L32 56 10 45V19zM10 19l22 11 22-11M32 30v26M21 13l22 11"/>',
  globe:
    '<circle cx="32" cy="32" r="23"/><path d="M9 32h46M32 9c9 7 11 15 11 23s-2 16-11 23c-9-7-11-15-11-23s2-16 11-23z"/>',
  wrench: '<path d="M51 15a13 13 0 0 1-17 16L18 49a6 6 0 0 1-8-8l18-16A13 13 0 0 1 44 8l-7 8 2 7 7 2z"/>',
  speech: '<path d="M10 12h44v30H32L20 54V42H10zM20 23h24M20 31h16"/>',
  leaf: '<path d="M12 52C10 26 26 10 54 10c0 28-14 42-36 38M12 54c6-14 16-22 28-28"/>',
  lock: '<path d="M14 28h36v26H14zM22 28V19a10 10 0 0 1 20 0v9M32 38v7"/>',
} as const;

export type Motif = keyof typeof motifs;

/** A dark colour with its light one. */
export const grounds = [
  ['#1F6F5C', '#7FC4A4'],
  ['#2E4A86', '#7DA7E0'],
  ['#A8482A', '#F0A878'],
  ['#5A3F86', '#B79AE0'],
  ['#1E6C86', '#86CBDD'],
  ['#7A3358', '#DE93B4'],
  ['#5C6426', '#BCC77A'],
  ['#33414D', '#93A7B6'],
] as const;

const isMotif = (name: string): name is Motif => Object.hasOwn(motifs, name);

export const toMotif = (name: string): string => motifs[isMotif(name) ? name : 'cup'];

/** The picture of a course or plan, as wide as cards show it: a motif on a calm ground, the same for the same seed. */
export const drawCover = (name: string, seed: number): string => {
  const [dark, light] = grounds[seed % grounds.length] ?? grounds[0];
  const x = 480 + ((seed * 97) % 260);
  const y = 50 + ((seed * 61) % 220);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 400" width="800" height="400">
<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${dark}"/><stop offset="1" stop-color="${light}"/></linearGradient></defs>
<rect width="800" height="400" fill="url(#g)"/>
<g fill="#fff"><circle cx="${x}" cy="${y}" r="230" opacity=".08"/><circle cx="${x}" cy="${y}" r="150" opacity=".08"/><path d="M0 ${290 + (seed % 5) * 12}c160-70 300 50 460-10s240-40 340 0v200H0z" opacity=".1"/></g>
<g transform="translate(272 44) scale(4)" fill="none" stroke="#fff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round">${toMotif(name)}</g>
</svg>`;
};
