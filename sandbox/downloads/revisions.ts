import { findCourse } from '../courses/data';
import type { Outline } from '../courses/outlines';
import type { ReadData } from '../data';

const FIRST_NEW_RESOURCE = 9_000_000;

/** What the company does to a course of single objects while learners have it on their devices. */
export const reviseCourse = (data: ReadData, courseId: string, first: readonly Outline[]) => {
  const outline = structuredClone([...first]);
  const course = findCourse(data, courseId);
  course.terms = { ...course.terms, outline };
  let resourceId = FIRST_NEW_RESOURCE + course.id * 1000;
  const change = (loId: string, edit: (object: Outline) => Partial<Outline>) => {
    const object = outline[(Number(loId) % 1000) - 1];
    if (object) Object.assign(object, edit(object));
  };
  return {
    /** Puts a new version in the object's place. It keeps its id, and has files of its own. */
    replace: (loId: string) => change(loId, () => ({ resourceId: (resourceId += 1) })),
    addChapter: (loId: string) =>
      change(loId, ({ type, children = [] }) => ({ children: [...children, { type, name: 'One more thing' }] })),
    remove: (loId: string) => change(loId, () => ({ isRemoved: true })),
  };
};
