import type { RawQuizSettings } from 'App/Mappers/Quiz/answer';

import type { Platform } from '../data';
import { media } from '../media/library';

/** A question as its author has written it. */
export interface Draft {
  type: string;
  title: string;
  category?: string;
  /** The right ones begin with "*". */
  options?: string[];
  pairs?: [left: string, right: string][];
  /** For each blank, or for the one short text: all that is accepted, joined by commas. */
  accepted?: string[];
  /** Shown in the review, at the first right answer. */
  comment?: string;
  seconds?: number;
}

export interface Paper {
  pages: Draft[][];
  settings: RawQuizSettings;
  isProctored?: boolean;
  /** A review shows neither corrections nor solutions. */
  keepsSolutions?: boolean;
  /** How long a learner waits after a failed attempt. */
  suspensionMinutes?: number;
}

const dose: Draft = {
  type: 'choice',
  category: 'Brewing',
  title: '<p>How much ground coffee goes into our <strong>double</strong> basket?</p>',
  options: ['9 grams', '*18 grams', '27 grams'],
  comment: '<p>Weigh it every time: one gram more costs three seconds.</p>',
};
const sour: Draft = {
  type: 'choice_multiple',
  category: 'Brewing',
  title: 'A shot tastes sour and has run in 15 seconds. What helps?',
  options: ['*Grinding finer', 'Grinding coarser', '*Hotter water', 'A colder cup'],
};
const crema: Draft = {
  type: 'text_entry',
  category: 'Tasting',
  title: 'What is the foam on top of an espresso called?',
  accepted: ['crema'],
  comment: 'It tells how fresh the beans are, not how good the shot is.',
};
const milk: Draft = {
  type: 'inline_choice',
  category: 'Milk',
  title: 'When do you stop steaming milk?',
  options: ['At 40 °C', '*At 62 °C', 'When it boils'],
};
const drinks: Draft = {
  type: 'associate',
  category: 'Milk',
  title: 'What goes on the espresso in each of these drinks?',
  pairs: [
    ['Americano', 'Hot water'],
    ['Macchiato', 'A spoon of foam'],
    ['Flat white', 'Thin, silky milk'],
  ],
};
/** As formula editors write: a drawing within the text. */
const pressure = `<img alt="p = F / A" src="data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="90" height="24"><text y="18" font-size="18" font-style="italic">p = F / A</text></svg>',
)}">`;
const recipe: Draft = {
  type: 'fill_in_the_blank',
  category: 'Brewing',
  title: `<p>${pressure} The pump presses with [answ 1] bar, and a good shot runs for 25 to 30 [answ 2].</p>`,
  accepted: ['9,nine', 'seconds'],
};

const usual: RawQuizSettings = {
  allow_answer_edit: true,
  allow_backtracking: true,
  allow_partial_submission: true,
  request_all_answers: false,
  hide_user_info: false,
  max_attempts: 0,
  order_type: '0',
  show_average_score: true,
  show_final_score: true,
  show_score_by_category: true,
  time_limit: 0,
  time_option: 'none',
};

const paper = (pages: Draft[][], settings: RawQuizSettings = {}, more: Partial<Paper> = {}): Paper => ({
  pages,
  settings: { ...usual, ...settings },
  ...more,
});

const everyKind = (platform: Platform): Draft[][] => [
  [{ type: 'title', title: 'At the machine' }, dose, sour, crema],
  [milk, drinks, recipe],
  [
    {
      type: 'extended_text',
      category: 'Tasting',
      title: `<p>A guest sends this cappuccino back. What do you ask her?</p><img src="${media(platform).pictures.cappuccino}" alt="A cappuccino">`,
    },
    { type: 'upload', category: 'Tasting', title: 'Hand in your tasting sheet, or a photo of it.' },
  ],
];

const ratios = Array.from({ length: 50 }, (_, index): Draft => {
  const [grams, ratio] = [12 + (index % 10), 2 + Math.floor(index / 10)];
  return {
    type: 'choice',
    category: 'Brewing',
    title: `<p>You dose <b>${grams} g</b> and brew at 1:${ratio}. How much is in the cup?</p>`,
    options: [0, 1, 2].map(
      (place) => `${place === index % 3 ? '*' : ''}${grams * ratio + 4 * (place - (index % 3))} g`,
    ),
  };
});

/** By the name of the learning object; all other tests are the same short one. */
export const writePaper = (platform: Platform, name: string): Paper => {
  switch (name) {
    case 'Espresso basics: the test':
      return paper(everyKind(platform));
    case 'Against the clock':
      return paper(
        [
          [dose, milk],
          [sour, recipe],
        ],
        {
          time_option: 'per_test',
          time_limit: 120,
          request_all_answers: true,
          max_attempts: 3,
        },
      );
    case 'Quick fire':
      return paper([[{ ...dose, seconds: 15 }], [crema], [{ ...milk, seconds: 15 }]], {
        time_option: 'per_question',
        allow_partial_submission: false,
      });
    case 'Fifty ratios':
      return paper([ratios], { time_option: 'per_test', time_limit: 3600 });
    case 'No second thoughts':
      return paper(
        [
          [dose],
          [
            { type: 'title', title: 'This page has a picture question, which only the desktop shows' },
            { type: 'hotspot', title: 'Point at the steam valve.' },
          ],
          [sour],
        ],
        { allow_answer_edit: false, max_attempts: 2, request_all_answers: true },
        { keepsSolutions: true, suspensionMinutes: 5 },
      );
    case 'The supervised exam':
      return paper([[dose, sour, milk]], { max_attempts: 1 }, { isProctored: true });
    default:
      return paper([
        [dose, sour],
        [milk, crema],
      ]);
  }
};
