import type { Cmi } from '../messages';
import type { Fault, Read, Standard } from './elements';

const INDEX = /\.(0|[1-9]\d*)(?=\.)/g;
const KEYWORD = /^(.+)\.(_children|_count|_version)$/;

/** The name under which the standard's table holds an element; a letter in place of an index is in no table. */
const toShape = (name: string) =>
  name.includes('.n.') ? '' : name.replace(/\{target=.+}$/, '{target}').replace(INDEX, '.n');

/** The lists that a name lies in, outermost first. */
const getPlaces = (name: string) =>
  name.startsWith('cmi.')
    ? Array.from(name.matchAll(INDEX), (match) => ({ list: name.slice(0, match.index), index: Number(match[1]) }))
    : [];

type Reading = { value: string } | { fault: Fault };

/** A chapter's record behind the rules of a standard. What the platform has put into it is kept, known or not. */
export const createDataModel = (standard: Standard, record: Cmi) => {
  const elements = new Map(Object.entries(standard.elements));
  const values = new Map<string, string>();
  const counts = new Map<string, number>();
  const read: Read = (name) => values.get(name);
  const count = (list: string) => counts.get(list) ?? 0;

  const store = (name: string, value: string) => {
    values.set(name, value);
    for (const { list, index } of getPlaces(name)) counts.set(list, Math.max(count(list), index + 1));
  };
  for (const [name, value] of Object.entries(record)) store(name, value);

  const getChildren = (shape: string) => [
    ...new Set(
      [...elements.keys()].flatMap((name) =>
        name.startsWith(`${shape}.`) ? name.slice(shape.length + 1).split('.', 1) : [],
      ),
    ),
  ];
  const exists = (shape: string) => elements.has(shape) || getChildren(shape).length > 0;
  const isOutOfLists = (name: string) => getPlaces(name).some(({ list, index }) => index >= count(list));
  const whyUnknown = (name: string): Fault =>
    standard.notImplemented.test(name) ? 'notImplemented' : 'unknownElement';

  const getKeyword = (name: string, owner: string, keyword: string): Reading => {
    const shape = toShape(owner);
    if (!exists(shape)) return { fault: whyUnknown(name) };
    if (keyword === '_version' || isOutOfLists(owner)) return { fault: 'getFailed' };
    const children = getChildren(shape);
    const isList = children[0] === 'n';
    if (keyword === '_count') return isList ? { value: String(count(owner)) } : { fault: 'noCount' };
    // The root and the lists inside of lists have children, but no keyword for them.
    if (children.length === 0 || !shape.startsWith('cmi.') || (isList && shape.includes('.n.')))
      return { fault: 'noChildren' };
    return { value: (isList ? getChildren(`${shape}.n`) : children).join(',') };
  };

  return {
    get(name: string): Reading {
      if (!name) return { fault: 'getFailed' };
      const element = elements.get(toShape(name));
      if (!element) {
        const [, owner, keyword] = KEYWORD.exec(name) ?? [];
        return owner && keyword ? getKeyword(name, owner, keyword) : { fault: whyUnknown(name) };
      }
      if (element.access === 'write') return { fault: 'writeOnly' };
      if (isOutOfLists(name)) return { fault: 'getFailed' };
      const value = element.evaluate?.(read) ?? read(name) ?? element.initial ?? standard.blank;
      return value === undefined ? { fault: 'noValue' } : { value };
    },

    set(name: string, value: string): Fault | undefined {
      if (!name) return 'setFailed';
      const [, owner] = KEYWORD.exec(name) ?? [];
      if (owner && exists(toShape(owner))) return 'keyword';
      const element = elements.get(toShape(name));
      if (!element) return whyUnknown(name);
      if (element.access === 'read') return 'readOnly';
      // A list grows one entry at a time.
      if (getPlaces(name).some(({ list, index }) => index > count(list))) return 'setFailed';
      const newValue = element.isAppended ? (read(name) ?? '') + value : value;
      const fault = element.check?.(newValue, name, read);
      if (!fault) store(name, newValue);
      return fault;
    },

    /** A wish for navigation holds for one launch only. */
    toRecord: (): Cmi => Object.fromEntries([...values].filter(([name]) => !name.startsWith('adl.nav.'))),
  };
};
