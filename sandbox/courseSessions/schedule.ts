import { type Offer, pick, scatter } from '../courses/catalogue';
import { atClock, inMinutes, MINUTE } from './clocks';
import { type Venue, venues } from './venues';

/** The platform's words for web tools, and their names. The configuration service knows only the first two. */
export const tools = {
  zoom: 'Zoom',
  teams: 'Teams',
  huddle: 'Huddle',
  kaltura_meeting: 'Kaltura',
  custom: 'Tidewell Live',
};

/** One meeting of a session: at a venue, in a web tool, or both. */
export interface SessionEvent {
  id: number;
  name: string;
  description?: string;
  /** Milliseconds. */
  begin: number;
  minutes: number;
  /** From midnight to midnight. */
  isAllDay?: boolean;
  zone: string;
  venue?: Venue;
  tool?: keyof typeof tools;
  recording?: 'video' | 'link';
}

export interface CourseSession {
  id: number;
  name: string;
  description?: string;
  seats: number;
  /** By people who never sign in here. */
  taken: number;
  /** The last moment to enrol; without one, as long as an event is to come. */
  closesAt?: number;
  /** Beside the course's own instructors. */
  guestIds?: number[];
  /** Whoever is in the course from the start has a seat here. */
  isPreBooked?: boolean;
  /** The instructor has judged those who were there. */
  isEvaluated?: boolean;
  events: SessionEvent[];
}

type EventPlan = Omit<SessionEvent, 'id'>;
type Plan = Omit<CourseSession, 'id' | 'seats' | 'taken' | 'events'> & {
  seats?: number;
  taken?: number;
  events: EventPlan[];
};

const { milan, gothenburg, hamburg, newYork, bengaluru } = venues;

const inRoom = (venue: Venue, days: number, hour: string, minutes: number, name: string): EventPlan => ({
  name,
  venue,
  zone: venue.zone,
  begin: atClock(days, hour, venue.zone),
  minutes,
});

const online = (
  tool: SessionEvent['tool'],
  begin: number,
  name: string,
  zone = milan.zone,
  minutes = 90,
): EventPlan => ({
  name,
  tool,
  zone,
  begin,
  minutes,
});

const workshop = (venue: Venue, days: number, more: Partial<Plan> = {}): Plan => ({
  name: `Workshop in ${venue.city}`,
  description: '<p>Two days in a small group, with lunch on both. Bring a case from <em>your own</em> work.</p>',
  seats: venue.room.seats,
  events: [
    { ...inRoom(venue, days, '09:00', 180, 'The basics'), description: 'Who we are, and what we want to learn.' },
    inRoom(venue, days, '13:30', 210, 'Hands on'),
    { ...inRoom(venue, days + 1, '09:30', 150, 'Your own cases'), tool: 'teams' },
  ],
  ...more,
});

const full = { seats: 10, taken: 10 };

const masterclass = (): Plan => ({
  name: 'Masterclass with the Milan team',
  description: 'From the first shot to running a busy bar. We meet in Milan and online, and everything is recorded.',
  // The learner has the last seat.
  seats: 16,
  taken: 15,
  guestIds: [119, 109, 115, 113, 106],
  isPreBooked: true,
  isEvaluated: true,
  events: [
    { ...inRoom(milan, -7, '09:00', 240, 'Dialling in'), tool: 'zoom', recording: 'video' },
    { ...online('teams', atClock(-7, '15:00', milan.zone), 'Questions after the first day'), recording: 'link' },
    { ...online('zoom', inMinutes(5), 'Milk clinic'), description: 'Have a jug and cold milk ready. Cameras on!' },
    { ...inRoom(newYork, 6, '19:00', 120, 'An evening in Brooklyn'), tool: 'kaltura_meeting' },
    inRoom(milan, 13, '08:30', 420, 'The final rush hour'),
  ],
});

const series = (name: string, tool: SessionEvent['tool'], first: number): Plan => ({
  name,
  description: '<p>Three short rounds with the people who <strong>build the machines</strong>. Ask them anything.</p>',
  seats: 200,
  taken: 57,
  events: [
    { ...online(tool, first, 'What is new'), description: '<p>A tour of this year’s machines.</p>' },
    online(tool, atClock(9, '17:00', 'America/Los_Angeles'), 'From our Pacific team', 'America/Los_Angeles'),
    online(tool, atClock(16, '11:00', milan.zone), 'Your questions'),
  ],
});

/** Around midnight, where a day ends for some learners and not for others. */
const nightShift = (): Plan => ({
  name: 'This week’s night',
  description: 'Half of our coffee is roasted while the city sleeps. Come and see, and take the next day off.',
  isPreBooked: true,
  events: [
    inRoom(milan, 0, '20:30', 90, 'Loading the silos'),
    inRoom(milan, 0, '23:30', 90, 'The last roast of the day'),
    inRoom(milan, 1, '00:00', 60, 'Midnight cupping'),
    { ...inRoom(milan, 1, '00:00', 24 * 60, 'Day off after the night'), isAllDay: true },
  ],
});

