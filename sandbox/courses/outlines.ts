/** A learning object or a folder, as its author has put it into a course. */
export interface Outline {
  /** The platform's word: "video", "test", "scormorg", "folder" ... */
  type: string;
  name: string;
  summary?: string;
  /** Shown by its player. */
  description?: string;
  /** What a folder holds, or the chapters of a SCORM package. */
  children?: Outline[];
  /** Of its files, where they aren't its own: another course's object has them too, or the company has replaced them. */
  resourceId?: number;
  /** The company has taken it out of the course. */
  isRemoved?: boolean;
  /** Locked until the object before it is completed. */
  isAfterPrevious?: boolean;
  isForDesktopOnly?: boolean;
  /** A SCORM package other than the usual ones. */
  files?: 'steaming' | 'cupping' | 'thief' | 'water' | 'chart' | 'roasts' | 'tasting';
}

const object = (type: string, name: string, more: Partial<Outline> = {}): Outline => ({ type, name, ...more });
const folder = (name: string, ...children: Outline[]): Outline => ({ type: 'folder', name, children });
const scorm = (name: string, ...chapters: string[]): Outline =>
  object('scormorg', name, { children: chapters.map((chapter) => object('scormorg', chapter)) });

/** One of everything, and nothing locked. New objects go to the end: an object's id is its place. */
export const everyType: Outline[] = [
  object('video', 'Welcome to the espresso bar', { summary: 'Freya shows you round in half a minute' }),
  object('htmlpage', 'What makes an espresso an espresso'),
  object('authoring', 'The machine, part by part', { summary: 'Twelve slides' }),
  object('file', 'Recipe card to print', { summary: 'One page, for the wall beside the grinder' }),
  folder(
    'At the grinder',
    scorm('Dialling in', 'Dose and yield', 'Time and taste', 'The morning routine'),
    scorm('Tamping without tears', 'Level, then press'),
    object('tincan', 'Spot the channelling'),
    object('aicc', 'Cleaning the burrs'),
    object('elucidat', 'A morning rush, decision by decision'),
  ),
  folder(
    'From other kitchens',
    object('youtube', 'Steaming milk in real time'),
    object('vimeo', 'A day on a coffee farm'),
    object('wistia', 'Pouring a heart'),
    object('googledrive', 'Our shared tasting notes'),
    object('lti', 'The extraction simulator'),
    folder('For the big screen', object('tincan', 'The boiler in 3D', { isForDesktopOnly: true })),
  ),
  folder(
    'Show what you can do',
    object('test', 'Espresso basics: the test', { description: 'Eight questions of eight kinds. Take your time.' }),
    object('deliverable', 'Hand in a photo of your best shot'),
    object('otj', 'One shift with a coach watching'),
    object('poll', 'How was this course?', { description: 'Three short pages that shape the next edition.' }),
  ),
  object('pdf', 'The spare parts catalogue', { summary: 'Three hundred pages' }),
];

export const stepByStep: Outline[] = [
  object('htmlpage', 'Before you open the housing', { summary: 'Plug out, pressure off, gloves on' }),
  object('htmlpage', 'Finding the leak', { isAfterPrevious: true }),
  object('htmlpage', 'Closing up and signing off', { isAfterPrevious: true }),
];

/** One of everything that plays without a connection. */
export const forTheRoad: Outline[] = [
  object('video', 'Before you set off'),
  object('htmlpage', 'What goes into the van'),
  object('authoring', 'The machine you will meet'),
  object('file', 'Checklist for the first visit'),
  scorm('Dialling in on site', 'Dose and yield', 'Time and taste', 'The morning routine'),
  scorm('Showing how to tamp', 'Level, then press'),
  object('htmlpage', 'Before you drive home', { isAfterPrevious: true }),
];

export const unrulyPackages: Outline[] = [
  { ...scorm('Steaming milk', 'Silk, not foam'), files: 'steaming' },
  { ...scorm('Cupping', 'Slurp and score'), files: 'cupping' },
  { ...scorm('Safety check', 'A package that steals'), files: 'thief' },
  { ...scorm('Water for coffee', 'Hard, soft, right'), files: 'water' },
  { ...scorm('Reading the clock', 'Time on a chart'), files: 'chart' },
  { ...scorm('Choosing a roast', 'From light to dark'), files: 'roasts' },
  { ...scorm('Finding words', 'Words for a taste'), files: 'tasting' },
];

/** Tests under every rule that an author can set. */
export const examinations: Outline[] = [
  object('test', 'Against the clock', { description: 'Two minutes, and every question wants an answer.' }),
  object('test', 'Quick fire', { description: 'Fifteen seconds for most questions.' }),
  object('test', 'Fifty ratios', { description: 'An hour of mental arithmetic, all on one page.' }),
  object('test', 'No second thoughts', {
    description: 'What you have answered stays. Fail, and you wait five minutes.',
  }),
  object('test', 'The supervised exam', { description: 'At a desk, with a camera.' }),
  object('survey', 'Were the exams fair?', { description: 'Two questions, for the examiners.' }),
];

const parts = [
  'Boiler',
  'Pump',
  'Grinder',
  'Steam wand',
  'Display',
  'Water inlet',
  'Brew group',
  'Milk system',
  'Drain',
  'Mains board',
];
const faults = [
  'is too hot',
  'stays cold',
  'does not answer',
  'leaks',
  'is blocked',
  'draws too much current',
  'rattles',
  'reads zero',
  'is slow to start',
  'needs its service',
];
const handbookTypes = ['htmlpage', 'htmlpage', 'video', 'file', 'authoring'];

/** 500 objects in ten folders. */
export const handbook: Outline[] = parts.map((part, hundred) =>
  folder(
    part,
    ...Array.from({ length: 50 }, (_, index) =>
      object(
        handbookTypes[index % handbookTypes.length] ?? 'htmlpage',
        `E${hundred * 100 + index + 100}: ${part.toLowerCase()} ${faults[index % faults.length]}`,
      ),
    ),
  ),
);

const short: Outline[] = [
  object('video', 'Why this matters'),
  object('htmlpage', 'The essentials on one page'),
  object('test', 'Check what you know'),
];

const withChapters: Outline[] = [
  object('htmlpage', 'How this course works'),
  folder(
    'The lessons',
    object('video', 'A first look'),
    object('authoring', 'Step by step'),
    scorm('Try it yourself', 'With hints', 'On your own', 'Against the clock'),
  ),
  object('file', 'A summary to keep'),
  object('test', 'Final test', { isAfterPrevious: true }),
  object('poll', 'Tell us what you think'),
];

const toRead: Outline[] = [
  object('authoring', 'The story in slides'),
  object('htmlpage', 'Questions that everybody asks'),
  object('file', 'The checklist'),
  object('poll', 'Was this useful?'),
];

/** What most e-learning courses hold. */
export const usualOutlines = [short, withChapters, toRead];

/** What goes with a classroom course or a webinar. */
export const sessionMaterial: Outline[] = [
  object('htmlpage', 'What to bring, and what to expect'),
  object('file', 'The handout'),
  object('poll', 'How was it?'),
];
