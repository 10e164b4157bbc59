import { html } from '../answers';
import { setObjectStatus } from '../courses/progress';
import type { Platform } from '../data';
import { behindCdn, getPdfAddress, media, withoutScheme } from '../media/library';
import { makePdf } from '../media/pdf';
import { foreign } from '../routing';
import type { ObjectKind, Visit } from './data';
import { drawPage } from './pages';

interface Lesson {
  /** The titles of the pages that teach it; the last lesson is for all others. */
  titles: RegExp;
  picture: 'cappuccino' | 'showroom' | 'classroom';
  alt: string;
  opening: string;
  numbers: [name: string, value: string][];
  advice: string;
  trouble: string;
}

const lessons: readonly Lesson[] = [
  {
    titles: /van|drive|housing|leak|signing off|^E\d/,
    picture: 'showroom',
    alt: 'A machine on the counter of a showroom',
    opening: 'Most visits go well because somebody has thought of them the evening before.',
    numbers: [
      ['Cooling down', '20 minutes'],
      ['Pump pressure', '9 bar'],
      ['Seals to bring', 'Two of each size'],
    ],
    advice: 'Take a photo before you loosen anything. It is the fastest way to put everything back.',
    trouble:
      'Listen first, then look for water, and only then reach for a tool. Half of all faults show by themselves.',
  },
  {
    titles: /course works|essentials/,
    picture: 'classroom',
    alt: 'Colleagues in a classroom',
    opening: 'Small steps, each for a short break. Stop whenever you like, and go on where you left.',
    numbers: [
      ['The longest lesson', '8 minutes'],
      ['To pass the test', '5 of 8 points'],
      ['Attempts', 'As many as you need'],
    ],
    advice: 'Try each step at your own workplace on the same day. What the hands have done stays.',
    trouble: 'Ask below the course. A colleague who has made the same mistake usually answers within the day.',
  },
  {
    titles: /./,
    picture: 'cappuccino',
    alt: 'A cappuccino on the counter',
    opening: 'Good work at the bar is mostly the same few things, done in the same order every time.',
    numbers: [
      ['Coffee in', '18 g'],
      ['Espresso out', '36 g'],
      ['Time', '25 to 30 seconds'],
    ],
    advice: 'Change one thing at a time, and write down what you changed. Whoever has the next shift will thank you.',
    trouble:
      'Look before you adjust. A wet puck, a loud pump or a drip under the group tells you more than the taste does.',
  },
];

const drawLesson = (title: string, platform: Platform): string => {
  const lesson = lessons.find(({ titles }) => titles.test(title));
  if (!lesson) return '';
  const rows = lesson.numbers.map(([name, value]) => `<tr><th>${name}</th><td>${value}</td></tr>`).join('');
  return `<img src="${media(platform).pictures[lesson.picture]}" alt="${lesson.alt}">
<p>${lesson.opening} This page has the rest in brief; <a href="#more">more to read</a> stands at its end.</p>
<h2>Three numbers to know</h2><table>${rows}</table>
<aside>${lesson.advice}</aside>
<h2>When something is off</h2><p>${lesson.trouble}</p>`;
};

/** The markup of an HTML page, with a link of each kind: into the page, the app, a file and another site. */
export const drawHtmlObject = (title: string, platform: Platform): string =>
  drawPage(
    title,
    `${drawLesson(title, platform)}
<h2 id="more">More to read</h2>
<ul>
<li><a href="/learn/courses/13/your-first-repair">The course on your first repair</a></li>
<li><a href="${media(platform).pdf}">The barista’s handbook (PDF)</a></li>
<li><a href="${platform.foreignAddress}/journal/water">Why water matters</a></li>
<li><a href="${platform.foreignAddress}/journal/milk" target="_blank">Milk, in a window of its own</a></li>
</ul>`,
  );

const FILE_TEXT = [
  '# Espresso',
  '18 g in, 36 g out, 25 to 30 seconds.',
  '# Milk',
  'Cold jug, cold milk, stop at 60 °C.',
];

/** The document of a file object. */
export const makeFileObject = (title: string) => makePdf({ title, parts: FILE_TEXT });

const complete = (visit: Visit) => setObjectStatus(visit, visit.object.id, 'completed');

export const htmlPage: ObjectKind = {
  track(visit) {
    complete(visit);
    return { contents: drawHtmlObject(visit.object.name, visit.platform) };
  },
};

export const file: ObjectKind = {
  launch: async ({ object }) => ({
    filename: `${object.name.toLowerCase().replace(/\W+/g, '-')}.pdf`,
    filesize: String((await makeFileObject(object.name)).length),
  }),
  track(visit) {
    complete(visit);
    return { url: withoutScheme(behindCdn(getPdfAddress(visit.platform, visit.object.name, ...FILE_TEXT))) };
  },
};

export const driveDocument: ObjectKind = {
  track(visit) {
    complete(visit);
    return { url: `${visit.platform.foreignAddress}/shared-documents/tasting-notes` };
  },
};

const articles = {
  water: {
    title: 'Why water matters',
    text: 'An espresso is nine tenths water. Too hard, and the boiler furs up; too soft, and the cup tastes hollow.',
    next: 'milk',
  },
  milk: {
    title: 'Milk, and when to stop',
    text: 'Milk is sweetest at about sixty degrees. When the jug is too hot to hold, it has been too hot for a while.',
    next: 'water',
  },
} as const;

/** Outside sites that content and assets link to. */
export const outsideRoutes = [
  ...Object.entries(articles).map(([name, { title, text, next }]) =>
    foreign.get(`/journal/${name}`, ({ platform }) =>
      html(
        drawPage(
          title,
          `<img src="${media(platform).pictures.beans}" alt=""><p>${text}</p>
<p>Read on: <a href="${next}">${articles[next].title}</a></p>`,
        ),
      ),
    ),
  ),
  foreign.get('/shared-documents/tasting-notes', () =>
    html(
      drawPage(
        'Tasting notes',
        `<table><tr><th>Monday</th><td>Red apple, a little thin</td></tr>
<tr><th>Tuesday</th><td>One step finer: caramel, round</td></tr></table>`,
      ),
    ),
  ),
];
