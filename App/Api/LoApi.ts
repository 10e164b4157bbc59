import { dayjs } from 'App/I18n/dates';
import { requireRecord, requireText, toText } from 'App/Mappers/answerFields';
import type { RawAssignmentTrack } from 'App/Mappers/Assignment/answer';
import type { RawPlayAnswer, RawSignAnswer, RawTrackAnswer } from 'App/Mappers/LearningObject/answer';
import { toAcknowledge, toEmbeddableLO, toLaunchParams, toMediaUrl } from 'App/Mappers/LearningObject/mappers';
import { type CdnAccess, noCdnAccess } from 'App/Utils/Urls/CdnAccess';

import { getHttpClient, type Session, toPathSegment } from './HttpClient';
import { makeOnce } from './lostAnswers';

export const CONTEXT = 'mivora';

interface OneObject {
  loId: string;
}

interface Launch extends OneObject {
  cdn: CdnAccess;
}

const play = async (session: Session, loId: string) => {
  const { data } = await getHttpClient(session).get<RawPlayAnswer>(`/learn/v1/lo/${toPathSegment(loId)}/play`, {
    params: { device: 'mobile', context: CONTEXT },
  });
  return requireRecord(data.data?.launch_params, 'data.launch_params');
};

export const getLaunchParams = async (session: Session, { loId, cdn }: Launch) =>
  toLaunchParams(await play(session, loId), cdn);

export const getEmbeddableLo = async (session: Session, { loId, isScorm }: OneObject & { isScorm: boolean }) =>
  toEmbeddableLO(loId, await play(session, loId), isScorm);

/** Without a payload it says that the object has been opened. */
export const track = async (session: Session, { loId, payload }: OneObject & { payload?: object }) => {
  const path = `/learn/v1/lo/${toPathSegment(loId)}/track`;
  return (await getHttpClient(session).post<RawTrackAnswer>(path, { ...payload, context: CONTEXT })).data;
};

/** A submission to an assignment, or the one reply to its evaluation. */
export const sendToInstructor = makeOnce<OneObject & { track: RawAssignmentTrack }, void>({
  make: async (session, { loId, track: sent }) => {
    await track(session, { loId, payload: { track: sent } });
  },
  toText: ({ track: { submission } }) => submission.learner_reply || submission.name,
  toPlace: ({ loId, track: { submission } }) => [loId, submission.id],
  find: async (session, { loId, track: { submission: sent } }) => {
    const { submissions } = await getLaunchParams(session, { loId, cdn: noCdnAccess });
    if (!sent.id)
      return submissions.map(({ name, submissionDate }) => ({
        made: undefined,
        text: name,
        getDate: () => dayjs.utc(submissionDate).valueOf(),
      }));
    return submissions
      .filter(({ id }) => id === sent.id)
      .map(({ learnerReply }) => ({ made: undefined, text: learnerReply, getDate: Date.now }));
  },
});

// These three have no call of their own: the platform hands the content out as it notes the opening.

export const getHtml = async (session: Session, { loId }: OneObject) =>
  toText(toAcknowledge(await track(session, { loId })).contents);

export const getGoogleDrive = async (session: Session, { loId }: OneObject) =>
  toText(toAcknowledge(await track(session, { loId })).url);

export const getFileDownloadPath = async (session: Session, { loId, cdn }: Launch) =>
  requireText(toMediaUrl(toAcknowledge(await track(session, { loId })).url, cdn), 'data.acknowledge.url');

interface Signature {
  courseId: string;
  identifier: string;
}

const sign = (session: Session, courseId: string, body: object) =>
  getHttpClient(session).post<RawSignAnswer>(`/course/v1/courses/${toPathSegment(courseId)}/sign`, body);

export const putEsignatureOTP = async (
  session: Session,
  { courseId, identifier, otp }: Signature & { otp: string },
) => {
  await sign(session, courseId, { identifier, otp, courseId });
};

/** Answers the key that takes the place of the used one. */
export const putEsignatureRecovery = async (
  session: Session,
  { courseId, identifier, recoveryCode }: Signature & { recoveryCode: string },
) => {
  const { data } = await sign(session, courseId, { identifier, recovery_code: recoveryCode });
  return requireText(data.data?.recovery_code, 'data.recovery_code');
};

export const sendESignatureMail = async (session: Session) => {
  await getHttpClient(session).post('/manage/v1/2fa/emails');
};
