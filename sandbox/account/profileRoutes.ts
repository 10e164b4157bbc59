import { escapeText, Refusal } from '../answers';
import type { ReadData } from '../data';
import { anyone, signedIn } from '../routing';
import { siteData } from '../site/data';
import { findUpload } from '../uploads/data';
import { accountData, getAvatar } from './data';
import { sendMail } from './mail';
import { getPasswordFault } from './passwordRules';
import { saveFieldEntries, type FieldEntry } from './userFields';

interface PasswordBody {
  action?: string;
  /** A name or an address for a link, the person's id for a change. */
  userid?: string;
  current_password?: string;
  new_password?: string;
}

interface ProfileBody {
  firstname?: string;
  lastname?: string;
  email?: string;
  /** The name that the platform gave an uploaded picture. */
  avatar?: string;
  additional_fields?: FieldEntry[];
}

const WRONG_PASSWORD = 1011;
const PASSWORD_USED_BEFORE = 1012;
const PASSWORD_TOO_SHORT = 1007;

/** Whoever asks for a link learns nothing about who has an account. */
const sendResetLink = (data: ReadData, name = '') => {
  const person = data(accountData).people.find(({ username, email }) => [username, email].includes(name.toLowerCase()));
  const text = 'A real platform would link to its page for a new password here. In the sandbox yours stays as it is.';
  if (person) sendMail(data, { to: person.email, subject: 'Reset your password', text });
  return { data: { success: true } };
};

export const profileRoutes = [
  anyone.post<PasswordBody>('/manage/v1/user/password', ({ body, data, person }) => {
    if (body.action === 'send_link') return sendResetLink(data, body.userid);
    if (!person) throw new Refusal(401, 'Your request was made with invalid credentials');
    if (String(body.userid) !== String(person.id)) throw new Refusal(403, 'This is not your account');
    const { current_password: current, new_password: next = '' } = body;
    if (current !== person.password) throw new Refusal(400, 'The current password is wrong', WRONG_PASSWORD);
    const { pass_min_char: minimum, user_pwd_history_length: remembered } = data(siteData).bootstrap;
    const earlierPasswords = [person.password, ...(person.earlierPasswords ?? [])];
    if (earlierPasswords.slice(0, Number(remembered)).includes(next))
      throw new Refusal(400, 'Choose a password that you have not used before', PASSWORD_USED_BEFORE);
    const fault = getPasswordFault(data, next, person.username);
    if (fault) throw new Refusal(400, fault, next.length < Number(minimum) ? PASSWORD_TOO_SHORT : undefined);
    Object.assign(person, { password: next, earlierPasswords, mustChangePassword: false });
    return { data: { success: true } };
  }),

  signedIn.post('/manage/v1/user/deletion_request', ({ data, person }) => {
    const { deletionRequests } = data(accountData);
    const today = new Date().toDateString();
    if (deletionRequests.get(person.id) === today)
      return { data: { status: false, description: 'Your request is already being looked at' } };
    deletionRequests.set(person.id, today);
    return { data: { status: true, description: '' } };
  }),

  signedIn.put<ProfileBody>('/manage/v1/user/:id', ({ body, data, params, person }) => {
    if (params.id !== String(person.id)) throw new Refusal(403, 'This is not your profile');
    if (body.avatar && !findUpload(data, 'avatar', body.avatar)) throw new Refusal(400, 'The picture never arrived');
    saveFieldEntries(data, person, body.additional_fields);
    person.firstName = body.firstname ?? person.firstName;
    person.lastName = body.lastname ?? person.lastName;
    person.email = body.email ?? person.email;
    person.uploadedAvatar = body.avatar ?? person.uploadedAvatar;
    return { data: { success: true } };
  }),

  signedIn.get('/zeph/widget/v1/user_profile/:id', ({ data, params, platform }) => {
    const person = data(accountData).people.find(({ id }) => params.id === String(id));
    if (!person) throw new Refusal(404, 'Nobody has this id');
    const { firstName, lastName, email, jobTitle, department } = person;
    return {
      data: {
        avatar: getAvatar(person, platform),
        firstName: escapeText(firstName),
        lastName: escapeText(lastName),
        email,
        additionalFields: { 1: jobTitle, 2: department },
      },
    };
  }),
];
