import type { RawCourseFile, RawRepositoryFolder, RawRepositoryItem } from 'App/Mappers/FileRepository/answer';

import { Refusal } from '../answers';
import { findCourse, findEnrolment } from '../courses/data';
import { isWaiting } from '../courses/progress';
import { defineData } from '../data';
import { getPage } from '../queries';
import { type SignedInCall, signedIn } from '../routing';
import { type StoredFile, storeFile } from '../uploads/data';
import { type Entry, getRepository } from './samples';

const ROOT = '0';
const PATH = '/learn/v1/filerepo';

interface Node {
  id: string;
  title: string;
  parent?: Node;
  entry?: Entry;
  children: Node[];
}

/** By course and node. A document reaches the storage when somebody first asks for it. */
const storedData = defineData(() => ({ files: new Map<string, StoredFile>() }));

/** Ids count on through all folders of a course, and so are the same in every course. */
const toTree = (title: string, entries: readonly Entry[]): Node => {
  let lastId = 0;
  const addChildren = (parent: Node, inside: readonly Entry[]) => {
    parent.children = inside.map((entry) => {
      const node: Node = { id: String(++lastId), title: entry.title, parent, entry, children: [] };
      if ('entries' in entry) addChildren(node, entry.entries);
      return node;
    });
    return parent;
  };
  return addChildren({ id: ROOT, title, children: [] }, entries);
};

const flatten = (node: Node): Node[] => [node, ...node.children.flatMap(flatten)];

const findNode = (call: SignedInCall, id: string | null): Node => {
  const course = findCourse(call.data, call.query.get('course_id') ?? '');
  const enrolment = findEnrolment(call, course.id);
  if (!enrolment || isWaiting(enrolment)) throw new Refusal(403, 'You are not enrolled in this course');
  const node = flatten(toTree(course.name, getRepository(course))).find((candidate) => candidate.id === id);
  if (!node) throw new Refusal(404, 'There is no such entry');
  return node;
};

const toItem = ({ id, title, entry }: Node): RawRepositoryItem => {
  if (!entry || 'entries' in entry) return { id, title, file_type: '', icon: 'folder-outline' };
  if ('url' in entry) return { id, title, file_type: '', icon: 'link' };
  return { id, title, file_type: entry.fileType, icon: entry.fileType };
};

export const courseFileRoutes = [
  signedIn.get(`${PATH}/getCourseFilesTree`, (call): RawRepositoryFolder & { extra_data: object } => {
    const { id, title, parent, children } = findNode(call, call.query.get('node_id'));
    const { items, ...counts } = getPage(children, call.query);
    return {
      data: { items: items.map(toItem), ...counts },
      extra_data: {
        id,
        title,
        id_parent: parent?.id ?? null,
        title_parent: parent?.title ?? null,
        is_root: parent ? 0 : 1,
      },
    };
  }),

  signedIn.get(`${PATH}/getCourseFile`, async (call): Promise<{ data: RawCourseFile }> => {
    const { title, entry } = findNode(call, call.query.get('file_id'));
    if (!entry || 'entries' in entry) throw new Refusal(400, 'A folder is no file');
    if ('url' in entry) return { data: { Files: { title, path: entry.url, original_filename: '' } } };
    const { files } = call.data(storedData);
    const { fileName: name, contentType } = entry;
    const key = `${call.query.get('course_id')}/${call.query.get('file_id')}`;
    const file =
      files.get(key) ??
      storeFile(call.data, { collection: 'coursedocs', name, contentType, bytes: await entry.read() });
    files.set(key, file);
    return { data: { Files: { title, path: file.hashedName, original_filename: name } } };
  }),
];
