import { accountData } from '../account/data';
import { Refusal } from '../answers';
import { defineData, type ReadData } from '../data';
import { createCatalogue, type Offer } from './catalogue';
import { createEnrolments, createFirstEnrolments, type Enrolment } from './enrolments';

export const coursesData = defineData((platform) => ({
  catalogue: createCatalogue(platform),
  /** By person; made when somebody first asks for them. */
  enrolments: new Map<number, Enrolment[]>(),
  /** Stars by course and person. */
  ratings: new Map<number, Map<number, number>>(),
}));

export const getEnrolments = (data: ReadData, personId: number): Enrolment[] => {
  const { catalogue, enrolments } = data(coursesData);
  const known = enrolments.get(personId);
  if (known) return known;
  const isNewcomer = data(accountData).people.some((person) => person.id === personId && person.isNewcomer);
  const own = isNewcomer ? createFirstEnrolments(catalogue) : createEnrolments(catalogue, personId);
  enrolments.set(personId, own);
  return own;
};

/** Who asks; every signed-in call is one. */
export interface Learner {
  data: ReadData;
  person: { id: number };
}

export const findEnrolment = ({ data, person }: Learner, offerId: number): Enrolment | undefined =>
  getEnrolments(data, person.id).find(({ offer }) => offer.id === offerId);

export const findCourse = (data: ReadData, id: string | number | undefined): Offer => {
  const course = data(coursesData).catalogue.find((offer) => offer.id === Number(id) && offer.kind !== 'learning_plan');
  if (!course) throw new Refusal(404, 'This course does not exist');
  return course;
};
