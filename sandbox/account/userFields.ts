import type { RawBranchOptions, RawUserField } from 'App/Mappers/Registration/answer';

import { Refusal } from '../answers';
import { defineData, type ReadData } from '../data';
import { anyone } from '../routing';
import { findUpload } from '../uploads/data';
import { people, type Person } from './people';

interface UserField {
  id: number;
  title: string;
  type: string;
  mandatory?: boolean;
  isHidden?: boolean;
  /** Their ids count from 1. */
  options?: string[];
  /** The code of the one branch that has this field. */
  branch?: string;
}

/** The first two are kept with the person. */
const JOB_TITLE = 1;
const DEPARTMENT = 2;

const fields: UserField[] = [
  { id: JOB_TITLE, title: 'Job title', type: 'textfield', mandatory: true },
  { id: DEPARTMENT, title: 'Department', type: 'textfield' },
  {
    id: 3,
    title: 'Working hours',
    type: 'dropdown',
    mandatory: true,
    options: ['Office hours', 'Early shift', 'Late shift'],
  },
  { id: 4, title: 'Staff number', type: 'textfield' },
  { id: 5, title: 'First day at Tidewell', type: 'date' },
  { id: 6, title: 'Country', type: 'country', options: ['Germany', 'Italy', 'Netherlands', 'United Kingdom'] },
  { id: 7, title: 'Trained in first aid', type: 'yesno' },
  { id: 8, title: 'What I want to learn', type: 'freetext' },
  { id: 9, title: 'First aid certificate', type: 'upload' },
  { id: 10, title: 'Tax code', type: 'codicefiscale', mandatory: true, branch: 'MILAN' },
  { id: 11, title: 'Cost centre', type: 'textfield', isHidden: true },
  { id: 12, title: 'Desk plan', type: 'iframe' },
];

/** `key` is the code of 20 characters that some platforms ask for in place of the branch. */
const branches = [
  { code: 'HAMBURG', key: 'TW-HAMBURG-7K2M-94QX', names: { en: 'Hamburg factory', de: 'Werk Hamburg' } },
  {
    code: 'MILAN',
    key: 'TW-MILANO-3FD8-52LRV',
    names: { en: 'Milan works', de: 'Werk Mailand', it: 'Stabilimento di Milano' },
  },
  { code: 'LEEDS', key: 'TW-LEEDS-88WA-61ZPCE', names: { en: 'Leeds service centre' } },
];

/** The code of the branch that a visitor means. */
export const findBranch = (text: string): string | undefined =>
  branches.find(({ code, key }) => [code, key].includes(text.trim().toUpperCase()))?.code;

type Values = Record<number, string | undefined>;

const createValues = ({ id, owes }: Person): Values => ({
  ...(!owes?.includes('fields') && { 3: '1', 7: '2' }),
  4: `12-34-${5577 + id}`,
  5: '2021-05-04',
  6: '1',
  11: 'CC-4100',
});

export const userFieldData = defineData(() => ({
  fields: structuredClone(fields),
  /** By person. */
  values: new Map<number, Values>(people.map((person) => [person.id, createValues(person)])),
}));

export const getFieldValues = (data: ReadData, person: Person): Values => ({
  ...data(userFieldData).values.get(person.id),
  [JOB_TITLE]: person.jobTitle,
  [DEPARTMENT]: person.department,
});

const getFields = (data: ReadData, branch: string | undefined): UserField[] =>
  data(userFieldData).fields.filter((field) => !field.branch || field.branch === branch);

export const getUnfilledFields = (data: ReadData, branch: string | undefined, values: Values): UserField[] =>
  getFields(data, branch).filter(({ id, mandatory, isHidden }) => mandatory && !isHidden && !values[id]);

export interface FieldEntry {
  id: string | number;
  value?: string | null;
}

const fits = (data: ReadData, { type, options }: UserField, value: string): boolean => {
  if (type === 'date') return /^\d{4}-\d{2}-\d{2}( 00:00:00)?$/.test(value) && !Number.isNaN(Date.parse(value));
  if (type === 'yesno') return ['1', '2'].includes(value);
  if (type === 'upload') return findUpload(data, 'field', value)?.hashedName === value;
  return options ? options[Number(value) - 1] !== undefined : true;
};

/** The values that a request names, and what is wrong with them. An entry without a value changes nothing. */
export const readFieldEntries = (data: ReadData, branch: string | undefined, entries: FieldEntry[] = []) => {
  const values: Values = {};
  const faults: { field: string; message: string }[] = [];
  for (const { id, value } of entries) {
    if (typeof value !== 'string') continue;
    const field = getFields(data, branch).find((candidate) => candidate.id === Number(id));
    if (field && !(field.id in values) && (!value || fits(data, field, value)))
      values[field.id] = field.type === 'date' ? value.slice(0, 10) : value;
    else faults.push({ field: String(id), message: `${field?.title ?? `Field ${id}`} cannot take this value` });
  }
  return { values, faults };
};

export const saveFieldEntries = (data: ReadData, person: Person, entries: FieldEntry[] | undefined): void => {
  const { values, faults } = readFieldEntries(data, person.branch, entries);
  if (faults[0]) throw new Refusal(400, faults[0].message);
  const all = { ...getFieldValues(data, person), ...values };
  person.jobTitle = all[JOB_TITLE] ?? '';
  person.department = all[DEPARTMENT] ?? '';
  data(userFieldData).values.set(person.id, all);
};

const toRawField = ({ id, title, type, mandatory, isHidden, options }: UserField, values: Values): RawUserField => ({
  id,
  title,
  type,
  value: values[id] ?? null,
  mandatory: mandatory ?? false,
  invisible_to_user: isHidden ?? false,
  ...(options && { options: options.map((label, index) => ({ id: index + 1, label })) }),
});

export const userFieldRoutes = [
  anyone.get('/manage/v1/user_fields', ({ data, person, query }): { data: RawUserField[] } => {
    if (query.get('as_array') !== '1') throw new Refusal(400, 'Fields are served as a list only');
    if (!query.has('user_id')) {
      const branch = findBranch(query.get('branch_codes[0]') ?? '');
      return { data: getFields(data, branch).map((field) => toRawField(field, {})) };
    }
    if (!person) throw new Refusal(401, 'Your request was made with invalid credentials');
    if (query.get('user_id') !== String(person.id)) throw new Refusal(403, 'This is not your profile');
    return { data: getFields(data, person.branch).map((field) => toRawField(field, getFieldValues(data, person))) };
  }),

  anyone.get('/manage/v1/orgchart/dropdown-options', (): { data: RawBranchOptions } => ({
    data: Object.fromEntries(branches.map(({ code, names }) => [code, names as Record<string, string>])),
  })),
];
