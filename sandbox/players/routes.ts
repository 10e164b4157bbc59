import type { RawPlayAnswer, RawTrackAnswer } from 'App/Mappers/LearningObject/answer';

import { Refusal } from '../answers';
import { assignment } from '../assignments/assignment';
import { checklistObject } from '../checklists/routes';
import { openObject } from '../courses/progress';
import { quiz } from '../quizzes/engine';
import { type SignedInCall, signedIn } from '../routing';
import { survey } from '../surveys/survey';
import { aicc, aiccRoutes } from './aicc';
import { type ObjectKind, playersData } from './data';
import { driveDocument, file, htmlPage, outsideRoutes } from './documents';
import { eSignatureRoutes } from './eSignature';
import { lti, ltiRoutes } from './lti';
import { deck, embeddedVideo, video } from './media';
import { packageRoutes } from './packages';
import { packageServerRoutes } from './packageServer';
import { scorm, scormRoutes } from './scorm';
import { xapi, xapiRoutes } from './xapi';

/** By the platform's word for the type. */
const objectKinds: Partial<Record<string, ObjectKind>> = {
  video,
  youtube: embeddedVideo('https://www.youtube.com/watch?v=Tidewell-02'),
  vimeo: embeddedVideo('https://vimeo.com/100000016/5a4db0c5a4'),
  wistia: embeddedVideo('https://tidewell.wistia.com/medias/tidewell17'),
  authoring: deck,
  pdf: deck,
  html: htmlPage,
  htmlpage: htmlPage,
  file,
  googledrive: driveDocument,
  scormorg: scorm,
  tincan: xapi,
  elucidat: xapi,
  aicc,
  deliverable: assignment,
  otj: checklistObject,
  lti,
  test: quiz,
  poll: survey,
  survey,
};

interface Report {
  context?: string;
  track?: unknown;
}

const toVisit = (call: SignedInCall<Report>, context: string | null | undefined) => {
  if (context !== 'mivora') throw new Refusal(400, 'The context is missing');
  const visit = { ...call, ...openObject(call, call.params.id) };
  return { visit, kind: objectKinds[visit.object.type] };
};

export const playerRoutes = [
  signedIn.get<Report>('/learn/v1/lo/:id/play', async (call): Promise<RawPlayAnswer> => {
    const { visit, kind } = toVisit(call, call.query.get('context'));
    const { id, name } = visit.object;
    const own = await kind?.launch?.(visit);
    return { data: { launch_params: { title: name, ...own, ...call.data(playersData).overrides.get(id) } } };
  }),
  signedIn.post<Report>('/learn/v1/lo/:id/track', (call): RawTrackAnswer => {
    const { visit, kind } = toVisit(call, call.body.context);
    if (!kind?.track) throw new Refusal(400, 'This training material takes no reports');
    return { data: { acknowledge: kind.track(visit) ?? {} } };
  }),
  ...outsideRoutes,
  ...packageRoutes,
  ...packageServerRoutes,
  ...scormRoutes,
  ...xapiRoutes,
  ...aiccRoutes,
  ...ltiRoutes,
  ...eSignatureRoutes,
];
