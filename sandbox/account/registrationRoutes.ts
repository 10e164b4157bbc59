import { randomBytes } from 'node:crypto';

import type { RawRegistrationAnswer } from 'App/Mappers/Registration/answer';

import { json, Refusal } from '../answers';
import { defineData, type ReadData } from '../data';
import { anyone } from '../routing';
import { checkAccess, siteData } from '../site/data';
import { getAcceptanceFault, recordAcceptance, type Acceptance } from './consents';
import { accountData, issueToken } from './data';
import { sendMail } from './mail';
import { getPasswordFault } from './passwordRules';
import { createPerson, type Person } from './people';
import { findBranch, getUnfilledFields, readFieldEntries, saveFieldEntries, type FieldEntry } from './userFields';

interface QuickBody {
  email?: string;
  policy?: Acceptance;
  termsConditions?: Acceptance;
}

interface FullBody extends QuickBody {
  userid?: string;
  firstname?: string;
  lastname?: string;
  password?: string;
  language?: string;
  branch_code?: string;
  user_fields?: FieldEntry[];
}

const registrationData = defineData(() => ({
  /** From the token of a link to the person whom it confirms. */
  confirmations: new Map<string, Person>(),
  /** Accounts that cannot sign in before their address is confirmed, or an administrator lets them. */
  waiting: [] as Person[],
}));

const getSettings = (data: ReadData) => {
  checkAccess(data);
  const settings = data(siteData).bootstrap.settings.registration_settings;
  if (settings.registration_type === 'admin') throw new Refusal(403, 'Only administrators make accounts here');
  return settings;
};

const getEverybody = (data: ReadData) => [...data(accountData).people, ...data(registrationData).waiting];

const getEmailFault = (data: ReadData, email = '') => {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return 'This is not an e-mail address';
  const isTaken = getEverybody(data).some((person) => person.email === email.toLowerCase());
  return isTaken ? 'This e-mail address already has an account' : undefined;
};

const getUsernameFault = (data: ReadData, username: string) => {
  if (!username) return 'Choose a username';
  return getEverybody(data).some((person) => person.username === username) ? 'This username is taken' : undefined;
};

const getConsentFaults = (data: ReadData, { policy, termsConditions }: QuickBody): string[] =>
  [getAcceptanceFault(data, 'policy', policy), getAcceptanceFault(data, 'terms', termsConditions)].filter(
    (fault) => fault !== undefined,
  );

const getFaults = (data: ReadData, body: FullBody, username: string) => {
  const { options, registration_code_usage: codeUsage, use_email_as_username: hasNoUsername } = getSettings(data);
  const languages = Object.values(data(siteData).bootstrap.active_languages);
  const branch = findBranch(body.branch_code ?? '');
  const { values, faults } = readFieldEntries(data, branch, body.user_fields);
  // Where branches are chosen from a list, only they bring fields.
  const unfilled =
    branch || codeUsage.registration_code_type !== 'tree_drop' ? getUnfilledFields(data, branch, values) : [];
  const byField = {
    userid: !hasNoUsername && getUsernameFault(data, username),
    email: getEmailFault(data, body.email),
    firstname: options.lastfirst_mandatory && !body.firstname && 'Enter your first name',
    lastname: options.lastfirst_mandatory && !body.lastname && 'Enter your last name',
    password: getPasswordFault(data, body.password ?? '', username),
    language: !languages.some(({ code }) => code === body.language) && 'Choose a language',
    branch_code: !branch && (body.branch_code || codeUsage.mandatory_code) && 'No branch has this code',
  };
  return [
    ...Object.entries(byField).flatMap(([field, message]) => (message ? [{ field, message }] : [])),
    ...faults,
    ...unfilled.map(({ id, title }) => ({ field: String(id), message: `${title} is required` })),
    ...getConsentFaults(data, body),
  ];
};

const makeAccount = (data: ReadData, body: FullBody, more: Partial<Person>): Person => {
  const id = Math.max(...getEverybody(data).map((person) => person.id)) + 1;
  const email = body.email?.toLowerCase() ?? '';
  const languages = Object.values(data(siteData).bootstrap.active_languages);
  const person = createPerson(id, body.firstname ?? '', body.lastname ?? '', '', '', {
    email,
    username: email,
    language: languages.find(({ code }) => code === body.language)?.browsercode ?? 'en',
    isNewcomer: true,
    uploadedAvatar: '',
    ...more,
  });
  saveFieldEntries(data, person, body.user_fields);
  recordAcceptance(data, 'policy', person, body.policy);
  recordAcceptance(data, 'terms', person, body.termsConditions);
  data(registrationData).waiting.push(person);
  return person;
};

/** Answers whether the person can sign in now: on a moderated platform an administrator has the last word. */
const admit = (data: ReadData, person: Person): boolean => {
  if (getSettings(data).registration_type !== 'self') return false;
  const registrations = data(registrationData);
  registrations.waiting = registrations.waiting.filter((other) => other !== person);
  data(accountData).people.push(person);
  return true;
};

export const registrationRoutes = [
  anyone.post<FullBody>('/manage/v1/user/register', ({ body, data, platform }) => {
    const name = getSettings(data).use_email_as_username ? body.email : body.userid;
    const username = name?.trim().toLowerCase() ?? '';
    const message = getFaults(data, body, username);
    if (message.length > 0) return json({ message } satisfies RawRegistrationAnswer, 400);

    const { password = '', branch_code: code = '' } = body;
    const person = makeAccount(data, body, { username, password, branch: findBranch(code) });
    const token = randomBytes(16).toString('hex');
    data(registrationData).confirmations.set(token, person);
    sendMail(data, {
      to: person.email,
      subject: 'Confirm your e-mail address',
      text: `Hello ${person.firstName}, welcome to the Tidewell Academy. Follow this link, and your account is ready.`,
      link: `${platform.address}/learn/user/confirm-registration/${token}`,
    });
    return { data: { confirmation_needed: true } } satisfies RawRegistrationAnswer;
  }),

  anyone.post<QuickBody>('/manage/v1/user/quick_registration', ({ body, data }): RawRegistrationAnswer => {
    if (!getSettings(data).options.allow_quick_registration) throw new Refusal(403, 'Use the full form');
    const fault = getEmailFault(data, body.email) ?? getConsentFaults(data, body)[0];
    if (fault) throw new Refusal(400, fault);

    const password = `brew-${randomBytes(3).toString('hex')}1`;
    const person = makeAccount(data, body, { password, mustChangePassword: true });
    sendMail(data, { to: person.email, subject: 'Your first password', text: `Sign in with ${password}` });
    if (!admit(data, person)) return { data: {} };
    return {
      data: { params: { step1: { password } }, token_data: { id_user: person.id, ...issueToken(data, person.id) } },
    };
  }),

  anyone.post<{ token?: string }>('/manage/v1/user/confirm_email', ({ body: { token = '' }, data }) => {
    checkAccess(data);
    const { confirmations } = data(registrationData);
    const person = confirmations.get(token);
    if (!person) throw new Refusal(400, 'This link has been used, or has expired');
    confirmations.delete(token);
    admit(data, person);
    return { data: { success: true } };
  }),
];
