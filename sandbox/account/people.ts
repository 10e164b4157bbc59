export interface Person {
  id: number;
  username: string;
  password: string;
  /** Newest first. */
  earlierPasswords?: string[];
  firstName: string;
  lastName: string;
  email: string;
  jobTitle: string;
  department: string;
  level: 'user' | 'power_user' | 'super_admin';
  /** "en", "de" or "it": that of the names which the platform sends. */
  language: string;
  /** Ids of the platform's spaces that this person may enter. */
  spaces: number[];
  mustChangePassword: boolean;
  /** The other mandatory steps that this person has to take at the first sign-in to a fresh sandbox. */
  owes?: ('fields' | 'policy' | 'terms')[];
  /** Has only just joined the company: nothing is begun, earned or chosen yet. */
  isNewcomer?: boolean;
  /** The code of a branch. */
  branch?: string | undefined;
  /** The platform's name for a picture that this person has uploaded; empty for somebody who has none at all. */
  uploadedAvatar?: string | undefined;
}

export const createPerson = (
  id: number,
  firstName: string,
  lastName: string,
  department: string,
  jobTitle: string,
  more: Partial<Person> = {},
): Person => {
  const username = `${firstName}.${lastName}`
    .normalize('NFD')
    .replace(/[^a-z.]/gi, '')
    .toLowerCase();
  return {
    id,
    username,
    password: `${firstName.toLowerCase()}-learns`,
    firstName,
    lastName,
    email: `${username}@tidewell.example`,
    jobTitle,
    department,
    level: 'user',
    language: 'en',
    spaces: [1, 2],
    mustChangePassword: false,
    ...more,
  };
};

/** Some of the 1,400 people of Tidewell, a maker of coffee machines. The first is the learner whom `npm start` names. */
export const people: Person[] = [
  createPerson(101, 'Mara', 'Lindqvist', 'Customer Care', 'Service Team Lead'),
  createPerson(102, 'Jonas', 'Okafor', 'Learning & Development', 'Head of Learning', { level: 'super_admin' }),
  createPerson(103, 'Priya', 'Raman', 'Production', 'Shift Supervisor', { level: 'power_user' }),
  createPerson(104, 'Tomás', 'Herrera', 'Sales', 'Regional Sales Manager', { level: 'power_user' }),
  createPerson(105, 'Aiko', 'Tanabe', 'Product Design', 'Industrial Designer'),
  createPerson(106, 'Samuel', 'Adeyemi', 'Warehouse & Logistics', 'Forklift Trainer'),
  createPerson(107, 'Elena', 'Petrova', 'Finance', 'Controller'),
  createPerson(108, 'Lucas', 'Moreau', 'Sales', 'Key Account Manager'),
  createPerson(109, 'Hanna', 'Virtanen', 'Quality', 'Quality Engineer'),
  createPerson(110, 'Omar', 'Haddad', 'Customer Care', 'Field Technician'),
  createPerson(111, 'Chloe', 'Bennett', 'Marketing', 'Content Editor'),
  createPerson(112, 'Mateusz', 'Zielinski', 'Production', 'Machine Operator', {
    mustChangePassword: true,
    owes: ['fields', 'policy', 'terms'],
  }),
  createPerson(113, 'Ines', 'Duarte', 'People & Culture', 'People Partner'),
  createPerson(114, 'Noah', 'Fischer', 'IT', 'Security Analyst', { language: 'de' }),
  createPerson(115, 'Leila', 'Karimi', 'Product Design', 'Research Lead'),
  createPerson(116, 'Daniel', 'Mwangi', 'Warehouse & Logistics', 'Dispatcher'),
  createPerson(117, 'Freya', 'Nilsen', 'Customer Care', 'Barista Coach'),
  createPerson(118, 'Ravi', 'Chandran', 'IT', 'Platform Engineer'),
  createPerson(119, 'Sofia', 'Marchetti', 'Sales', 'Showroom Manager', { language: 'it' }),
  createPerson(120, 'Ethan', 'Walker', 'Production', 'Apprentice', { mustChangePassword: true }),
  createPerson(121, 'Yara', 'Haddad', 'Legal', 'Data Protection Officer', { isNewcomer: true }),
  createPerson(122, 'Kwame', 'Boateng', 'Quality', 'Lab Technician', { owes: ['fields'] }),
  createPerson(123, 'Anneke', 'de Vries', 'Marketing', 'Brand Manager', { owes: ['policy'] }),
  createPerson(124, 'Gabriel', 'Santos', 'Finance', 'Payroll Specialist', { owes: ['terms'] }),
];
