/*
 * Builds the zip file of a learning object in memory, with one packer for each type that can be
 * downloaded. packObject picks the packer, waits for the entries it gathers and zips them; a type
 * without a packer gives undefined.
 */
import { strToU8, type Zippable, zipSync } from 'fflate';

import type { LearningObject } from '../courses/objects';
import type { Platform } from '../data';
import { media, mediaFiles, readMedia } from '../media/library';
import { drawHtmlObject, makeFileObject } from '../players/documents';
import { readPackageFiles } from '../players/packages';
import { getScormPackage } from '../players/scorm';

/** Films and photos are packed already. */
const asItIs = (bytes: Uint8Array): Zippable[string] => [bytes, { level: 0 }];

/** A downloaded page must do without the platform, so it carries its picture. */
const packPage = async ({ name }: LearningObject, platform: Platform) => {
  const picture = `data:image/jpeg;base64,${(await readMedia(mediaFiles.pictures.cappuccino)).toString('base64')}`;
  return {
    'index.html': strToU8(drawHtmlObject(name, platform).replace(media(platform).pictures.cappuccino, picture)),
  };
};

/**
 * Pages are numbered from 1 in the order of mediaFiles.slides. The descriptor's presentation_order
 * counts the same list in the same way, so the two must change together.
 */
const packSlides = async () =>
  Object.fromEntries(
    await Promise.all(
      mediaFiles.slides.map(async (file, index) => [`${index + 1}.jpg`, asItIs(await readMedia(file))]),
    ),
  );

const packers: Partial<Record<string, (object: LearningObject, platform: Platform) => Promise<Zippable>>> = {
  video: async () => ({ film: asItIs(await readMedia(mediaFiles.video)) }),
  authoring: packSlides,
  html: packPage,
  htmlpage: packPage,
  file: async ({ name }) => ({ [`${name}.pdf`]: await makeFileObject(name) }),
  // The descriptor takes its launch addresses from getScormPackage too, so they belong to the
  // files packed here.
  scormorg: (object) => readPackageFiles(getScormPackage(object).name),
};

/** Nothing for a type that only plays online. */
export const packObject = async (object: LearningObject, platform: Platform): Promise<Uint8Array | undefined> => {
  const files = await packers[object.type]?.(object, platform);
  return files && zipSync(files);
};
