import { type Offer, pick, scatter } from './catalogue';
import { type Outline, sessionMaterial, usualOutlines } from './outlines';

/** A learning object or a folder in its course. */
export interface LearningObject extends Omit<Outline, 'children' | 'isAfterPrevious'> {
  /** The course's id and three digits, "12001"; a chapter of a SCORM package is "12006:1". */
  id: string;
  /** Of its files or questions; the chapters of a package share one. */
  resourceId: number;
  /** Ids of the objects that must be completed first. */
  prerequisites: string[];
  children: LearningObject[];
}

const PLACES = 1000;
const FIRST_RESOURCE = 5_000_000;

export const getCourseIdOf = (loId: string | number): number => Math.floor(Number.parseInt(String(loId), 10) / PLACES);

const getOutline = ({ id, kind, terms }: Offer) =>
  terms.outline ?? (kind === 'elearning' ? pick(usualOutlines, scatter(id)) : sessionMaterial);

export const getTree = (course: Offer): LearningObject[] => {
  let place = 0;
  let previousId: string | undefined;
  const toObject = ({ children = [], isAfterPrevious, ...outline }: Outline): LearningObject => {
    place += 1;
    const number = course.id * PLACES + place;
    const prerequisites = isAfterPrevious && previousId ? [previousId] : [];
    const own = { resourceId: FIRST_RESOURCE + number, ...outline, id: String(number), prerequisites };
    if (outline.type === 'folder') return { ...own, children: toObjects(children) };
    previousId = own.id;
    const chapters = children.map(({ name }, index) => ({ ...own, id: `${own.id}:${index + 1}`, name, children: [] }));
    return { ...own, children: chapters };
  };
  // Also what has been removed keeps its place, and the others their ids.
  const toObjects = (outlines: readonly Outline[]) => outlines.map(toObject).filter(({ isRemoved }) => !isRemoved);
  return toObjects(getOutline(course));
};

const flatten = (objects: readonly LearningObject[]): LearningObject[] =>
  objects.flatMap((object) => [...(object.type === 'folder' ? [] : [object]), ...flatten(object.children)]);

/** In their order, without the folders; a package is followed by its chapters. */
export const getObjects = (course: Offer): LearningObject[] => flatten(getTree(course));
