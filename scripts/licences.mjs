// Collects the licences that the profile shows, of the packages in "dependencies" and of what those bring along.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { tsImport } from 'tsx/esm/api';

import { root } from './lib/run.mjs';

const { decodeEntities } = await tsImport('../App/Utils/Basics/Html/decodeEntities.ts', import.meta.url);

const target = join(root, 'App/Screens/PostLogin/Account/MyProfileScreen/licences.json');

/**
 * Expo and React Native depend on the tools that build an app, and Firebase's packages on its JavaScript for browsers.
 * Nothing of those is in the app.
 */
const absent =
  /^(firebase$|@types\/|@babel\/(?!runtime)|babel-|metro|hermes-|jest-|@jest\/|typescript$|yargs$|commander$|glob$|tinyglobby$|chalk$|expo-modules-autolinking$|@expo\/(?!metro-runtime)|@react-native\/(codegen|community-cli-plugin|gradle-plugin))/;

const readManifest = (folder) => JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));

const findPackage = (name, from) => {
  const folder = join(from, 'node_modules', name);
  return existsSync(folder) || from === root ? folder : findPackage(name, dirname(from));
};

const folders = new Set([root]);
for (const folder of folders) {
  for (const name of Object.keys(readManifest(folder).dependencies ?? {}))
    if (!absent.test(name)) folders.add(findPackage(name, folder));
}
folders.delete(root);

const readComponent = (folder) => {
  const { name, license } = readManifest(folder);
  const file = readdirSync(folder).find((entry) => /^(licen[sc]e|copying)/i.test(entry));
  return {
    name,
    license: license?.type ?? license,
    text: file ? decodeEntities(readFileSync(join(folder, file), 'utf8')) : '',
  };
};

const icons = {
  name: 'Phosphor Icons, Simple Icons',
  license: 'MIT',
  text: readFileSync(join(root, 'App/Assets/fonts/LICENSE.txt'), 'utf8'),
};

const toParagraphs = (text) =>
  text
    .split(/\n\s*\n/)
    .map((paragraph) => paragraph.replace(/\s+/g, ' ').trim())
    .filter(Boolean)
    .join('\n\n');

/** Most texts differ only in whom they name before the terms begin, so the terms are kept once. */
const split = (text) => {
  const start = Math.max(
    0,
    text.search(/Permission (is hereby|to use)|Redistribution and use|Apache License\s+Version/),
  );
  const notice = toParagraphs(text.slice(0, start).replace(/[#_*\\]/g, ''))
    .split('\n\n')
    .filter((line) => !/^\(?(the )?\w+ licen[sc]e( \(\w+\))?\)?:?$/i.test(line));
  return { notice: notice.join('\n'), terms: toParagraphs(text.slice(start)) };
};

const licences = new Map();
const components = [...[...folders].map(readComponent), icons].toSorted((a, b) => a.name.localeCompare(b.name, 'en'));
for (const { name, license = 'Other', text } of components) {
  const { notice, terms } = split(text);
  const key = `${license} ${terms.replace(/\W/g, '').toLowerCase()}`;
  if (!licences.has(key)) licences.set(key, { name: license, text: terms, holders: new Map() });
  const { holders } = licences.get(key);
  holders.set(notice, new Set(holders.get(notice)).add(name));
}

const records = [...licences.values()]
  .toSorted((a, b) => b.holders.size - a.holders.size)
  .map(({ holders, ...licence }) =>
    Object.assign(licence, {
      components: [...holders].map(([notice, names]) => ({ names: [...names].join(', '), notice })),
    }),
  );
writeFileSync(target, `${JSON.stringify(records, undefined, 2)}\n`);
console.log(`${components.length} components under ${records.length} texts`);
