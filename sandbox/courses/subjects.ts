import type { Motif } from '../pictures/cover';

export type CourseKind = 'elearning' | 'classroom' | 'webinar';

/** A field of learning, which is also a channel. */
export interface Subject {
  id: number;
  name: string;
  motif: Motif;
  /** What each of its courses promises. */
  points: readonly string[];
  /** Titles; "de: " and "it: " begin those in other languages than English. */
  courses: Partial<Record<CourseKind, readonly string[]>>;
}

/** One title for each pair: "Cleaning the *" and "Ebb" give "Cleaning the Ebb". */
const combine = (patterns: readonly string[], names: readonly string[]): string[] =>
  patterns.flatMap((pattern) => names.map((name) => pattern.replace('*', name)));

const machines = ['Ebb', 'Brook', 'Cove', 'Fjord', 'Lagoon', 'Delta Duo', 'Harbour', 'Estuary 4', 'Spring Mini', 'Tidal Pro', 'Reef', 'Undertow'];
const markets = ['Italy', 'Germany', 'Norway', 'Japan', 'Portugal', 'the Netherlands', 'Canada', 'South Korea', 'Kenya', 'Brazil', 'the Gulf states'];
const programs = ['the ticket desk', 'the spare parts shop', 'the route planner', 'the holiday calendar', 'the price list', 'the drawing archive', 'the expense app', 'the till'];
const sites = ['Gothenburg', 'Hamburg', 'Milan', 'Porto', 'Utrecht', 'Toronto'];
const languages = ['Italian', 'German', 'Spanish', 'Portuguese', 'Japanese', 'Norwegian', 'English'];

