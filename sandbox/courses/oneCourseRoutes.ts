import type { RawCourseWidgets } from 'App/Mappers/Course/answer';

import { accountData } from '../account/data';
import { Refusal } from '../answers';
import { checkCdnAccess } from '../cdn/access';
import { makeCertificate, pdfReply } from '../media/pdf';
import { foreign, type SignedInCall, signedIn } from '../routing';
import { getAverageRating, toCourseAnswer } from './courseAnswer';
import { coursesData, findCourse, findEnrolment } from './data';
import { type Enrolment, getCompletionTime } from './enrolments';

const findOwn = (call: SignedInCall) => findEnrolment(call, findCourse(call.data, call.params.id).id);

export const setHidden = (enrolment: Enrolment | undefined, hidden: boolean) => {
  const item = enrolment?.item;
  if (item) {
    const [from, to] = hidden ? ['Hide', 'Unhide'] : ['Unhide', 'Hide'];
    item.hidden = hidden;
    item.actions = item.actions?.map(({ type }) => ({ type: type === from ? to : type }));
  }
  return { data: { success: Boolean(item) } };
};

export const oneCourseRoutes = [
  signedIn.get('/learn/v1/courses/:id', (call) => ({
    data: toCourseAnswer(call, findCourse(call.data, call.params.id)),
  })),

  signedIn.get('/learn/v1/courses/:id/widgets', ({ data, params }): { data: RawCourseWidgets } => {
    const { id, terms } = findCourse(data, params.id);
    const kinds = [
      'description',
      'comments',
      'questions',
      'coursedocs',
      ...(terms.hasVirtualLab ? ['virtuallab'] : []),
    ];
    const widgets = kinds.map((kind, position) => ({
      id: id * 10 + position,
      position,
      content_type: kind,
      title: kind === 'comments' ? 'Comments' : '',
      params: JSON.stringify(kind === 'comments' ? { forum_id: id } : {}),
    }));
    return { data: { widgets } };
  }),

  foreign.get('/certificates/courses/:id/:userId.pdf', async (call) => {
    const { data, params } = call;
    checkCdnAccess(call);
    const person = data(accountData).people.find(({ id }) => String(id) === params.userId);
    const enrolment = person && findEnrolment({ data, person }, Number(params.id));
    if (!person || enrolment?.item.status !== 'completed') throw new Refusal(404, 'There is no such certificate');
    const name = `${person.firstName} ${person.lastName}`;
    const date = new Date(getCompletionTime(enrolment));
    return pdfReply(await makeCertificate({ name, title: enrolment.offer.name, date }));
  }),

  signedIn.get('/learn/v1/courses/:id/rating', ({ data, params }) => ({
    data: { average_rating: getAverageRating(data, findCourse(data, params.id)).toFixed(1) },
  })),
  signedIn.post<{ rating?: unknown }>('/learn/v1/courses/:id/rating', (call) => {
    const stars = [1, 2, 3, 4, 5].find((number) => number === call.body.rating);
    if (!stars) throw new Refusal(400, 'A rating is one to five stars');
    const courseId = findOwn(call)?.offer.id;
    const { ratings } = call.data(coursesData);
    if (!courseId || ratings.get(courseId)?.has(call.person.id)) return { data: { success: false } };
    ratings.set(courseId, new Map(ratings.get(courseId)).set(call.person.id, stars));
    return { data: { success: true } };
  }),

  signedIn.put('/learn/v1/courses/:id/dismission', (call) => setHidden(findOwn(call), true)),
  signedIn.delete('/learn/v1/courses/:id/dismission', (call) => setHidden(findOwn(call), false)),
  signedIn.put('/learn/v1/courses/:id/reporting', (call) => {
    const item = findOwn(call)?.item;
    const wasMarked = item?.outdated?.already_marked ?? false;
    if (item) item.outdated = { already_marked: true };
    return { data: { success: Boolean(item), already_marked: wasMarked } };
  }),
];
