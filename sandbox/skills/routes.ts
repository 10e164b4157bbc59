import { chosenSkills } from '../channels/articles';
import { signedIn } from '../routing';

const furtherNames = [
  'Coffee tasting',
  'Complaint handling',
  'Espresso extraction',
  'Food safety',
  'Grinder calibration',
  'Latte art',
  'Negotiation',
  'Preventive maintenance',
  'Product knowledge',
  'Stock planning',
  'Team leadership',
  'Water treatment',
];

const skills = [
  ...chosenSkills.map(({ id, code, name }) => ({ id, code, name })),
  ...furtherNames.map((name, index) => ({ id: 10 + index, code: name.toLowerCase().replaceAll(' ', '-'), name })),
].toSorted((one, other) => one.name.localeCompare(other.name));

export const skillRoutes = [
  signedIn.get('/manage/v1/workforce/skills', ({ query }) => {
    const search = query.get('search')?.toLowerCase() ?? '';
    return { data: { items: skills.filter(({ name }) => name.toLowerCase().includes(search)) } };
  }),
];
