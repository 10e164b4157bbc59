import { randomBytes, randomInt } from 'node:crypto';

import type { RawSignAnswer } from 'App/Mappers/LearningObject/answer';

import { sendMail } from '../account/mail';
import { Refusal } from '../answers';
import { findCourse, findEnrolment } from '../courses/data';
import { hasDoneAllObjects, settleCourseStatus } from '../courses/progress';
import { defineData } from '../data';
import { signedIn } from '../routing';

/** What everybody's authenticator app shows here. */
export const APP_CODE = '246810';
export const FIRST_RECOVERY_KEY = 'TIDEWELLRECOVERY';

/** Both by the person's id. */
export const signatureData = defineData(() => ({
  mailedCodes: new Map<number, string>(),
  recoveryKeys: new Map<number, string>(),
}));

interface Signature {
  identifier?: string;
  otp?: string;
  recovery_code?: string;
}

export const eSignatureRoutes = [
  signedIn.post('/manage/v1/2fa/emails', ({ data, person }) => {
    const code = String(randomInt(100_000, 1_000_000));
    data(signatureData).mailedCodes.set(person.id, code);
    sendMail(data, { to: person.email, subject: 'Your one-time password', text: `Sign the course with ${code}` });
    return { data: { success: true } };
  }),

  signedIn.post<Signature>('/course/v1/courses/:id/sign', (call): RawSignAnswer => {
    const { identifier, otp, recovery_code: usedKey } = call.body;
    const { mailedCodes, recoveryKeys } = call.data(signatureData);
    const { id: personId } = call.person;
    const enrolment = findEnrolment(call, findCourse(call.data, call.params.id).id);
    if (!enrolment?.offer.terms.needsSignature || !hasDoneAllObjects(enrolment))
      throw new Refusal(400, 'This course is not ready to be signed');

    if (usedKey) {
      if (usedKey !== (recoveryKeys.get(personId) ?? FIRST_RECOVERY_KEY)) throw new Refusal(400, 'Wrong recovery key');
      recoveryKeys.set(personId, randomBytes(8).toString('hex').toUpperCase());
    } else {
      const codes: Partial<Record<string, string>> = { email: mailedCodes.get(personId), authenticatorapp: APP_CODE };
      if (!otp || otp !== codes[identifier ?? '']) throw new Refusal(400, 'This one-time password is not valid');
      mailedCodes.delete(personId);
    }
    enrolment.isSigned = true;
    settleCourseStatus(call, enrolment);
    return { data: usedKey ? { recovery_code: recoveryKeys.get(personId) } : {} };
  }),
];
