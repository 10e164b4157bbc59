// Drawn here, so that the gallery is complete without a connection and the same on every machine.
const toUri = (width: number, height: number, drawing: string): string =>
  `data:image/svg+xml;utf8,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${drawing}</svg>`)}`;

const drawSky = (top: string, bottom: string, height: number) =>
  `<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="100%" height="${height}" fill="url(#s)"/>`;

const hills = [
  ['#f6b38a', '#fbe3c8', '#c9775c', '#8f4f50', '#4c3346'],
  ['#7fb6dd', '#e3f1f5', '#6f9fb0', '#3f7283', '#214957'],
  ['#9bc7b0', '#eef4dc', '#77a778', '#4a7f5d', '#274f43'],
] as const;

/** Hills at one of three times of the day. */
export const getLandscape = (time: 0 | 1 | 2): string => {
  const [top, bottom, far, middle, near] = hills[time];
  return toUri(
    800,
    600,
    `${drawSky(top, bottom, 600)}<circle cx="${240 + time * 170}" cy="${210 - time * 24}" r="54" fill="#fff" opacity=".85"/>
<path d="M0 390 150 270l120 90 170-150 160 150 90-60 110 90v210H0z" fill="${far}"/>
<path d="M0 450c140-80 260-50 390-10s270 10 410-70v230H0z" fill="${middle}"/>
<path d="M0 530c180-60 330-10 480 0s220-30 320-60v130H0z" fill="${near}"/>`,
  );
};

const person = (x: number, scale: number, skin: string, hair: string, shirt: string) =>
  `<g transform="translate(${x} 0) scale(${scale})"><path d="M-64 256c0-54 24-82 64-82s64 28 64 82z" fill="${shirt}"/><path d="M-16 150h32v34c0 20-32 20-32 0z" fill="${skin}"/><path d="M-48 112c-6-50 20-76 48-76s54 26 48 76l6 40h-108z" fill="${hair}"/><ellipse cy="114" rx="36" ry="43" fill="${skin}"/><path d="M-38 104c8-28 30-38 52-36 14 2 24 14 24 36 4-40-12-62-38-62s-42 22-38 62z" fill="${hair}"/></g>`;

export const PORTRAIT = toUri(
  256,
  256,
  `<rect width="256" height="256" fill="#f2c9a5"/>${person(128, 1, '#c98d68', '#3a2a2c', '#2f6f73')}`,
);

export const PEOPLE = toUri(
  1024,
  768,
  `${drawSky('#dfe9ee', '#c3d5dc', 768)}<g transform="translate(0 153) scale(2.4)">${person(92, 1, '#8c5a40', '#221a1c', '#d9804f')}${person(336, 1, '#eac09d', '#9a5b32', '#3f6ea8')}${person(214, 1, '#c98d68', '#3a2a2c', '#2f6f73')}</g>`,
);

export const AWARD = toUri(
  256,
  256,
  '<rect width="256" height="256" fill="#fff1cf"/><path d="m88 138-30 84 38-8 22 32 26-82zM168 138l30 84-38-8-22 32-26-82z" fill="#c9563c"/><circle cx="128" cy="108" r="72" fill="#f0b429"/><circle cx="128" cy="108" r="54" fill="#ffd76a"/><path d="m128 70 12 25 27 4-20 19 5 27-24-13-24 13 5-27-20-19 27-4z" fill="#c98410"/>',
);