export const subjects: readonly Subject[] = [
  {
    id: 1,
    name: 'Our machines',
    motif: 'wrench',
    points: ['How it sounds when all is well', 'The part that wears out first', 'What to write down for the next visit'],
    courses: {
      elearning: [
        ...combine(
          [
            'Meet the *',
            'Cleaning the * in four minutes',
            'Descaling the *',
            'The * and its noises: what they mean',
            'Spare parts of the *, and where they hide',
            'Setting up the * at a customer’s',
            'Water and grind for the *',
            'The * after two years: typical repairs',
            'The * in a busy café',
            'The * abroad: plugs, voltage, water',
          ],
          machines,
        ),
        'Grinders: why the burrs are never to blame',
        'Seals, springs and other things that roll under the bench',
        'Reading a wiring diagram without a headache',
        'Error codes 1 to 99 (and what happened to 42)',
      ],
      classroom: [
        ...combine(['Taking the * apart, and putting it together again'], machines),
        'Pumps and pressure: a day at the test bench',
        'Boilers: hot, heavy and worth understanding',
        'Soldering for people with steady hands',
        'Soldering for everybody else',
      ],
      webinar: [...combine(['Ask the people who built the *'], machines), 'What came back last quarter, and why', 'Firmware Friday'],
    },
  },
  {
    id: 2,
    name: 'Coffee craft',
    motif: 'cup',
    points: ['What you taste, and where it comes from', 'Three things that go wrong at the grinder', 'A recipe to try today'],
    courses: {
      elearning: [
        'From cherry to cup',
        'Espresso, the short story',
        'Water: the other 98 per cent',
        'How to taste what you drink',
        'Roast levels, from cinnamon to charcoal',
        'Milk: twelve things it does not like',
        'Filter coffee is not a compromise',
        'Decaf, defended',
        'What acidity means, and why it is a compliment',
        'Grind size in one picture',
        'Storing beans: not in the fridge',
        'Cold brew for warm days',
        'A short history of the coffee break',
        'Serving oat, soy and almond with a straight face',
      ],
      classroom: ['Latte art I: the blob', 'Latte art II: the heart', 'Latte art III: the swan', 'A morning at the roastery', 'Cupping for beginners', 'Cupping for people who say “notes of bergamot”', 'Barista basics in the showroom'],
      webinar: ['Growers’ hour: a farm in Huila', 'Growers’ hour: a cooperative in Sidama', 'This year’s harvest, and what it means for prices', 'Competition season: what the judges look for'],
    },
  },
  {
    id: 3,
    name: 'Safe and well',
    motif: 'shield',
    points: ['What can happen, and how fast', 'The two habits that prevent most of it', 'Whom to call, and what to say'],
    courses: {
      elearning: [
        ...combine(['House rules in *', 'Ways out, meeting points and first-aid kits in *'], sites),
        'Fire safety at the office',
        'Fire safety in the roastery',
        'Lifting boxes, keeping backs',
        'Electricity and water: keep them apart',
        'Steam burns, and how not to get one',
        'Your desk, your chair, your neck',
        'First aid refresher',
        'Working alone at a customer’s',
        'Driving for work: rain, rest and rear lights',
        'Noise at the test bench',
        'Chemicals in descaling: read the label first',
        'Ladders: three points of contact',
        'Sleep, shifts and coffee after four',
        'Stress: signs you can see in others',
        'Near misses: tell us, nobody will be cross',
        'de: Arbeitsschutzunterweisung für Beschäftigte in der Endmontage',
        'de: Sicherheitsunterweisung Flurförderzeuge und Ladungssicherung',
        'it: Sicurezza sul lavoro: formazione generale dei lavoratori',
      ],
      classroom: ['First aid at work', 'Fire wardens: the yellow vest course', 'Using a defibrillator', 'Mental health first aiders', 'Evacuation drill, with cake afterwards'],
      webinar: [
        'Ask the company doctor',
        'Back exercises between two calls',
        'Safety talk, January: ice on the loading ramp',
        'Safety talk, February: cables on the floor',
        'Safety talk, March: who has the key to the first-aid room?',
        'Safety talk, April: gloves, and when not to wear them',
        'Safety talk, May: bicycles and vans',
        'Safety talk, June: heat in the hall',
        'Safety talk, July: new faces on the line',
        'Safety talk, August: the fan is not a shelf',
        'Safety talk, September: ladders again',
        'Safety talk, October: it gets dark earlier',
        'Safety talk, November: colds, flu and the shared kettle',
        'Safety talk, December: candles. No.',
      ],
    },
  },
  {
    id: 4,
    name: 'Customers and sales',
    motif: 'chart',
    points: ['What customers ask first', 'Words that help, and words that do not', 'An example from last month'],
    courses: {
      elearning: [
        ...combine(['Doing business in *', 'How people drink their coffee in *'], markets),
        ...combine(['Selling the * in ten minutes'], machines),
        'The first minute in the showroom',
        'Listening, the underrated half of selling',
        'Offers that people read to the end',
        'Leasing explained to somebody in a hurry',
        'Service contracts: what is in, what is out',
        'When the customer is right',
        'When the customer is not right',
        'Saying no and staying friends',
        'Complaints: the fastest way to a loyal customer',
        'Numbers every account manager should know',
      ],
      classroom: ['Negotiating without theatre', 'Presenting to people who check their phones', 'Showroom day: from hello to handover', 'Trade fairs: feet, smiles and follow-up'],
      webinar: [...combine(['Market hour: *'], markets), 'What our best-rated technicians say at the door', 'Pricing changes, with questions'],
    },
  },
  {
    id: 5,
    name: 'Leading people',
    motif: 'people',
    points: ['A conversation, line by line', 'What your team notices, and what it does not', 'One thing to try this week'],
    courses: {
      elearning: [
        'Your first week as a team lead',
        'One-to-ones that are not status meetings',
        'Giving feedback before it is too late',
        'Receiving feedback without a speech for the defence',
        'Delegating: hand over the work, not the blame',
        'Interviews: ask better questions',
        'Welcoming new colleagues',
        'Leading people you hardly ever meet',
        'Holiday planning without tears',
        'Bias: the short cuts our heads take',
        'Coming back after a long absence',
        'Thanking people so that they notice',
      ],
      classroom: ['Team lead foundations', 'Difficult conversations, rehearsed', 'Coaching skills for managers', 'Conflict: from the kitchen to the boardroom', 'Meetings that could not have been an e-mail'],
      webinar: ['Leaders’ lunch: mistakes I would make again', 'Pay talks: what you may say', 'Ask People & Culture'],
    },
  },
  {
    id: 6,
    name: 'Working together',
    motif: 'speech',
    points: ['How others do it', 'What to leave out', 'A template that you can copy'],
    courses: {
      elearning: [
        ...combine(['Who is who in *'], sites),
        'Writing e-mails that get answers',
        'Plain language: say it so that it lands',
        'Taking notes somebody can use',
        'Meetings: when to hold one, when not to',
        'Working across time zones',
        'Asking for help early',
        'Explaining technology to your grandmother',
        'Explaining your grandmother to technology',
        'Photos for the intranet: light, faces, no thumbs',
        'Remote days, office days',
        'Small talk for engineers',
        'The art of the hand-over',
      ],
      classroom: [...combine(['Open day in *'], sites), 'Storytelling with data', 'Workshops people want to come to', 'Speaking in front of others', 'Sketching ideas on a whiteboard'],
      webinar: ['Monday tips: one trick in fifteen minutes', 'How we decide things at Tidewell'],
    },
  },
  {
    id: 7,
    name: 'Warehouse and production',
    motif: 'box',
    points: ['The steps, in their order', 'Where mistakes hide', 'What good work looks like at the end'],
    courses: {
      elearning: [
        'Picking and packing: first things at the bottom',
        'Pallets: the art of stacking',
        'Scanners and what to do when they sulk',
        'Goods in: trust, but count',
        'Dangerous goods by road',
        'Returns: a second life for machines',
        'Line 3: your first shift',
        'Five S: a place for everything',
        'Torque: tight is not tighter',
        'Final inspection: the last pair of eyes',
        'Reading a quality chart',
        'Stock-taking without losing count',
        'de: Qualitätssicherungsmaßnahmen in der Serienfertigung von Siebträgermaschinen',
        'it: Gestione del magazzino ricambi',
      ],
      classroom: ['Forklift licence', 'Forklift licence: yearly check', 'Crane and hoist', 'Statistical process control, with real screws', 'Internal auditors’ course'],
      webinar: ['Supply chain update', 'What the new line can do'],
    },
  },
  {
    id: 8,
    name: 'Digital tools',
    motif: 'chart',
    points: ['The five buttons that you need', 'Short cuts that save a minute every day', 'What to do when it says no'],
    courses: {
      elearning: [
        ...combine(['First steps in *', 'Quick tricks for *', 'Who may see what in *'], programs),
        'Spreadsheets I: cells and sums',
        'Spreadsheets II: lookups',
        'Spreadsheets III: people will ask you for help now',
        'Passwords: long beats clever',
        'Phishing: five e-mails, one is real',
        'Your phone at work',
        'Sharing files without losing them',
        'Working with an AI assistant, and checking its work',
      ],
      classroom: ['Dashboards from scratch', '3D drawings for non-designers'],
      webinar: [...combine(['What is new in *'], programs), 'IT clinic: bring your laptop’s worst habit'],
    },
  },
  {
    id: 9,
    name: 'Languages',
    motif: 'globe',
    points: ['Thirty words that carry you far', 'How they sound when people speak fast', 'A dialogue to repeat in the car'],
    courses: {
      elearning: combine(['* for beginners', '* for the phone', '* for service technicians', '* at the trade fair', '* grammar, the friendly parts', 'Kind regards: e-mails in *'], languages),
      classroom: combine(['* conversation, with coffee'], languages),
      webinar: combine(['* lunch table'], languages),
    },
  },
  {
    id: 10,
    name: 'Lunch and learn',
    motif: 'cup',
    points: ['Where to begin, with next to nothing', 'What our colleague wishes to have known', 'Where to go on from here'],
    courses: {
      elearning: [
        'Sourdough for people with a day job',
        'Houseplants that forgive you',
        'Cycling to work, hills included',
        'Pensions: the boring hour that pays',
        'Chess openings for the canteen',
        'Photographing coffee without standing on a chair',
        'Budgeting with a glass jar',
        'Stargazing from the car park',
      ],
      webinar: [
        'A colleague’s trip: three weeks in a tea country',
        'How to read the news without shouting',
        'Mending a shirt, a bicycle and a toaster',
        'Volunteering: where Tidewell people help',
        'Book club: the one about the lighthouse',
        'Book club: the long one',
        'Bees on the roof: a year with 40,000 colleagues',
      ],
    },
  },
  {
    id: 11,
    name: 'Planet and product',
    motif: 'leaf',
    points: ['What it weighs, costs and saves', 'What we have changed already', 'What you can change at your desk'],
    courses: {
      elearning: [
        'Our footprint, in cups',
        'Repair first: why we keep parts for fifteen years',
        'Coffee grounds: too good for the bin',
        'Packaging with less air in it',
        'Energy labels explained',
        'Travel: train, plane or call?',
        'Recycling a machine, screw by screw',
        'Fair trade, direct trade and the small print',
        'Cleaning agents and the river behind the plant',
      ],
      classroom: ['Design for repair', 'Material choices: a hands-on day'],
      webinar: ['The sustainability report, without the adjectives', 'Suppliers’ forum'],
    },
  },
  {
    id: 12,
    name: 'Rules we keep',
    motif: 'lock',
    points: ['What the rule is for', 'Three cases, and how they ended', 'Whom to ask before you decide'],
    courses: {
      elearning: [
        'Code of conduct',
        'Data protection for everybody',
        'Data protection for people who send newsletters',
        'Gifts: may I keep the wine?',
        'Fair competition',
        'Speaking up, safely',
        'Respect at work',
        'Export control: where our machines may go',
        'Food contact materials',
        'Inside information, and what not to say on the train',
        'Information security: the yearly refresher',
        'Travel and expenses: the receipt is the receipt',
        'de: Datenschutz-Grundverordnung: Auftragsverarbeitungsverträge richtig prüfen',
        'it: Codice etico e responsabilità d’impresa',
      ],
      classroom: ['Product liability for engineers', 'Works council elections: how they are run'],
      webinar: ['Ask Legal anything (nearly)'],
    },
  },
];

