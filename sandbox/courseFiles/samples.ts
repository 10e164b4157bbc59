import { strToU8, zipSync } from 'fflate';

import { escapeText } from '../answers';
import type { Offer } from '../courses/catalogue';
import { mediaFiles, readMedia } from '../media/library';
import { makePdf } from '../media/pdf';

interface Document {
  title: string;
  fileType: string;
  fileName: string;
  contentType: string;
  read: () => Uint8Array | Promise<Uint8Array>;
}

interface Link {
  title: string;
  url: string;
}

interface Folder {
  title: string;
  entries: Entry[];
}

/** What somebody has put among the files of a course. */
export type Entry = Document | Link | Folder;

const folder = (title: string, ...entries: Entry[]): Folder => ({ title, entries });
const link = (title: string, url: string): Link => ({ title, url });

const pdf = (title: string, ...parts: string[]): Document => ({
  title,
  fileType: 'pdf',
  fileName: `${title}.pdf`,
  contentType: 'application/pdf',
  read: () => makePdf({ title, parts }),
});

const text = (title: string, ...lines: string[]): Document => ({
  title,
  fileType: 'text',
  fileName: `${title}.txt`,
  contentType: 'text/plain; charset=utf-8',
  read: () => strToU8(lines.join('\n')),
});

/** One of the sample media. */
const sample = (title: string, fileType: string, name: string, contentType: string): Document => ({
  title,
  fileType,
  fileName: `${title}${/\.\w+$/.exec(name)?.[0] ?? ''}`,
  contentType,
  read: () => readMedia(name),
});

const zip = (title: string, files: Record<string, string>): Document => ({
  title,
  fileType: 'archive',
  fileName: `${title}.zip`,
  contentType: 'application/zip',
  read: () => zipSync(Object.fromEntries(Object.entries(files).map(([name, content]) => [name, strToU8(content)]))),
});

const PACKAGES = 'http://schemas.openxmlformats.org/package/2006';
const OFFICE = 'http://schemas.openxmlformats.org/officeDocument/2006/relationships';
const WORD = 'application/vnd.openxmlformats-officedocument.wordprocessingml.document';

/** The least that a word processor opens. */
const letter = (title: string, ...paragraphs: string[]): Document => {
  const body = [title, ...paragraphs].map((line) => `<w:p><w:r><w:t>${escapeText(line)}</w:t></w:r></w:p>`).join('');
  const parts = {
    '[Content_Types].xml': `<Types xmlns="${PACKAGES}/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/word/document.xml" ContentType="${WORD}.main+xml"/></Types>`,
    '_rels/.rels': `<Relationships xmlns="${PACKAGES}/relationships"><Relationship Id="r1" Type="${OFFICE}/officeDocument" Target="word/document.xml"/></Relationships>`,
    'word/document.xml': `<w:document xmlns:w="http://schemas.openxmlformats.org/wordprocessingml/2006/main"><w:body>${body}</w:body></w:document>`,
  };
  return { ...zip(title, parts), fileType: 'word', fileName: `${title}.docx`, contentType: WORD };
};

const machines = ['Ebb', 'Swell', 'Harbour', 'Lagoon', 'Fjord'];

const bulletins = Array.from({ length: 130 }, (_, index) => {
  const machine = machines[index % machines.length];
  return pdf(
    `Bulletin ${index + 1}: ${machine}`,
    `Check the ${machine} at its next service, and note the number of this bulletin in the report.`,
  );
});

const espresso: Entry[] = [
  folder(
    'Recipes',
    folder(
      'By roast',
      folder('Light', pdf('Light roast, 1 to 2.5', 'Dose 18 g, yield 45 g, 30 seconds.')),
      folder('Dark', pdf('Dark roast, 1 to 1.8', 'Dose 18 g, yield 32 g, 26 seconds.')),
    ),
    text('Dialling in', 'Too fast and sour: grind finer.', 'Too slow and bitter: grind coarser.', 'Change one thing.'),
  ),
  folder('Service bulletins', ...bulletins),
  folder('For your own notes'),
  sample('Handbook for the bar', 'pdf', mediaFiles.pdf, 'application/pdf'),
  sample('A shot from start to finish', 'video', mediaFiles.video, 'video/mp4'),
  sample('What the beans should look like', 'image', mediaFiles.pictures.beans, 'image/jpeg'),
  sample('The sound of good milk', 'audio', mediaFiles.audio, 'audio/mpeg'),
  letter('Letter to a new barista', 'Welcome to the bar.', 'Taste everything, and write down what you did.'),
  zip('Labels to print', { 'light.txt': 'LIGHT ROAST', 'dark.txt': 'DARK ROAST', 'decaf.txt': 'DECAF' }),
  link('Steaming milk in real time', 'https://youtu.be/aB3dE5fG7hI'),
  link('The water in your town', 'water.tidewell.example/towns'),
  link('Ask Hanna', 'mailto:hanna.virtanen@tidewell.example'),
];

const repair: Entry[] = [
  folder(
    'Wiring',
    folder('Ebb', pdf('Ebb: mains board', 'Brown is live, blue is neutral.')),
    folder('Swell', pdf('Swell: mains board', 'Two fuses, both behind the drip tray.')),
  ),
  pdf('Before you open the housing', 'Plug out, pressure off, gloves on.'),
  text('Torque table', 'Group head: 9 Nm', 'Boiler flange: 12 Nm'),
];

const repositories: Partial<Record<number, Entry[]>> = { 12: espresso, 13: repair };

export const getRepository = ({ id, name }: Offer): Entry[] =>
  repositories[id] ?? [pdf(`Handout: ${name}`, 'What we did together, on one page.')];
