import type { RawMentionReference } from 'App/Mappers/Comments/answer';

import { scatter } from '../courses/catalogue';
import { Discussions, type NewPost, type Post, type Subject, type Thread } from './posts';

/** "{@117}" mentions a person, "{#12}" an asset, "{/2}" a channel. An answer that begins with "* " is the best. */
type Answer = [authorId: number, text: string, ...answers: Answer[]];
type Sample = [hoursAgo: number, kind: Thread['kind'], subject: Subject, ...post: Answer];

const espresso = { assetId: 1 };
const course = { courseId: 12 };

// oxfmt-ignore
const samples: readonly Sample[] = [
  [150, 'comment', espresso, 119, 'We show this to every new colleague in the showroom. Thank you, {@117}!',
    [117, 'That makes my day. A second part on milk is on its way.']],
  [96, 'question', espresso, 101, 'My shots run through in 15 seconds even on the finest setting. What would you check first?',
    [110, 'The age of the beans. After six weeks no grinder can save them.'],
    [117, 'Weigh the dose: at 16 g the basket is too empty. Page 2 of {#12} has a table.', [119, 'That table hangs beside our grinder.']],
    [122, 'If the grinder has done 600 kg, look at the burrs: {#27}']],
  [50, 'comment', espresso, 101, 'Two things I took away:\n1. Change one thing at a time.\n2. Taste before you measure ☕'],
  [26, 'question', espresso, 108, 'Does the same recipe work for decaf?',
    [117, '* Nearly. Grind one step finer and stop two seconds earlier. There is more in {/2}.']],
  [3, 'comment', espresso, 104, 'Short, clear and no jargon. I have sent it to three dealers already.'],
  [70, 'comment', { assetId: 12 }, 105, 'The drawings on page 3 are lovely.'],
  [30, 'question', { assetId: 12 }, 116, 'May we print this for customers?', [123, '* Yes, as long as the cover stays as it is.']],
  [44, 'comment', { assetId: 2 }, 123, 'The green counter was worth the wait.'],
  [120, 'question', { assetId: 3 }, 110, 'From which hardness on do you recommend a filter?', [122, 'From 8 °dH. Below that it only costs flavour.']],
  [200, 'comment', { assetId: 21 }, 113, 'We use this in the onboarding now. Well done, {@101}.'],

  [170, 'forum', course, 106, 'Good pace, and the pictures help a lot.'],
  [75, 'forum', course, 101, 'I did this on the train.<br />Downloading it first works well.'],
  [8, 'forum', course, 113, 'I would have liked one more example at the end, otherwise very clear.'],
  [110, 'question', { ...course, loId: 12_001 }, 101, 'Is the pressure in the video the same for the Cove and the Fjord?',
    [109, 'Yes, nine bar on both.'], [110, 'The Fjord starts softer, but ends at the same pressure.']],
  [20, 'question', { ...course, loId: 12_003 }, 112, 'Can I get these slides on paper?',
    [102, '* Yes, they are among the files of this course.', [112, 'Found them, thanks.']]],

  [5, 'question', { channelId: 1 }, 119, 'A customer’s Fjord shows E04 every Monday morning, and never on other days. Any ideas, {@110}?',
    [110, '* The line drains over the weekend. Fit a check valve, and see {#7} for the rest.'], [109, 'We saw the same in the lab with long hoses.']],
  [14, 'question', { channelId: 5 }, 101, 'How do you keep one-to-ones useful when half of the team works in the field?',
    [113, 'Keep the date, shorten the call. Fifteen minutes every week beat an hour once a month.'], [103, 'I ride along once a quarter. The best talks happen in the van.']],
  [33, 'question', { channelId: 3 }, 112, 'Do gloves have to be worn for the new citric descaler too?', [109, '* Yes, gloves and goggles. {#32} explains why.']],
  [58, 'question', { channelId: 8 }, 107, 'Is there a safe way to send a salary list to our tax adviser?', [114, 'Use the transfer portal, never mail. I will show you tomorrow.']],
  [82, 'question', { channelId: 4 }, 108, 'What do you answer when a hotel asks for a five-year warranty?'],
  [130, 'question', { channelId: 7 }, 116, 'Who approves a pallet that is higher than 1.60 m?', [106, 'The shift lead, in writing.']],
  [190, 'question', { channelId: 11 }, 111, 'How much of a Fjord can be recycled? I need a figure for the brochure.', [105, '* 94 % by weight.']],
  [240, 'question', {}, 124, 'Is there a course on presenting figures to people who dislike figures?'],
  [300, 'question', { channelId: 9 }, 110, 'What is the German word for a group head?', [119, 'Brühgruppe.']],
];

const parts = ['pump', 'boiler', 'steam valve', 'flow meter', 'group seal', 'drip tray', 'pressure switch'];
const remarks = [
  (part: string) => `The tip about the ${part} saved me a second visit.`,
  (part: string) =>
    `In our region the ${part} goes first, probably because of the hard water. We now check it at every service, and carry two in the van.`,
  (part: string) => `Thanks for showing the ${part} from so close.`,
  (part: string) =>
    `My order of work:\n1. Switch off and let it cool.\n2. Take a photo.\n3. Only then touch the ${part}.`,
  (part: string) => `For the ${part} see also {#7}, {@110} keeps it up to date.`,
];

/** The three hundred threads of asset 19. */
const workshop = Array.from({ length: 300 }, (_, index): Sample => {
  const part = parts[index % parts.length] ?? '';
  const head = [
    1100 - index * 2.5,
    index % 25 ? 'comment' : 'question',
    { assetId: 19 },
    103 + (scatter(index) % 16),
  ] as const;
  if (index % 25 === 0) return [...head, `How often does the ${part} need a look?`, [110, 'Once a year is enough.']];
  const text = remarks[scatter(index) % remarks.length]?.(part) ?? '';
  return index % 14 ? [...head, text] : [...head, text, [110, 'Good to hear.'], [109, 'Same here.']];
});

const referenceTypes: Record<string, string> = { '@': 'user', '#': 'asset', '/': 'channel' };
const HOUR = 3_600_000;

const toPost = (authorId: number, text: string, createdAt: number): NewPost => {
  const references: RawMentionReference[] = [];
  const title = text.replace(/^\* /, '').replace(/\{(.)(\d+)\}/g, (_, symbol: string, id: string) => {
    const position = references.length + 1;
    references.push({ position, reference_type: referenceTypes[symbol] ?? '', reference_id: Number(id) });
    return `[[${position}]]`;
  });
  const voters = Array.from({ length: text.length % 6 }, (_, index) => 124 - index).filter((id) => id !== authorId);
  return { authorId, title, references, createdAt, votes: new Map(voters.map((id) => [id, 1])) };
};

export const createSampleDiscussions = (): Discussions => {
  const discussions = new Discussions();
  const addAnswers = (thread: Thread, parent: Post, answers: readonly Answer[]) => {
    for (const [index, [authorId, text, ...replies]] of answers.entries()) {
      const answer = discussions.addAnswer(parent, toPost(authorId, text, parent.createdAt + (index + 1) * HOUR));
      if (text.startsWith('* ')) thread.bestAnswerId = answer.id;
      addAnswers(thread, answer, replies);
    }
  };
  const oldestFirst = [...samples, ...workshop].toSorted(([one], [other]) => other - one);
  for (const [hoursAgo, kind, subject, authorId, text, ...answers] of oldestFirst) {
    const thread = discussions.addThread(kind, subject, toPost(authorId, text, Date.now() - hoursAgo * HOUR));
    addAnswers(thread, thread, answers);
  }
  return discussions;
};
