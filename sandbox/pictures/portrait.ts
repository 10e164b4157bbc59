const skins = ['#F6D3BD', '#EDBE9F', '#D59A73', '#A96B45', '#7A4A2E', '#5B3522'];
const hairs = ['#2B211D', '#4A2F22', '#7B4B2A', '#B9803F', '#D9B26A', '#8A8F94'];
const grounds = ['#DCEBE5', '#E6E3F4', '#FBE9D9', '#DDE9F6', '#F7E1E3', '#EEF0D9'];
const clothes = ['#1F6F5C', '#3C4F8A', '#B4532F', '#2F7F9B', '#8B3F63', '#5E6B2F'];

const pick = <Item>(items: readonly Item[], seed: number): Item => items[seed % items.length] as Item;

/** Hair behind the head, then in front of it. */
const cuts = [
  ['', '<path d="M52 88c0-34 20-50 48-50s48 16 48 50c-8-18-22-26-48-26s-40 8-48 26z"/>'],
  [
    '<path d="M46 92c0-38 24-58 54-58s54 20 54 58v52c0 8-8 14-16 14H62c-8 0-16-6-16-14z"/>',
    '<path d="M56 92c4-26 18-38 48-36 22 2 36 14 40 36-18-4-34-12-46-24-8 12-22 20-42 24z"/>',
  ],
  [
    '<circle cx="100" cy="34" r="18"/>',
    '<path d="M54 90c-2-32 18-48 46-48s48 16 46 48c-10-14-22-22-46-22s-36 8-46 22z"/>',
  ],
  [
    '<path d="M50 90c0-34 22-52 50-52s50 18 50 52v30H50z"/>',
    '<path d="M54 92c0-30 16-46 46-46s46 16 46 46c-6-12-14-18-24-20-20 6-46 4-58-2-4 6-8 12-10 22z"/>',
  ],
  ['', '<path d="M50 94c-4-36 18-56 50-56 30 0 54 18 50 54-6-8-10-16-13-26-22 5-50 3-70-5-8 8-13 18-17 33z"/>'],
] as const;

/** Skin, hair and cut of the people of the sandbox, by their places in the lists above; the first is person 101. */
const looks = '033 400 301 214 003 504 041 124 042 200 131 030 212 024 203 400 043 304 111 144 211 500 053 310'.split(
  ' ',
);

/** A friendly face, always the same for the same person. */
export const drawPortrait = (id: number): string => {
  const [skinPlace, hairPlace, cutPlace] = Array.from(looks[id - 101] ?? pick(looks, id), Number);
  const skin = pick(skins, skinPlace ?? 0);
  const hair = pick(hairs, hairPlace ?? 0);
  const [back, front] = pick(cuts, cutPlace ?? 0);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="200" height="200">
<rect width="200" height="200" fill="${pick(grounds, id * 5)}"/>
<g fill="${hair}">${back}</g>
<path d="M22 200c2-36 34-52 78-52s76 16 78 52z" fill="${pick(clothes, id * 13 + 3)}"/>
<path d="M82 124h36v28c0 10-8 16-18 16s-18-6-18-16z" fill="${skin}"/>
<path d="M82 136c10 8 26 8 36 0v8c-10 8-26 8-36 0z" opacity=".12"/>
<ellipse cx="100" cy="96" rx="40" ry="46" fill="${skin}"/>
<g fill="${hair}">${front}</g>
<g fill="#2A2320"><circle cx="85" cy="98" r="3.6"/><circle cx="115" cy="98" r="3.6"/></g>
<path d="M87 118c8 8 18 8 26 0" fill="none" stroke="#2A2320" stroke-width="3.2" stroke-linecap="round"/>
</svg>`;
};