const isWorkday = (time: number) => ![0, 6].includes(new Date(time).getUTCDay());

/** Every working day of two weeks around today. */
const coffeeBreaks = (): Plan => ({
  name: 'This fortnight’s coffees',
  description: 'Brew what is in the post, join the call and taste together.',
  seats: 60,
  taken: 31,
  isPreBooked: true,
  events: Array.from({ length: 15 }, (_, day) => atClock(day - 7, '10:00', milan.zone))
    .filter(isWorkday)
    .map((begin) => online('teams', begin, 'Coffee at ten', milan.zone, 30)),
});

/** On the next working day. */
const welcome = (): Plan => {
  const mornings = [1, 2, 3].map((days) => atClock(days, '10:00', milan.zone));
  return {
    name: 'This week’s newcomers',
    description: 'Who we are, how it all began, and where to find the good coffee. Ask whatever you like.',
    seats: 40,
    taken: 6,
    events: [online('teams', mornings.find(isWorkday) ?? 0, 'Welcome to Tidewell', milan.zone, 60)],
  };
};

/** Of the showcase's courses, by their ids. */
const showcasePlans: Record<number, () => Plan[]> = {
  30: () => [
    workshop(milan, 10, { closesAt: atClock(8, '12:00', milan.zone) }),
    workshop(hamburg, 17, full),
    workshop(newYork, 24),
    workshop(bengaluru, 31),
    workshop(gothenburg, -20),
  ],
  31: () => [workshop(gothenburg, 14), workshop(milan, 42)],
  32: () => [series('Spring series', 'zoom', atClock(2, '10:00', milan.zone))],
  33: () => [masterclass(), workshop(gothenburg, 21), workshop(hamburg, 28, full)],
  34: () => [{ ...series('This month’s round', 'teams', inMinutes(5)), isPreBooked: true }],
  35: () => [workshop(hamburg, 12, full), workshop(gothenburg, 40)],
  36: () => [],
  37: () => [
    workshop(milan, 3, { isPreBooked: true }),
    workshop(bengaluru, 19, { isPreBooked: true }),
    workshop(newYork, 33),
  ],
  38: () => [nightShift()],
  39: () => [coffeeBreaks()],
  40: () => [welcome()],
};

const everyVenue: readonly Venue[] = [milan, gothenburg, hamburg, gothenburg, newYork, milan, bengaluru];
const everyTool = Object.keys(tools) as (keyof typeof tools)[];

/** One that is over, and three to come. */
const getUsualPlans = ({ id, name, kind, seconds }: Offer): Plan[] =>
  [-70, 1, 65, 100].map((from, index) => {
    const chance = scatter(id * 4 + index);
    const someDay = from + (chance % 60);
    const days = isWorkday(atClock(someDay, '12:00', milan.zone)) ? someDay : someDay + 2;
    const begin = atClock(days, pick(['09:30', '11:00', '14:00', '16:30'], chance), milan.zone);
    const month = new Date(begin).toLocaleString('en', { month: 'long' });
    const minutes = seconds / 60;
    if (kind === 'webinar') {
      const events = [online(pick(everyTool, chance), begin, name, milan.zone, minutes)];
      return { name: `Live in ${month}`, seats: 200, taken: chance % 120, events };
    }
    const venue = pick(everyVenue, chance);
    const events = Array.from({ length: Math.ceil(minutes / 420) }, (_, day) =>
      inRoom(venue, days + day, '09:00', Math.min(minutes, 420), day ? `${name}, day ${day + 1}` : name),
    );
    const { seats } = venue.room;
    return { name: `${venue.city}, ${month}`, seats, taken: chance % (seats - 2), isEvaluated: days < 0, events };
  });

export const getEnd = ({ begin, minutes }: SessionEvent): number => begin + minutes * MINUTE;

export const isOver = ({ events }: CourseSession): boolean => events.every((event) => getEnd(event) < Date.now());

// Session 302 is the second of course 30, and event 3021 its first.
export const toCourseId = (sessionId: number): number => Math.floor(sessionId / 10);
export const toSessionId = (eventId: number): number => Math.floor(eventId / 10);

export const createSessions = (course: Offer): CourseSession[] => {
  if (course.kind !== 'classroom' && course.kind !== 'webinar') return [];
  return (showcasePlans[course.id]?.() ?? getUsualPlans(course)).map((plan, index) => {
    const id = course.id * 10 + index + 1;
    const events = plan.events.map((event, place) => Object.assign(event, { id: id * 10 + place + 1 }));
    return Object.assign({ seats: 12, taken: 3 }, plan, { id, events });
  });
};
