import { scatter } from '../courses/catalogue';
import { subjects } from '../courses/subjects';
import type { Platform } from '../data';
import { AUDIO_SECONDS, behindCdn, getPdfAddress, getSlideAddresses, media, VIDEO_SECONDS } from '../media/library';
import { Kind, type NewAsset } from './asset';

type Sample = [kind: keyof typeof Kind, title: string, ownerId: number, channelId: number, more?: Partial<NewAsset>];

/** The ids are the places in this list, from 1. The first sixteen are one of each kind. */
const samples: readonly Sample[] = [
  ['video', 'Dialling in an espresso in five steps', 117, 2, { tags: ['espresso', 'grinding', 'showroom'] }],
  ['picture', 'The new Hamburg showroom', 119, 4, { tags: ['showroom'] }],
  ['audio', 'Water hardness, explained on the way to work', 122, 1, { tags: ['water', 'descaling'] }],
  ['document', 'Template: visit report for key accounts', 108, 4],
  ['sheet', 'Spare parts and their lead times', 116, 7, { tags: ['spare parts'] }],
  ['deck', 'What customers told us this autumn', 115, 11, { tags: ['research'] }],
  ['text', 'Error codes of the Cove, one line each', 110, 1, { tags: ['Cove', 'service'] }],
  ['archive', 'Service sheets for the van', 110, 1, { tags: ['service'] }],
  ['link', 'Why milk foams, and why it sometimes does not', 117, 2, { tags: ['milk'] }],
  ['googleDocument', 'Notes from the service leads’ meeting', 101, 5],
  ['googleSheet', 'Holiday cover in Customer Care', 101, 6],
  ['pdf', 'The barista’s handbook', 117, 2, { tags: ['espresso', 'milk', 'handbook'] }],
  ['googleSlides', 'Our brand in twelve slides', 123, 4],
  ['youtube', 'Latte art: the heart and the tulip', 111, 2, { tags: ['milk'] }],
  ['vimeo', 'A day on the assembly line', 103, 7],
  ['wistia', 'Welcome from the Head of Learning', 102, 6],
  ['pdf', 'Draft: next year’s price list', 104, 4, { isPrivate: true, channelIds: [] }],
  ['pdf', 'Code of conduct', 121, 12, { allowsComments: false, isDownloadable: false }],
  ['video', 'Ask the workshop: your questions on the Cove', 110, 1, { tags: ['Cove', 'service'] }],
  ['picture', 'Descaling the Cove & the Fjord', 122, 1],
  ['video', 'Calming an upset caller', 101, 4, { tags: ['service', 'phone'] }],
  ['pdf', 'My checklist for the first service call', 101, 1, { tags: ['service'] }],
  ['picture', 'How we lay out the repair bench', 101, 1],
  ['audio', 'Notes to myself on coaching', 101, 5, { isPrivate: true, channelIds: [] }],
  ['video', 'Changing the group seal in four minutes', 110, 1, { invited: new Set([101]) }],
  ['video', 'Setting the pump pressure', 109, 1],
  ['pdf', 'Grinder burrs: when to replace them', 122, 1],
  ['video', 'Steaming oat milk without the squeal', 117, 2],
  ['picture', 'Roast levels side by side', 122, 2],
  ['audio', 'A roaster talks about her first crack', 111, 2],
  ['video', 'Lifting a 40 kg machine as a pair', 106, 3],
  ['pdf', 'Handling descaler safely', 109, 3],
  ['picture', 'Walkways in hall 2', 106, 3],
  ['video', 'A demo that takes ninety seconds', 119, 4],
  ['deck', 'Answering “it’s too expensive”', 104, 4],
  ['audio', 'How we won the hotel chain', 108, 4],
  ['video', 'Your first one-to-one', 113, 5, { invited: new Set([101]) }],
  ['pdf', 'Feedback in three sentences', 113, 5],
  ['audio', 'What I wish I had known as a new shift lead', 103, 5],
  ['pdf', 'Meetings that end on time', 102, 6],
  ['video', 'Handing over between shifts', 112, 6],
  ['link', 'Writing messages that get answered', 111, 6],
  ['video', 'Checking the forklift before a shift', 106, 7],
  ['picture', 'A pallet packed right', 116, 7],
  ['pdf', 'Torque values at station 6', 103, 7],
  ['video', 'Spotting a phishing mail', 114, 8],
  ['pdf', 'Setting up your password manager', 114, 8],
  ['sheet', 'Formulas that Finance uses every day', 107, 8],
  ['audio', 'Italian for the trade fair', 119, 9],
  ['pdf', 'Service German: fifty phrases', 110, 9],
  ['deck', 'From sketch to steel: how the Fjord got its shape', 105, 10],
  ['video', 'Cupping for beginners', 122, 10],
  ['pdf', 'Designing for repair', 105, 11],
  ['picture', 'Packaging without plastic, first samples', 115, 11],
  ['video', 'What to do when data has gone astray', 121, 12],
  ['pdf', 'Gifts and invitations: where the line is', 121, 12],
];

