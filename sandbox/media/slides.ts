import { escapeText } from '../answers';
import { cup, grinder, machine, place, tamper } from './drawings';

export interface Slide {
  title: string;
  text: string;
  /** Above the title: "Step 2", or the deck's name. */
  label?: string;
  /** In the corner: "3 / 12". */
  counter?: string;
  drawing?: (time?: number) => string;
}

const FONT = 'Noto Sans, Segoe UI, Helvetica, Arial, sans-serif';

/** A picture of 960 by 540. */
export const toPicture = (content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 960 540" width="1280" height="720" font-family="${FONT}">${content}</svg>`;

const wrap = (text: string, width: number): string[] =>
  text.match(new RegExp(String.raw`\S.{0,${width - 1}}(?=\s|$)|\S{${width}}`, 'g')) ?? [];

const drawLines = (lines: string[], top: number, height: number, style: string) =>
  lines.map((line, index) => `<text x="64" y="${top + index * height}" ${style}>${escapeText(line)}</text>`).join('');

/** `time` moves the drawing and `opacity` fades all but the ground, for the frames of a film. */
export const drawSlide = (
  { title, text, label = '', counter = '', drawing = machine }: Slide,
  time?: number,
  opacity = 1,
): string => {
  const heading = wrap(title, 17).slice(0, 3);
  const body = wrap(text, 32).slice(0, 4);
  const top = 262 - heading.length * 27 - body.length * 15;
  return toPicture(`<rect width="960" height="540" fill="#F6F1E7"/><circle cx="720" cy="270" r="215" fill="#CFE4DA"/>
<rect y="440" width="960" height="100" fill="#E6D3B5"/>
<rect x="64" y="44" width="36" height="36" rx="11" fill="#1F6F5C"/>
<path d="M70 58c4-5 8-5 12 0s8 5 12 0M70 66c4-5 8-5 12 0s8 5 12 0" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round"/>
<text x="112" y="69" font-size="19" font-weight="700" fill="#17231F">Tidewell Academy</text>
<text x="64" y="498" font-size="20" fill="#4A3B24">${escapeText(counter)}</text>
<g opacity="${opacity}">${place(720, 446, 1, drawing(time))}
${drawLines(wrap(label, 40).slice(0, 1), top - 14, 0, 'font-size="20" font-weight="700" fill="#A8482A"')}
${drawLines(heading, top + 40, 54, 'font-size="46" font-weight="700" fill="#17231F"')}
${drawLines(body, top + 34 + heading.length * 54, 34, 'font-size="24" fill="#44534E"')}</g>`);
};

export const DECK_TITLE = 'A good espresso, every time';

const deck: Slide[] = [
  { title: DECK_TITLE, text: 'What to show a customer in the first ten minutes with a new machine.' },
  { title: 'Warm it up', text: 'Give the machine fifteen minutes, with the handle locked in. Warm the cups on top.' },
  { title: 'Fresh beans', text: 'They are at their best between one and six weeks after roasting.', drawing: grinder },
  {
    title: 'Weigh the dose',
    text: 'Eighteen grams for a double. Keep it the same while you try things.',
    drawing: grinder,
  },
  { title: 'Level, then tamp', text: 'Straight matters more than strong. Press once.', drawing: tamper },
  { title: 'Watch the gauge', text: 'The needle should settle in the green, at about nine bar.' },
  { title: 'Count to 27', text: 'Thirty-six grams should be in the cup after 25 to 30 seconds.' },
  { title: 'Sour? Grind finer', text: 'The water ran through too fast. Change one step at a time.', drawing: grinder },
  { title: 'Bitter? Grind coarser', text: 'The water took too long. Throw the next two grams away.', drawing: grinder },
  { title: 'Milk at 60 degrees', text: 'Stop when the jug is just too hot to hold.', drawing: cup },
  { title: 'Leave it clean', text: 'Knock out, rinse, wipe the wand. Backflush every evening.', drawing: tamper },
  { title: 'Now taste it', text: 'The scale gets you close. The last word belongs to the cup.', drawing: cup },
];

export const DECK_LENGTH = deck.length;

/** One page, counted from 1, of a deck of any name and length. */
export const drawDeckPage = (title: string, page: number, count: number): string => {
  const slide = deck[page === 1 ? 0 : 1 + ((page - 2) % (deck.length - 1))];
  const own = page === 1 ? { title } : { label: title };
  return drawSlide({ title, text: '', ...slide, ...own, counter: `${page} / ${count}` });
};
