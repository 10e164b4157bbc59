import { cup, grinder, machine, tamper } from '../../sandbox/media/drawings';
import type { Slide } from '../../sandbox/media/slides';

export interface Shot {
  seconds: number;
  slide: Slide;
  /** What the voice says, by language of the captions. */
  words: { en: string; de: string };
}

export const film: Shot[] = [
  {
    seconds: 4,
    slide: {
      label: 'Barista basics',
      title: 'Espresso in four steps',
      text: 'From the bean to the cup.',
      drawing: cup,
    },
    words: { en: 'A good espresso takes four steps.', de: 'Ein guter Espresso braucht vier Schritte.' },
  },
  {
    seconds: 5,
    slide: { label: 'Step 1', title: 'Grind', text: 'Eighteen grams, fresh and fine.', drawing: grinder },
    words: { en: 'First, grind eighteen grams of fresh beans.', de: 'Zuerst achtzehn Gramm frische Bohnen mahlen.' },
  },
  {
    seconds: 5,
    slide: { label: 'Step 2', title: 'Tamp', text: 'Level the coffee. Press once.', drawing: tamper },
    words: { en: 'Level the coffee, and press it down once.', de: 'Das Kaffeemehl ebnen und einmal andrücken.' },
  },
  {
    seconds: 5,
    slide: { label: 'Step 3', title: 'Brew', text: 'Nine bar, for 27 seconds.', drawing: machine },
    words: { en: 'Brew for about twenty-seven seconds.', de: 'Etwa siebenundzwanzig Sekunden brühen.' },
  },
  {
    seconds: 5,
    slide: { label: 'Step 4', title: 'Serve', text: 'At once, in a warm cup.', drawing: cup },
    words: { en: 'Serve it at once, in a warm cup. Enjoy!', de: 'Sofort in einer warmen Tasse servieren. Zum Wohl!' },
  },
];

/** One sentence every five seconds. */
export const talk = [
  'Welcome to the coffee break. Today: water.',
  'Nine tenths of an espresso are water.',
  'Hard water leaves scale in the boiler.',
  'Very soft water makes the coffee taste sour.',
  'So test the water, before you choose a filter.',
  'Thank you for listening. See you next week.',
];

export const handbook = (pictures: Record<'showroom' | 'beans' | 'cappuccino' | 'classroom', Uint8Array>) => ({
  title: 'The showroom handbook',
  parts: [
    'Most customers decide after the first sip. These pages tell how to get a machine ready for that moment, and how to leave it for the next colleague.',
    pictures.showroom,
    '# Before the doors open',
    'Switch the machine on fifteen minutes ahead and lock the handle in, so that it warms up too. Fill the tank with filtered water. Put six cups on the tray. Brew one espresso and pour it away: the first of the day never counts.',
    'Look at the gauge while it runs. The needle belongs in the green. If it stays below, grind finer; if only drops come, grind coarser.',
    pictures.beans,
    '# Beans',
    'Open one bag at a time and write the day on it. Beans are at their best between one and six weeks after roasting. Keep them closed, dry and out of the sun, and never in the fridge.',
    '# The house recipe',
    'Eighteen grams of coffee give thirty-six grams of espresso in twenty-seven seconds. Change one thing at a time, and begin with the grind.',
    'For a cappuccino, stretch cold milk for three seconds, then let it roll until the jug is just too hot to hold. Wipe the wand and blow it through before you pour.',
    pictures.cappuccino,
    '# Let them try',
    'Hand over the tamper after the first cup. A customer who has made a good espresso asks about delivery; one who has only watched asks about the price.',
    '# At closing time',
    'Backflush with a spoon of cleaner, then five times with water. Empty the drip tray and the hopper. Note anything that dripped, hissed or rattled on a service ticket.',
    pictures.classroom,
    '# Where to learn more',
    'Book a day at the test bench. There is a seat for every new colleague in the first three months.',
  ],
});
