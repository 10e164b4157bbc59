import { visit } from '../visit';

const masterclass = 'mivora://course/33';

visit([
  { link: 'mivora://course/30', steps: ['Enroll', 'Workshop in New York'], see: 'The basics' },
  { link: masterclass, steps: ['Session', 'Change Session'], see: 'You are changing this session' },
  { link: masterclass, steps: ['Session', 'View all Instructors'], see: 'All Instructors' },
  { link: masterclass, steps: ['Session', 'Dialling in', 'Sala Arabica'], see: '16 people' },
  { link: masterclass, steps: [/join the webinar/i], see: /Open Zoom/i },
  { link: 'mivora://course/34', steps: ['Session', /join the webinar/i], see: /Open Teams/i },
  { link: 'mivora://course/37', steps: ['Session'], see: 'Multiple Sessions Enrollment' },
]);
