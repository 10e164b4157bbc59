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

const read = (...names) => readFileSync(join(root, 'node_modules', ...names), 'utf8');

/** C sources that a package brings along, and that are compiled into the phones' apps. */
const sources = [
  ['lighttpd', 'BSD-3-Clause', 'lighttpd1.4/COPYING'],
  ['ls-hpack', 'MIT', 'lighttpd1.4/src/ls-hpack/LICENSE'],
  ['PCRE2', 'BSD-3-Clause', 'pcre2/LICENCE.md'],
  ['sljit', 'BSD-2-Clause', 'pcre2/deps/sljit/LICENSE'],
].map(([name, license, file]) => ({
  name,
  license,
  text: read('@dr.pogodin/react-native-static-server', file).replace(
    /^ ?\*\/?|^\/\*|^PCRE2 License[^]*COPYRIGHT\s+-+$/gm,
    '',
  ),
}));

const icons = {
  name: 'Phosphor Icons, Simple Icons',
  license: 'MIT',
  text: readFileSync(join(root, 'App/Assets/fonts/LICENSE.txt'), 'utf8'),
};

/**
 * Libraries that Gradle and CocoaPods add, as the packages' `build.gradle` and podspecs name them. Their licences don't
 * come along, so a row says only what a library's own files do; look at them when a package brings another.
 */
const native = [
  ['MIT', 'Copyright (c) Facebook, Inc. and its affiliates', 'Fresco, Hermes'],
  ['MIT', 'Copyright (c) 2012-2017 adjust GmbH', 'Adjust SDK'],
  ['MIT', 'Copyright (c) 2013-2015 by the Brotli Authors', 'Brotli'],
  ['MIT', 'Copyright (c) 2012 - present, Victor Zverovich and {fmt} contributors', '{fmt}'],
  ['MIT', 'Copyright (c) 2010-2015, ZipArchive', 'SSZipArchive'],
  ['MIT', 'Copyright (c) 2016 Olivier Poitrey', 'SDWebImage'],
  ['MIT', 'Copyright (c) 2018 lizhuoli1126@126.com', 'SDWebImageSVGCoder'],
  ['BSD-2-Clause', 'Copyright 2013 Bump Technologies, Inc. All rights reserved.', 'Glide'],
  ['BSD-2-Clause', 'Copyright 2019 Joe Drago. All rights reserved.', 'libavif'],
  ['BSD-2-Clause', 'Copyright © 2019, VideoLAN and dav1d authors. All rights reserved.', 'dav1d'],
  ['BSD-3-Clause', 'Copyright (C) 2018 THL A29 Limited, a Tencent company. All rights reserved.', 'MMKV'],
  ['BSD-3-Clause', 'Copyright (c) 2024, Google Inc. All rights reserved.', 'glog'],
  ['BSD-3-Clause', 'Copyright (c) 2015, Facebook, Inc. All rights reserved.', 'Device Year Class'],
  ['BSD-3-Clause', 'Copyright (c) 2016-2022, Meta Platforms, Inc. and affiliates. All rights reserved.', 'Zstandard'],
  ['Apache-2.0', 'Copyright The Android Open Source Project', 'AndroidX, Media3'],
  ['Apache-2.0', 'Copyright 2000-2025 JetBrains s.r.o. and Kotlin Programming Language contributors', 'Kotlin'],
  ['Apache-2.0', 'Copyright 2018 Airbnb, Inc.', 'Lottie'],
  ['Apache-2.0', 'Copyright 2019 Zhou Pengfei', 'APNG4Android'],
  [
    'Apache-2.0',
    'These products include software developed at The Apache Software Foundation (https://www.apache.org/).',
    'Apache Commons Codec, Apache Commons IO, Apache Commons Lang',
  ],
  ['Apache-2.0', '', 'Firebase, Folly, Gson, OkHttp'],
  [
    'Other',
    'With licences of their own',
    `Android Image Cropper, AndroidPdfViewer, AndroidSVG, Boost, double-conversion, fast_float, fbjni, Glide
    Transformations, Google Play services, Google Sign-In, libwebp, Material Components, Okio, PdfiumAndroid, Pika, Play
    Install Referrer, SDWebImageAVIFCoder, SDWebImageWebPCoder, SoLoader, Zip4j`.replace(/\s+/g, ' '),
  ],
];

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

/** Packages whose texts say what all licences of the name do. */
const usualTerms = {
  MIT: split(read('react', 'LICENSE')).terms,
  'BSD-2-Clause': split(read('fontfaceobserver', 'LICENSE')).terms,
  'BSD-3-Clause': split(read('ieee754', 'LICENSE')).terms,
  'Apache-2.0': split(read('text-encoding', 'LICENSE.md')).terms,
  Other: '',
};
const libraries = native.map(([license, notice, name]) => ({
  name,
  license,
  text: `${notice}\n\n${usualTerms[license]}`,
}));

const licences = new Map();
const components = [...[...folders].map(readComponent), ...sources, ...libraries, icons].toSorted((a, b) =>
  a.name.localeCompare(b.name, 'en'),
);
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
