import { signedIn } from '../routing';
import { consentData } from './data';

export const consentRoutes = [
  signedIn.get('/manage/v1/policy/track/check', ({ data, person }) => ({ data: data(consentData).policiesToAccept.get(person.id) ?? [] })),
];