const toFileName = (title: string, ending: string) =>
  `${title
    .toLowerCase()
    .match(/[a-z\d]+/g)
    ?.join('-')}.${ending}`;

const getContent = (platform: Platform, [kind, title]: Sample, id: number): Partial<NewAsset> & { file: string } => {
  const files = media(platform);
  const pictures = Object.values(files.pictures);
  const picture = pictures[(id + 2) % pictures.length] ?? files.poster;
  const held = (ending: string, file: string) => ({ file: behindCdn(file), fileName: toFileName(title, ending) });
  const made = (name: string) => held(name.slice(-3), `${platform.foreignAddress}/media/shared/${name}`);
  const pdf = held('pdf', id === 12 ? files.pdf : getPdfAddress(platform, title, describe(title)));
  const pages = id === 12 ? files.slides : getSlideAddresses(platform, title, 4 + (id % 6));
  return {
    video: { ...held('mp4', files.video), seconds: VIDEO_SECONDS, ...(id === 1 && { thumbnail: files.poster }) },
    // The platform converts office documents.
    document: { ...pdf, pages },
    deck: { ...pdf, pages },
    pdf: { ...pdf, pages },
    sheet: { ...made('spare-parts.csv'), pages },
    text: made('error-codes.txt'),
    archive: made('service-sheets.zip'),
    picture: { ...held('jpg', picture), thumbnail: picture },
    audio: { ...held('mp3', files.audio), seconds: AUDIO_SECONDS },
    link: { file: `${platform.strangerAddress}/journal/${encodeURIComponent(title)}` },
    googleDocument: { file: 'https://docs.google.com/document/d/tidewell-service-leads/edit' },
    googleSheet: { file: 'https://docs.google.com/spreadsheets/d/tidewell-holiday-cover/edit' },
    googleSlides: { file: 'https://docs.google.com/presentation/d/tidewell-brand/edit' },
    youtube: { file: 'https://www.youtube.com/watch?v=Tidewell-01', seconds: 312 },
    vimeo: { file: 'https://vimeo.com/100000015', seconds: 547 },
    wistia: { file: 'https://tidewell.wistia.com/medias/tidewell16', seconds: 95 },
  }[kind];
};

const reasons = [
  'Colleagues keep asking about this, so here it is in one place.',
  'This is how our team does it today. Tell us in the comments if you know a better way.',
  'Made for new colleagues, and a good reminder for the rest of us.',
];

const describe = (title: string) => reasons[title.length % reasons.length] ?? '';

const DAY = 86_400_000;

export const createSamples = (platform: Platform): NewAsset[] =>
  samples.map((sample, index) => {
    const [kind, title, ownerId, channelId, more] = sample;
    const id = index + 1;
    const chance = scatter(id);
    const motif = subjects.find((subject) => subject.id === channelId)?.motif ?? 'cup';
    const own: NewAsset = {
      title,
      ownerId,
      kind: Kind[kind],
      description: `<p>${describe(title)}</p>`,
      channelIds: [channelId],
      thumbnail: `${platform.address}/pictures/covers/${motif}-${chance % 40}.svg`,
      createdAt: Date.now() - (id * 2.3 + 6) * DAY,
      views: 8 + (chance % 420),
      ratings: new Map(
        Array.from({ length: (chance % 5) + 1 }, (_, rater) => [112 + rater, 3 + (scatter(chance + rater) % 3)]),
      ),
      ...getContent(platform, sample, id),
    };
    return Object.assign(own, structuredClone(more));
  });
