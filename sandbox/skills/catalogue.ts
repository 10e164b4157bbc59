import type { RawRole, RawSkill } from 'App/Mappers/Skills/mappers';

/** Skills by field; the first of a field are the most asked for. */
const fields = {
  service:
    'Customer service, Coaching, Troubleshooting, Complaint handling, Telephone manner, Field service, Ticket triage, Warranty rules, Remote diagnosis, Service reporting, Appointment planning, De-escalation, Customer onboarding, Spare parts lookup, After-sales care',
  coffee:
    'Coffee tasting, Latte art, Espresso extraction, Grinder calibration, Milk steaming, Roasting, Cupping, Filter brewing, Bean sourcing, Water treatment, Menu design, Barista training, Cold brew, Sensory analysis, Coffee history',
  machines:
    'Preventive maintenance, Product knowledge, Boiler repair, Pump replacement, Wiring diagrams, Soldering, Descaling, Firmware updates, Pressure testing, Seal fitting, Fault isolation, Electrical safety, Machine installation, Test bench operation, Technical drawing, Refurbishment, Hydraulics, Sensor calibration',
  sales:
    'Negotiation, Prospecting, Account management, Product demonstrations, Closing, Pricing, Tender writing, Sales forecasting, Trade fairs, Cross-selling, Pipeline management, Contract basics, Showroom presentation, Market research, Partner management, Objection handling, Lead qualification, Visual merchandising',
  leadership:
    'Team leadership, Giving feedback, Delegation, Conflict resolution, Hiring, Performance reviews, Change management, Decision making, Goal setting, Running meetings, Remote leadership, Mentoring, Motivation, Succession planning, Crisis management, Strategic thinking, Facilitation',
  communication:
    'Active listening, Presenting, Business writing, Storytelling, Plain language, Public speaking, Interviewing, Networking, Intercultural communication, Note-taking, Workshop design, Email etiquette, Translation, Copy editing, Humour at work',
  work: 'Time management, Prioritisation, Project management, Problem solving, Creative thinking, Critical thinking, Process improvement, Self-organisation, Speed reading, Stress management, Resilience, Learning to learn, Collaboration, Agile methods, Risk assessment, Scheduling',
  logistics:
    'Stock planning, Forklift driving, Order picking, Goods receipt, Packing, Route planning, Customs paperwork, Inventory counting, Load securing, Returns handling, Supplier management, Demand planning, Cold chain, Fleet management, Dangerous goods',
  production:
    'Assembly, Lean manufacturing, Machine operation, Quality control, Root cause analysis, Statistical process control, Shift planning, Measuring technique, Injection moulding, Welding, Tool changing, Audit preparation, Failure mode analysis, Material testing, Clean room practice, Work instructions',
  digital:
    'Spreadsheets, Data analysis, Data visualisation, SQL, Python, Cloud administration, Network security, Incident response, Identity management, Help desk support, Automation, Web publishing, Search engine optimisation, Video editing, Photography, Databases, Technical documentation, User research, Interaction design, Prototyping, 3D modelling, Colour theory, Typography, Social media',
  finance:
    'Budgeting, Controlling, Payroll, Invoicing, Cost accounting, Financial reporting, Tax basics, Cash flow planning, Procurement, Business cases, Expense rules, Fixed assets',
  care: 'Food safety, First aid, Fire safety, Data protection, Workplace ergonomics, Hygiene, Accident prevention, Labour law, Diversity and inclusion, Environmental management, Energy saving, Recycling, Anti-corruption rules, Wellbeing, Accessibility',
  languages: 'English, German, Italian, Spanish, Portuguese, Japanese, Norwegian, French, Dutch, Korean, Sign language',
};

type Field = keyof typeof fields;

/** What everybody may need. */
const common: readonly Field[] = ['communication', 'work', 'care', 'languages'];

const roles: readonly [fields: Field[], names: string][] = [
  [['service', 'leadership', 'coffee', 'machines'], 'Service Team Lead, Service Manager, Customer Care Manager'],
  [['service', 'machines'], 'Field Technician, Service Technician, Repair Technician, Help Desk Agent'],
  [['coffee', 'service'], 'Barista Coach, Barista, Head Barista, Roaster, Café Manager'],
  [['leadership', 'digital'], 'Head of Learning, Research Lead, Trainer, Instructional Designer'],
  [['sales', 'leadership'], 'Regional Sales Manager, Showroom Manager, Head of Sales, Store Manager'],
  [['sales', 'coffee'], 'Key Account Manager, Sales Representative, Showroom Consultant, Area Sales Agent'],
  [['production', 'leadership'], 'Shift Supervisor, Production Manager, Plant Manager'],
  [['production', 'machines'], 'Machine Operator, Apprentice, Assembly Worker, Toolmaker'],
  [['production', 'digital'], 'Quality Engineer, Lab Technician, Process Engineer, Quality Manager'],
  [['logistics', 'leadership'], 'Forklift Trainer, Warehouse Manager, Logistics Manager'],
  [['logistics'], 'Dispatcher, Warehouse Clerk, Driver, Buyer'],
  [['digital', 'machines'], 'Industrial Designer, Product Designer, Firmware Developer, Mechanical Engineer'],
  [['digital', 'sales'], 'Content Editor, Brand Manager, Marketing Manager, Web Editor'],
  [['digital'], 'Security Analyst, Platform Engineer, Data Analyst, System Administrator, Software Developer'],
  [['finance', 'digital'], 'Controller, Payroll Specialist, Accountant, Financial Analyst'],
  [['leadership', 'finance'], 'People Partner, Recruiter, Head of People, Office Manager'],
  [['leadership', 'digital'], 'Data Protection Officer, Legal Counsel, Compliance Manager'],
];

const split = (names: string) => names.split(', ');
const toCode = (name: string) => name.toLowerCase().replaceAll(/\W+/g, '-');

type SkillInField = Pick<RawSkill, 'id' | 'code' | 'name'> & { field: string };

export const skills = Object.entries(fields)
  .flatMap(([field, names]) => split(names).map((name) => ({ field, name })))
  .map(({ field, name }, index): SkillInField => ({ id: index + 1, code: toCode(name), name, field }));

export const occupations = roles
  .flatMap(([ownFields, names]) => split(names).map((name) => ({ name, fields: [...ownFields, ...common] })))
  .map(({ name, fields: ownFields }, index) => ({ id: index + 1, code: toCode(name), name, fields: ownFields }));

export const toRawRole = ({ id, code, name }: (typeof occupations)[number]): RawRole => ({
  id,
  code,
  name,
  is_custom: false,
  canonical_code: code,
  canonical_name: name,
});

/** Those of an occupation's own field stand first. */
export const getSkillsOf = (occupationCode: string) =>
  occupations
    .find(({ code }) => code === occupationCode)
    ?.fields.flatMap((field) => skills.filter((skill) => skill.field === field)) ?? [];
