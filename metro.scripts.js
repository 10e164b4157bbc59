// Phones get the client compiled. A browser compiles each function when it is first called, on the thread that draws,
// and starts on a script only when it has read all of it. So a build for the browser comes as three scripts:
//   1. the warm-up, which runs while the others are still on their way;
//   2. what every start goes through, which the browser compiles on another thread as it arrives;
//   3. the rest, which starts the client.
const { join, sep } = require('node:path');

const warmUpFile = join(__dirname, 'App', 'Shell', 'warmUp.ts');

/** The second script. A wrong line costs time and nothing else; beyond some 300 kB it is ready too late to help. */
const startFolders = [
  'App/Shell/',
  'App/Skeleton/',
  'node_modules/@react-navigation/',
  'node_modules/react-native-safe-area-context/',
  'node_modules/react-native-web/dist/modules/',
  'node_modules/react-redux/',
  'node_modules/redux/',
].map((folder) => join(__dirname, ...folder.split('/')) + (folder.endsWith('/') ? sep : ''));

/** Such a module names another script's file, and only the last script's build knows that name. */
const loadsOnDemand = ({ dependencies }) => [...dependencies.values()].some(({ data }) => data.data.asyncType);
const isOfEveryStart = (module) => startFolders.some((folder) => module.path.startsWith(folder)) && !loadsOnDemand(module);

const oneLineDown = (sourceMap) => ({ ...sourceMap, mappings: `;${sourceMap.mappings}` });

/** The script that `file` begins, with its source map. Chromium compiles it ahead by its first line; to others that is a comment. */
const toEarlyScript = ({ artifacts }, file) => {
  const script = artifacts.find(({ type, metadata }) => type === 'js' && metadata.modulePaths.includes(file));
  const map = artifacts.find(({ filename }) => filename === `${script.filename}.map`);
  script.source = `//# allFunctionsCalledOnLoad\n${script.source}`;
  script.metadata.requires = [];
  if (map) map.source = JSON.stringify(oneLineDown(JSON.parse(map.source)));
  return { artifacts: map ? [script, map] : [script], paths: script.metadata.modulePaths };
};

/** Wraps Expo's serializer, which is asked once for each script. The page loads them in the order of the answer. */
const withStartScripts = (serialize) => async (entryFile, runtime, graph, options) => {
  // Phones and the development server get one bundle.
  if (!options.serializerOptions?.splitChunks || !graph.dependencies.has(warmUpFile)) return serialize(entryFile, runtime, graph, options);

  const serializeWithout = (paths, runModule) => {
    // By their output: for source maps the filter is asked about copies of the modules under other paths.
    const left = new Set(paths.map((path) => graph.dependencies.get(path).output));
    const processModuleFilter = (module) => !left.has(module.output) && options.processModuleFilter(module);
    return serialize(entryFile, [], graph, { ...options, processModuleFilter, runModule });
  };
  const comesEarly = (path) => isOfEveryStart(graph.dependencies.get(path));

  const warmUp = await serialize(warmUpFile, runtime, graph, options);
  const first = toEarlyScript(warmUp, warmUpFile);
  const later = [...graph.dependencies.keys()].filter((path) => !comesEarly(path));
  const second = toEarlyScript(await serializeWithout([...first.paths, ...later], false), entryFile);
  const rest = await serializeWithout([...first.paths, ...second.paths.filter(comesEarly)], true);
  // Pictures and fonts are listed for the whole graph, except by the builds that leave modules out.
  return { artifacts: [...first.artifacts, ...second.artifacts, ...rest.artifacts], assets: warmUp.assets };
};

module.exports = { withStartScripts };