export interface Plan {
  name: string;
  /** The subjects from which the plan takes its courses. */
  subjects: readonly number[];
  /** The titles of the courses, where somebody has chosen them with care. */
  courses?: readonly string[];
}

const plan = (name: string, ...of: number[]): Plan => ({ name, subjects: of });

/** What everybody begins with. */
export const firstWeeks: Plan = {
  name: 'Your first four weeks at Tidewell',
  subjects: [12, 3, 6],
  courses: [
    'Code of conduct',
    'Data protection for everybody',
    'Fire safety at the office',
    'Who is who in Gothenburg',
  ],
};

export const plans: readonly Plan[] = [
  firstWeeks,
  plan('Service technician, level 1', 1, 3),
  plan('Service technician, level 2', 1, 4),
  plan('Service technician, level 3: you train the others now', 1, 6),
  plan('Barista coach', 2, 6),
  plan('From colleague to team lead', 5, 6),
  plan('Showroom team', 4, 2),
  plan('Key account managers', 4, 5),
  plan('Warehouse all-rounder', 7, 3),
  plan('Forklift drivers', 7, 3),
  plan('Quality people', 7, 12),
  plan('Apprentices, first year', 7, 1, 3),
  plan('Apprentices, second year', 7, 1, 8),
  plan('Yearly compulsory training', 12, 3),
  plan('Safety officers', 3, 7),
  plan('Digital driving licence', 8),
  plan('Customer care on the phone', 4, 9),
  plan('Going abroad', 9, 4),
  plan('Italian from zero to espresso', 9),
  plan('Green team', 11),
  plan('Product designers', 11, 1),
  plan('Back from parental leave', 6, 8),
  plan('Coffee for people who do not drink coffee', 2),
  plan('Finance for everybody else', 8, 12),
  plan('Trainers’ toolbox', 6, 5),
  plan('de: Einarbeitungsplan für Kundendiensttechnikerinnen und Kundendiensttechniker', 1, 3),
  plan('it: Percorso di inserimento per il negozio di Milano', 4, 2),
  plan('Partner dealers', 1, 4),
  plan('Project managers', 5, 8),
  plan('New to Tidewell Production', 7, 12),
];
