import type { RawExternalItem } from 'App/Mappers/Channels/answer';

import { toPlatformTime } from '../answers';
import { defineData } from '../data';
import { chosenSkills } from '../skills/data';

const DAY = 86_400_000;

const samples: readonly [title: string, skillId: number, motif: string][] = [
  ['Five words that calm a caller down', 1, 'speech'],
  ['Ask one more question before you give advice', 2, 'people'],
  ['Halve the problem, then halve it again', 3, 'wrench'],
  ['What a <em>good</em> apology is made of', 1, 'speech'],
  ['Silence &amp; patience: a coach&#8217;s two tools', 2, 'people'],
  ['Write down what you have ruled out', 3, 'chart'],
  ['Queues feel shorter when people know why they wait', 1, 'cup'],
  ['Praise the method, not the talent', 2, 'leaf'],
  ['The fault that only comes on Mondays', 3, 'box'],
];

/** Articles of other sites, curated for skills. */
export const articlesData = defineData(({ address, strangerAddress }) => ({
  articles: samples.map(([title, skillId, motif], index): RawExternalItem => ({
    id: index + 1,
    type_id: 'external-content',
    title,
    description: '<p>A few minutes of reading, with something to try tomorrow.</p>',
    link_url: `${strangerAddress}/journal/${encodeURIComponent(
      title
        .replace(/<[^>]+>/g, '')
        .replace('&amp;', 'and')
        .replace('&#8217;', '’'),
    )}`,
    image_url: `${address}/pictures/covers/${motif}-${index * 4 + 1}.svg`,
    areas_of_improvement: chosenSkills.filter(({ id }) => id === skillId).map(({ id, name }) => ({ id, name })),
    created: toPlatformTime(Date.now() - (index * 2 + 0.3) * DAY),
  })),
}));
