export interface Venue {
  id: number;
  name: string;
  city: string;
  address: string;
  country: string;
  zone: string;
  telephone?: string;
  email?: string;
  hasPhotos?: boolean;
  room: { id: number; name: string; seats: number; details?: string; equipment?: string };
}

/** Two of them change their clocks on other days than Europe, or never, and one is half an hour off. */
export const venues = {
  milan: {
    id: 1,
    name: 'Tidewell Academy, Milan',
    city: 'Milan',
    address: 'Via dei Torrefattori 12, 20144 Milano',
    country: 'Italy',
    zone: 'Europe/Rome',
    telephone: '+39 02 5550 1420',
    email: 'milan@tidewell.example',
    hasPhotos: true,
    room: {
      id: 11,
      name: 'Sala Arabica',
      seats: 16,
      details: 'Second floor, behind the showroom. Ask for a visitor&rsquo;s badge at the reception.',
      equipment: 'Six espresso machines, grinders, a projector and a dishwasher',
    },
  },
  gothenburg: {
    id: 2,
    name: 'Gothenburg head office',
    city: 'Gothenburg',
    address: 'Rosterivägen 4, 411 04 Göteborg',
    country: 'Sweden',
    zone: 'Europe/Stockholm',
    telephone: '+46 31 390 06 10',
    email: 'reception@tidewell.example',
    hasPhotos: true,
    room: { id: 21, name: 'The Harbour Room', seats: 24, details: 'Top floor', equipment: 'Two screens, whiteboards' },
  },
  hamburg: {
    id: 3,
    name: 'Hamburg factory',
    city: 'Hamburg',
    address: 'Am Kaffeekai 7, 20457 Hamburg',
    country: 'Germany',
    zone: 'Europe/Berlin',
    telephone: '+49 40 66969 210',
    room: { id: 31, name: 'Workshop (B)', seats: 10, details: 'Hall 2. Safety shoes are handed out at the gate.' },
  },
  newYork: {
    id: 4,
    name: 'New York showroom',
    city: 'New York',
    address: '210 Roasters Lane, Brooklyn, NY 11222',
    country: 'United States',
    zone: 'America/New_York',
    telephone: '+1 718 555 0142',
    email: 'newyork@tidewell.example',
    hasPhotos: true,
    room: { id: 41, name: 'The Loft', seats: 12, equipment: 'A demonstration bar with cameras' },
  },
  bengaluru: {
    id: 5,
    name: 'Bengaluru service centre',
    city: 'Bengaluru',
    address: '48 Plantation Road, Bengaluru 560038',
    country: 'India',
    zone: 'Asia/Kolkata',
    email: 'bengaluru@tidewell.example',
    room: { id: 51, name: 'Training room 1', seats: 20 },
  },
} satisfies Record<string, Venue>;
