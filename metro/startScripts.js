// Phones get the client compiled. A browser starts on a script only when it has read all of it, and then compiles each
// function on the thread that draws. So a build for the browser comes as three scripts:
//   1. App/Shell/warmUp.ts with its imports, which runs while the others are still on their way;
//   2. the modules of the first screen, which are compiled on another thread as they arrive;
//   3. the rest, which starts the client.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');
const warmUpFile = join(root, 'App', 'Shell', 'warmUp.ts');

/** `npm run record-start` writes the list. A missing or outdated line costs a little time and nothing else. */
const readStartModules = () =>
  new Set(
    readFileSync(join(__dirname, 'startModules.txt'), 'utf8')
      .split(/\r?\n/)
      .map((path) => join(root, path)),
  );

/** Such a module names the file of what it loads, and only the build of the last script knows that name. */
const loadsOnDemand = ({ dependencies }) => [...dependencies.values()].some(({ data }) => data.data.asyncType);

const oneLineDown = (sourceMap) => ({ ...sourceMap, mappings: `;${sourceMap.mappings}` });

/** Takes the script of `entryFile` from a build. Its new first line has Chromium compile it ahead; to other browsers it is a comment. */
const toEarlyScript = ({ artifacts }, entryFile) => {
  const script = artifacts.find(({ type, metadata }) => type === 'js' && metadata.modulePaths.includes(entryFile));
  const map = artifacts.find(({ filename }) => filename === `${script.filename}.map`);
  script.source = `//# allFunctionsCalledOnLoad\n${script.source}`;
  script.metadata.requires = [];
  if (map) map.source = JSON.stringify(oneLineDown(JSON.parse(map.source)));
  return { artifacts: map ? [script, map] : [script], paths: script.metadata.modulePaths };
};

/** Wraps Expo's serializer, which is asked once for each script. The page loads them in the order of the answer. */
const withStartScripts = (serialize) => async (entryFile, runtime, graph, options) => {
  // Phones and the development server get one bundle.
  if (!options.serializerOptions?.splitChunks || !graph.dependencies.has(warmUpFile))
    return serialize(entryFile, runtime, graph, options);

  const serializeWithout = (paths, { runModule }) => {
    // Known by their output: for source maps the filter is asked about copies of the modules under other paths.
    const leftOut = new Set(paths.map((path) => graph.dependencies.get(path).output));
    const processModuleFilter = (module) => !leftOut.has(module.output) && options.processModuleFilter(module);
    return serialize(entryFile, [], graph, { ...options, processModuleFilter, runModule });
  };
  const startModules = readStartModules();
  const comesEarly = (path) => startModules.has(path) && !loadsOnDemand(graph.dependencies.get(path));
  const comingLater = [...graph.dependencies.keys()].filter((path) => !comesEarly(path));

  const warmUp = await serialize(warmUpFile, runtime, graph, options);
  const first = toEarlyScript(warmUp, warmUpFile);
  const second = toEarlyScript(
    await serializeWithout([...first.paths, ...comingLater], { runModule: false }),
    entryFile,
  );
  const rest = await serializeWithout([...first.paths, ...second.paths.filter(comesEarly)], { runModule: true });
  // A build that leaves no module out lists the pictures and fonts of the whole graph.
  return { artifacts: [...first.artifacts, ...second.artifacts, ...rest.artifacts], assets: warmUp.assets };
};

module.exports = { withStartScripts };
