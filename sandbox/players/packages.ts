import { randomBytes } from 'node:crypto';
import { readdir, readFile } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';

import type { Person } from '../account/data';
import { Refusal } from '../answers';
import type { Outline } from '../courses/outlines';
import { setObjectStatus } from '../courses/progress';
import { defineData, type Platform, type ReadData } from '../data';
import { readFileBelow } from '../files';
import { MEDIA_FOLDER, mediaFiles, readMedia } from '../media/library';
import { foreign } from '../routing';

const FOLDER = join(__dirname, 'packages');
/** Its files belong to every package. */
const COMMON = join(FOLDER, 'common');

export type PackageName = 'dialling-in' | 'tamping' | 'channelling' | 'burrs' | NonNullable<Outline['files']>;

/** The sample media that a package holds too, by their names in it. */
const borrowedFiles: Partial<Record<string, Record<string, string>>> = {
  steaming: { 'Medien/Crème 100%.mp4': mediaFiles.video, 'Medien/Merkblatt für die Bar.pdf': mediaFiles.pdf },
};

/** A package's files by their names, as its zip holds them. */
export const readPackageFiles = async (name: PackageName): Promise<Record<string, Uint8Array>> => {
  const files: Record<string, Uint8Array> = {};
  for (const folder of [COMMON, join(FOLDER, name)])
    for (const file of await readdir(folder, { recursive: true }))
      if (extname(file)) files[file.replaceAll(sep, '/').normalize()] = await readFile(join(folder, file));
  for (const [file, source] of Object.entries(borrowedFiles[name] ?? {})) files[file] = await readMedia(source);
  return files;
};

export const getPackageAddress = ({ foreignAddress }: Platform, name: PackageName, file = 'index.html'): string =>
  `${foreignAddress}/packages/${name}/${encodeURI(file)}`;

/** One learner in one object. Content knows it by a ticket, which opens nothing else. */
export interface Attempt {
  person: Person;
  loId: string;
  /** What the content has stored, by the names of its standard; it outlives the attempt. */
  record: Record<string, string>;
  report: (status: string) => void;
}

const attemptsData = defineData(() => ({
  tickets: new Map<string, Attempt>(),
  records: new Map<string, Record<string, string>>(),
}));

/** What a learner's content has stored so far; changing it changes what the next launch gets. */
export const getRecord = (data: ReadData, personId: number, loId: string): Record<string, string> => {
  const { records } = data(attemptsData);
  const record = records.get(`${personId}/${loId}`) ?? {};
  records.set(`${personId}/${loId}`, record);
  return record;
};

export const issueTicket = ({ data, person }: { data: ReadData; person: Person }, loId: string): string => {
  const ticket = randomBytes(12).toString('hex');
  const report = (status: string) => setObjectStatus({ data, person }, loId, status);
  data(attemptsData).tickets.set(ticket, { person, loId, record: getRecord(data, person.id, loId), report });
  return ticket;
};

export const findAttempt = (data: ReadData, ticket: string | undefined): Attempt => {
  const attempt = data(attemptsData).tickets.get(ticket ?? '');
  if (!attempt) throw new Refusal(403, 'This launch has expired');
  return attempt;
};

export const packageRoutes = [
  foreign.get('/packages/:name/*', async ({ params: { name = '', rest: file = '' } }) => {
    const found =
      (await readFileBelow(FOLDER, join(name, file))) ??
      (await readFileBelow(COMMON, file)) ??
      (await readFileBelow(MEDIA_FOLDER, borrowedFiles[name]?.[file] ?? ''));
    if (!found) throw new Refusal(404, 'No such file');
    return found;
  }),
];
