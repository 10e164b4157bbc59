export interface Question {
  /** The platform's word, such as "single" or "datetime". */
  type: string;
  title: string;
  options?: string[];
  /** What somebody has answered in the checklists that are filled in already: a text, or places among the options. */
  sample: string | number | number[];
}

export interface Definition {
  id: number;
  title: string;
  description: string;
  hasNotes: boolean;
  isPassFail: boolean;
  groups: { title: string; questions: Question[] }[];
}

const single = (title: string, ...options: string[]): Question => ({ type: 'single', title, options, sample: 0 });

/** Holds every kind of question. */
export const shiftAtTheBar: Definition = {
  id: 1,
  title: 'One shift at the espresso bar',
  description: 'Fill this in right after the shift, while you still remember what went well and what did not.',
  hasNotes: true,
  isPassFail: true,
  groups: [
    {
      title: 'Before opening',
      questions: [
        { type: 'datetime', title: 'When did the shift begin?', sample: '2026-03-02 07:30:00' },
        {
          type: 'multiple',
          title: 'What was done before the first guest came?',
          options: ['Flushed the group heads', 'Dialled in the grinder', 'Checked the milk fridge', 'Purged the wand'],
          sample: [0, 1, 3],
        },
        { type: 'date', title: 'When was the water filter last changed?', sample: '2026-02-09 00:00:00' },
      ],
    },
    {
      title: 'During the shift',
      questions: [
        single('Did the shots run between 25 and 30 seconds?', 'Nearly all', 'About half', 'Only a few'),
        {
          type: 'dropdown',
          title: 'Which machine was in use?',
          options: ['Harbour, one group', 'Harbour, two groups', 'Lighthouse'],
          sample: 1,
        },
        { type: 'textfield', title: 'Which drink was ordered most?', sample: 'Flat white, by far' },
        {
          type: 'textarea',
          title: 'What would you do differently next time?',
          sample: 'Check the grind again at ten. The room gets warmer, and the shots sped up.',
        },
      ],
    },
  ],
};

const createShort = (id: number, title: string, description: string, ...questions: Question[]): Definition => ({
  id,
  title,
  description,
  hasNotes: false,
  isPassFail: false,
  groups: [{ title, questions }],
});

export const serviceVisit: Definition = {
  ...createShort(
    2,
    "A service visit at the customer's",
    'Ride along for one visit, and note what you see.',
    single('Was the machine unplugged before it was opened?', 'Yes', 'No'),
    single('Was the repair explained in plain words?', 'Yes', 'In part', 'No'),
    { type: 'textarea', title: 'What stood out?', sample: 'Left the counter cleaner than it was found.' },
  ),
  hasNotes: true,
  isPassFail: true,
};

export const supportCall = createShort(
  3,
  'Listening in on a support call',
  'One whole call, from the greeting to the notes afterwards.',
  single('Was the caller allowed to finish?', 'Always', 'Mostly', 'Rarely'),
  { type: 'textfield', title: 'One sentence that worked well', sample: 'Let us look at it together.' },
);

export const workplaceSafety = createShort(
  4,
  'Is your workplace safe?',
  '',
  {
    type: 'multiple',
    title: 'Which of these can you reach within half a minute?',
    options: ['A first-aid kit', 'A fire extinguisher', 'The main switch'],
    sample: [0, 1],
  },
  single('Are the escape routes free?', 'Yes', 'No'),
);

/** Its last question can only be answered at a desk. */
export const vanHandover = createShort(
  5,
  'Handing over a service van',
  'Both drivers walk round the van together.',
  single('Is the tool case complete?', 'Yes', 'No'),
  { type: 'signature', title: 'Signature of the next driver', sample: 'Signed' },
);
