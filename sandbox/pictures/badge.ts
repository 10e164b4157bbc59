import { grounds, toMotif } from './cover';

const EDGE = Array.from({ length: 24 }, (_, point) => {
  const angle = (point * Math.PI) / 12;
  const radius = point % 2 ? 90 : 98;
  return `${(100 + radius * Math.sin(angle)).toFixed(1)},${(100 - radius * Math.cos(angle)).toFixed(1)}`;
}).join(' ');

/** A medal: a motif within a toothed edge, always the same for the same seed. */
export const drawBadge = (name: string, seed: number): string => {
  const [dark, light] = grounds[seed % grounds.length] ?? grounds[0];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="200" height="200">
<polygon points="${EDGE}" fill="${dark}" stroke="${dark}" stroke-width="4" stroke-linejoin="round"/>
<circle cx="100" cy="100" r="76" fill="${light}" opacity=".35"/>
<circle cx="100" cy="100" r="76" fill="none" stroke="#fff" stroke-width="4" opacity=".85"/>
<g transform="translate(49 49) scale(1.6)" fill="none" stroke="#fff" stroke-width="3.4" stroke-linecap="round" stroke-linejoin="round">${toMotif(name)}</g>
</svg>`;
};
