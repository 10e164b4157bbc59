import { pick } from '../courses/catalogue';
import { subjects } from '../courses/subjects';
import type { Channel } from './channel';

export const ChannelId = { INVITATIONS: 13, SKILLS: 14, EMPTY: 45, CLOSED: 46 } as const;

type Look = [glyph: string, description: string];

/** In the order of the catalogue's subjects. */
const subjectLooks: readonly Look[] = [
  ['wrench', 'Every model, inside and out'],
  ['coffee', 'From the farm to the foam'],
  ['shield-check', 'So that everybody gets home well'],
  ['trending-up', 'Winning customers, and keeping them'],
  ['accounts', 'For team leads, new and seasoned'],
  ['comments', 'How we talk, write and decide'],
  ['truck', 'From goods in to final inspection'],
  ['laptop', 'The programs of everyday work'],
  ['globe', 'Seven languages, at your pace'],
  ['cutlery', 'Nothing to do with work, mostly'],
  ['flower', 'Machines that last'],
  ['lock', 'The law, and our own promises'],
];

/** Their ids follow that of the skills channel. */
const topics: readonly [name: string, topic: RegExp, ...Look][] = [
  ['New at Tidewell', /first (four )?week|welcom|who is who|first shift|apprentice/i, 'flag', 'Start here'],
  ['Service technicians', /service|technician|repair|seal|pump/i, 'wrench', 'For the van and the bench'],
  ['Cleaning and descaling', /clean|descal/i, 'drink', 'Half of all repairs begin here'],
  ['Spare parts', /spare parts|burrs|ricambi/i, 'settings', 'Finding, ordering, fitting'],
  ['Milk and latte art', /milk|latte|oat/i, 'coffee', 'Hearts, tulips and blobs'],
  ['Water', /water/i, 'drink', 'The other 98 per cent'],
  ['The roastery', /roast|cupping|harvest|growers/i, 'fire', 'Beans, before they are coffee'],
  ['Showroom', /showroom|demo/i, 'store', 'From hello to handover'],
  ['Trade fairs', /trade fair/i, 'pin', 'Before, during and after'],
  ['Our markets', /doing business|market hour/i, 'globe', 'Eleven countries, eleven habits'],
  ['Cups around the world', /drink their coffee/i, 'coffee', 'Standing, sitting or to go'],
  ['On the phone', /phone|caller/i, 'phone', 'Being heard without being seen'],
  ['First aid', /first.aid|defibrillator|burns/i, 'hospital', 'The first five minutes'],
  ['Safety talks', /safety talk/i, 'shield-check', 'A quarter of an hour each month'],
  ['Forklifts and cranes', /forklift|crane|pallet|lifting/i, 'truck', 'Moving heavy things'],
  ['Quality', /quality|inspection|torque|auditor/i, 'check-circle', 'Right the first time'],
  ['Feedback and coaching', /feedback|coach|one-to-one/i, 'accounts', 'Helping others grow'],
  ['Better meetings', /meeting(s|’)|workshops|notes/i, 'time', 'Fewer, shorter, clearer'],
  ['Writing well', /writing|plain language|e-mails/i, 'edit', 'Texts that get read'],
  ['Spreadsheets', /spreadsheet|formulas|dashboard/i, 'chart', 'From sums to dashboards'],
  ['Information security', /phishing|password|security|data protection/i, 'lock', 'Think, then click'],
  ['Tips and tricks', /trick/i, 'star', 'A minute saved every day'],
  ['Italian', /italian/i, 'comments', 'For calls with Milan'],
  ['German', /german\b/i, 'comments', 'For calls with Hamburg'],
  ['Japanese', /japanese/i, 'comments', 'For our fastest-growing market'],
  ['Gothenburg', /gothenburg/i, 'pin', 'The head office'],
  ['Hamburg', /hamburg/i, 'pin', 'The factory by the harbour'],
  ['Milan', /milan/i, 'pin', 'Design and the Italian shop'],
  ['Ask the builders', /^ask /i, 'help', 'Your questions, answered live'],
  ['Design for repair', /design|recycling|packaging/i, 'flower', 'Fifteen years and counting'],
];

const grounds = ['#1F6F5C', '#8A4B2A', '#2C5F9E', '#7A3E8E', '#A8382F', '#4A5A66'];

export const createChannel = (id: number, name: string, [glyph, text]: Look, more?: Partial<Channel>): Channel => ({
  id,
  name,
  description: `<p>${text}</p>`,
  icon: { font: `zmdi zmdi-${glyph}`, color: '#FFFFFF', background: pick(grounds, id - 1) },
  uploadPermission: 'everyone',
  sort: { sort_attr: 'created', sort_dir: 'desc' },
  ...more,
});

const peculiar: Record<number, Partial<Channel>> = {
  3: { uploadPermission: 'everyone_with_pr' },
  9: { sort: { sort_attr: 'title', sort_dir: 'asc' } },
  12: { uploadPermission: 'experts' },
};

/** Each subject of the catalogue has a channel with its id. */
export const createChannels = (): Channel[] => [
  ...subjects.map(({ id, name }) => createChannel(id, name, pick(subjectLooks, id - 1), peculiar[id])),
  createChannel(ChannelId.INVITATIONS, 'Invitations to watch', ['email', 'What colleagues have picked for you'], {
    predefined: 'invitations',
    uploadPermission: 'experts',
  }),
  createChannel(ChannelId.SKILLS, 'My skills', ['trending-up', 'From around the web, for what you want to learn'], {
    predefined: 'areasOfImprovement',
    uploadPermission: 'experts',
  }),
  ...topics.map(([name, topic, ...look], index) => createChannel(ChannelId.SKILLS + 1 + index, name, look, { topic })),
  createChannel(ChannelId.EMPTY, 'Next year’s models', ['star', 'Opens in spring']),
  createChannel(ChannelId.CLOSED, 'Board papers', ['lock', 'For the board'], { isClosed: true }),
];
