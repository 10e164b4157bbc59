import { defineData, type ReadData } from '../data';
import { createCatalogue } from './catalogue';
import { createEnrolments, type Enrolment } from './enrolments';

export const coursesData = defineData((platform) => ({
  catalogue: createCatalogue(platform),
  /** By person; made when somebody first asks for them. */
  enrolments: new Map<number, Enrolment[]>(),
}));

export const getEnrolments = (data: ReadData, personId: number): Enrolment[] => {
  const { catalogue, enrolments } = data(coursesData);
  const own = enrolments.get(personId) ?? createEnrolments(catalogue, personId);
  enrolments.set(personId, own);
  return own;
};
