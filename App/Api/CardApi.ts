import { type Flag, requireRecord, toFlag } from 'App/Mappers/answerFields';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { getHttpClient, toPathSegment, type Session } from './HttpClient';

// What the learner may do with any card of a list, whatever it stands for.

const paths = { asset: '/share/v1/assets', course: '/learn/v1/courses', learningPlan: '/learn/v1/lp' };

export interface OneCard {
  kind: keyof typeof paths;
  id: string;
}

interface Answer {
  data?: { success?: Flag; already_marked?: Flag };
}

const toPath = ({ kind, id }: OneCard) => `${paths[kind]}/${toPathSegment(id)}`;

/** The platform refuses with `success: false`, not with an error. */
const requireSuccess = ({ data }: Answer) => {
  const result = requireRecord(data, 'data');
  if (!toFlag(result.success)) throw new RefusedError();
  return result;
};

/** Takes the card out of the learner's lists, but for their filter "Hidden items". */
export const hideCard = async (session: Session, card: OneCard): Promise<void> => {
  requireSuccess((await getHttpClient(session).put<Answer>(`${toPath(card)}/dismission`)).data);
};

export const unhideCard = async (session: Session, card: OneCard): Promise<void> => {
  requireSuccess((await getHttpClient(session).delete<Answer>(`${toPath(card)}/dismission`)).data);
};

/** Tells the content's owner. A second mark changes nothing. */
export const markCardOutdated = async (session: Session, card: OneCard): Promise<{ alreadyMarked: boolean }> => {
  const { data } = await getHttpClient(session).put<Answer>(`${toPath(card)}/reporting`);
  return { alreadyMarked: toFlag(requireSuccess(data).already_marked) };
};
