import { Refusal } from '../answers';
import { anyone, signedIn } from '../routing';
import { siteData } from '../site/data';
import { findUpload } from '../uploads/data';
import { accountData, getAvatar } from './data';
import { saveFieldEntries, type FieldEntry } from './userFields';

interface PasswordBody {
  action?: string;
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

export const profileRoutes = [
  anyone.post<PasswordBody>('/manage/v1/user/password', ({ body, data, person }) => {
    // Whoever asks for a link learns nothing about who has an account.
    if (body.action === 'send_link') return { data: { success: true } };
    if (!person) throw new Refusal(401, 'Your request was made with invalid credentials');
    const { current_password: current, new_password: next = '' } = body;
    if (current !== person.password) throw new Refusal(400, 'The current password is wrong', WRONG_PASSWORD);
    if (next === current)
      throw new Refusal(400, 'Choose a password that you have not used before', PASSWORD_USED_BEFORE);
    const minimum = Number(data(siteData).bootstrap.pass_min_char);
    if (next.length < minimum)
      throw new Refusal(400, `The password needs at least ${minimum} characters`, PASSWORD_TOO_SHORT);
    Object.assign(person, { password: next, mustChangePassword: false });
    return { data: { success: true } };
  }),

  signedIn.post('/manage/v1/user/deletion_request', ({ data, person }) => {
    const { deletionRequests } = data(accountData);
    if (deletionRequests.has(person.id))
      return { data: { status: false, description: 'Your request is already being looked at' } };
    deletionRequests.add(person.id);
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
        firstName,
        lastName,
        email,
        additionalFields: { 1: jobTitle, 2: department },
      },
    };
  }),
];
