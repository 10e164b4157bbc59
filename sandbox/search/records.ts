import type { RawSearchRecord } from 'App/Mappers/Search/answer';

import { getVisibleAssets } from '../assets/data';
import { withEntities } from '../assets/wire';
import type { Offer } from '../courses/catalogue';
import { coursesData, findEnrolment } from '../courses/data';
import { getObjects } from '../courses/objects';
import { isLocked, isWaiting } from '../courses/progress';
import { getVisibleThreads } from '../discussions/data';
import { withoutScheme } from '../media/library';
import { getVisiblePlaylists } from '../playlists/data';
import { PLAYLIST_KIND } from '../playlists/wire';
import type { SignedInCall } from '../routing';

export const Group = { courses: 1, plans: 2, objects: 3, assets: 4, questions: 5, all: 6 } as const;

/** Something that can be found, with what it is found by. */
export interface Entry {
  group: number;
  title: string;
  /** Besides the title. */
  words: string;
  isPaid?: boolean;
  /** Made only for the page that is asked for. */
  toRecord: () => RawSearchRecord;
}

const toOfferEntry = (call: SignedInCall, offer: Offer): Entry => {
  const { id, name, kind, subject, terms, picture } = offer;
  const isPlan = kind === 'learning_plan';
  return {
    group: isPlan ? Group.plans : Group.courses,
    title: name,
    words: `${subject?.name ?? ''} ${offer.code}`,
    isPaid: Boolean(terms.price),
    toRecord: () => {
      const enrolment = findEnrolment(call, id);
      const waits = enrolment !== undefined && isWaiting(enrolment);
      return {
        id,
        type: isPlan ? 'EsAgentPlan' : 'EsAgentCourse',
        title: withEntities(name),
        document: { title: name, url: isPlan ? `/learn/lp/${id}` : `/learn/course/${id}` },
        course_type: kind,
        type_id: `${enrolment ? 'my' : 'catalog'}-${isPlan ? 'lp' : 'course'}`,
        image_url: picture && withoutScheme(picture),
        item_can_enroll: terms.policy === 'admin' ? '0' : '1',
        waiting: waits ? 1 : 0,
        is_user_enrolled: enrolment && !waits ? '1' : '0',
      };
    },
  };
};

/** Of the courses that the learner may enter at all. */
const toObjectEntries = (call: SignedInCall, course: Offer): Entry[] => {
  const enrolment = findEnrolment(call, course.id);
  if (course.kind === 'learning_plan' || !enrolment || isWaiting(enrolment)) return [];
  return getObjects(course)
    .filter(({ id }) => !id.includes(':'))
    .map((object) => ({
      group: Group.objects,
      title: object.name,
      words: object.summary ?? '',
      toRecord: () => {
        const { can_enter: canEnter = true, can_enter_reason: reason } = enrolment.item;
        return {
          id: Number(object.id),
          type: 'EsAgentLo',
          title: '',
          document: { title: withEntities(object.name), url: `/learn/course/${course.id}/play/${object.id}` },
          parent_course_id: course.id,
          image_url: course.picture && withoutScheme(course.picture),
          other_fields: {
            lo_type: object.type,
            course_type: course.kind,
            can_enter: canEnter && !isLocked(enrolment, course, object),
            can_enter_reason: reason ?? null,
          },
        };
      },
    }));
};

interface Shared {
  id: number;
  title: string;
  tags: readonly string[];
  url: string;
  picture: string | undefined;
  kind: number;
}

const toSharedEntry = ({ id, title, tags, url, picture, kind }: Shared): Entry => ({
  group: Group.assets,
  title,
  words: tags.join(' '),
  toRecord: () => ({
    id,
    type: 'EsAgentKnowledgeAsset',
    title: withEntities(title),
    document: { title, url },
    image_url: picture && withoutScheme(picture),
    other_fields: { type: kind },
  }),
});

const toAssetEntries = (call: SignedInCall): Entry[] => [
  ...getVisibleAssets(call).map((asset) =>
    toSharedEntry({ ...asset, url: `/share/asset/view/${asset.id}`, picture: asset.thumbnail }),
  ),
  ...getVisiblePlaylists(call).map(({ picture, ...playlist }) =>
    toSharedEntry({ ...playlist, url: `/share/playlist/view/${playlist.id}`, picture, kind: PLAYLIST_KIND }),
  ),
];

const toQuestionEntries = (call: SignedInCall): Entry[] =>
  getVisibleThreads(call)
    .filter(({ kind }) => kind === 'question')
    .map(({ id, title }) => ({
      group: Group.questions,
      title,
      words: '',
      toRecord: () => ({ id, type: 'EsAgentQandA', title, document: { title, url: `/share/question/${id}` } }),
    }));

/** All that the learner may find. */
export const getEntries = (call: SignedInCall): Entry[] => {
  const offers = call
    .data(coursesData)
    .catalogue.filter(
      ({ id, isImported, terms }) => (!isImported && !terms.isConfidential) || findEnrolment(call, id) !== undefined,
    );
  return [
    ...toQuestionEntries(call),
    ...toAssetEntries(call),
    ...offers.map((offer) => toOfferEntry(call, offer)),
    ...offers.flatMap((offer) => toObjectEntries(call, offer)),
  ];
};
